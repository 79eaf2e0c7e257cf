import { booleanAttribute, Component, DestroyRef, ErrorHandler, inject, input, type OnInit, output, signal } from '@angular/core';
import { takeUntilDestroyed } from '@angular/core/rxjs-interop';
import { CreditCardsFacade } from '@domains/cards/facades/credit-cards-facade';
import { raise } from '@framework/core/state/failures';
import { Inquiry } from '@framework/core/state/inquiry';
import { saidNothing } from '@framework/core/transactions/outcome';
import { TranslateService } from '@framework/i18n/translate-service';
import { TranslatePipe } from '@framework/i18n/translate.pipe';
import { ZuiFormComponent } from '@kit/forms/frame/form';
import { ZuiAutocompleteModel } from '@kit/forms/model/autocomplete-model';
import { ZuiFormModel } from '@kit/forms/model/form-model';
import { ZuiValidators } from '@kit/forms/model/validators';
import { ZuiButtonComponent } from '@kit/foundation/button/button';
import { ZuiTextComponent } from '@kit/foundation/text/text';
import { SelectComponent } from '@shared/fields/select/select';
import { translatedChoices } from '@shared/fields/translated-choices';
import { MenuItemComponent } from '@shared/page/menu-item';
import { NotLoadedComponent } from '@shared/page/not-loaded';
import { PageFootComponent } from '@shared/page/page-foot';
import { type Subscription } from 'rxjs';
import { adoptDeclaration, EXPENSE_GROUPS, type ExpenseStep, lendingProgram, plainAmount, RESIDENCE_TYPES } from './declaration';

class FinancialInformationForm extends ZuiFormModel {
  readonly #texts = inject(TranslateService);

  readonly numberOfDependents = new ZuiAutocompleteModel<unknown, string | null>({
    label: this.#texts.stream('components.financial_information.number_of_dependents'),
    emptyText: this.#texts.stream('components.financial_information.select_number_of_dependents'),
    data: [...'0123456789'].map((value) => ({ value, text: value })),
    defaultValue: '0',
    validators: [ZuiValidators.required],
  });
  readonly residenceType = new ZuiAutocompleteModel<unknown, string | null>({
    label: this.#texts.stream('components.financial_information.residence_type'),
    emptyText: this.#texts.stream('components.financial_information.select_residency_type'),
    data: translatedChoices(
      this.#texts,
      RESIDENCE_TYPES.map(({ value, text }) => [value, text]),
    ),
    defaultValue: 'O',
    validators: [ZuiValidators.required],
  });

  constructor() {
    super();
    this.init();
  }
}

/** What the customer declares before the bank grants a limit. The answers are the facade's, so they outlast a visit to an expense form. */
@Component({
  selector: 'ravo-financial-information',
  imports: [
    MenuItemComponent,
    NotLoadedComponent,
    PageFootComponent,
    SelectComponent,
    TranslatePipe,
    ZuiButtonComponent,
    ZuiFormComponent,
    ZuiTextComponent,
  ],
  template: `
    @if (onFile.settled()) {
      <zui-form>
        <ravo-select [model]="form.numberOfDependents" />
        <ravo-select [model]="form.residenceType" />
        @for (section of sections(); track section.step) {
          <div role="group" [attr.aria-label]="section.title | translate">
            <zui-text fontSize="xs" color="secondary">{{ section.title | translate }}</zui-text>
            <div><ravo-menu-item [text]="section.total" (click)="open(section.step)" /></div>
          </div>
        }
        <ravo-page-foot>
          <zui-button
            id="next"
            type="full"
            typeStyle="secondary"
            [text]="'common.next' | translate"
            [disabled]="proceedDisabled()"
            (execute)="next()"
          />
        </ravo-page-foot>
      </zui-form>
    } @else {
      <ravo-not-loaded [of]="onFile" />
    }
  `,
  styles: ':host { display: block; } ravo-menu-item { margin-block-start: var(--zui-space-1); }',
})
export class FinancialInformationComponent implements OnInit {
  /** Begins with what the bank has on file, and asks for the selected card's range of limits before it goes on. */
  readonly getDataFromEndpoint = input(false, { transform: booleanAttribute });
  readonly goToExpensesStepEvent = output<ExpenseStep>();
  readonly goToNextStepEvent = output<true>();

  readonly #cards = inject(CreditCardsFacade);
  readonly #errors = inject(ErrorHandler);
  readonly #destroyRef = inject(DestroyRef);
  #limits?: Subscription;

  protected readonly form = new FinancialInformationForm();
  protected readonly sections = signal(this.#sections());
  protected readonly proceedDisabled = signal(false);
  /** Without it the customer would declare to have no expenses at all. */
  protected readonly onFile = new Inquiry({
    question: () => (this.getDataFromEndpoint() && this.#cards.financialInformationFirstRun) || undefined,
    request: () => this.#cards.getResponsibleLendingDetails(),
    answered: (declaration) => {
      adoptDeclaration(this.#cards, declaration);
      this.#show();
    },
  });

  ngOnInit(): void {
    if (this.onFile.settled()) this.#show();
  }

  protected open(step: ExpenseStep): void {
    this.#keepChoices();
    this.goToExpensesStepEvent.emit(step);
  }

  protected next(): void {
    if (!this.form.check() || this.#limits?.closed === false) return;
    this.#keepChoices();
    const body = (this.#cards.selectedCardLendingProgram = lendingProgram(this.#cards));
    if (!this.getDataFromEndpoint()) return this.goToNextStepEvent.emit(true);
    const cardId = this.#cards.selectedCard?.id;
    if (cardId === undefined) return;
    this.#cards.resetResponse('postCreditLimitsResponse');
    this.#limits = this.#cards
      .postExpensesGetLimits({ params: { cardId }, body })
      .pipe(takeUntilDestroyed(this.#destroyRef))
      .subscribe({
        next: () => this.goToNextStepEvent.emit(true),
        error: (failure) => {
          this.proceedDisabled.set(!saidNothing(failure));
          raise(failure, this.#errors);
        },
      });
  }

  /** Without a choice of the customer's a select is empty, whatever its default. */
  #show(): void {
    const { numberOfDependents = null, residenceType = null } = this.#cards.restOfExpenses ?? {};
    this.form.setValues({ numberOfDependents, residenceType });
    this.sections.set(this.#sections());
  }

  #sections() {
    return (Object.keys(EXPENSE_GROUPS) as ExpenseStep[]).map((step) => {
      const { title, held } = EXPENSE_GROUPS[step];
      return { step, title, total: plainAmount(this.#cards[held]?.total ?? 0) };
    });
  }

  #keepChoices(): void {
    const { numberOfDependents, residenceType } = this.form.getValues();
    this.#cards.restOfExpenses = { numberOfDependents: numberOfDependents ?? undefined, residenceType: residenceType ?? undefined };
  }
}
