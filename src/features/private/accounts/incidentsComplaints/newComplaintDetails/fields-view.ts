/*
 * Shows the chosen subject and a control for each field that the bank described, then hands the
 * answers on. The complaints facade carries the state between steps: it holds the description that
 * the form is built from and the values to fill in again when the customer returns. Proceeding
 * stores the answers there in two shapes, one to file and one to restore, and hands the
 * registration to the flow together with the event. Going back drops the kept values.
 */
import { Component, inject } from '@angular/core';
import { ComplaintsFacade } from '@domains/settings/facades/complaints-facade';
import { FlowFacade } from '@framework/flows/flow-facade';
import { TranslatePipe } from '@framework/i18n/translate.pipe';
import { ZuiFormComponent } from '@kit/forms/frame/form';
import { ZuiDatepickerFieldComponent } from '@kit/forms/pickers/date-field';
import { ZuiTimepickerFieldComponent } from '@kit/forms/pickers/time-field';
import { ZuiTextFieldComponent } from '@kit/forms/text/text-field';
import { ZuiTextareaFieldComponent } from '@kit/forms/text/textarea-field';
import { ZuiButtonComponent } from '@kit/foundation/button/button';
import { RecordBoxesComponent } from '@shared/confirmation/record-boxes/record-boxes';
import { TitleComponent } from '@shared/display/title';
import { SelectComponent } from '@shared/fields/select/select';
import { PageFootComponent } from '@shared/page/page-foot';
import { StepPageComponent } from '@shared/page/step-page';
import { subjectBox } from '../complaint-boxes';
import { ComplaintFieldsForm } from './fields-form';

/** What happened, in the fields that the bank asks for. */
@Component({
  selector: 'ravo-accounts-incidents-complaints-new-complaint-details-view',
  imports: [
    PageFootComponent,
    RecordBoxesComponent,
    SelectComponent,
    StepPageComponent,
    TitleComponent,
    TranslatePipe,
    ZuiButtonComponent,
    ZuiDatepickerFieldComponent,
    ZuiFormComponent,
    ZuiTextareaFieldComponent,
    ZuiTextFieldComponent,
    ZuiTimepickerFieldComponent,
  ],
  template: `
    <ravo-step-page title="private.accounts.incidents_complaints.new_complaint" (back)="back()">
      <ravo-record-boxes [boxes]="boxes" />
      @if (form.fieldList.length) {
        <ravo-title>{{ 'private.accounts.incidents_complaints.details' | translate }}</ravo-title>
      }
      <!-- Enter doesn't proceed: in the text area it begins a new line. -->
      <zui-form>
        @for (entry of form.fieldList; track entry) {
          @switch (entry.type) {
            @case ('select') {
              <ravo-select class="zui-form-field--read-only" [model]="entry.model" />
            }
            @case ('text-area') {
              <zui-textarea-field class="zui-form-field--read-only" [model]="entry.model" />
            }
            @case ('date') {
              <zui-datepicker-field class="zui-form-field--read-only" inputType="iOS" [model]="entry.model" />
            }
            @case ('time') {
              <zui-timepicker-field class="zui-form-field--read-only" inputType="iOS" [model]="entry.model" />
            }
            @default {
              <zui-text-field
                class="zui-form-field--read-only"
                replaceArabicNumbers
                [inputMode]="entry.type === 'number' ? 'numeric' : 'text'"
                [model]="entry.model"
              />
            }
          }
        }
        <ravo-page-foot>
          <zui-button id="proceedButton" type="full" typeStyle="secondary" [text]="'common.proceed' | translate" (execute)="proceed()" />
        </ravo-page-foot>
      </zui-form>
    </ravo-step-page>
  `,
})
export class AccountsIncidentsComplaintsNewComplaintDetailsViewComponent {
  readonly #activeFlow = inject(FlowFacade);
  readonly #complaints = inject(ComplaintsFacade);

  protected readonly boxes = [subjectBox(this.#complaints.complaintFields)];
  /**
   * Built once, when the view is created. Without a description the form has no fields, and the
   * title above them isn't shown. Without kept values the controls keep what the description gave
   * them.
   */
  protected readonly form = new ComplaintFieldsForm(this.#complaints.complaintFields?.fieldsList, this.#complaints.newComplaintDetailsForm);

  /**
   * A form that fails its check changes nothing in the facade and starts no registration.
   */
  protected proceed(): void {
    if (!this.form.check()) return;
    // Each field becomes a key with its description, which is the shape for filing. The next line
    // keeps the same answers by control id, the shape in which the form's constructor takes them
    // back. Both are stored before registration() is called, so it can already read them.
    this.#complaints.complaintDetails = this.form.details();
    this.#complaints.newComplaintDetailsForm = this.form.values();
    // The event goes along with the registration instead of being sent by itself, so the flow
    // facade decides when to move on.
    this.#activeFlow.sendEventAfter(this.#complaints.registration(), { name: 'confirm' });
  }

  protected back(): void {
    // Undefined makes the form's constructor fall back to an empty record, so the next form isn't
    // filled from these answers.
    this.#complaints.newComplaintDetailsForm = undefined;
    this.#activeFlow.sendEvent({ name: 'back' });
  }
}
