import { type MoiFacade } from '@domains/bills/facades/moi-facade';
import { type MOIApplicationConfig } from '@domains/bills/models/moi';
import { isSameBiller } from '@domains/bills/models/same-biller';
import { type BoxRow } from '@shared/confirmation/record-boxes/record-boxes';
import { BENEFICIARY_ID, heldRequest, HIJRI_DATE, type ServiceRequest, servicesOf } from './service-request';

export interface RequestRows {
  readonly biller: BoxRow;
  readonly service: BoxRow;
  /** The beneficiary first. One that was left empty has no row. */
  readonly parameters: readonly BoxRow[];
}

/** A request in the words of the configuration. What that lacks is shown as its code. */
export function requestRows(config: MOIApplicationConfig | null | undefined, request: ServiceRequest, weight?: 'plain'): RequestRows {
  const biller = config?.billers?.find(({ billerId }) => isSameBiller(billerId, request.billerId));
  const service = servicesOf(biller).find(({ serviceCode }) => serviceCode === request.serviceCode);

  const shown = (type: string, value: string) => {
    if (type === HIJRI_DATE) return value.split('-').reverse().join('/');
    const list = type.includes('Enum') ? config?.customTypes?.find(({ customType }) => customType?.name === type) : undefined;
    return list?.customType?.choices?.find(({ baseValue }) => baseValue === value)?.name ?? value;
  };
  const parameters = [{ name: BENEFICIARY_ID, value: request.beneficiaryId }, ...(request.params ?? [])].flatMap(
    ({ name, value }): BoxRow[] => {
      const parameter = service?.parameters?.find((one) => one.name === name);
      return value ? [[{ text: parameter?.description ?? name }, shown(parameter?.type ?? '', value), weight]] : [];
    },
  );

  return {
    biller: ['private.sadad.government_payments.biller', biller?.fullName ?? request.billerId, weight],
    service: ['private.sadad.government_payments.service', service?.name ?? request.serviceCode, weight],
    parameters,
  };
}

/** The refund as the customer entered it, under the biller and service that the bank has answered. */
export function refundRows(moi: MoiFacade): RequestRows {
  const held = heldRequest(moi, 'Refund');
  const { biller = held.billerId, service = held.serviceCode } = moi.postRefundResponse.value ?? {};
  return requestRows(moi.refundConfigResponse.value, { ...held, billerId: biller, serviceCode: service }, 'plain');
}
