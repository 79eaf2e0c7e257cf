/*
 * Shows the movement chosen in the list and lets the customer give it a category and a
 * description. The movement comes from the accounts facade, which the list page fills before it
 * leaves for this step. Saving goes the same way: the form's values are put on the facade, the
 * facade sends them, and the flow then gets the event to go back.
 */
import { Component, inject } from '@angular/core';
import { takeUntilDestroyed } from '@angular/core/rxjs-interop';
import { AccountsFacade } from '@domains/accounts/facades/accounts-facade';
import { AccountTransaction } from '@domains/accounts/models/account-details';
import type { KeyDescriptionResponse } from '@framework/core/codes/key-description';
import { FlowFacade } from '@framework/flows/flow-facade';
import { TranslateService } from '@framework/i18n/translate-service';
import { TranslatePipe } from '@framework/i18n/translate.pipe';
import { ZuiAutocompleteModel } from '@kit/forms/model/autocomplete-model';
import { ZuiFormModel } from '@kit/forms/model/form-model';
import { ZuiTextFieldModel } from '@kit/forms/model/text-models';
import { ZuiValidators } from '@kit/forms/model/validators';
import { ZuiTextFieldComponent } from '@kit/forms/text/text-field';
import { ZuiButtonComponent } from '@kit/foundation/button/button';
import { ZuiPressDirective } from '@kit/foundation/core/press';
import { ZuiIconComponent } from '@kit/foundation/icon/icon';
import { MovementComponent } from '@shared/accounts/history/movement';
import { receipt } from '@shared/confirmation/receipt/receipt';
import { ReceiptIconsComponent } from '@shared/confirmation/receipt/receipt-icons';
import { GenericWrapperComponent } from '@shared/display/generic-wrapper/generic-wrapper';
import { TextViewerComponent } from '@shared/display/text-viewer';
import { SelectComponent } from '@shared/fields/select/select';
import { StepPageComponent } from '@shared/page/step-page';

/**
 * Holds the two things that can be changed. The fields have no written type because TypeScript
 * infers it from the assignments in the constructor.
 */
class AccountTransactionDetailsForm extends ZuiFormModel {
  readonly category;
  readonly customDescription;

  constructor(texts: TranslateService) {
    super();
    this.category = new ZuiAutocompleteModel({
      label: texts.stream('private.accounts.account_transaction_history.category'),
      placeholder: texts.stream('private.accounts.account_transaction_history.select_category'),
      emptyText: texts.stream('private.accounts.account_transaction_history.category'),
      // The field's value is the key and not the whole entry, which is why the page below sets it
      // from selectedCategoryType?.key.
      valueGetter: (type: KeyDescriptionResponse) => type.key,
      textGetter: (type: KeyDescriptionResponse) => type.description ?? '',
    });
    this.customDescription = new ZuiTextFieldModel({
      label: texts.stream('private.accounts.account_transaction_history.custom_description'),
      placeholder: texts.stream('private.accounts.account_transaction_history.input_custom_description'),
      validators: [ZuiValidators.noEmojis],
    });
    // Comes last, when both fields have been assigned.
    this.init();
  }
}

/** One movement: its receipt, and what the customer wants to remember of it. */
@Component({
  selector: 'ravo-accounts-account-transaction-history-details',
  imports: [
    GenericWrapperComponent,
    MovementComponent,
    ReceiptIconsComponent,
    SelectComponent,
    StepPageComponent,
    TextViewerComponent,
    TranslatePipe,
    ZuiButtonComponent,
    ZuiIconComponent,
    ZuiPressDirective,
    ZuiTextFieldComponent,
  ],
  templateUrl: './details-view.html',
  styleUrl: './details-view.css',
})
export class AccountsAccountTransactionHistoryDetailsComponent {
  /**
   * Field initialisers run from top to bottom, and the ones below read the facade, so this has to
   * stay first.
   */
  readonly #accounts = inject(AccountsFacade);
  readonly #activeFlow = inject(FlowFacade);
  readonly #categories = this.#accounts.categoryTypesResponse;
  protected readonly form = new AccountTransactionDetailsForm(inject(TranslateService));
  /**
   * Without a selected movement an empty one takes its place, so the constructor and the template
   * can read its fields without a check.
   */
  protected readonly transaction = this.#accounts.selectedTransaction ?? new AccountTransaction();
  protected readonly isTrackable = this.#accounts.isTransactionInternational;
  /**
   * The request sits in a function, so creating the page doesn't itself load the PDF.
   */
  protected readonly receipt = receipt(() => this.#accounts.loadOneTransactionPdf());

  constructor() {
    this.#accounts.loadCategoryTypes();
    this.form.customDescription.value = this.transaction.transactionDescription4;
    // The field gets the same inquiry that #categories holds, so its choices and the settled check
    // in saving rest on one source.
    this.form.category.setData(this.#categories);
    // The category is set whenever the list gives a value, since the facade's selected category
    // may not be known while the list is still loading. takeUntilDestroyed without an argument
    // needs an injection context, so this belongs in the constructor.
    this.#categories.value$
      .pipe(takeUntilDestroyed())
      .subscribe(() => (this.form.category.value = this.#accounts.selectedCategoryType?.key));
  }

  /**
   * The two names have their meaning in the flow's table: "status" opens the tracking step, "main"
   * starts the complaints flow.
   */
  protected send(name: 'main' | 'status'): void {
    this.#activeFlow.sendEvent({ name });
  }

  /**
   * Stops at an invalid form, for example a description with an emoji. Until the category list is
   * settled, the movement's own category is sent instead of the field's value: a movement with
   * category 7 sends "7", so saving just a description doesn't wipe the category. A movement
   * without one sends undefined.
   */
  protected onSaveCategoryOrDescription(): void {
    if (!this.form.check()) return;
    const { category: chosen, customDescription } = this.form.getValues();
    // Without the list the field couldn't show the movement's own.
    const category = this.#categories.settled() ? chosen : this.transaction.category?.toString();
    // updateDescriptionOrCategory takes no arguments, so the values have to be on the facade
    // before it is called.
    this.#accounts.savedCategoryDescriptionFormData = { category, customizedDescription: customDescription };
    // The event is handed over with the request, so that the page is left after the update and not
    // while it is being sent.
    this.#activeFlow.sendEventAfter(this.#accounts.updateDescriptionOrCategory(), { name: 'back' });
  }
}
