/*
 * Holds the fields of the details step and turns them into a new order. Two inquiries feed it: one
 * loads the frequencies and preselects the first, the other asks for the fee whenever there is a
 * frequency to ask about. create() waits for that fee, checks the fields again and passes fee and
 * entries to the transaction of the current kind. Like any class with inject() in its fields, it
 * must be constructed in an injection context.
 */
import { inject } from '@angular/core';
import { type StandingOrdersFrequency } from '@domains/accounts/models/account-standing-orders';
import { Amount } from '@domains/common/models/amount';
import { StandingOrdersFacade } from '@domains/transfers/facades/standing-orders-facade';
import { needs } from '@framework/core/state/failures';
import { Inquiry } from '@framework/core/state/inquiry';
import { TranslateService } from '@framework/i18n/translate-service';
import { ZuiDatepickerRangeModel } from '@kit/forms/dates/date-models';
import { ZuiDateService } from '@kit/forms/dates/date.service';
import { ZuiAutocompleteModel } from '@kit/forms/model/autocomplete-model';
import { ZuiFormModel } from '@kit/forms/model/form-model';
import { ZuiValidators } from '@kit/forms/model/validators';
import { beetwenDaysNotAvailable } from '@shared/fields/validators/app-validators';
import { amountField, currencyField, purposeField, writePurpose } from '@shared/transfers/transfer-fields';
import { filter, type Observable, switchMap } from 'rxjs';
import { type FeeQuestion, type NewOrder, ORDER_KIND, type OrderFee } from '../order-kind';

/** Starts empty on each visit, but for the purpose. */
export class StandingOrderDetailsForm extends ZuiFormModel {
  readonly #kind = inject(ORDER_KIND);
  readonly #orders = inject(StandingOrdersFacade);
  readonly #texts = inject(TranslateService);

  readonly amount = amountField(this.#kind.amount.texts, undefined);
  /**
   * The sides are read once, here, so the accounts or the beneficiary must be in the draft before
   * the form is made.
   */
  readonly amountCurrency = currencyField(this.#kind.amount.sides(), undefined);
  readonly datePickerRange = new ZuiDatepickerRangeModel({
    label: this.#texts.stream('common.from'),
    labelTo: this.#texts.stream('common.to'),
    placeholder: this.#texts.stream('common.date_format'),
    placeholderTo: this.#texts.stream('common.date_format'),
    calendarType: 'gregorian',
    allowControls: false,
    minDate: inject(ZuiDateService).createGregorianDate({ addDays: 1 }),
    // Not every month has these days.
    validators: [ZuiValidators.required, ZuiValidators.toGreaterThanFromDates(), beetwenDaysNotAvailable(29, 31)],
  });
  readonly frequency = new ZuiAutocompleteModel<StandingOrdersFrequency, string | null>({
    label: this.#texts.stream('private.transfers.standing_orders.self.frequency'),
    validators: [ZuiValidators.required],
  });
  /**
   * Stays undefined for a kind without a purpose; the page then leaves the field out and create()
   * writes none.
   */
  readonly transferPurpose = this.#kind.purpose && purposeField(this.#kind.purpose.texts, this.#orders);

  /**
   * The question never changes, so the list isn't tied to other fields. An empty list doesn't
   * count as final, which lets a later ask() try again.
   */
  readonly frequencies = new Inquiry({
    question: () => true,
    request: () => this.#orders.loadFrequencies(),
    isFinal: (list) => !!list?.length,
    answered: (list) => {
      this.frequency.setData(list);
      this.frequency.value = list?.[0]?.value;
    },
  });
  /**
   * No frequency means no question. The currency is part of the question just where the kind says
   * so: {frequency: 'M', currency: 'SAR'} for one, {frequency: 'M'} for another, whose fee then
   * survives a change of currency.
   */
  readonly fee = new Inquiry<FeeQuestion, OrderFee>({
    question: () => {
      const frequency = this.frequency.value;
      return frequency ? { frequency, ...(this.#kind.fee.dependsOnCurrency && { currency: this.amountCurrency.value }) } : null;
    },
    // An answer without the figure that this kind shows counts as a failure, so no order can be
    // created on an empty fee.
    request: (question) => this.#kind.fee.ask(question).pipe(needs((fee) => fee[this.#kind.fee.shown])),
  });

  /**
   * init() is called here and not by the base class, because the fields above don't exist until
   * super() has returned.
   */
  constructor() {
    super();
    this.init();
    this.frequency.source = this.frequencies;
  }

  /** Creates the order once the fee of the present choices is there. The form stays editable until then. */
  create(): Observable<NewOrder> {
    // The check is repeated after the wait, since the customer may have emptied a field in the
    // meantime. In that case nothing is emitted and no order is sent.
    return this.fee.whenAnswered().pipe(
      filter(() => this.check()),
      switchMap((fee) => {
        // Must come before create(), because the order takes its purpose from the draft.
        if (this.transferPurpose) writePurpose(this.#orders, this.transferPurpose.value);
        const period = this.datePickerRange.value;
        // The fee is spread first so that the entries below win. If the fee answer echoes
        // frequency 'D' while the form says 'M', the order gets 'M'.
        return this.#kind.transaction.create({
          ...fee,
          alreadyExecuted: false,
          amount: new Amount({ value: this.amount.value, currency: this.amountCurrency.value }),
          startDate: period?.from?.toJSON() ?? undefined,
          endDate: period?.to?.toJSON() ?? undefined,
          frequencyTransfer: this.frequency.value ?? undefined,
        });
      }),
    );
  }
}
