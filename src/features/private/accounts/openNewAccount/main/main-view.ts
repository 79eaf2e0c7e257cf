/*
 * Shows the account that the new one will be linked to and asks for the currency and the reason.
 * Opening the view starts four loads: the accounts, the bank's check, the currencies and the
 * reasons. Proceeding copies the choices into the opening facade, from which the confirm view
 * builds its request. Going back resets that facade.
 */
import { Component, computed, inject } from '@angular/core';
import { toSignal } from '@angular/core/rxjs-interop';
import { AccountsFacade } from '@domains/accounts/facades/accounts-facade';
import { NewAccountsFacade } from '@domains/accounts/facades/new-accounts-facade';
import { CurrenciesFacade } from '@domains/common/facades/currencies-facade';
import { isAnswerLost, nothingSent } from '@framework/core/transactions/outcome';
import { FlowFacade } from '@framework/flows/flow-facade';
import { TranslatePipe } from '@framework/i18n/translate.pipe';
import { ZuiFormComponent } from '@kit/forms/frame/form';
import { ZuiButtonComponent } from '@kit/foundation/button/button';
import { ZuiTextComponent } from '@kit/foundation/text/text';
import { GenericWrapperComponent } from '@shared/display/generic-wrapper/generic-wrapper';
import { TitleComponent } from '@shared/display/title';
import { ValueComponent } from '@shared/display/value';
import { SelectComponent } from '@shared/fields/select/select';
import { NotLoadedComponent } from '@shared/page/not-loaded';
import { PageFootComponent } from '@shared/page/page-foot';
import { StepPageComponent } from '@shared/page/step-page';
import { OpenNewAccountForm } from './main-form';

/** In which currency, and what for. */
@Component({
  selector: 'ravo-accounts-open-new-account-main-view',
  imports: [
    GenericWrapperComponent,
    NotLoadedComponent,
    PageFootComponent,
    SelectComponent,
    StepPageComponent,
    TitleComponent,
    TranslatePipe,
    ValueComponent,
    ZuiButtonComponent,
    ZuiFormComponent,
    ZuiTextComponent,
  ],
  template: `
    <ravo-step-page title="private.accounts.open_new_account.open_new_account_title" (back)="back()">
      <ravo-generic-wrapper [title]="'private.accounts.open_new_account.primary_account_number' | translate">
        @if (linked(); as linked) {
          <zui-text fontSize="m" color="quaternary"><ravo-value [text]="linked.formatedIban" /></zui-text>
        } @else if (accounts()) {
          <zui-text color="secondary">{{ 'common.no_accounts_available' | translate }}</zui-text>
        } @else {
          <ravo-not-loaded [of]="source" />
        }
      </ravo-generic-wrapper>
      <ravo-title>{{ 'common.details' | translate }}</ravo-title>
      <zui-form>
        <ravo-select [model]="form.accountCurrency" />
        <ravo-select [model]="form.accountOpeningReason" />
        <ravo-page-foot>
          @if (isCheckLost()) {
            <ravo-not-loaded [of]="check" />
          }
          <zui-button
            id="proceedOpenNewAccount"
            type="full"
            typeStyle="secondary"
            [text]="'common.proceed' | translate"
            [disabled]="!!check.failure() || !accounts()"
            (execute)="proceed()"
          />
        </ravo-page-foot>
      </zui-form>
    </ravo-step-page>
  `,
})
export class AccountsOpenNewAccountMainViewComponent {
  readonly #activeFlow = inject(FlowFacade);
  readonly #accounts = inject(AccountsFacade);
  readonly #opening = inject(NewAccountsFacade);

  /**
   * Created before the loads in the constructor begin. It holds the responses themselves, not
   * their present values, so the choices can arrive later.
   */
  protected readonly form = new OpenNewAccountForm();
  protected readonly source = this.#accounts.filteredAccountsResponse;
  /**
   * Undefined until the first value arrives. The template tells three cases apart: a list with an
   * account shows its IBAN, an empty list says that there are none, and no list at all shows the
   * state of the load. The button also stays disabled as long as there is no list.
   */
  protected readonly accounts = toSignal(this.source.value$);
  /**
   * The first account of the filtered list is the linked one; an empty or absent list gives
   * undefined.
   */
  protected readonly linked = computed(() => this.accounts()?.[0]);
  /** Whether the bank lets this customer open one. */
  protected readonly check = this.#opening.checkNewAccountResponse;
  /**
   * A lost answer or a request that was never sent shows the check's own block above the button.
   * Any other failure shows nothing there, but every failure disables the button.
   */
  protected readonly isCheckLost = computed(() => isAnswerLost(this.check.failure()) || nothingSent(this.check.failure()));

  constructor() {
    this.#accounts.loadAccountsFiltered(true, 1);
    this.#opening.loadCheckNewAccount();
    inject(CurrenciesFacade).loadCurrenciesAllowForOpening();
    this.#opening.loadReasons();
  }

  /**
   * Nothing is stored unless the form passes its check. All four values are set before the event,
   * because the confirm view reads them as soon as it is created.
   */
  protected proceed(): void {
    if (!this.form.check()) return;
    this.#opening.primaryAccount = this.linked();
    // This comes from the bank's check and not from the customer, and goes into the request
    // unchanged.
    this.#opening.showCopySignature = this.check.value?.showCopySignature;
    // The whole choice is kept, key and description, so the form can begin with it again when the
    // customer returns to edit.
    this.#opening.selectedCurrency = this.form.accountCurrency.value;
    this.#opening.selectedReason = this.form.accountOpeningReason.value;
    this.#activeFlow.sendEvent({ name: 'confirm' });
  }

  /**
   * The facade outlives this view, so it is reset before leaving; otherwise the next form could
   * begin with these choices.
   */
  protected back(): void {
    this.#opening.reset();
    this.#activeFlow.sendEvent({ name: 'back' });
  }
}
