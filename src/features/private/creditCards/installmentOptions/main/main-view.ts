/*
 * Shows one card's purchases in two tabs, those eligible for instalments and those already under
 * them. Choosing a card asks for both lists by its id, and the tab decides which of them is
 * rendered. Opening a row stores the card's id, the row's position and the row itself in the cards
 * facade, then sends the flow on to the details. A customer without active cards gets a notice and
 * is sent back.
 */
import { Component, inject } from '@angular/core';
import { takeUntilDestroyed } from '@angular/core/rxjs-interop';
import { CreditCardsFacade } from '@domains/cards/facades/credit-cards-facade';
import { type Card } from '@domains/cards/models/card';
import {
  CardTransactionInstallment,
  type ElegibleForInstallmentTransaction,
  type UnderInstallmentTransaction,
} from '@domains/cards/models/credit-cards';
import { Inquiry } from '@framework/core/state/inquiry';
import { FlowFacade } from '@framework/flows/flow-facade';
import { TranslateService } from '@framework/i18n/translate-service';
import { TranslatePipe } from '@framework/i18n/translate.pipe';
import { ZuiRadioToggleFieldComponent } from '@kit/forms/choice/radio-toggle-field';
import { ZuiSelectModel } from '@kit/forms/model/select-model';
import { choiceField, offer, rememberChoices } from '@shared/cards/card-choices';
import { CardRowsComponent, type RowKind } from '@shared/cards/card-rows';
import { TitleComponent } from '@shared/display/title';
import { SelectComponent } from '@shared/fields/select/select';
import { translatedChoices } from '@shared/fields/translated-choices';
import { Notices } from '@shared/page/notices';
import { StepPageComponent } from '@shared/page/step-page';

const TEXTS = 'private.credit_cards.installment_options';

/**
 * Eligible is 0 and so falsy: compare a tab with ===, as the template does, instead of testing it
 * for truth.
 */
enum InstallmentOptionsTab {
  Eligible,
  Under,
}

/**
 * Maps a row of the first tab to what the shared list shows. The second remark is the purchase's
 * date; in UNDER below it is the months remaining, with a unit.
 */
const ELIGIBLE: RowKind<ElegibleForInstallmentTransaction> = {
  facts: (row) => ({
    name: row.description,
    amount: row.transactionAmount,
    remarks: [{ text: row.transactionType }, { text: row.transactionDate }],
  }),
  opens: () => true,
};
const UNDER: RowKind<UnderInstallmentTransaction> = {
  facts: (row) => ({
    name: row.description,
    amount: row.transactionAmount,
    remarks: [{ text: row.startDate }, { text: row.remaining, unit: `${TEXTS}.months` }],
  }),
  opens: () => true,
};

/** A card's last purchases that can be paid in instalments, and those that are. */
@Component({
  selector: 'ravo-cc-installment-options-main-view',
  imports: [CardRowsComponent, SelectComponent, StepPageComponent, TitleComponent, TranslatePipe, ZuiRadioToggleFieldComponent],
  template: `
    <ravo-step-page title="private.credit_cards.installment_options.title">
      <div><ravo-select type="card" [model]="card" /></div>
      <ravo-title>{{ 'private.credit_cards.installment_options.last_transactions' | translate }}:</ravo-title>
      <zui-radio-toggle-field type="compact" [model]="tabs" />
      @if (card.value && tabs.value === Tab.Eligible) {
        <ravo-card-rows [of]="eligible" [items]="eligible.answer()" [kind]="ELIGIBLE" (chosen)="open($event.item, $event.index)" />
      } @else if (card.value) {
        <ravo-card-rows [of]="under" [items]="under.answer()" [kind]="UNDER" (chosen)="open($event.item, $event.index)" />
      }
    </ravo-step-page>
  `,
})
export class InstallmentOptionsMainViewComponent {
  readonly #activeFlow = inject(FlowFacade);
  readonly #cards = inject(CreditCardsFacade);

  /**
   * A template reaches only members of its class, so the enum and the two row kinds are repeated
   * here as fields.
   */
  protected readonly Tab = InstallmentOptionsTab;
  protected readonly ELIGIBLE = ELIGIBLE;
  protected readonly UNDER = UNDER;

  protected readonly card = choiceField<Card>('private.credit_cards.stop_reissue.credit_card');
  protected readonly tabs = new ZuiSelectModel<unknown, InstallmentOptionsTab>({
    defaultValue: InstallmentOptionsTab.Eligible,
    data: translatedChoices(inject(TranslateService), [
      [InstallmentOptionsTab.Eligible, `${TEXTS}.segment_eligible`],
      [InstallmentOptionsTab.Under, `${TEXTS}.segment_under`],
    ]),
  });

  // The bank is told a purchase by its place in the list, so no row may outlast its card.
  protected readonly eligible = new Inquiry({
    // The id is undefined until a card is chosen. Both inquiries take their question from the same
    // field, so the two lists belong to the same card.
    question: () => this.card.value?.id,
    request: (cardId) => this.#cards.loadTransactionsEligibleForInstallmentLastTenByCardId({ params: { cardId } }),
  });
  protected readonly under = new Inquiry({
    question: () => this.card.value?.id,
    request: (cardId) => this.#cards.loadTransactionsUnderInstallmentLastTenByCardId({ params: { cardId } }),
  });

  constructor() {
    const notices = inject(Notices);
    // Choosing the same card again retries a list that failed.
    this.card.valueChange$.subscribe(() => {
      // Both lists are asked, whichever tab is open.
      this.eligible.ask();
      this.under.ask();
    });
    rememberChoices(this.card);
    this.card.source = this.#cards.cards;
    this.#cards.loadCreditCards();
    // There is no take(1) here: a later empty list also shows the notice and leaves, and a later
    // filled one is offered again. takeUntilDestroyed() without an argument needs an injection
    // context, so this has to stay in the constructor.
    this.#cards.activeCards$.pipe(takeUntilDestroyed()).subscribe((cards) => {
      if (cards.length) return offer(this.card, cards, this.#cards.selectedCard);
      notices.danger({ description: `${TEXTS}.no_credit_cards_available` });
      this.#activeFlow.sendEvent({ name: 'back' });
    });
  }

  protected open(row: ElegibleForInstallmentTransaction | UnderInstallmentTransaction, selectedTransactionIndex: number): void {
    // Until the next render the rows of the card before are still there.
    const rows: readonly unknown[] = [...(this.eligible.answer() ?? []), ...(this.under.answer() ?? [])];
    // includes compares by identity, so a row left over from an earlier answer is found in neither
    // list and the tap does nothing. Otherwise its position would be sent along with the id of the
    // new card and could point at another purchase.
    if (!rows.includes(row)) return;
    // The index counts within the list of the open tab, so it means something only together with
    // the row stored next. Both are written before the event, so they are in the facade when the
    // next step starts.
    this.#cards.cardTransactionInstallment = new CardTransactionInstallment({ cardId: this.card.value?.id, selectedTransactionIndex });
    this.#cards.installmentTransaction = row;
    this.#activeFlow.sendEvent({ name: 'details' });
  }
}
