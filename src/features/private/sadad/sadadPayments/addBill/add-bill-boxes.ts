/*
 * Lists the biller, subscriber number and short name of a new bill as one box, for the
 * confirmation and the receipt alike.
 */
import { type BillDetail } from '@domains/bills/models/registered-bill';
import { type RecordBox } from '@shared/confirmation/record-boxes/record-boxes';

/**
 * Without a bill the rows remain, with undefined values.
 */
export const addBillBoxes = (bill: BillDetail | undefined): readonly RecordBox<'transaction'>[] => [
  {
    title: 'common.details',
    step: 'transaction',
    rows: [
      ['private.sadad.payments.biller', bill?.billerDescription],
      ['private.sadad.payments.subscriber_number', bill?.subscription],
      ['private.sadad.payments.short_name', bill?.nickname],
    ],
  },
];
