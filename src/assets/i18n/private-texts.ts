import { accounts } from './private/accounts';
import { atmWithdrawal } from './private/atm-withdrawal';
import { beneficiaries } from './private/beneficiaries';
import { creditCards } from './private/credit-cards';
import { sadad } from './private/sadad';
import { settings } from './private/settings';
import { transfers } from './private/transfers';

/** The texts that arrive with the private area. */
export const privateTexts = {
  private: { transfers, accounts, sadad, atm_withdrawal: atmWithdrawal, settings, credit_cards: creditCards, beneficiaries },
};
