import { Component, computed, effect, inject, signal } from '@angular/core';
import { TransfersFacade } from '@domains/transfers/facades/transfers-facade';
import { Inquiry } from '@framework/core/state/inquiry';
import { FlowFacade } from '@framework/flows/flow-facade';
import { TranslatePipe } from '@framework/i18n/translate.pipe';
import { ZuiFormComponent } from '@kit/forms/frame/form';
import { ZuiTextFieldComponent } from '@kit/forms/text/text-field';
import { ZuiButtonComponent } from '@kit/foundation/button/button';
import { SelectHierarchicalComponent } from '@shared/fields/select-hierarchical';
import { NotLoadedComponent } from '@shared/page/not-loaded';
import { PageFootComponent } from '@shared/page/page-foot';
import { StepPageComponent } from '@shared/page/step-page';
import { TransferAmountComponent } from '@shared/transfers/transfer-amount';
import { dailyLimit } from '@shared/transfers/transfer-steps';
import { ValueDateComponent } from '@shared/transfers/value-date';
import { isEqual } from 'es-toolkit/predicate';
import { feesOf, railOf } from '../rail';
import { riyals, TransfersLocalDetailsForm } from './details-form';
import { railAndFees } from './rail-and-fees';

/** How much, on which day, and what for. The amount decides the rail, and the rail the fees. */
@Component({
  selector: 'ravo-transfers-local-details-view',
  imports: [
    NotLoadedComponent,
    PageFootComponent,
    SelectHierarchicalComponent,
    StepPageComponent,
    TransferAmountComponent,
    TranslatePipe,
    ValueDateComponent,
    ZuiButtonComponent,
    ZuiFormComponent,
    ZuiTextFieldComponent,
  ],
  template: `
    <ravo-step-page stepTitle="private.transfers.local.details" [title]="title()" [step]="3">
      <zui-form (submit)="proceed()">
        <ravo-transfer-amount
          currencyText="private.transfers.local.saudiCurrency"
          [amount]="form.amount"
          [limit]="limit()"
          [balance]="balance"
          (blurEvent)="checkAviability()"
        />
        <ravo-not-loaded [of]="terms" />
        @if (terms.answer()?.fees.length !== 0) {
          <ravo-value-date [model]="form.radioField" [isTooLate]="isTooLate()" [pending]="terms.pending()" />
        }
        <ravo-select-hierarchical [model]="form.transferPurpose" />
        <zui-text-field [model]="form.notesField" />
        <!-- The amount keeps the focus. Leaving it would ask for the fees, and a quick answer would let this same press post them unseen. -->
        <ravo-page-foot>
          <zui-button
            id="proceed"
            type="full"
            typeStyle="secondary"
            [text]="'common.proceed' | translate"
            [busy]="terms.pending()"
            [disabled]="isTooLate()"
            (mousedown)="$event.preventDefault()"
            (execute)="proceed()"
          />
        </ravo-page-foot>
      </zui-form>
    </ravo-step-page>
  `,
})
export class TransfersLocalDetailsViewComponent {
  readonly #activeFlow = inject(FlowFacade);
  readonly #transfers = inject(TransfersFacade);

  protected readonly form = new TransfersLocalDetailsForm();
  protected readonly balance = this.#transfers.transfer.accountFrom?.balance;
  protected readonly limit = dailyLimit('LOCAL');
  protected readonly title = signal(railOf(this.#transfers.isIpsTransfer).title);

  protected readonly terms = new Inquiry({
    question: () => riyals(this.form.amount.value),
    onDemand: true,
    request: railAndFees(() => this.#activeFlow.sendEvent({ name: 'from' })),
    answered: ({ isInstant, fees }) => {
      this.#transfers.isIpsTransfer = isInstant;
      this.title.set(railOf(isInstant).title);
      this.form.radioField.offer(fees);
    },
  });

  /** Only an amount tells, since it may go instantly while the regular days are closed. An instant transfer may need no day. */
  protected readonly isTooLate = computed(
    () => !!this.form.amount.value && !!this.terms.answer()?.fees.length && this.form.radioField.isTooLate(),
  );

  constructor() {
    this.terms.ask();
    // The fees of another amount keep their place on the page, but can't be chosen. Where no day can be, none is required.
    effect(() => (this.form.radioField.disabled = !this.terms.answer() || this.form.radioField.isTooLate()));
  }

  protected checkAviability(): void {
    this.form.showErrorsInView();
    if (this.form.amount.getValid()) this.terms.ask();
  }

  /** Posts only a rail and a fee that are on show. Otherwise the press asks for them, and goes on if they, note and purpose are as they were. */
  protected proceed(): void {
    const terms = this.terms.answer();
    if (!terms) {
      const shown = this.#shown();
      this.form.showErrorsInView();
      if (!this.form.amount.getValid()) return;
      return void this.terms.whenAnswered().subscribe(() => {
        if (isEqual(this.#shown(), shown)) this.proceed();
      });
    }
    if (this.isTooLate() || !this.form.check()) return;
    this.form.writeDraft(terms.isInstant);
    const body = this.#transfers.transfer;
    const fees = feesOf(body);
    const created = this.#transfers.postTransferByPath({ params: { path: railOf(terms.isInstant).path }, body });
    this.#activeFlow.sendEventAfter(created, (answer) => {
      // A free transfer had no fee to choose, and shows what the bank answers.
      if (terms.isInstant && terms.fees.length) answer.overwrite(fees);
      this.#transfers.transfer = answer;
      this.#transfers.isIpsTransfer = terms.isInstant;
      return { name: 'confirm' };
    });
  }

  /** The note without the blanks that go when its field is left. */
  #shown() {
    const { notesField, radioField, transferPurpose } = this.form;
    return [this.title(), notesField.value?.trim() ?? '', transferPurpose.value?.code, ...radioField.shown];
  }
}
