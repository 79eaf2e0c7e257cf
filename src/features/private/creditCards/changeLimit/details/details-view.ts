import { Component, inject, signal } from '@angular/core';
import { CreditCardsFacade } from '@domains/cards/facades/credit-cards-facade';
import { CardChangeLimit } from '@domains/cards/models/credit-cards';
import { createAmount } from '@domains/common/models/app-constants';
import { saidNothing } from '@framework/core/transactions/outcome';
import { FlowFacade } from '@framework/flows/flow-facade';
import { TranslatePipe } from '@framework/i18n/translate.pipe';
import { ZuiFormComponent } from '@kit/forms/frame/form';
import { ZuiButtonComponent } from '@kit/foundation/button/button';
import { riyalField, RiyalFieldComponent } from '@shared/cards/riyal-field';
import { type RecordBox, RecordBoxesComponent } from '@shared/confirmation/record-boxes/record-boxes';
import { Notices } from '@shared/page/notices';
import { PageFootComponent } from '@shared/page/page-foot';
import { StepPageComponent } from '@shared/page/step-page';
import { tap } from 'rxjs';
import { limitRefusal } from './limit-refusal';

const TEXTS = 'private.credit_cards.change_limit';

/** The new limit. After a refusal of the bank the step has to be opened again. */
@Component({
  selector: 'ravo-cc-change-limit-details-view',
  imports: [
    PageFootComponent,
    RecordBoxesComponent,
    RiyalFieldComponent,
    StepPageComponent,
    TranslatePipe,
    ZuiButtonComponent,
    ZuiFormComponent,
  ],
  template: `
    <ravo-step-page title="private.credit_cards.change_limit.title" stepTitle="common.details" [step]="2" [steps]="2">
      <ravo-record-boxes [boxes]="boxes" (edit)="activeFlow.sendEvent({ name: $event })" />
      <zui-form (submit)="proceed()">
        <ravo-riyal-field currency="private.credit_cards.change_limit.sar" [model]="newLimit" />
        <ravo-page-foot>
          <zui-button
            id="proceed"
            type="full"
            typeStyle="secondary"
            [text]="'common.proceed' | translate"
            [disabled]="proceedDisabled()"
            (execute)="proceed()"
          />
        </ravo-page-foot>
      </zui-form>
    </ravo-step-page>
  `,
})
export class ChangeLimitDetailsViewComponent {
  readonly #cards = inject(CreditCardsFacade);
  readonly #notices = inject(Notices);
  readonly #card = this.#cards.selectedCard ?? undefined;
  readonly #range = this.#cards.postCreditLimitsResponse.value;

  protected readonly activeFlow = inject(FlowFacade);
  protected readonly newLimit = riyalField(`${TEXTS}.change_limit`, `${TEXTS}.enter_new_limit`);
  protected readonly proceedDisabled = signal(false);
  protected readonly boxes: readonly RecordBox<'back'>[] = [
    {
      title: `${TEXTS}.credit_card_details`,
      step: 'back',
      card: this.#card,
      rows: [
        [`${TEXTS}.minimum_limit`, this.#range?.minimumLimit],
        [`${TEXTS}.maximum_limit`, this.#range?.maximumLimit],
      ],
    },
  ];

  protected proceed(): void {
    const card = this.#card;
    const limit = this.newLimit.value;
    this.newLimit.showErrorsInView();
    if (this.proceedDisabled() || !this.newLimit.getValid() || !card || limit === undefined) return;
    const refusal = limitRefusal(limit, this.#range, card);
    if (refusal) return this.#notices.danger({ title: 'common.error', description: refusal });
    const change = new CardChangeLimit({
      card,
      creditCardLendingProgram: this.#cards.selectedCardLendingProgram,
      newLimit: createAmount(String(limit)),
    });
    const created = this.#cards.postNewLimit(change).pipe(tap({ error: (failure) => this.proceedDisabled.set(!saidNothing(failure)) }));
    this.activeFlow.sendEventAfter(created, { name: 'confirm' });
  }
}
