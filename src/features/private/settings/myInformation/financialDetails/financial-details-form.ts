/*
 * Form for the financial part of the KYC draft. Most fields hold one choice from a list, but
 * additional incomes allow several, so the confirmed ones are kept as ticks beside their field,
 * and the field shows only the first. The ticks also decide whether an amount of additional income
 * is asked for. Choices stay in the form until writeDraft copies them into the draft, which should
 * follow a successful check.
 */
import { computed, inject, signal } from '@angular/core';
import { takeUntilDestroyed } from '@angular/core/rxjs-interop';
import { CommonFacade } from '@domains/common/facades/common-facade';
import { CustomersFacade } from '@domains/settings/facades/customers-facade';
import { KYCAdditionalIncomeSourceDto, KYCfinancialDetailsDto } from '@domains/settings/models/customer';
import { flagOf, flagsSet } from '@domains/settings/models/kyc-options';
import { NO_ADDITIONAL_INCOME } from '@framework/core/codes/constants';
import { type KeyDescriptionResponse } from '@framework/core/codes/key-description';
import { ZuiFormModel } from '@kit/forms/model/form-model';
import { ZuiValidators } from '@kit/forms/model/validators';
import { ListField } from '../list-field';

/** Begins with what the draft holds. */
export class MyInformationFinancialDetailsFormModel extends ZuiFormModel {
  readonly #customers = inject(CustomersFacade);
  readonly #common = inject(CommonFacade);
  /**
   * Missing parts are created inside the draft itself, not in a copy, so that writeDraft changes
   * the object that is later sent. Opening the form is therefore enough to add them.
   */
  readonly #details = (this.#customers.kycCustomerDataDraft.financialDetails ??= new KYCfinancialDetailsDto());
  readonly #income = (this.#details.additionalIncomeSource ??= new KYCAdditionalIncomeSourceDto());

  readonly sourceOfMainRevenue = new ListField(
    'source_main_revenue',
    this.#common.monthlyIncomesPrivateResponse,
    this.#details.sourceOfMainRevenue,
  );
  readonly proofOfMainIncome = new ListField('proof_main_income', this.#common.proofOfMainIncomeResponse, this.#details.proofOfMainIncome);
  readonly mainRevenueInfo = new ListField('main_revenue_info', this.#common.mainRevenueInfo, this.#details.mainRevenueInfo);
  readonly paymentMethod = new ListField('payment_method', this.#common.monthlyIncomesPaymentMethodResponse, this.#details.paymentMethod);
  /** Its value is the first of the confirmed ticks. */
  readonly additionalIncomeSource = new ListField(
    'additional_income_source',
    this.#common.additionalIncomesResponse,
    undefined,
    'additional_income_source',
  );
  readonly additionalIncomeInfo = new ListField(
    'additional_income_info',
    this.#common.monthlyIncomesInfoPrivateResponse,
    this.#income.additionalIncomeInfo,
  );
  readonly sourceOfWealthDetails = new ListField(
    'source_wealth_detail',
    this.#customers.getSourceOfWealthList(),
    this.#customers.getSelectedWealthType(this.#details),
    'source_wealth_detail',
  );

  /**
   * Keys of the confirmed incomes. They may include one that the list doesn't offer, which ticked
   * then leaves out.
   */
  readonly #ticks = signal<readonly (string | undefined)[]>(this.#customers.getSelectedAdditionalIncomes(this.#details));
  /** The additional incomes that the customer has confirmed in the sheet, in the order of the list. */
  readonly ticked = computed(() => (this.additionalIncomeSource.options() ?? []).filter(({ key }) => this.#ticks().includes(key)));
  /**
   * True also while nothing is ticked; only the explicit choice of no additional income turns it
   * off.
   */
  readonly showAdditionalInfo = computed(() => !this.#ticks().includes(NO_ADDITIONAL_INCOME));

  constructor() {
    super();
    this.init();
    // Until the list has arrived ticked is empty, so the field can't show its first tick. Each
    // arrival therefore sets the field again.
    this.#common.additionalIncomesResponse.value$.pipe(takeUntilDestroyed()).subscribe(() => this.#followTicks());
  }

  /**
   * The comparison is by identity, so the sheet must be given the array from ticked and not a
   * copy. A copy returned on Cancel would count as confirmed and drop ticks that the list doesn't
   * offer.
   */
  tick(sources: readonly KeyDescriptionResponse[]): void {
    // Cancel hands back the selection that the sheet was given.
    if (sources !== this.ticked()) this.#ticks.set(sources.map(({ key }) => key));
    // Needed after Cancel too, as it puts the last confirmed choice back into the field.
    this.#followTicks();
  }

  override check(): boolean {
    // A tap in the sheet writes into the field, also when the sheet is closed without Confirm.
    this.#followTicks();
    // Comes before super.check(), so that validation sees the fields as this step leaves them.
    ListField.dropUnlistedIn(this);
    return super.check();
  }

  /**
   * Changes the draft in place and sends nothing.
   */
  writeDraft(): void {
    this.sourceOfMainRevenue.writeTo(this.#details, 'sourceOfMainRevenue', 'sourceOfMainRevenueDesc');
    this.proofOfMainIncome.writeTo(this.#details, 'proofOfMainIncome', 'proofOfMainIncomeDesc');
    this.mainRevenueInfo.writeTo(this.#details, 'mainRevenueInfo', 'mainRevenueInfoDesc');
    this.paymentMethod.writeTo(this.#details, 'paymentMethod', 'paymentMethodDesc');
    this.#customers.setWealthTypes(this.#details, this.sourceOfWealthDetails.chosen?.key);

    // Without additional income the amount is dropped, even if one was chosen earlier, and empty
    // strings overwrite what the draft held.
    const range = this.showAdditionalInfo() ? this.additionalIncomeInfo.chosen : undefined;
    // A held income that the list doesn't offer stays until the customer confirms other ticks.
    const sources = [...flagsSet(this.#income), ...(this.additionalIncomeSource.options() ?? []).map(({ key = '' }) => key)];
    // Every known income gets a flag, so unticked ones are cleared too. If the draft holds rent,
    // the list offers rent and shares, and only shares is ticked, rent is written as not set and
    // shares as set. A key that occurs in both sources is harmless, since both entries carry the
    // same flag.
    const flags = sources.map((key) => [key, flagOf(this.#ticks().includes(key))] as const);
    this.#details.none = flagOf(!this.showAdditionalInfo());
    // The flags are spread first, so the named fields after them win should a key be the same.
    this.#income.parse({
      ...Object.fromEntries(flags),
      additionalIncomeInfo: range?.key ?? '',
      additionalIncomeInfoDesc: range?.description ?? '',
      incomeInfo: this.ticked()[0]?.description ?? '',
    });
  }

  /**
   * Brings the field in line with the ticks. The amount is required only while it is asked for; a
   * required rule on the unused field would block the form. Errors are refreshed last, once value
   * and validators are settled.
   */
  #followTicks(): void {
    this.additionalIncomeSource.value = this.ticked()[0]?.key;
    this.additionalIncomeInfo.validators = this.showAdditionalInfo() ? [ZuiValidators.required] : [];
    this.showErrorsInView();
  }
}
