import type { TextSection } from '../../bilingual-text';
import { self } from './self';
import { kvbWords } from './kvb';
import { localWords } from './local';
import { internationalWords } from './international';

export const standingOrders = {
  home: {
    title: { en: 'Standing Orders', ar: '[AR] Standing Orders' },
    self: { en: 'Between my Accounts', ar: '[AR] Between my Accounts' },
    management: { en: 'Management', ar: '[AR] Management' },
    kvb: { en: 'Within KVB', ar: '[AR] Within KVB' },
    local: { en: 'Local', ar: '[AR] Local' },
    international: { en: 'International', ar: '[AR] International' },
  },
  self: {
    ...self,
    fee: { en: 'Fee', ar: '[AR] Fee' },
    vat: { en: 'VAT', ar: '[AR] VAT' },
    frequency: { en: 'Frequency', ar: '[AR] Frequency' },
    details: { en: 'Details', ar: '[AR] Details' },
    next_payment: { en: 'Next Payment Date', ar: '[AR] Next Payment Date' },
    end_date: { en: 'End Date', ar: '[AR] End Date' },
    debit_amount: { en: 'Debit Amount', ar: '[AR] Debit Amount' },
    purpose: { en: 'Purpose', ar: '[AR] Purpose' },
    from: { en: 'From:', ar: '[AR] From:' },
    to: { en: 'To:', ar: '[AR] To:' },
  },
  management: {
    amount: { en: 'Amount', ar: '[AR] Amount' },
    title: { en: 'Standing Orders Management', ar: '[AR] Standing Orders Management' },
    error: { en: 'Error', ar: '[AR] Error' },
    standing_orders_active: { en: 'Standing Orders Active', ar: '[AR] Standing Orders Active' },
    standing_orders_inactive: { en: 'Standing Orders Inactive', ar: '[AR] Standing Orders Inactive' },
    no_active_inactive_message: { en: 'There are no standing orders for this account.', ar: '[AR] There are no standing orders for this account.' },
    management_info_message: { en: 'Standing Orders will terminate on its selected end date thus no transfer will occur on the end date.', ar: '[AR] Standing Orders will terminate on its selected end date thus no transfer will occur on the end date.' },
    execution_history: { en: 'Execution History', ar: '[AR] Execution History' },
    confirm_delete_message: { en: 'Are you sure you want to delete this standing order?', ar: '[AR] Are you sure you want to delete this standing order?' },
    success_delete_message: { en: 'Your Transaction has been succesfully completed.', ar: '[AR] Your Transaction has been succesfully completed.' },
    print_success_delete_message: { en: 'Please print this receipt or record the reference number for the future reference.', ar: '[AR] Please print this receipt or record the reference number for the future reference.' },
    reference_number: { en: 'Reference Number', ar: '[AR] Reference Number' },
  },
  kvb: {
    ...kvbWords,
    error: { en: 'Error', ar: '[AR] Error' },
    details: { en: 'Details', ar: '[AR] Details' },
    transaction_complete: { en: 'Your Transaction has been succesfully completed.', ar: '[AR] Your Transaction has been succesfully completed.' },
    transaction_print: { en: 'Please print this receipt or record the reference number for future reference.', ar: '[AR] Please print this receipt or record the reference number for future reference.' },
    reference_number: { en: 'Reference Number', ar: '[AR] Reference Number' },
    from: { en: 'From:', ar: '[AR] From:' },
    to: { en: 'To:', ar: '[AR] To:' },
  },
  local: {
    ...localWords,
    title: { en: 'Local', ar: '[AR] Local' },
    transaction_complete: { en: 'Your Transaction has been succesfully completed.', ar: '[AR] Your Transaction has been succesfully completed.' },
    transaction_print: { en: 'Please print this receipt or record the reference number for future reference.', ar: '[AR] Please print this receipt or record the reference number for future reference.' },
    from: { en: 'From:', ar: '[AR] From:' },
    to: { en: 'To:', ar: '[AR] To:' },
  },
  international: {
    ...internationalWords,
    header_title: { en: 'INTERNATIONAL', ar: '[AR] INTERNATIONAL' },
    transaction_complete: { en: 'Your Transaction has been succesfully completed.', ar: '[AR] Your Transaction has been succesfully completed.' },
    transaction_print: { en: 'Please print this receipt or record the reference number for future reference.', ar: '[AR] Please print this receipt or record the reference number for future reference.' },
    from: { en: 'From:', ar: '[AR] From:' },
    to: { en: 'To:', ar: '[AR] To:' },
  },
} satisfies TextSection;
