/*
 * Turns the records of a recharge, an addition and a removal into the titled boxes that the
 * confirmation and summary views share, and builds their closing note. The functions only read
 * what they are given. The `step` of a box names the exit that its edit link takes in the
 * confirming view.
 */
import { type SadadFacade } from '@domains/bills/facades/sadad-facade';
import { type DeleteMobileToRecharge, type MultiBillMobilityPayment } from '@domains/bills/models/bill-payments';
import { type TextKey } from '@framework/i18n/text-key';
import { withDecimals } from '@shared/display/amount-item/with-decimals';
import { type Note } from '@shared/confirmation/dear-note/dear-note';
import { type BoxRows, type RecordBox } from '@shared/confirmation/record-boxes/record-boxes';
import { paymentTypesOf } from './operators';

/** The texts of these receipts come without their full stop. */
export const doneNote = (key: TextKey): Note => ({ lines: [{ sentence: key, end: '.' }] });

/**
 * `from` and `main` must both be exits of the confirm view, which passes the chosen step straight
 * to `leave`.
 */
export const rechargeBoxes = (recharge: MultiBillMobilityPayment): readonly RecordBox<'from' | 'main'>[] => [
  { title: 'common.from', step: 'from', account: recharge.account },
  {
    title: 'common.details',
    step: 'main',
    rows: [
      ['private.sadad.mobile_recharge.amount', withDecimals(recharge.totalRechargeAmountWithTotalVat)],
      ['private.sadad.mobile_recharge.bills', recharge.bills?.length],
      ['private.sadad.mobile_recharge.payment_date', recharge.timestamp],
    ],
  },
];

export function newNumberBoxes(sadad: SadadFacade): readonly RecordBox<'edit'>[] {
  const number = sadad.addMobileToRechargeInfo?.bill;
  // Decides about the first two rows. SAWA without a payment type list leaves false in their
  // places and three real rows; ZAIN has all five, even with an empty list.
  const hasTypes = !!paymentTypesOf(sadad);
  const rows: BoxRows = [
    hasTypes && ['private.sadad.mobile_recharge.biller', number?.billerDescription],
    hasTypes && ['private.sadad.mobile_recharge.biller_payment_type', number?.paymentType],
    ['private.sadad.mobile_recharge.mobile_number', number?.subscription],
    ['private.sadad.mobile_recharge.full_name', number?.fullname],
    ['private.sadad.mobile_recharge.short_name', number?.nickname],
  ];
  return [{ title: 'common.details', step: 'edit', rows }];
}

/** A box for each number. The first has the title, and stands also while there is none. */
export function removalBoxes(removal: DeleteMobileToRecharge | null | undefined): readonly RecordBox<'back'>[] {
  // With no removal or no bills `first` is undefined and `others` is empty.
  const [first, ...others] = (removal?.bills ?? []).map(({ subscription, nickname }): RecordBox<'back'> => ({
    rows: [
      ['private.sadad.mobile_recharge.mobile_number', subscription],
      ['private.sadad.mobile_recharge.short_name', nickname],
    ],
  }));
  // Spreading undefined adds nothing, so the titled box remains even then. Three bills give three
  // boxes, of which only the first carries a title and a step.
  return [{ ...first, title: 'common.details', step: 'back' }, ...others];
}
