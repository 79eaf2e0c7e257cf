/*
 * Shows one purchase and, if it admits a program, lets the customer choose an instalment option.
 * The purchase's flag steers the page: it picks the rows, shows the select and the button, and
 * decides whether an empty list of options is worth a notice. Proceeding adds the chosen place to
 * the request that the facade holds, posts it and moves the flow on with 'confirm'. The purchase
 * and the card are read as the view is created, so both must be set beforehand.
 */
import { Component, inject } from '@angular/core';
import { CreditCardsFacade } from '@domains/cards/facades/credit-cards-facade';
import { type ElegibleForInstallmentTransaction, type UnderInstallmentTransaction } from '@domains/cards/models/credit-cards';
import { FlowFacade } from '@framework/flows/flow-facade';
import { TranslateService } from '@framework/i18n/translate-service';
import { TranslatePipe } from '@framework/i18n/translate.pipe';
import { copyOf } from '@framework/models/copy-of';
import { ZuiAutocompleteModel } from '@kit/forms/model/autocomplete-model';
import { ZuiValidators } from '@kit/forms/model/validators';
import { ZuiButtonComponent } from '@kit/foundation/button/button';
import { type BoxRow, type BoxRows, type RecordBox, RecordBoxesComponent } from '@shared/confirmation/record-boxes/record-boxes';
import { SelectComponent } from '@shared/fields/select/select';
import { Notices } from '@shared/page/notices';
import { PageFootComponent } from '@shared/page/page-foot';
import { StepPageComponent } from '@shared/page/step-page';
import { cardBox, optionText } from '../installment-boxes';

const TEXTS = 'private.credit_cards.installment_options';

/** A row of either list. */
type Purchase = Partial<Omit<ElegibleForInstallmentTransaction, 'modelName'> & Omit<UnderInstallmentTransaction, 'modelName'>>;

/**
 * A missing or empty flag and the text '0' mean no; another text such as '1' means yes. The second
 * test is needed because '0' is a non-empty string and therefore truthy.
 */
const admitsProgram = ({ flagInstallmentProgram: flag }: Purchase) => !!flag && flag !== '0';

/** Only what the purchase has. */
function rowsOf(purchase: Purchase): BoxRows {
  // Description and amount occur in both sets of rows, but the amount stands fourth in one and
  // third in the other.
  const description: BoxRow = [`${TEXTS}.description`, purchase.description];
  const amount: BoxRow = [`${TEXTS}.transaction_amount`, purchase.transactionAmount];
  const rows: readonly BoxRow[] = admitsProgram(purchase)
    ? [
        description,
        [`${TEXTS}.transaction_type`, purchase.transactionType],
        [`${TEXTS}.transaction_date`, purchase.transactionDate],
        amount,
        [`${TEXTS}.transaction_status`, purchase.transactionStatus],
      ]
    : [
        description,
        [`${TEXTS}.item_id`, purchase.itemId],
        amount,
        [`${TEXTS}.next_installment`, purchase.nextInstallment],
        ['private.credit_cards.details.installment_markup', purchase.installmentMarkup],
        [`${TEXTS}.installment_full_amount`, purchase.installmentFullAmount],
        [`${TEXTS}.start_date`, purchase.startDate],
        [`${TEXTS}.end_date`, purchase.endDate],
      ];
  // Drops rows whose value is undefined, null or an empty text. A number 0 would go too, while the
  // text '0' stays.
  return rows.filter(([, value]) => value);
}

/** The purchase, and the programs that it admits, if any. */
@Component({
  selector: 'ravo-cc-installment-options-details-view',
  imports: [PageFootComponent, RecordBoxesComponent, SelectComponent, StepPageComponent, TranslatePipe, ZuiButtonComponent],
  template: `
    <ravo-step-page title="private.credit_cards.installment_options.title">
      <ravo-record-boxes [boxes]="boxes" />
      @if (isTransaction) {
        <div><ravo-select [model]="options" /></div>
        <ravo-page-foot>
          <zui-button
            id="proceed"
            type="full"
            typeStyle="secondary"
            [text]="'common.proceed' | translate"
            [disabled]="!offered.length"
            (execute)="proceed()"
          />
        </ravo-page-foot>
      }
    </ravo-step-page>
  `,
})
export class InstallmentOptionsDetailsViewComponent {
  readonly #activeFlow = inject(FlowFacade);
  readonly #cards = inject(CreditCardsFacade);
  readonly #texts = inject(TranslateService);
  /**
   * With no purchase in the facade the empty object has no flag and no values, so the page shows
   * neither the select nor a row of details.
   */
  readonly #purchase: Purchase = this.#cards.installmentTransaction ?? {};

  protected readonly isTransaction = admitsProgram(this.#purchase);
  protected readonly boxes: readonly RecordBox[] = [
    cardBox(this.#cards.selectedCard),
    { title: 'common.details', rows: rowsOf(this.#purchase) },
  ];
  /**
   * Has to stand above options, whose initialiser reads it. An empty list also disables the
   * button.
   */
  protected readonly offered = this.#purchase.installmentOptions ?? [];
  /** Its value is the option's place, by which the bank knows it. */
  protected readonly options = new ZuiAutocompleteModel<unknown, number | null>({
    label: this.#texts.stream(`${TEXTS}.installment_options`),
    data: this.offered.map((option, value) => ({ value, text: optionText(option, this.#texts) })),
    defaultValue: this.offered.length ? 0 : null,
    validators: [ZuiValidators.required],
  });

  constructor() {
    // Only a purchase that admits a program but lists no option gets this notice. Calling inject
    // is allowed here because a constructor runs in an injection context.
    if (this.isTransaction && !this.offered.length) inject(Notices).danger({ description: `${TEXTS}.no_installment_options_available` });
  }

  protected proceed(): void {
    const request = this.#cards.cardTransactionInstallment;
    const selectedInstallmentOption = this.options.value;
    // Comes before the check, so that a missing choice shows up at the field when the method
    // returns early.
    this.options.showErrorsInView();
    // Compares with null and not for truthiness, because 0 is a valid place: it is the first
    // option and the default.
    if (!request || selectedInstallmentOption === null) return;
    // With three options the places are 0, 1 and 2, so choosing the second sends 1 as
    // selectedInstallmentOption.
    this.#activeFlow.sendEventAfter(this.#cards.createInstallmentPrograms(copyOf(request, { selectedInstallmentOption })), {
      name: 'confirm',
    });
  }
}
