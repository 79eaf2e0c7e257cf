// What a customer has declared to spend in a month, and the credit that this leaves room for.
import { refuse } from '../../routes/answers.ts';
import type { Json } from '../../server/contract.ts';
import { amount } from '../../values/money.ts';
import { domain, perCustomer } from '../../routes/routes.ts';

export const INCOME = 20_000;
const EXPENSES = ['declaredCoreExpenses', 'declaredMonthlyObligations', 'houseMaidDriver', 'housingRent', 'otherExpenses'];

/** The `CreditCardLendingProgramRest` on file. */
export const declaration = perCustomer((): Json => ({
  ...{ dependents: '2', typeOfResidency: '1', declaredCoreExpenses: amount(3200.75), declaredMonthlyObligations: amount(500) },
  ...{ houseMaidDriver: amount(1200), housingRent: amount(2500), otherExpenses: amount(300) },
}));

/** Three times what is left of a month's income, in whole thousands. */
export function highestLimit(declared: Json): number {
  if (
    !/^\d$/.test(declared?.dependents) ||
    !/^[01]$/.test(declared.typeOfResidency) ||
    !EXPENSES.every((name) => declared[name]?.value >= 0)
  )
    refuse(400, 'DECLARATION', 'the lending declaration is incomplete');
  const left = EXPENSES.reduce((rest, name) => rest - declared[name].value, INCOME);
  return Math.max(0, Math.floor((left * 3) / 1000) * 1000);
}

export default domain({
  'GET /private/v1/cards/getResponsibleLendingDetails': (call) =>
    Object.fromEntries(Object.entries<Json>(declaration(call)).map(([name, entry]) => [name, String(entry.value ?? entry)])),
});
