/*
 * Asks for the subject of a new complaint and fetches the fields that the bank wants for it. The
 * sub-area select appears once the area is known, the service select when there are services to
 * choose from. Proceeding leaves the request, the choices and the loaded fields in
 * `ComplaintsFacade` for the next pages.
 */
import { Component, inject } from '@angular/core';
import { ComplaintsFacade } from '@domains/settings/facades/complaints-facade';
import { FlowFacade } from '@framework/flows/flow-facade';
import { TranslatePipe } from '@framework/i18n/translate.pipe';
import { ZuiFormComponent } from '@kit/forms/frame/form';
import { ZuiButtonComponent } from '@kit/foundation/button/button';
import { SelectComponent } from '@shared/fields/select/select';
import { PageFootComponent } from '@shared/page/page-foot';
import { StepPageComponent } from '@shared/page/step-page';
import { ComplaintAreaForm } from './area-form';

/** What the complaint is about. */
@Component({
  selector: 'ravo-accounts-incidents-complaints-new-complaint-view',
  imports: [PageFootComponent, SelectComponent, StepPageComponent, TranslatePipe, ZuiButtonComponent, ZuiFormComponent],
  template: `
    <ravo-step-page title="private.accounts.incidents_complaints.new_complaint" (back)="back()">
      <zui-form>
        <ravo-select [model]="form.area" />
        @if (form.subAreas()) {
          <ravo-select [model]="form.subarea" />
        }
        @if (form.hasServices()) {
          <ravo-select [model]="form.service" />
        }
        <ravo-page-foot>
          <zui-button
            id="newComplaint"
            type="full"
            typeStyle="secondary"
            [text]="'private.accounts.incidents_complaints.new_complaint' | translate"
            (execute)="proceed()"
          />
        </ravo-page-foot>
      </zui-form>
    </ravo-step-page>
  `,
})
export class AccountsIncidentsComplaintsNewComplaintViewComponent {
  readonly #activeFlow = inject(FlowFacade);
  readonly #complaints = inject(ComplaintsFacade);

  /**
   * Created before the constructor's body runs, so the form is already bound to the areas when
   * their loading starts.
   */
  protected readonly form = new ComplaintAreaForm();

  constructor() {
    this.#complaints.loadAreasSubareasServices();
  }

  protected proceed(): void {
    if (!this.form.check()) return;
    // `loadFields` gets no argument, so the request has to be in the facade before the call below.
    this.#complaints.complaintsFieldsRequest = this.form.request();
    // Kept for a return to this page, where `ComplaintAreaForm` takes its default values from
    // here.
    this.#complaints.newComplaintForm = this.form.getValues();
    this.#activeFlow.sendEventAfter(this.#complaints.loadFields(), (fields) => {
      // Stored before the event is returned, so the fields are there when the next page opens.
      this.#complaints.complaintFields = fields;
      return { name: 'newComplaintDetails' };
    });
  }

  protected back(): void {
    // Drops the choices made so far. As on the details page, this comes before the event, because
    // the list page takes its response when it is created.
    this.#complaints.reset();
    this.#activeFlow.sendEvent({ name: 'back' });
  }
}
