import type { TextSection } from '../../bilingual-text';

export const self = {
  amount: { en: 'Amount', ar: '[AR] Amount' },
  destination_amount: { en: 'Destination Amount', ar: '[AR] Destination Amount' },
  error: { en: 'Error', ar: '[AR] Error' },
  error_currency: { en: 'None of the selected accounts has the same currency than the entered amount.', ar: '[AR] None of the selected accounts has the same currency than the entered amount.' },
  error_empty_account: { en: 'The selected account has insufficient funds', ar: '[AR] The selected account has insufficient funds' },
  error_same_account: { en: "The selected accounts can't be the same", ar: "[AR] The selected accounts can't be the same" },
  exchange_rate: { en: 'Exchange Rate', ar: '[AR] Exchange Rate' },
  exchange_rate_expired: { en: 'Exchange rate has expired. Please refresh', ar: '[AR] Exchange rate has expired. Please refresh' },
  my_accounts: { en: 'My Accounts', ar: '[AR] My Accounts' },
  notes: { en: 'Notes', ar: '[AR] Notes' },
  refresh: { en: 'Refresh', ar: '[AR] Refresh' },
  ref_number: { en: 'Reference Number', ar: '[AR] Reference Number' },
  select_currency: { en: 'Select the amount currency.', ar: '[AR] Select the amount currency' },
  title: { en: 'Between my accounts', ar: '[AR] Between my accounts' },
  total_amount: { en: 'Total Amount', ar: '[AR] Total Amount' },
  transfer_amount: { en: 'Transfer Amount', ar: '[AR] Transfer Amount' },
  transfer_success: { en: 'Your Transaction has been succesfully executed.', ar: '[AR] Your Transaction has been succesfully executed.' },
  validity: { en: 'Validity', ar: '[AR] Validity' },
  placeholder_note: { en: 'Insert a note', ar: '[AR] Insert a note' },
  placeholder_amount: { en: 'Insert amount', ar: '[AR] Insert amount' },
} satisfies TextSection;
