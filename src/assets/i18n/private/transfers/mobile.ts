import type { TextSection } from '../../bilingual-text';

export const mobile = {
  title: { en: 'Mobile Recharge', ar: '[AR] Mobile Recharge' },
  select_mobile: { en: 'Select Mobile', ar: '[AR] Select Mobile' },
  recharge_mobile: { en: 'Recharge Mobile', ar: '[AR] Recharge Mobile' },
  delete_mobile: { en: 'Delete Mobile', ar: '[AR] Delete Mobile' },
  add_mobile: { en: 'Add Mobile', ar: '[AR] Add Mobile' },
  from: { en: 'From', ar: '[AR] From' },
  details: { en: 'Details', ar: '[AR] Details' },
  payment_date: { en: 'Payment Date', ar: '[AR] Payment Date' },
  bills: { en: 'Bills', ar: '[AR] Bills' },
  error_select_mobile_amount: { en: 'You have to select one or multiple mobiles and set a correct amount.', ar: '[AR] You have to select one or multiple mobiles and set a correct amount.' },
  select_biller: { en: 'Select Biller', ar: '[AR] Select Biller' },
  biller: { en: 'Biller', ar: '[AR] Biller' },
} satisfies TextSection;
