import { Component, computed, DestroyRef, ErrorHandler, inject, signal, type TemplateRef } from '@angular/core';
import { takeUntilDestroyed, toSignal } from '@angular/core/rxjs-interop';
import { CreditCardsFacade } from '@domains/cards/facades/credit-cards-facade';
import { type Card } from '@domains/cards/models/card';
import { CardChangePaymentMethod, type CardDetail } from '@domains/cards/models/credit-cards';
import { raise } from '@framework/core/state/failures';
import { Inquiry } from '@framework/core/state/inquiry';
import { FlowFacade } from '@framework/flows/flow-facade';
import { TranslatePipe } from '@framework/i18n/translate.pipe';
import { ZuiRadioToggleFieldComponent } from '@kit/forms/choice/radio-toggle-field';
import { ZuiAutocompleteSelectFieldComponent } from '@kit/forms/list/select-field';
import { ZuiTextFieldComponent } from '@kit/forms/text/text-field';
import { ZuiPressDirective } from '@kit/foundation/core/press';
import { type ZuiHubRef } from '@kit/foundation/hub/hub-ref';
import { ZuiHubService } from '@kit/foundation/hub/hub.service';
import { ZuiIconComponent } from '@kit/foundation/icon/icon';
import { ZuiTextComponent } from '@kit/foundation/text/text';
import { defaultChoice } from '@shared/cards/card-choices';
import { CardRowsComponent } from '@shared/cards/card-rows';
import { CreditCardListComponent } from '@shared/cards/credit-card-list';
import { DearNoteComponent } from '@shared/confirmation/dear-note/dear-note';
import { type BoxRows, type RecordBox, RecordBoxesComponent } from '@shared/confirmation/record-boxes/record-boxes';
import { TitleComponent } from '@shared/display/title';
import { Notices } from '@shared/page/notices';
import { NotLoadedComponent } from '@shared/page/not-loaded';
import { StepPageComponent } from '@shared/page/step-page';
import { CreditCardComponent } from '@shared/tiles/credit-card';
import { finalize, map, type Observable, startWith, switchMap, take } from 'rxjs';
import { CcDetailsForm } from './details-form';
import { type Tab, type TabName, TABS } from './tabs';

/** Changes as a whole, so that no card stands above the data of another. */
interface ShownCard {
  readonly card: Card;
  readonly detail: CardDetail;
  readonly hasMoreCards: boolean;
}

const TEXTS = 'private.credit_cards.details';

/** One credit card: what is due, how it is paid, and its purchases. It always begins with the primary card. */
@Component({
  selector: 'ravo-cc-details-main-view',
  imports: [
    CardRowsComponent,
    CreditCardComponent,
    CreditCardListComponent,
    DearNoteComponent,
    NotLoadedComponent,
    RecordBoxesComponent,
    StepPageComponent,
    TitleComponent,
    TranslatePipe,
    ZuiAutocompleteSelectFieldComponent,
    ZuiIconComponent,
    ZuiPressDirective,
    ZuiRadioToggleFieldComponent,
    ZuiTextComponent,
    ZuiTextFieldComponent,
  ],
  templateUrl: './main-view.html',
  styleUrl: './main-view.css',
})
export class CcDetailsMainViewComponent {
  readonly #activeFlow = inject(FlowFacade);
  protected readonly cards = inject(CreditCardsFacade);
  readonly #errors = inject(ErrorHandler);
  readonly #hubs = inject(ZuiHubService);
  readonly #notices = inject(Notices);
  readonly #destroyRef = inject(DestroyRef);
  #picker?: ZuiHubRef;
  /** The new payment method, while its request is under way. */
  #askedMethod?: string;

  readonly #wanted = signal<Card | undefined>(undefined);
  protected readonly asked = new Inquiry({
    question: () => this.#wanted()?.id,
    request: () => this.#load(this.#wanted()!),
    answered: (shown) => this.#show(shown),
    // Choosing the same card again asks again.
    isFinal: () => false,
  });
  protected readonly form = new CcDetailsForm();
  protected readonly creditCards = signal<readonly Card[] | undefined>(undefined);
  protected readonly shown = signal<ShownCard | undefined>(undefined);
  protected readonly showDetails = signal(false);

