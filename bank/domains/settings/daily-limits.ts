/*
 * Shows the customer's daily transfer limits and changes one of them in two steps. `create` checks
 * the request against the current and the highest limit, and `confirm` hands the new value to
 * `chooseLimit`. Both limits come from `chosenLimit`, which the listing reads too.
 */
import { decline, refuse } from '../../routes/answers.ts';
import { amount } from '../../values/money.ts';
import { domain } from '../../routes/routes.ts';
import { transactions } from '../../routes/transactions.ts';
import { chooseLimit, chosenLimit, type ChosenLimit } from '../accounts/limits.ts';

const KINDS: readonly ChosenLimit[] = ['KVB', 'BENEFICIARY', 'IPS'];

export default domain(
  transactions('/private/v1/dailyLimitTransfer', {
    state: 'READY',
    create(call, { limitType, limitAmount: { value }, operation }) {
      if (!KINDS.includes(limitType)) refuse(400, 'WRONG_LIMIT', `there is no limit ${limitType}`);
      const { effective, most } = chosenLimit(call, limitType);
      // An unchanged value counts as a raise: from 5000, 3000 has to be sent as DOWN and 5000 or
      // 6000 as UP.
      if (operation !== (value < effective ? 'DOWN' : 'UP')) refuse(400, 'WRONG_OPERATION', `${effective} to ${value} is not ${operation}`);
      // The maximum itself is still allowed.
      if (value > most) decline(400, 'ABOVE_MAXIMUM', ['This is above your maximum limit.', 'المبلغ أعلى من حدك الأقصى.']);
      return { limitAmount: amount(value), oldAmount: amount(effective) };
    },
    // The call that activates a raise counts as taken at once.
    confirm(call, { limitType, limitAmount, operation }) {
      chooseLimit(call, limitType, limitAmount.value);
      return operation === 'UP' ? { callBack: { mobileNumber: call.customer.maskedPhone, result: true } } : {};
    },
  }),
  {
    'GET /private/v1/dailyLimitTransfer/getDailyLimits': (call) =>
      KINDS.map((transType) => {
        const { effective, most } = chosenLimit(call, transType);
        return { transType, userSelectedLimit: amount(effective), globalMaxLimit: amount(most) };
      }),
  },
);
