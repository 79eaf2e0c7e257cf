import type { KeyIntegerDescriptionResponse } from '@domains/common/models/key-integer-description-response';
import type { Purpose } from '@domains/common/models/purpose';
import type { Beneficiary } from '@domains/transfers/models/beneficiary';
import type { BeneficiaryListOperationRequest } from '@domains/transfers/models/beneficiary-requests';
import type { KeyDescriptionResponse } from '@framework/core/codes/key-description';
import { CodeGetResponse } from '@framework/core/state/holder';
import type { MoneyGramCancellationRequest } from '../models/moneygram';
import {
  type SendoraAdditionalInfo,
  type SendoraAmendRequest,
  type SendoraBeneficiary,
  type SendoraBeneficiaryRequest,
  type SendoraCancellationRequest,
  SendoraTransfer,
} from '../models/sendora';
import type { SendoraMGDynamicField } from '../models/sendora-mg-dynamic-field';
import type { SendoraTransactionInquiry } from '../models/sendora-transaction-inquiry';

/** Its kind says which resource confirms and prints it. */
export type Cancellation = SendoraCancellationRequest | MoneyGramCancellationRequest;
export type NewBeneficiaryLists = Readonly<Record<'countries' | 'nationalities' | 'occupations', KeyDescriptionResponse[]>>;
export interface Amendability {
  readonly isMGTxnAmendable?: boolean;
}

const choices = () => new CodeGetResponse<KeyDescriptionResponse[]>();
const details = () => new CodeGetResponse<SendoraAdditionalInfo>();
const document = () => new CodeGetResponse<Blob>();

/** The holders that are emptied when a beneficiary's form closes. */
export class BeneficiaryLookUps {
  addNewBeneficiaryInitialDataResponse = new CodeGetResponse<NewBeneficiaryLists>();
  deliveryTypesByCountryResponse = choices();
  addbenFieldsConfigResponse = new CodeGetResponse<unknown>();
  couriersDirByCountryResponse = new CodeGetResponse<KeyIntegerDescriptionResponse[]>();
  couriers2DirByCountryResponse = choices();
  sendoraCurrenciesCouriersResponse = choices();
  sendoraBanksResponse = new CodeGetResponse<KeyIntegerDescriptionResponse[]>();
  sendoraBanksInfoIdResponse = details();
  sendoraCitiesResponse = choices();
  sendoraCountriesStatesByCountryResponse = choices();
  sendoraAgentsPickupResponse = choices();
  sendoraAgentsPickupIndResponse = details();
  sendoraAgentsCountryStateCityResponse = choices();
  sendoraAgentsInfoResponse = details();
  sendoraCurrenciesCountryAgentResponse = choices();
  sendoraLocationsCountryAgentResponse = choices();
  sendoraLocationsIdResponse = details();
  sendoraCurrenciesCountryLocationResponse = choices();
  sendoraCurrenciesCountryBranchResponse = choices();
  sendoraBranchesCountryAgentResponse = choices();
  sendoraBranchesInfoResponse = details();
  transfersIsMgtxnAmendable = new CodeGetResponse<Amendability>();
}

export class SendoraFacadeState extends BeneficiaryLookUps {
  /** What the steps of a remittance fill in, and then what the bank has made of it. */
  sendoraTransfer = new SendoraTransfer({ alreadyExecuted: false });
  sendoraTransferResponse = new CodeGetResponse<SendoraTransfer>();
  sendoraTransfersPurposesResponse = new CodeGetResponse<Purpose[]>();
  sendoraTransferPdfResponse = document();

  sendoraBeneficiariesResponse = new CodeGetResponse<SendoraBeneficiary[]>();
  sendoraBeneficiariesResponseV2 = new CodeGetResponse<Beneficiary[]>();
  /** The one on show, or what the form has made of the customer's entries. */
  selectedBeneficiary: SendoraBeneficiary | null | undefined = undefined;
  /** The one that is being edited, as the bank keeps it. */
  beneficiaryBeforeEdit: SendoraBeneficiary | null | undefined = undefined;
  beneficiaryEditMode = false;
  /** The form of a new beneficiary begins with what was entered before. */
  beneficiaryEditFromConfirmInAddMode = false;
  /** The addition or change that is under way. */
  currentTransaction: SendoraBeneficiaryRequest | undefined = undefined;
  sendoraBeneficiariesByIdResponse = new CodeGetResponse<SendoraBeneficiaryRequest>();
  /** Outlives the form: confirmation and receipt name their rows by it. */
  addbenFieldsDynamicFieldsResponse = new CodeGetResponse<SendoraMGDynamicField[]>();
  sendoraBeneficiariesPdfByIdResponse = document();

  /** The one that is being deleted. */
  selectedBeneficiaryV2: SendoraBeneficiary | undefined = undefined;
  postSendoraBeneficiaryV2Response = new CodeGetResponse<SendoraBeneficiaryRequest>();
  beneficaryDeleteResponse = new CodeGetResponse<BeneficiaryListOperationRequest>();

  transferInquiriesResponse = new CodeGetResponse<SendoraTransactionInquiry[]>();
  transferInquirySelectedResponse = new CodeGetResponse<SendoraTransactionInquiry>();
  cancellationReasonsResponse = choices();
  sendoraCancellationRequestResponse = new CodeGetResponse<Cancellation>();
  sendoraTransferCancellationPdfResponse = document();
  transfersAmendRequest: SendoraAmendRequest | null = null;
  sendoraAmendTransferPdfResponse = document();
}
