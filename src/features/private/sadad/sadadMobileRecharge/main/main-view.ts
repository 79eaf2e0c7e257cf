/*
 * Lets the customer choose an operator, tick its numbers, and go on to recharge, remove or add.
 * Choosing an operator clears what the one before left and starts loading its info, its numbers
 * and, where fixed ones exist, its amounts. The operator, its info and the ticked numbers are
 * mirrored in `SadadFacade`, which the later steps read. The actions check the selection first and
 * then send an event that the flow table turns into a step.
 */
import { Component, computed, DestroyRef, inject, signal } from '@angular/core';
import { takeUntilDestroyed } from '@angular/core/rxjs-interop';
import { type MobileOperator, SadadFacade } from '@domains/bills/facades/sadad-facade';
import { type BillerDTO } from '@domains/bills/models/bill-payments';
import { type BillDetail } from '@domains/bills/models/registered-bill';
import { type Amount } from '@domains/common/models/amount';
import { MOBILE_RECHARGE_PAYMENT_TYPE } from '@domains/common/models/app-constants';
import { SAR_CURRENCY } from '@framework/core/codes/constants';
import { type Asked } from '@framework/core/state/holder';
import { FlowFacade } from '@framework/flows/flow-facade';
import { type TextKey } from '@framework/i18n/text-key';
import { TranslatePipe } from '@framework/i18n/translate.pipe';
import { copyOf } from '@framework/models/copy-of';
import { ZuiAutocompleteModel } from '@kit/forms/model/autocomplete-model';
import { ZuiButtonComponent } from '@kit/foundation/button/button';
import { ZuiTextComponent } from '@kit/foundation/text/text';
import { isPayable } from '@shared/bills/bill-amounts';
import { ListErrorComponent } from '@shared/bills/list-error';
import { ValueComponent } from '@shared/display/value';
import { worded } from '@shared/fields/field-texts';
import { SelectComponent } from '@shared/fields/select/select';
import { SelectableWrapperComponent } from '@shared/fields/selectable-wrapper/selectable-wrapper';
import { NoResultsComponent } from '@shared/page/no-results';
import { NotLoadedComponent } from '@shared/page/not-loaded';
import { PageFootComponent } from '@shared/page/page-foot';
import { StepPageComponent } from '@shared/page/step-page';
import { EMPTY, merge, type Subscription, tap } from 'rxjs';
import { OPERATORS } from '../operators';

/** The first amount that is too high. */
const AMOUNT_LIMIT = 99_999;
/**
 * A missing amount counts as 0 and is not too high. 99,998 passes and 99,999 is refused.
 */
const isTooHigh = ({ amount }: BillDetail) => (amount?.value ?? 0) >= AMOUNT_LIMIT;

/** The list writes into a number's amount, so each needs its own. */
const toRecharge = (number: BillDetail) => copyOf(number, { amount: number.amount?.json() ?? { currency: SAR_CURRENCY } });

/** The numbers of one operator, to recharge, to remove or to add to. */
@Component({
  selector: 'ravo-sadad-mobile-recharge-main-view',
  imports: [
    ListErrorComponent,
    NoResultsComponent,
    NotLoadedComponent,
    PageFootComponent,
    SelectComponent,
    SelectableWrapperComponent,
    StepPageComponent,
    TranslatePipe,
    ValueComponent,
    ZuiButtonComponent,
    ZuiTextComponent,
  ],
  templateUrl: './main-view.html',
  styles: 'zui-text { margin-block: 0; overflow-wrap: anywhere; }',
})
export class SadadMobileRechargeMainViewComponent {
  readonly #activeFlow = inject(FlowFacade);
  readonly #sadad = inject(SadadFacade);
  readonly #destroyRef = inject(DestroyRef);
  /** Of the operators whose list has arrived during this visit. */
  readonly #amounts = signal<Partial<Record<MobileOperator, Amount[]>>>({});
  /**
   * Written only by `#takeInfo`, which keeps the copy in the facade in step with it.
   */
  readonly #info = signal<BillerDTO | undefined>(undefined);
  /**
   * Covers the requests of the current operator together, so one unsubscribe silences them all.
   */
  #answers?: Subscription;

