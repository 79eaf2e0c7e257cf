/*
 * Turns a transfer into the boxes for payee, account, amount and details, choosing the payee rows
 * by how the payee was identified. Each box names the step that changes it, 'main' for the account
 * and 'back' for the rest, and the confirmation page uses these names as its exits. It calls
 * `inject`, so it must run in an injection context, such as a field initializer.
 */
import { inject } from '@angular/core';
import { type Account } from '@domains/accounts/models/account';
import { type Transfer } from '@domains/transfers/models/transfers';
import { IPS_ALIAS_INQUIRY_TYPES, IPS_IBAN_INQUIRY_TYPE } from '@framework/core/codes/constants';
import { DATE_FORMAT, formatDate } from '@framework/core/util/dates';
import { TranslateService } from '@framework/i18n/translate-service';
import { type BoxRow, type RecordBox } from '@shared/confirmation/record-boxes/record-boxes';
import { feeRows } from '@shared/transfers/fee-rows';
import { IDENTIFIERS } from '@shared/transfers/identifiers';

/** What the customer checks before confirming, and reads again on the receipt. */
export function ipsTransferBoxes(
  transfer: Transfer,
  account: Account | undefined,
  ...details: readonly BoxRow[]
): readonly RecordBox<'main' | 'back'>[] {
  // A transfer without a beneficiary gives undefined values instead of an error.
  const { name, bankName, iban, aliasType, aliasReference } = transfer.beneficiary ?? {};
  // Stays undefined for a missing or unlisted `aliasType`, and the payee then counts as identified
  // by IBAN.
  const alias = IPS_ALIAS_INQUIRY_TYPES.find((kind) => kind === aliasType);
  const identifier = IDENTIFIERS[alias ?? IPS_IBAN_INQUIRY_TYPE].name;
  // With an alias, the bank row gives way to a row holding the alias itself. The condition leaves
  // a falsy entry where a row is dropped, so `rows` may contain gaps. Extra `details` follow the
  // value date.
  return [
    {
      title: 'common.to',
      step: 'back',
      rows: [
        ['private.transfers.ips.ips_transfers.beneficiary_name', name],
        !alias && ['private.transfers.ips.ips_transfers.beneficiary_bank', bankName],
        ['private.transfers.ips.ips_transfers.iban', iban],
        ['private.transfers.ips.ips_transfers.inquiry_beneficiary_by', inject(TranslateService).instant(identifier)],
        alias && [identifier, aliasReference],
      ],
    },
    { title: 'common.from', step: 'main', account },
    {
      title: 'common.amount',
      step: 'back',
      rows: feeRows(transfer, {
        amount: 'private.transfers.ips.ips_transfers.transfer_amount',
        fee: 'private.transfers.ips.ips_transfers.fee',
        vat: 'private.transfers.ips.ips_transfers.vat',
        total: 'private.transfers.ips.ips_transfers.total_amount',
      }),
    },
    {
      title: 'common.details',
      step: 'back',
      rows: [
        ['private.transfers.ips.ips_transfers.purpose', transfer.purposeDescription],
        ['private.transfers.ips.ips_transfers.value_date', formatDate(transfer.valueDate, DATE_FORMAT)],
        ...details,
      ],
    },
  ];
}
