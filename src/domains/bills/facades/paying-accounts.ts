import type { Account } from '@domains/accounts/models/account';
import { map } from 'rxjs';

type PaymentFlag = 'sadadPaymentAvailable' | 'sadadOnePaymentAvailable' | 'mobileRechargeAvailable' | 'govermmentPaymentsAvailable';

/** Keeps the accounts from which the bank allows this kind of payment. */
export const allowing = (flag: PaymentFlag) => map((accounts: Account[]) => accounts.filter(({ operations }) => operations?.[flag]));