  protected readonly operator = new ZuiAutocompleteModel<string, MobileOperator | null>({
    ...worded({ label: 'private.sadad.mobile_recharge.biller', emptyText: 'private.sadad.mobile_recharge.select_biller' }),
    data: Object.keys(OPERATORS),
    // The options are the keys of `OPERATORS`, so each name is itself the operator code and the
    // cast holds.
    valueGetter: (name) => name as MobileOperator,
    textGetter: (name) => name,
  });
  /**
   * The answer as the facade holds it. The copies that may be written into are in `numbers`.
   */
  protected readonly list = this.#sadad.mobilityListResponse;
  /** What the bank says of the operator beside its numbers. */
  protected readonly details = signal<readonly Asked[]>([]);
  /**
   * Undefined while no list has arrived, an empty array when the operator has no numbers.
   */
  protected readonly numbers = signal<BillDetail[] | undefined>(undefined);
  /**
   * Undefined for an operator such as ZAIN, whose amounts are typed, and for SAWA until its list
   * has come.
   */
  protected readonly amounts = computed(() => this.operator.value && this.#amounts()[this.operator.value]);
  protected readonly ticked = signal<BillDetail[]>([]);

  protected readonly lacksNumbers = signal(false);
  protected readonly lacksOperator = signal(false);
  readonly #showsMissingAmounts = signal(false);

  constructor() {
    // Subscribed before the next line restores the operator, so that this assignment is heard too
    // and starts the loading. Without an argument `takeUntilDestroyed` needs the injection
    // context, which the constructor has.
    this.operator.valueChange$.pipe(takeUntilDestroyed()).subscribe((operator) => this.#operatorChosen(operator));
    // The facade still has the operator when the customer returns from a later step. The ticks do
    // not come back with it, since `#operatorChosen` empties them.
    if (this.#sadad.mobilityType) this.operator.value = this.#sadad.mobilityType;
  }

  /**
   * An amount that is too high is reported at once, a missing one only after an attempt to
   * recharge. A number just ticked with no amount thus shows no error until then, and an unticked
   * one never does.
   */
  protected errorOf(number: BillDetail): TextKey | undefined {
    if (!this.ticked().includes(number)) return undefined;
    if (isTooHigh(number)) return 'private.sadad.mobile_recharge.error_value_must_lower_than_99999';
    return this.#showsMissingAmounts() && !isPayable(number) ? 'private.sadad.mobile_recharge.error_value_must_greater_than_0' : undefined;
  }

  /**
   * The facade gets the same array and the same objects as the view, so an amount entered after
   * ticking is also in `billSelecteds` when the confirm step adds them up.
   */
  protected onSelectBill(numbers: BillDetail[]): void {
    for (const number of numbers) number.paymentType = MOBILE_RECHARGE_PAYMENT_TYPE;
    this.#sadad.billSelecteds = numbers;
    this.ticked.set(numbers);
    this.lacksNumbers.set(false);
  }

  protected rechargeMobile(): void {
    if (!this.#hasTicked()) return;
    // Set before `errorOf` is asked below, because that method reports a missing amount only while
    // this flag is on. In the other order a first attempt with an empty amount would go through.
    if (!this.ticked().every(isPayable)) this.#showsMissingAmounts.set(true);
    if (!this.ticked().some((number) => this.errorOf(number))) this.#send('from');
  }

  protected deleteMobile(): void {
    // A removal needs no amounts, so complaints about missing ones are withdrawn and the limit is
    // not checked either.
    this.#showsMissingAmounts.set(false);
    if (this.#hasTicked()) this.#send('delete');
  }

  /**
   * Asks for the loaded info and not just for a chosen operator, because the add form depends on
   * its payment types. Pressed too early, it sets `lacksOperator`, which `#takeInfo` clears when
   * the info arrives.
   */
  protected addMobile(): void {
    this.lacksOperator.set(!this.#info());
    if (this.#info()) this.#send('addMobile');
  }

  protected back(): void {
    this.#sadad.reset();
    this.#send('back');
  }

  /**
   * Without an operator the ticks are empty as well, so both messages appear and the result is
   * false. `lacksOperator` is only raised here; loaded info takes it back.
   */
  #hasTicked(): boolean {
    if (!this.operator.value) this.lacksOperator.set(true);
    this.lacksNumbers.set(!this.ticked().length);
    return !this.lacksNumbers();
  }

  /** Nothing of the operator before stays, and its late answers are not heard. */
  #operatorChosen(type: MobileOperator | null): void {
    // Comes first: otherwise a late list of SAWA could fill `numbers` after MOBILY was chosen.
    this.#answers?.unsubscribe();
    this.#sadad.mobilityType = type;
    this.#takeInfo(undefined);
    this.numbers.set(undefined);
    this.details.set([]);
    // Goes through the handler so that the ticks in the view and in the facade are emptied
    // together.
    this.onSelectBill([]);
    this.#showsMissingAmounts.set(false);
    if (!type) return;

    // Amounts are kept for the visit. Choosing SAWA, then MOBILY, then SAWA again loads them once
    // if they arrived the first time, while info and numbers are requested at every choice.
    const load = this.#amounts()[type] ? undefined : OPERATORS[type].amounts;
    const amounts = load && this.#sadad[load]();
    const info = this.#sadad.loadMobilityInfo({ query: { type } });
    this.details.set([info, ...(amounts ? [amounts] : [])]);
    // The answers may come in any order, as each writes to its own signal. `EMPTY` completes at
    // once and stands in where no amounts are loaded.
    this.#answers = merge(
      (amounts?.valueNotNull$ ?? EMPTY).pipe(tap((list) => this.#amounts.update((lists) => ({ ...lists, [type]: list })))),
      info.valueNotNull$.pipe(tap((info) => this.#takeInfo(info))),
      this.#sadad.loadMobilityList({ query: { type } }).valueNotNull$.pipe(tap((list) => this.numbers.set(list.map(toRecharge)))),
    )
      .pipe(takeUntilDestroyed(this.#destroyRef))
      .subscribe();
  }

  /**
   * The signal serves this view, the facade copy serves `paymentTypesOf` in the add steps.
   * Undefined clears both but leaves `lacksOperator` as it is.
   */
  #takeInfo(info: BillerDTO | undefined): void {
    this.#info.set(info);
    this.#sadad.billerInfoDto = info;
    if (info) this.lacksOperator.set(false);
  }

  #send(name: string): void {
    this.#activeFlow.sendEvent({ name });
  }
}
