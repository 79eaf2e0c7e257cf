import { boolean, enums, number, text } from '@framework/models/model';

/** The fields of every transaction record. `type` is declared by each record itself, since one of them lacks it. */
export const operation = {
  alreadyExecuted: boolean,
  autoConfirmIVR: boolean,
  correlationId: text,
  id: text,
  ivrService: text,
  ivrStatus: text,
  ivrTimer: number,
  ivrTimerInquire: number,
  ivrUniqueId: text,
  mfatype: text,
  mobileNumber: text,
  otpCode: text,
  owner: text,
  state: text,
  timestamp: text,
  validationType: text,
};

export const operationChoices = enums({
  IvrService: ['REGISTRATION', 'PASSWORD', 'ISSUEMADA', 'ISSUECC', 'ACTIVATECC', 'STCPAY', 'CREATEUSER', 'IPSTRANSFER'],
  State: ['INITIATE', 'MFA', 'PENDING', 'READY', 'SUCCESS', 'FAILED', 'IVR_STATUS', 'IVR_CALLME_AGAIN', 'CANCELLED'],
  ValidationType: ['IVR', 'DEFAULT'],
});
