/*
 * Offers the purposes that a customer can give for a transfer, grouped by category, and suggests
 * one for a beneficiary. The suggestion comes from `usualPurpose` first, and from the
 * beneficiary's number where that knows nothing.
 */
import { text } from '../../routes/answers.ts';
import type { Json } from '../../server/contract.ts';
import { domain } from '../../routes/routes.ts';
import { usualPurpose } from '../sendora/transfers.ts';

type Purpose = [code: string, english: string, arabic: string];
const purpose = (category: Json, ...list: Purpose[]) => ({
  category,
  purposes: list.map(([code, en, ar]) => ({ code, description: text(en, ar) })),
});
/**
 * The order matters: the default below picks a category by position and takes its first purpose.
 */
const purposes = [
  purpose(
    text('Family', 'العائلة'),
    ['101', 'Family support', 'إعالة الأسرة'],
    ['102', 'Gift', 'هدية'],
    ['103', 'Household expenses', 'مصاريف المنزل'],
  ),
  purpose(
    text('Services', 'الخدمات'),
    ['201', 'Rent', 'إيجار'],
    ['202', 'School fees', 'رسوم مدرسية'],
    ['203', 'Medical treatment', 'علاج طبي'],
    ['204', 'Maintenance', 'صيانة'],
  ),
  purpose(text('Business', 'الأعمال'), ['301', 'Payment of an invoice', 'سداد فاتورة'], ['302', 'Salary of an employee', 'راتب موظف']),
];

export default domain({
  'GET /private/v1/purposes': () => purposes,
  // Some beneficiaries have none.
  'GET /private/v1/default_purposes/{{beneficiaryId}}': (call) => {
    const id = call.params['beneficiaryId'];
    const ofRemittance = usualPurpose(call, id);
    // Just `undefined` means that there is no answer here; a `null` would be returned as it is.
    if (ofRemittance !== undefined) return ofRemittance;
    // Id 4 gives 4 % 3 = 1, so Services and its first purpose, 201. An id that isn't all digits
    // gets `null`.
    return /^\d+$/.test(id) ? purposes[Number(id) % purposes.length].purposes[0] : null;
  },
});
