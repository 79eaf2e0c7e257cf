import { model, record, text } from '@framework/models/model';
import { Amount } from './amount';

export class CreditCardLendingProgramRest extends model('CreditCardLendingProgramRest', {
  declaredCoreExpenses: record(() => Amount),
  declaredMonthlyObligations: record(() => Amount),
  dependents: text,
  houseMaidDriver: record(() => Amount),
  housingRent: record(() => Amount),
  otherExpenses: record(() => Amount),
  typeOfResidency: text,
}) {}
