/*
 * Declares an account application as text throughout, so the monthly cash totals and the
 * beneficiary flag are strings too.
 */
import { model, text } from '@framework/models/model';

export class CreateAccount extends model('CreateAccount', {
  accountId: text,
  accountOpeningReason: text,
  cif: text,
  iban: text,
  idType: text,
  nationality: text,
  onlineAccountOpeningId: text,
  realBeneficiaryFlag: text,
  totalMonthlyCashDeposit: text,
  totalMonthlyCashWithdrawl: text,
}) {}
