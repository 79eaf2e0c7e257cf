/*
 * Holds the account's purpose, the expected monthly totals and five declarations. The checkboxes
 * take their first state from the draft, or from a preset tick as long as nothing has been
 * declared. A change of the disability box drives the text field that belongs to it. Writing the
 * draft also sets hasDeclared, which the next form reads when it builds its boxes.
 */
import { computed } from '@angular/core';
import { type ApplicationValues } from '@domains/identity/facades/onboarding-facade';
import { ZuiCheckboxModel } from '@kit/forms/model/checkbox-model';
import { distinctUntilChanged, skip, startWith } from 'rxjs';
import { ApplicationForm } from './application-form';

const LABELS = 'purpose_details.labels';
/** The only reason for which an account is opened here. */
const REASON = '15';

/**
 * Collects the names of those application values that can hold a boolean. A key typed boolean or
 * boolean | null stays, while a string key becomes never and drops out; -? keeps undefined from
 * optional keys out of the union.
 */
type Declaration = { [K in keyof ApplicationValues]-?: boolean extends ApplicationValues[K] ? K : never }[keyof ApplicationValues];

export class PurposeDetailsFormModel extends ApplicationForm {
  readonly #reasons = this.list(this.common.accountOpeningReasonsResponse, () => this.common.loadAccountOpeningReasonsPublic());
  readonly #ranges = this.list(this.common.monthlyIncomesInfoPublicResponse, () => this.common.loadPrimaryIncomeAmount());

  readonly accountOpeningReason = this.select(
    'accountOpeningReason',
    { both: `public.onboarding.${LABELS}.account_opening_reasons` },
    this.#reasons,
    {
      defaultValue: REASON,
      disabled: true,
    },
  );
  readonly totalExpectedMonthlyCashDeposits = this.select(
    'totalExpectedMonthlyCashDeposits',
    `${LABELS}.monthly_cash_deposits`,
    this.#ranges,
  );
  readonly totalExpectedMonthlyCashWithdrawals = this.select(
    'totalExpectedMonthlyCashWithdrawals',
    `${LABELS}.monthly_cash_withdrawals`,
    this.#ranges,
  );

  readonly politicallyIdentifiedPerson = this.#box('politicallyIdentifiedPerson', 1);
  readonly relativeOfAPoliticallyIdentifiedPerson = this.#box('relativeOfAPoliticallyIdentifiedPerson', 2);
  readonly theRealBeneficiaryOfTheAccount = this.#box('theRealBeneficiaryOfTheAccount', 3, { startsTicked: true });
  readonly personWithDisability = this.#box('personWithDisability', 4);
  readonly allowedToReceivePromotions = this.#box('allowedToReceivePromotions', 5, { startsTicked: true });
  readonly typeOfDisability = this.text('typeOfDisability', { both: `public.onboarding.${LABELS}.disability` }, [], true);

  /**
   * Either declaration is enough. The view uses the result both to bar the page and to show the
   * branch note.
   */
  readonly isPolitical = computed(() => this.politicallyIdentifiedPerson.value || this.relativeOfAPoliticallyIdentifiedPerson.value);

  constructor() {
    super();
    this.init();
    const { personWithDisability: box, typeOfDisability } = this;
    // The current value is put in front for comparison and then skipped, so the handler runs on
    // real changes alone. Starting from false, the emissions false, true, true, false reach it as
    // true, false.
    box.valueChange$.pipe(startWith(box.value), distinctUntilChanged(), skip(1)).subscribe((isTicked) => {
      if (!isTicked) typeOfDisability.value = null;
      typeOfDisability.disabled = !isTicked;
      typeOfDisability.hideErrorsInView();
    });
  }

  /**
   * Without this flag, a preset box that the applicant had unticked would be ticked again in the
   * next form.
   */
  override writeDraft(): void {
    super.writeDraft();
    this.onboarding.hasDeclared = true;
  }

  /** The reason doesn't depend on its list having come. */
  protected override derivedValues(): ApplicationValues {
    // The text counts just while the box is ticked; otherwise null goes out, whatever the field
    // holds.
    return { accountOpeningReason: REASON, typeOfDisability: this.personWithDisability.value ? this.typeOfDisability.value : null };
  }

  #box(name: Declaration, number: 1 | 2 | 3 | 4 | 5, { startsTicked = false } = {}) {
    // With startsTicked and nothing declared yet, the box starts ticked even if the draft is
    // empty. Once hasDeclared is true the draft alone decides, so a stored false stays unticked.
    const defaultValue = (startsTicked && !this.onboarding.hasDeclared) || !!this.draft[name];
    return new ZuiCheckboxModel({ id: name, label: this.texts.stream(`public.onboarding.${LABELS}.checkbox${number}`), defaultValue });
  }
}
