/*
 * Holds the state behind one card's page: the limit form, the linked accounts and the action that
 * fits the card's status. The card is read from the facade once, as the component is created, and
 * the form, the active flag and the action are derived from it there. The constructor then asks
 * for the linked accounts and the limits, whose answers arrive through the facade's response
 * streams. User actions go back out as a facade update or as a flow event.
 */
import { Component, inject, signal } from '@angular/core';
import { takeUntilDestroyed } from '@angular/core/rxjs-interop';
import { CardsFacade, DebitCardStatus } from '@domains/cards/facades/cards-facade';
import { DebitCardLinkAccounts, type LinkedAccount } from '@domains/cards/models/debit-cards';
import { UnknownOutcome } from '@framework/core/transactions/outcome';
import { FlowFacade } from '@framework/flows/flow-facade';
import { TranslatePipe } from '@framework/i18n/translate.pipe';
import { ZuiButtonComponent } from '@kit/foundation/button/button';
import { GenericWrapperComponent } from '@shared/display/generic-wrapper/generic-wrapper';
import { TextViewerComponent } from '@shared/display/text-viewer';
import { SelectComponent } from '@shared/fields/select/select';
import { MenuItemComponent } from '@shared/page/menu-item';
import { NoResultsComponent } from '@shared/page/no-results';
import { NotLoadedComponent } from '@shared/page/not-loaded';
import { PageFootComponent } from '@shared/page/page-foot';
import { StepPageComponent } from '@shared/page/step-page';
import { TitleCasePipe } from '@shared/text/title-case';
import { DebitCardComponent } from '@shared/tiles/debit-card';
import { AccountsDebitCardDetailsFormModel } from './details-form';
import { LinkedAccountsComponent } from './linked-accounts';

const ACTIONS: Readonly<Partial<Record<string, 'stop' | 'reissue'>>> = {
  [DebitCardStatus.ACTIVE]: 'stop',
  [DebitCardStatus.LOST]: 'reissue',
  [DebitCardStatus.STOLEN]: 'reissue',
};

/** One card. After a stop or a re-issue the page is passed once more, without a card, and asks for nothing. */
@Component({
  selector: 'ravo-accounts-debit-card-details-view',
  imports: [
    DebitCardComponent,
    GenericWrapperComponent,
    LinkedAccountsComponent,
    MenuItemComponent,
    NoResultsComponent,
    NotLoadedComponent,
    PageFootComponent,
    SelectComponent,
    StepPageComponent,
    TextViewerComponent,
    TitleCasePipe,
    TranslatePipe,
    ZuiButtonComponent,
  ],
  templateUrl: './details-view.html',
})
export class AccountsDebitCardDetailsViewComponent {
  readonly #activeFlow = inject(FlowFacade);
  protected readonly cards = inject(CardsFacade);

  protected readonly card = this.cards.selectedDebitCard;
  /**
   * Built in a field initialiser, because the form model calls inject and takeUntilDestroyed,
   * which need an injection context. Without a card there is no form.
   */
  protected readonly form = this.card && new AccountsDebitCardDetailsFormModel(this.card);
  protected readonly isCardActive = this.card?.status === DebitCardStatus.ACTIVE;
  /**
   * An active card gets 'stop' and a lost one 'reissue'. With no card or no status the lookup uses
   * an empty key and gives undefined.
   */
  protected readonly action = ACTIONS[this.card?.status ?? ''];
  protected readonly linkedAccounts = signal<readonly LinkedAccount[]>([]);
  /** False after a change whose outcome is unknown. */
  protected readonly areLinksKnown = signal(true);

  constructor() {
    if (!this.card) return;
    // The load drops the accounts of the card before, so it comes before listening.
    this.cards.loadDebitLinkedAccounts({ params: { id: String(this.card.id) } });
    const { valueNotNull$, errorNotNull$ } = this.cards.debitLinkedAccountsResponse;
    valueNotNull$.pipe(takeUntilDestroyed()).subscribe((list) => {
      this.linkedAccounts.set(list);
      this.areLinksKnown.set(true);
    });
    // Only an UnknownOutcome puts the links in doubt; the next list that arrives makes them known
    // again.
    errorNotNull$.pipe(takeUntilDestroyed()).subscribe((failure) => this.areLinksKnown.set(!(failure instanceof UnknownOutcome)));
    // The form has subscribed to the limits by now, since field initialisers run before the
    // constructor body.
    this.cards.loadDebitLimits();
  }

  protected apply(accountIdsToLink: string[]): void {
    // Without a card the form is undefined, so this also stops an update that has no card to name.
    if (!this.form?.check()) return;
    this.cards.updateDebitLinkedAccounts({ body: new DebitCardLinkAccounts({ accountIdsToLink, cardIndex: this.card?.id }) });
  }

  protected send(name: string): void {
    this.#activeFlow.sendEvent({ name });
  }
}
