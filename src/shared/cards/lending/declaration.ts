import { type CreditCardsFacade } from '@domains/cards/facades/credit-cards-facade';
import { type CreditCardLendingProgram, CreditCardLendingProgramRest } from '@domains/cards/models/card-applications';
import { SAR_CURRENCY } from '@framework/core/codes/constants';
import { type TextKey } from '@framework/i18n/text-key';
import { type TranslateService } from '@framework/i18n/translate-service';
import { type BoxRows } from '@shared/confirmation/record-boxes/record-boxes';
import { amountText } from '@shared/display/amount-item/amount-parts';

/** The bank knows a kind of residence by its `id`. */
export const RESIDENCE_TYPES = [
  { text: 'components.financial_information.own', value: 'O', id: 0 },
  { text: 'components.financial_information.rent', value: 'R', id: 1 },
] as const;

export type ExpenseStep = 'coreExpenses' | 'livingExpenses' | 'otherExpenses';

interface ExpenseGroup {
  readonly title: TextKey;
  readonly placeholder: TextKey;
  readonly fields: Readonly<Record<string, TextKey>>;
  /** Where the facade keeps its amounts, and the member that stores them. */
  readonly held: 'coreExpenses' | 'liveExpenses' | 'otherExpenses';
  readonly save: 'setCoreExpenses' | 'setLiveExpenses' | 'setOtherExpenses';
  readonly buttonId: string;
}

export const EXPENSE_GROUPS: Readonly<Record<ExpenseStep, ExpenseGroup>> = {
  coreExpenses: {
    title: 'components.financial_information.core_expenses',
    placeholder: 'components.core_expenses.enter_amount',
    fields: {
      food: 'components.core_expenses.food',
      education: 'components.core_expenses.education',
      health: 'components.core_expenses.health_care',
      transportation: 'components.core_expenses.transportation',
      telecom: 'components.core_expenses.telecom',
      water: 'components.core_expenses.water_and_electricity',
    },
    held: 'coreExpenses',
    save: 'setCoreExpenses',
    buttonId: 'proceed',
  },
  livingExpenses: {
    title: 'components.financial_information.living_expenses',
    placeholder: 'components.living_expenses.enter_amount',
    fields: {
      insurance: 'components.living_expenses.insurance',
      housing: 'components.living_expenses.housing',
      labor: 'components.living_expenses.labor_salaries',
    },
    held: 'liveExpenses',
    save: 'setLiveExpenses',
    buttonId: 'save',
  },
  otherExpenses: {
    title: 'components.financial_information.other_obligations',
    placeholder: 'components.other_expenses.enter_amount',
    fields: {
      loan: 'components.other_expenses.loan_from_employer',
      personal: 'components.other_expenses.personal_loan',
      expenses: 'components.other_expenses.expenses',
      other: 'components.other_expenses.other_future_obligations',
    },
    held: 'otherExpenses',
    save: 'setOtherExpenses',
    buttonId: 'save',
  },
};

/** Grouped, with two decimals and no currency. */
export const plainAmount = (value: number | undefined) => amountText({ value, decimals: 2 });

/** Takes over what the bank has on file. It knows only totals of two groups, and their decimals are dropped. */
export function adoptDeclaration(cards: CreditCardsFacade, onFile: CreditCardLendingProgram): void {
  const whole = (text = '') => parseInt(text.replaceAll(',', ''), 10) || 0;
  const residence = RESIDENCE_TYPES.find(({ id }) => id === Number(onFile.typeOfResidency)) ?? RESIDENCE_TYPES[0];
  cards.coreExpenses = { total: whole(onFile.declaredCoreExpenses) };
  cards.otherExpenses = { total: whole(onFile.declaredMonthlyObligations) };
  cards.setLiveExpenses({
    insurance: whole(onFile.otherExpenses),
    housing: whole(onFile.housingRent),
    labor: whole(onFile.houseMaidDriver),
  });
  cards.restOfExpenses = { numberOfDependents: onFile.dependents || '0', residenceType: residence.value };
  cards.financialInformationFirstRun = false;
}

/** What the customer has declared, as the bank takes it. */
export function lendingProgram({
  coreExpenses,
  liveExpenses,
  otherExpenses,
  restOfExpenses,
}: CreditCardsFacade): CreditCardLendingProgramRest {
  const riyals = (value = 0) => ({ value, currency: SAR_CURRENCY, decimals: 2 });
  return new CreditCardLendingProgramRest({
    declaredCoreExpenses: riyals(coreExpenses?.total),
    declaredMonthlyObligations: riyals(otherExpenses?.total),
    houseMaidDriver: riyals(liveExpenses?.['labor']),
    housingRent: riyals(liveExpenses?.['housing']),
    otherExpenses: riyals(liveExpenses?.['insurance']),
    dependents: restOfExpenses?.numberOfDependents,
    typeOfResidency: RESIDENCE_TYPES.find(({ value }) => value === restOfExpenses?.residenceType)?.id.toString(),
  });
}

/** The seven declared lines of a confirmation or a receipt, or the first two. Each host has texts of its own for them. */
export function declaredRows(
  program: CreditCardLendingProgramRest | undefined,
  keys: 'components.financial_information_confirm' | 'private.credit_cards.change_limit',
  texts: TranslateService,
  showExpenses = true,
): BoxRows {
  const expenses: BoxRows = [
    [`${keys}.core_expenses`, plainAmount(program?.declaredCoreExpenses?.value)],
    [`${keys}.other_obligations`, plainAmount(program?.declaredMonthlyObligations?.value)],
    [`${keys}.labor_salaries`, plainAmount(program?.houseMaidDriver?.value)],
    [`${keys}.housing`, plainAmount(program?.housingRent?.value)],
    [`${keys}.insurance`, plainAmount(program?.otherExpenses?.value)],
  ];
  return [
    [`${keys}.number_of_dependents`, program?.dependents],
    [`${keys}.residence_type`, texts.instant(program?.typeOfResidency === '0' ? `${keys}.own` : `${keys}.rent`)],
    ...(showExpenses ? expenses : []),
  ];
}
