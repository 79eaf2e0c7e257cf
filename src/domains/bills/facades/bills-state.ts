import type { Amount } from '@domains/common/models/amount';
import { CodeGetResponse } from '@framework/core/state/holder';
import type {
  AddBill,
  AddMobileToRecharge,
  BillerBasic,
  BillerDTO,
  BillerGroup,
  BillerLogo,
  BillPayment,
  DeleteMobileToRecharge,
  MultiBillMobilityPayment,
  MultiBillPayment,
  SadadPaymentSummaryDTOAPI,
} from '../models/bill-payments';
import type { BillDetail, DeleteBill } from '../models/registered-bill';

export class BillsFacadeState {
  billsResponse = new CodeGetResponse<BillDetail[]>();
  /** All of them, those of a group, or those for one-time payments: whichever were asked for last. */
  billersResponse = new CodeGetResponse<BillerBasic[]>();
  billersGroupResponse = new CodeGetResponse<BillerGroup[]>();
  billerLogoResponse = new CodeGetResponse<BillerLogo[]>();
  billHistoryResponse = new CodeGetResponse<SadadPaymentSummaryDTOAPI[]>();
  /** The bill that a one-time payment has looked up. */
  billDetailsResponse = new CodeGetResponse<BillDetail>();
  updateNicknameByBillIndexResponse = new CodeGetResponse<Blob>();
  pdfData = new CodeGetResponse<Blob>();

  oneTimePaymentResponse = new CodeGetResponse<BillPayment>();
  multipleBillPaymentTransactionResponse = new CodeGetResponse<MultiBillPayment>();
  addBillTransactionResponse = new CodeGetResponse<AddBill>();

  mobilityListResponse = new CodeGetResponse<BillDetail[]>();
  mobilityListInfoResponse = new CodeGetResponse<BillerDTO>();
  /** Those of SAWA. */
  mobilityAmountsResponse = new CodeGetResponse<Amount[]>();
  mobilityLebaraAmountsResponse = new CodeGetResponse<Amount[]>();
  multiBillMobilityPaymentResponse = new CodeGetResponse<MultiBillMobilityPayment>();
  mobilityAddResponse = new CodeGetResponse<AddMobileToRecharge>();
  mobilityDeleteResponse = new CodeGetResponse<DeleteMobileToRecharge>();

  /** What the customer picked in a list to rename or delete it: a bill, or a government beneficiary. */
  selectedBill: BillDetail | null | undefined = undefined;
  currentTransaction: AddBill | DeleteBill | undefined = undefined;
  updatedMultiBillPaymentTransaction: MultiBillPayment | undefined = undefined;
}
