/*
 * Asks for an applicant's employment, with lists that hang on one another: the status decides the
 * occupations and sources of income, the occupation decides the income ranges, and the income
 * follows from those without a choice by the applicant. An answered list may replace the
 * occupation, which asks for new ranges, which set the income. `submit()` waits for the ranges,
 * writes the draft and has the bank check it.
 */
import { computed, effect, inject } from '@angular/core';
import { type ApplicationValues } from '@domains/identity/facades/onboarding-facade';
import { type KeyDescriptionResponse } from '@framework/core/codes/key-description';
import { unexpected } from '@framework/core/state/failures';
import { whenSettled } from '@framework/core/state/inquiry';
import { type ZuiDate, ZuiDateParts } from '@kit/forms/dates/date';
import { ZuiDatepickerModel } from '@kit/forms/dates/date-models';
import { ZuiDateService } from '@kit/forms/dates/date.service';
import { ZuiValidators } from '@kit/forms/model/validators';
import { distinctUntilChanged, type Observable, of, skip, startWith, switchMap } from 'rxjs';
import { ApplicationForm, type List } from './application-form';

const LABELS = 'occupation_details.labels';
const NO_OCCUPATION = '0';

const textOf = (day: ZuiDate | null) => day && `${day.year}-${day.monthStr}-${day.dayStr}`;

export class OccupationDetailsForm extends ApplicationForm {
  readonly #dates = inject(ZuiDateService);
  /**
   * A function, because `employerBusiness` is assigned further down and can be read only after
   * that.
   */
  readonly #status = (): string | undefined => this.employerBusiness.value;