  /** Each value of the toggle counts, also the same again. The rows of the list before go at once. */
  protected readonly list = toSignal(
    this.form.transStatus.valueChange$.pipe(
      map((name) => TABS[name]),
      switchMap((tab) => {
        const holder = tab.load(this.cards);
        return holder.value$.pipe(
          startWith(null),
          map((rows) => ({ tab, holder, rows })),
        );
      }),
    ),
  );
  protected readonly boxes = computed((): readonly RecordBox[] => {
    const detail = this.shown()?.detail;
    const rows: BoxRows = [
      [`${TEXTS}.avalable_credit`, detail?.availableCredit, 'bold'],
      [`${TEXTS}.statement_due`, detail?.statementBalance, 'plain'],
      [`${TEXTS}.minimum_due`, detail?.minimumDue, 'plain'],
      [`${TEXTS}.last_statement_date`, detail?.lastStatementDate],
      [`${TEXTS}.due_date`, detail?.dueDate],
    ];
    return [{ title: `${TEXTS}.debit_card_details`, rows }];
  });

  constructor() {
    this.cards.loadCreditCards();
    this.cards.loadPaymentMethods();
    this.cards.cards.valueNotNull$.pipe(take(1), takeUntilDestroyed()).subscribe((cards) => {
      this.creditCards.set(cards);
      const first = defaultChoice(cards);
      if (first) this.select(first);
    });
    this.form.paymentMethod.valueChange$.subscribe((method) => this.#changePaymentMethod(method));
    this.form.transactionType.valueChange$.subscribe(() => this.#reloadRows(this.form.transStatus.value));
  }

  protected openPicker(content: TemplateRef<unknown>, headerTemplate: TemplateRef<unknown>): void {
    if (!this.#picker?.isVisible()) this.#picker = this.#hubs.open(content, { headerTemplate, top: 20 });
  }

  /** The card before stays on screen until this one's detail is there, and for good if that fails. */
  protected select(card: Card): void {
    this.#picker?.closeHubWithAnimation();
    this.#wanted.set(card);
    this.asked.ask();
  }

  protected toTavoniFlow(): void {
    if (!this.asked.pending()) this.#activeFlow.sendEvent({ name: 'tavoniTitle' });
  }

  protected open({ kind, step }: Tab, row: unknown): void {
    this.cards.creditCardDetailsTransaction = { completed: null, pending: null, underInstallment: null, [kind]: row };
    this.#activeFlow.sendEvent({ name: step });
  }

  #load(card: Card): Observable<ShownCard> {
    return this.cards
      .doesCardHasSuplementaryCards(card)
      .pipe(
        switchMap((answer) => this.cards.loadCardCreditWithTavoni(card).pipe(map((detail) => ({ card, detail, hasMoreCards: !!answer })))),
      );
  }

  #show(shown: ShownCard): void {
    this.cards.selectedCard = shown.card;
    this.cards.hasMoreCards = shown.hasMoreCards;
    this.cards.selectedCardDetail = shown.detail;
    this.shown.set(shown);
    this.form.show(shown.detail);
    // Without its toggle a filter could neither be seen nor taken back.
    if (!shown.hasMoreCards) this.form.transactionType.setValueNoEmit('ALL');
    this.#reloadRows('C');
  }

  #reloadRows(tab: TabName): void {
    this.cards.transactionTypeValue = this.form.transactionType.value;
    this.form.transStatus.value = tab;
  }

  #changePaymentMethod(newPaymentMethod: string | undefined): void {
    const before = this.shown();
    const putBack = () => this.form.paymentMethod.setValueNoEmit(this.#askedMethod ?? this.shown()?.detail.paymentMethod);
    if (!before || this.asked.pending() || this.#askedMethod) return putBack();
    this.#askedMethod = newPaymentMethod;
    this.cards
      .changePaymentMethod({ body: new CardChangePaymentMethod({ card: before.card, newPaymentMethod }) })
      .pipe(
        takeUntilDestroyed(this.#destroyRef),
        finalize(() => {
          this.#askedMethod = undefined;
          putBack();
        }),
      )
      .subscribe({
        next: (detail) => {
          if (this.shown()?.card === before.card) this.#show({ ...before, detail });
          if (detail.paymentMethod === before.detail.paymentMethod) return;
          this.#notices.success({ title: `${TEXTS}.success`, description: `${TEXTS}.payment_method_changed` });
        },
        error: (failure) => raise(failure, this.#errors),
      });
  }
}
