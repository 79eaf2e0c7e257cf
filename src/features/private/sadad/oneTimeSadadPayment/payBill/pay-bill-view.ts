/*
 * Lets the customer settle how much of the bill is paid and as which payment type. The bill held
 * by SadadFacade is the source, but the list edits a separate copy, so leaving without proceeding
 * keeps the bill's amount as it was. Proceeding checks the amount and the form, writes both
 * choices into the shared bill and sends 'from'.
 */
import { Component, inject, signal } from '@angular/core';
import { SadadFacade } from '@domains/bills/facades/sadad-facade';
import { BillDetail } from '@domains/bills/models/registered-bill';
import { Amount } from '@domains/common/models/amount';
import { SAR_CURRENCY } from '@framework/core/codes/constants';
import { FlowFacade } from '@framework/flows/flow-facade';
import { TranslatePipe } from '@framework/i18n/translate.pipe';
import { ZuiTextFieldComponent } from '@kit/forms/text/text-field';
import { ZuiButtonComponent } from '@kit/foundation/button/button';
import { ZuiTextComponent } from '@kit/foundation/text/text';
import { isPayable } from '@shared/bills/bill-amounts';
import { ListErrorComponent } from '@shared/bills/list-error';
import { TextViewerComponent } from '@shared/display/text-viewer';
import { TitleComponent } from '@shared/display/title';
import { ValueComponent } from '@shared/display/value';
import { SelectComponent } from '@shared/fields/select/select';
import { type SelectableItem } from '@shared/fields/selectable-wrapper/selectable-row';
import { SelectableWrapperComponent } from '@shared/fields/selectable-wrapper/selectable-wrapper';
import { PageFootComponent } from '@shared/page/page-foot';
import { StepPageComponent } from '@shared/page/step-page';
import { OneTimeSadadPaymentPayBillForm } from './pay-bill-form';

/** Its bills show their total, and the customer has to type what to pay. */
const BILLER_OF_OPEN_AMOUNTS = '169';

/** How much of the bill is paid, and as what. The amount begins as the bill's each time. */
@Component({
  selector: 'ravo-one-time-sadad-payment-pay-bill-view',
  imports: [
    ListErrorComponent,
    PageFootComponent,
    SelectComponent,
    SelectableWrapperComponent,
    StepPageComponent,
    TextViewerComponent,
    TitleComponent,
    TranslatePipe,
    ValueComponent,
    ZuiButtonComponent,
    ZuiTextComponent,
    ZuiTextFieldComponent,
  ],
  templateUrl: './pay-bill-view.html',
  styles: 'zui-text { margin-block: 0; } ravo-text-viewer { margin-block-start: var(--zui-space-3); }',
})
export class OneTimeSadadPaymentPayBillViewComponent {
  readonly #activeFlow = inject(FlowFacade);
  /**
   * This is the facade's own object, not a copy, so what proceed() writes into it is there for the
   * later steps. Without a held bill an empty one lets the page still be built.
   */
  readonly #bill = inject(SadadFacade).oneTimeBillDetail ?? new BillDetail();
  /**
   * Decides where the copy below starts, as later spreads win: a bill of 250 starts at 250 for
   * other billers and at 0 for this one. SAR applies unless the bill's amount brings its own
   * currency.
   */
  readonly #hasOpenAmount = this.#bill.biller === BILLER_OF_OPEN_AMOUNTS;
  /** The list writes the typed amount into it. */
  readonly #copy: BillDetail & SelectableItem = new BillDetail({
    ...this.#bill.json(),
    amount: { currency: SAR_CURRENCY, ...this.#bill.amountBill?.json(), ...(this.#hasOpenAmount && { value: 0 }) },
  });

  protected readonly form = new OneTimeSadadPaymentPayBillForm(this.#bill);
  protected readonly bills = [this.#copy];
  /**
   * False for other billers; for this one a text such as '250.00 SAR'.
   */
  protected readonly total = this.#hasOpenAmount && [this.#bill.totalAmount?.display, this.#bill.totalAmount?.currency].join(' ');
  protected readonly showsAmountError = signal(false);

  /** The list also reports when it is first shown. */
  protected amountChanged(): void {
    // An amount that hasn't got a value yet raises no error, so the page doesn't open with one.
    // After that the flag follows the amount both ways, and a corrected amount clears it.
    if (this.#copy.value !== undefined) this.showsAmountError.set(!isPayable(this.#copy));
  }

  protected proceed(): void {
    // Worked out again because amountChanged() skips an amount without a value. It stands before
    // the form check so that a wrong amount and a missing payment type show up together.
    this.showsAmountError.set(!isPayable(this.#copy));
    if (!this.form.check() || this.showsAmountError()) return;
    // The amount is built anew from value and currency, so the bill doesn't share an object with
    // the copy that the list writes into.
    const { value, currency } = this.#copy.amount ?? {};
    this.#bill.overwrite({ amount: new Amount({ value, currency }), paymentType: this.form.selectPaymentType.value });
    this.#activeFlow.sendEvent({ name: 'from' });
  }
}
