import { type MoiFacade, type MoiMode } from '@domains/bills/facades/moi-facade';
import { type Biller, type Service } from '@domains/bills/models/moi';

/** The parameter that says for whom. It travels apart from the others. */
export const BENEFICIARY_ID = 'BeneficiaryId';
export const HIJRI_DATE = 'HijriDate';

/** What a payment's fee inquiry and a refund both say, each under names of its own. */
export interface ServiceRequest {
  /** The biller's `billerId`, never its `code`. */
  readonly billerId?: string;
  readonly serviceCode?: string;
  readonly beneficiaryId?: string;
  readonly params?: readonly { readonly name?: string; readonly value?: string }[];
}

/** What the form has left in the facade. */
export function heldRequest(moi: MoiFacade, mode: MoiMode): ServiceRequest {
  if (mode === 'Payment') {
    const { billerCode, serviceCode, beneficiaryId, params } = moi.paymentCalculateFeeRequest;
    return { billerId: billerCode, serviceCode, beneficiaryId, params };
  }
  const { biller, service, beneficiaryId, params } = moi.postRefundRequest;
  return { billerId: biller, serviceCode: service, beneficiaryId, params };
}

export const servicesOf = (biller: Biller | undefined): Service[] => biller?.services?.flatMap(({ service }) => service ?? []) ?? [];