  readonly #statuses = this.list(this.common.employmentsStatusPublicResponse, () => this.common.loadEmploymentsStatusPublic());
  readonly #methods = this.list(this.common.monthlyIncomesPaymentMethodResponse, () => this.common.loadMonthlyIncomesPaymentMethodPublic());
  readonly #sources = this.list(this.common.monthlyIncomesPublicResponse, () => this.common.loadMonthlyIncomesPublic(), {
    of: this.#status,
  });
  readonly #occupations: List = this.list(
    this.common.occupationsPublicResponse,
    (status) => this.common.loadOccupationsPublicByEmpStatus(status),
    {
      of: this.#status,
      answered: (list) => this.#keepOccupationIfIn(list),
    },
  );
  /**
   * No question while the occupations are unanswered: after a change of status the old occupation
   * may be about to go, and its ranges aren't wanted.
   */
  readonly #incomes: List = this.list(
    this.common.monthlyIncomesInfoPublicResponse,
    (occupationCode) => this.common.loadPrimaryIncomeAmount({ params: { occupationCode } }),
    { of: () => (this.#occupations.answer() ? this.occupation.value : null) },
  );

  readonly employerBusiness = this.select('employerBusiness', `${LABELS}.employer_business`, this.#statuses);
  readonly occupation = this.select('occupation', `${LABELS}.occupation`, this.#occupations, {
    defaultValue: this.draft.occupation ?? this.retrieved?.occupation,
  });
  readonly employerName = this.text('employerName', `${LABELS}.employer_name`);
  readonly jobTitle = this.text('jobTitle', `${LABELS}.job_title`);
  readonly dateOfJoining = new ZuiDatepickerModel({
    id: 'dateOfJoining',
    ...this.captions(`${LABELS}.joining_date`),
    defaultValue: this.#dayOf(this.draft.dateOfJoining),
    minDate: this.#dayOf(this.draft.dateBirthGregorian),
    maxDate: this.#dates.createGregorianDate(),
    allowControls: false,
    validators: [ZuiValidators.required],
  });
  readonly source = this.select('source', `${LABELS}.income_source`, this.#sources);
  readonly monthlyPaymentIncomeMethod = this.select('monthlyPaymentIncomeMethod', `${LABELS}.monthly_income_method`, this.#methods);
  readonly primaryIncomeAmount = this.select('primaryIncomeAmount', `${LABELS}.primary_income_amount`, this.#incomes, { disabled: true });

  readonly hasEmployer = computed(() => !!this.#status() && !this.common.isEmployerNotWorking(this.#status()));
  /** The bank sets it: the lowest range of the occupation for house labour, the highest for all others. */
  readonly #income = computed(() => {
    // Numeric order matters: 10, 9 and 8 become 8, 9, 10, so house labour gets 8 and everyone else
    // 10. Without an answer the list is empty and the income null.
    const keys = (this.#incomes.answer() ?? []).map(({ key = '' }) => key).sort((a, b) => a.localeCompare(b, 'en', { numeric: true }));
    return keys.at(this.common.isHouseLabourOccupationRelated(this.occupation.value ?? undefined) ? 0 : -1) ?? null;
  });

  constructor() {
    super();
    this.init();
    effect(() => (this.primaryIncomeAmount.value = this.#income()));
    // Fields that aren't on show don't hold the form up.
    effect(() => [this.employerName, this.jobTitle, this.dateOfJoining].forEach((field) => (field.disabled = !this.hasEmployer())));
    // Clears the source on a real change only. With a draft status of 1, a repeated 1 is dropped
    // and a 4 gets through; `skip(1)` takes away the draft's own value, which `startWith` put
    // first.
    this.employerBusiness.valueChange$
      .pipe(startWith(this.draft.employerBusiness), distinctUntilChanged(), skip(1))
      .subscribe(() => (this.source.value = null));
  }

  /** Has the bank check the details, and an occupation that hasn't passed its risk and blacklist checks yet. */
  submit(): Observable<unknown> {
    return whenSettled(this.#incomes).pipe(
      switchMap(() => {
        // The income is derived from the ranges, so the draft waits for them. The check below gets
        // no argument, so the draft must be written before it.
        this.writeDraft();
        return this.onboarding.validateDateOfJoining();
      }),
      switchMap((isValid) => {
        if (!isValid) throw unexpected();
        return this.onboarding.checkedOccupations.has(this.occupation.value) ? of(true) : this.onboarding.checkHighRiskAndBlackList();
      }),
    );
  }

  protected override derivedValues(): ApplicationValues {
    // `writeDraft()` spreads these after the fields' values, so they win: an employer's name typed
    // before a change to a status without employer is written as null.
    const employer = this.hasEmployer()
      ? { dateOfJoining: textOf(this.dateOfJoining.value) }
      : { employerName: null, jobTitle: null, dateOfJoining: null };
    // Read from the computed value and not from the field, which an effect fills in later.
    return { ...employer, primaryIncomeAmount: this.#income() };
  }

  /** The chosen occupation stays if the new status has it. If not, the one that the government knows does. */
  #keepOccupationIfIn(list: readonly KeyDescriptionResponse[]): void {
    const candidates = [this.occupation.value ?? this.occupation.waitingValue, this.retrieved?.occupation];
    // In order of preference: with 11 chosen, 10 retrieved and only 10 listed, 10 is set; with
    // neither listed the field is emptied. Code 0 is passed over even if listed.
    this.occupation.value = candidates.find((code) => code !== NO_OCCUPATION && list.some(({ key }) => key === code));
  }

  /** By its numbers: a day has no time zone. */
  #dayOf(text: string | undefined): ZuiDate | null {
    // The first item, the whole match, turns into NaN and is skipped. A time after the day is
    // ignored; missing or unreadable text gives no year, and so null.
    const [, year, month, day] = /^(\d{4})-(\d\d)-(\d\d)/.exec(text ?? '')?.map(Number) ?? [];
    // Months count from 0 here: 2020-01-31 becomes 2020, 0, 31.
    return year ? this.#dates.createGregorianDate(new ZuiDateParts(year, month - 1, day)) : null;
  }
}
