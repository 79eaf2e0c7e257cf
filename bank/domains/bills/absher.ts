/*
 * Activates Absher for a customer once the id number, mobile number and email sent are the ones
 * that the bank holds. The details route and create both read these through details, and confirm
 * sets a flag kept per customer, which makes a later activation a duplicate.
 */
import { decline } from '../../routes/answers.ts';
import { isSaudi } from '../../values/ids.ts';
import { domain, perCustomer, type Call } from '../../routes/routes.ts';
import { transactions } from '../../routes/transactions.ts';
import { profile } from '../settings/profile.ts';

const absher = perCustomer(() => ({ active: false }));

const details = (call: Call) => ({
  ...{ idNumber: call.customer.nationalId, idType: isSaudi(call.customer) ? 'NATIONAL_ID' : 'IQAMA' },
  ...{ mobileNumber: call.customer.phone, email: profile(call).email },
});

export default domain(
  { 'GET /private/v1/absher/activate/details': details },
  transactions('/private/v1/absher/activate', {
    state: 'READY',
    create(call) {
      const own = details(call);
      if (absher(call).active) decline(400, 'DUPLICATE', ['Absher is active already.', 'خدمة أبشر مفعّلة مسبقاً.']);
      if ((['idNumber', 'mobileNumber', 'email'] as const).some((name) => call.body[name] !== own[name]))
        decline(400, 'DETAILS', ['These are not the details that we hold of you.', 'هذه البيانات لا تطابق بياناتك لدينا.']);
      return own;
    },
    // void drops the assigned true, so confirm answers nothing of its own.
    confirm: (call) => void (absher(call).active = true),
  }),
);
