import { Component, inject } from '@angular/core';
import { takeUntilDestroyed } from '@angular/core/rxjs-interop';
import { AccountsFacade } from '@domains/accounts/facades/accounts-facade';
import { type Account } from '@domains/accounts/models/account';
import { CreditCardsFacade } from '@domains/cards/facades/credit-cards-facade';
import { type Card } from '@domains/cards/models/card';
import { CardCashAdvance } from '@domains/cards/models/credit-cards';
import { createAmount } from '@domains/common/models/app-constants';
import { FlowFacade } from '@framework/flows/flow-facade';
import { TranslateService } from '@framework/i18n/translate-service';
import { TranslatePipe } from '@framework/i18n/translate.pipe';
import { ZuiFormComponent } from '@kit/forms/frame/form';
import { ZuiFormModel } from '@kit/forms/model/form-model';
import { ZuiButtonComponent } from '@kit/foundation/button/button';
import { choiceField, offer, rememberChoices } from '@shared/cards/card-choices';
import { riyalField, RiyalFieldComponent } from '@shared/cards/riyal-field';
import { TextViewerComponent } from '@shared/display/text-viewer';
import { TitleComponent } from '@shared/display/title';
import { SelectComponent } from '@shared/fields/select/select';
import { Notices } from '@shared/page/notices';
import { PageFootComponent } from '@shared/page/page-foot';
import { StepPageComponent } from '@shared/page/step-page';
import { filter, take, tap } from 'rxjs';

const TEXTS = 'private.credit_cards.cash_advance';

class CashAdvanceForm extends ZuiFormModel {
  readonly card = choiceField<Card>('common.from');
  readonly account = choiceField<Account>('common.to');
  readonly amount = riyalField(`${TEXTS}.amount`, `${TEXTS}.amount_placeholder`);

  constructor() {
    super();
    this.init();
  }
}

/** From which card, into which account, and how much. Whether the card allows that much is the bank's to say. */
@Component({
  selector: 'ravo-cc-cash-advance-main-view',
  imports: [
    PageFootComponent,
    RiyalFieldComponent,
    SelectComponent,
    StepPageComponent,
    TextViewerComponent,
    TitleComponent,
    TranslatePipe,
    ZuiButtonComponent,
    ZuiFormComponent,
  ],
  template: `
    <ravo-step-page title="private.credit_cards.cash_advance.title">
      <zui-form (submit)="proceed()">
        <ravo-select type="card" [model]="form.card" />
        <ravo-select type="account" [model]="form.account" />
        <ravo-title>{{ 'common.details' | translate }}:</ravo-title>
        @if (form.card.value?.cardLimit; as limit) {
          <div>
            <ravo-text-viewer
              align="horizontal"
              boldValue
              [label]="'private.credit_cards.cash_advance.amount_limit' | translate"
              [value]="limit"
            />
          </div>
        }
        <ravo-riyal-field [model]="form.amount" />
        <ravo-page-foot>
          <zui-button id="proceed" type="full" typeStyle="secondary" [text]="'common.proceed' | translate" (execute)="proceed()" />
        </ravo-page-foot>
      </zui-form>
    </ravo-step-page>
  `,
})
export class CashAdvanceMainViewComponent {
  readonly #activeFlow = inject(FlowFacade);
  readonly #cards = inject(CreditCardsFacade);

  protected readonly form = new CashAdvanceForm();

  constructor() {
    const notices = inject(Notices);
    const texts = inject(TranslateService);
    const { card, account, amount } = this.form;
    amount.value = this.#cards.previousCardCashAdvanceResponse?.amount?.value;
    card.source = this.#cards.cards;
    account.source = inject(AccountsFacade).accountsResponse;
    rememberChoices(card, account);

    const lists = this.#cards.getInitialCashAdvanceData().pipe(
      tap(([cards, accounts]) => {
        offer(card, cards, this.#cards.selectedCard);
        offer(account, accounts, this.#cards.selectedAccount);
      }),
    );
    const isLacking = (both: readonly (readonly unknown[])[]) => both.some((list) => !list.length);
    lists.pipe(filter(isLacking), take(1), takeUntilDestroyed()).subscribe(([cards]) => {
      const errorType = texts.instant(cards.length ? `${TEXTS}.account_label` : `${TEXTS}.credit_card_label`);
      notices.danger({ title: 'common.error', description: { text: texts.instant(`${TEXTS}.error_message`, { errorType }) } });
      this.#activeFlow.sendEvent({ name: 'back' });
    });
  }

  protected proceed(): void {
    const { card, account, amount } = this.form.getValues();
    if (!this.form.check() || !card || !account) return;
    const advance = new CardCashAdvance({ cardFrom: card, accountTo: account, amount: createAmount(String(amount)) });
    this.#activeFlow.sendEventAfter(this.#cards.postCashAdvance(advance), { name: 'confirm' });
  }
}
