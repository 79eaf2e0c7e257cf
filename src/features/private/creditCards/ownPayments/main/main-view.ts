/*
 * Lets the customer choose the account, the card and the amount of a card payment. The page loads
 * accounts and cards and offers them to the form, which asks for the chosen card's detail and
 * keeps the rules for the amounts. Proceed checks the form, stores its values in the cards facade
 * and creates the payment on the way to the confirm step. If there are no cards or no accounts,
 * the page shows a notice and leaves.
 */
import { Component, inject } from '@angular/core';
import { takeUntilDestroyed } from '@angular/core/rxjs-interop';
import { AccountsFacade } from '@domains/accounts/facades/accounts-facade';
import { CreditCardsFacade } from '@domains/cards/facades/credit-cards-facade';
import { TermsFacade } from '@domains/identity/facades/terms-facade';
import { TermsType } from '@framework/core/codes/choices';
import { FlowFacade } from '@framework/flows/flow-facade';
import { TranslatePipe } from '@framework/i18n/translate.pipe';
import { ZuiNumberFieldComponent } from '@kit/forms/amount/number-field';
import { ZuiFormComponent } from '@kit/forms/frame/form';
import { ZuiRadioFieldComponent } from '@kit/forms/frame/radio-field';
import { ZuiButtonComponent } from '@kit/foundation/button/button';
import { offer, rememberChoices } from '@shared/cards/card-choices';
import { TermsAndConditionsComponent } from '@shared/confirmation/terms-and-conditions';
import { AmountItemComponent } from '@shared/display/amount-item/amount-item';
import { BoxComponent } from '@shared/display/box/box';
import { SelectComponent } from '@shared/fields/select/select';
import { Notices } from '@shared/page/notices';
import { NotLoadedComponent } from '@shared/page/not-loaded';
import { PageFootComponent } from '@shared/page/page-foot';
import { StepPageComponent } from '@shared/page/step-page';
import { filter, map, merge, take, tap } from 'rxjs';
import { OwnPaymentsForm } from './own-payments-form';

/** Which card is paid, from which account, and how much of it. */
@Component({
  selector: 'ravo-cc-own-ccpayments-main-view',
  imports: [
    AmountItemComponent,
    BoxComponent,
    NotLoadedComponent,
    PageFootComponent,
    SelectComponent,
    StepPageComponent,
    TermsAndConditionsComponent,
    TranslatePipe,
    ZuiButtonComponent,
    ZuiFormComponent,
    ZuiNumberFieldComponent,
    ZuiRadioFieldComponent,
  ],
  template: `
    <ravo-step-page title="private.credit_cards.own_ccpayments.title" (back)="back()">
      <zui-form (submit)="proceed()">
        <ravo-select type="account" [model]="form.account" />
        <ravo-select type="card" [model]="form.card" />
        <ravo-not-loaded [of]="form.detail" />
        <ravo-box type="card" margin="vertical">
          <zui-radio-field [model]="form.details">
            <ng-template #labelTemplate let-option>
              <span class="option">
                <span class="text">{{ option.label | translate }}</span>
                @if (option.value === 'AMOUNT') {
                  <zui-number-field
                    labelType="default"
                    thousandSeparator
                    [class.negative]="(form.detailsOther.value ?? 0) < 0"
                    [model]="form.detailsOther"
                    (click)="tapAmount($event)"
                    (input)="form.chooseOther()"
                  />
                } @else {
                  <ravo-amount-item weight="bold" [amount]="option.amount" />
                }
              </span>
            </ng-template>
          </zui-radio-field>
        </ravo-box>
        <ravo-terms-and-conditions (linkClicked)="openTerms()" />
        <ravo-page-foot>
          <zui-button id="proceed" type="full" typeStyle="secondary" [text]="'common.proceed' | translate" (execute)="proceed()" />
        </ravo-page-foot>
      </zui-form>
    </ravo-step-page>
  `,
  styleUrl: './main-view.css',
})
export class OwnPaymentsMainViewComponent {
  readonly #activeFlow = inject(FlowFacade);
  readonly #cards = inject(CreditCardsFacade);
  readonly #terms = inject(TermsFacade);

  /**
   * Created in a field initialiser because the form itself calls inject() and needs the injection
   * context.
   */
  protected readonly form = new OwnPaymentsForm();

  constructor() {
    const { account, card } = this.form;
    const accounts = inject(AccountsFacade);
    accounts.loadAccounts();
    this.#cards.loadCreditCards();
    card.source = this.#cards.cards;
    account.source = accounts.accountsResponse;
    rememberChoices(card, account);

    // Each stream does two things: tap offers its list to the field, then map says whether
    // something is lacking. A filled list gives false, an empty one its message. The offers are
    // made only while this is subscribed to, so dropping the subscription below would also leave
    // both fields without an offer.
    const lacking = merge(
      this.#cards.visibleCards.pipe(
        tap((list) => offer(card, list, this.#cards.selectedCard)),
        map((list) => !list.length && ('private.credit_cards.own_ccpayments.no_credit_cards_available' as const)),
      ),
      accounts.sarAccounts.pipe(
        tap((list) => offer(account, list, this.#cards.selectedAccount)),
        map((list) => !list.length && ('private.credit_cards.own_ccpayments.no_accounts_available' as const)),
      ),
    );
    const notices = inject(Notices);
    // filter drops the false of filled lists, and take(1) lets one message through: with both
    // lists empty there is still one notice and one back. It also ends the offers, which no longer
    // matter once the page is left.
    lacking.pipe(filter(Boolean), take(1), takeUntilDestroyed()).subscribe((message) => {
      notices.danger({ description: message });
      this.back();
    });
  }

  /** A tap chooses the option. The focus alone doesn't: it passes the field on its way from the options to Proceed. */
  protected tapAmount({ target }: Event): void {
    // Selects the whole amount, so that typing replaces it. A click can also land on a part of the
    // field that isn't the input, and then only the option is chosen.
    if (target instanceof HTMLInputElement) target.select();
    this.form.chooseOther();
  }

  protected openTerms(): void {
    this.#terms.openTerms(TermsType.GENERIC);
  }

  /**
   * Reached both by the form's submit and by the button. The check has to come first, since
   * payment() relies on a form that has passed it.
   */
  protected proceed(): void {
    if (!this.form.check()) return;
    // Stored before the payment is created: a new OwnPaymentsForm reads its starting option and
    // amount from here.
    this.#cards.cardOwnPaymentFormValues = this.form.getValues();
    // The creation is handed over with the event instead of sending the event straight away, as
    // the confirm step shows the response of this call.
    this.#activeFlow.sendEventAfter(this.#cards.createOwnPayments(this.form.payment()), { name: 'confirm' });
  }

  /**
   * Serves the page's own back as well as the exit for an empty list, so resetTransactions runs on
   * both ways before the event.
   */
  protected back(): void {
    this.#cards.resetTransactions();
    this.#activeFlow.sendEvent({ name: 'back' });
  }
}
