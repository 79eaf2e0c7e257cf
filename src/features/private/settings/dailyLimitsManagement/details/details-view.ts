/*
 * Lets the customer type a new limit for the row chosen on the main page and posts it. The row is
 * read from the facade once, while the fields are initialised, and feeds the note, the description
 * and the form. A valid form is turned into a change and posted, and the flow is then given the
 * confirm event, whose page reads the response from the same facade.
 */
import { Component, inject } from '@angular/core';
import { toSignal } from '@angular/core/rxjs-interop';
import { DailyLimitsFacade } from '@domains/transfers/facades/daily-limits-facade';
import { FlowFacade } from '@framework/flows/flow-facade';
import { TranslatePipe } from '@framework/i18n/translate.pipe';
import { ZuiNumberFieldComponent } from '@kit/forms/amount/number-field';
import { ZuiFormComponent } from '@kit/forms/frame/form';
import { ZuiButtonComponent } from '@kit/foundation/button/button';
import { ZuiTextComponent } from '@kit/foundation/text/text';
import { DearNoteComponent } from '@shared/confirmation/dear-note/dear-note';
import { PageFootComponent } from '@shared/page/page-foot';
import { StepPageComponent } from '@shared/page/step-page';
import { kindOfLimit, maximumNote } from '../limit-kinds';
import { DailyLimitsManagementForm } from './limit-form';

/** The new limit. */
@Component({
  selector: 'ravo-daily-limits-management-details-view',
  imports: [
    DearNoteComponent,
    PageFootComponent,
    StepPageComponent,
    TranslatePipe,
    ZuiButtonComponent,
    ZuiFormComponent,
    ZuiNumberFieldComponent,
    ZuiTextComponent,
  ],
  template: `
    <ravo-step-page title="private.settings.daily_limits_management.daily_limit">
      @if (note) {
        <ravo-dear-note [note]="note" />
      }
      <zui-form (submit)="proceed()">
        <zui-number-field thousandSeparator [model]="form.limit">
          <ng-template #afterInside>SAR</ng-template>
        </zui-number-field>
        @if (description) {
          <zui-text fontSize="s" color="secondary">{{ description | translate }}</zui-text>
        }
        <ravo-page-foot>
          <zui-button
            id="proceed"
            type="full"
            typeStyle="secondary"
            [text]="'common.proceed' | translate"
            [disabled]="!isValid()"
            (execute)="proceed()"
          />
        </ravo-page-foot>
      </zui-form>
    </ravo-step-page>
  `,
  styles: 'zui-text { margin-block-start: var(--zui-space-3); }',
})
export class DailyLimitsManagementDetailsViewComponent {
  readonly #activeFlow = inject(FlowFacade);
  readonly #limits = inject(DailyLimitsFacade);
  /**
   * Declared ahead of the fields that use it, since initialisers run from top to bottom. It may be
   * undefined: the note and description are then left out and the form begins without a limit.
   */
  readonly #row = this.#limits.dailyLimitSelected;

  protected readonly note = maximumNote(this.#row);
  protected readonly description = kindOfLimit(this.#row)?.description;
  /**
   * Built in an initialiser because the form calls inject itself, which works only in an injection
   * context.
   */
  protected readonly form = new DailyLimitsManagementForm(this.#row);
  /**
   * Without an initial value the signal is undefined until the stream emits, and the button counts
   * that as not valid and stays off.
   */
  protected readonly isValid = toSignal(this.form.isValidForm$);

  constructor() {
    // Proceed is off while the limit is wrong, so the field has to say why before it is left.
    this.form.showErrorsInView();
  }

  /**
   * Reached from the button and from the form's own submit. The submit binding does not look at
   * the button's disabled state, so check() guards the post here as well.
   */
  protected proceed(): void {
    if (this.form.check())
      this.#activeFlow.sendEventAfter(this.#limits.postDailyLimit({ body: this.form.toChange() }), { name: 'confirm' });
  }
}
