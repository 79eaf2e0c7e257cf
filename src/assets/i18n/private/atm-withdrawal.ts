import type { TextSection } from '../bilingual-text';

export const atmWithdrawal = {
  title: { en: 'ATM Withdrawal', ar: '[AR] ATM Withdrawal' },
  withdrawal_note: { en: 'KVB Emergency Cash service allows you to withdraw cash from KVB ATM without ATM card. Please note the limit is 1000 SAR per day.', ar: '[AR] KVB Emergency Cash service allows you to withdraw cash from KVB ATM without ATM card. Please note the limit is 1000 SAR per day.' },
  from: { en: 'From:', ar: '[AR] From:' },
  details: { en: 'Details', ar: '[AR] Details' },
  amount_placeholder: { en: 'Enter the Desired Amount', ar: '[AR] Enter the Desired Amount' },
  amount: { en: 'Amount', ar: '[AR] Amount' },
  pin_placeholder: { en: 'Enter the Transaction PIN', ar: '[AR] Enter the Transaction PIN' },
  pin: { en: 'Transaction PIN', ar: '[AR] Transaction PIN' },
  pending_request: { en: 'Pending request', ar: '[AR] Pending request' },
  pending_request_value: { en: 'Your request will expire in:', ar: '[AR] Your request will expire in:' },
  reference_number: { en: 'Reference Number', ar: '[AR] Reference Number' },
  total_amount: { en: 'Total Amount', ar: '[AR] Total Amount' },
  transfer_success: { en: 'Your transaction has been successfully executed.', ar: '[AR] Your transaction has been successfully executed.' },
  pending_request_details: { en: 'Pending Request Details', ar: '[AR] Pending Request Details' },
  unregister_title: { en: 'ATM Withdrawal Unregistration', ar: '[AR] ATM Withdrawal Unregistration' },
  unregister_confirm_message: { en: 'Please confirm unregistration for ATM Withdrawal Service.', ar: '[AR] Please confirm unregistration for ATM Withdrawal Service.' },
  unregister_summary_message: { en: 'Your unregistration has been successfully executed.', ar: '[AR] Your unregistration has been successfully executed.' },
  registration_title: { en: 'ATM Withdrawal Registration', ar: '[AR] ATM Withdrawal Registration' },
  registration_note: { en: 'We are pleased to inform you that this new service is now available to KVB customers. Before starting, please activate the service with the following authentication method.', ar: '[AR] We are pleased to inform you that this new service is now available to KVB customers. Before starting, please activate the service with the following authentication method.' },
  register_summary_message: { en: 'Your registration has been successfully executed.', ar: '[AR] Your registration has been successfully executed.' },
} satisfies TextSection;
