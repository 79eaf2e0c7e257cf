import { Component, inject } from '@angular/core';
import { ActivatedRoute } from '@angular/router';
import { CreditCardsFacade } from '@domains/cards/facades/credit-cards-facade';
import { FlowFacade } from '@framework/flows/flow-facade';
import { type TextKey } from '@framework/i18n/text-key';
import { TranslatePipe } from '@framework/i18n/translate.pipe';
import { ZuiFormComponent } from '@kit/forms/frame/form';
import { ZuiFormModel } from '@kit/forms/model/form-model';
import { ZuiValidators } from '@kit/forms/model/validators';
import { ZuiButtonComponent } from '@kit/foundation/button/button';
import { TitleComponent } from '@shared/display/title';
import { PageFootComponent } from '@shared/page/page-foot';
import { StepPageComponent } from '@shared/page/step-page';
import { mapValues } from 'es-toolkit/object';
import { riyalField, RiyalFieldComponent } from '../riyal-field';
import { EXPENSE_GROUPS, type ExpenseStep } from './declaration';

const AT_LEAST_ZERO = [ZuiValidators.required, ZuiValidators.amount, ZuiValidators.minNumber(0)];

interface ExpensesPage {
  readonly title: TextKey;
  readonly step: ExpenseStep;
}

/** One group of monthly expenses. Save and Back both return to the overview. */
@Component({
  selector: 'ravo-expenses-view',
  imports: [PageFootComponent, RiyalFieldComponent, StepPageComponent, TitleComponent, TranslatePipe, ZuiButtonComponent, ZuiFormComponent],
  template: `
    <ravo-step-page [title]="page.title">
      <ravo-title>{{ group.title | translate }}</ravo-title>
      <zui-form (submit)="save()">
        @for (field of fields; track field) {
          <ravo-riyal-field [model]="field[1]" />
        }
        <ravo-page-foot>
          <zui-button type="full" typeStyle="secondary" [id]="group.buttonId" [text]="'common.save' | translate" (execute)="save()" />
        </ravo-page-foot>
      </zui-form>
    </ravo-step-page>
  `,
})
export class ExpensesViewComponent {
  readonly #activeFlow = inject(FlowFacade);
  readonly #cards = inject(CreditCardsFacade);

  protected readonly page = inject(ActivatedRoute).snapshot.data as ExpensesPage;
  protected readonly group = EXPENSE_GROUPS[this.page.step];
  protected readonly fields = Object.entries(this.group.fields).map(
    ([name, label]) => [name, riyalField(label, this.group.placeholder, AT_LEAST_ZERO, this.#cards[this.group.held]?.[name] ?? 0)] as const,
  );
  readonly #form = new ZuiFormModel();

  constructor() {
    this.#form.setGenerated(this.fields);
  }

  protected save(): void {
    if (!this.#form.check()) return;
    this.#cards[this.group.save](Object.fromEntries(this.fields.map(([name, { value = 0 }]) => [name, value])));
    this.#activeFlow.sendEvent({ name: 'back' });
  }
}

/** The pages of the three expense steps, for a flow with this title. */
export const expensePages = (title: TextKey) =>
  mapValues(EXPENSE_GROUPS, (_group, step) => ({
    loadComponent: () => ExpensesViewComponent,
    data: { title, step } satisfies ExpensesPage,
  }));
