import { Component, inject } from '@angular/core';
import { toSignal } from '@angular/core/rxjs-interop';
import { ComplaintsFacade } from '@domains/settings/facades/complaints-facade';
import { type Complaint } from '@domains/settings/models/complaints';
import { FlowFacade } from '@framework/flows/flow-facade';
import { TranslateService } from '@framework/i18n/translate-service';
import { TranslatePipe } from '@framework/i18n/translate.pipe';
import { ZuiTextFieldModel } from '@kit/forms/model/text-models';
import { ZuiValidators } from '@kit/forms/model/validators';
import { ZuiTextFieldComponent } from '@kit/forms/text/text-field';
import { ZuiButtonComponent } from '@kit/foundation/button/button';
import { ZuiIconComponent } from '@kit/foundation/icon/icon';
import { ZuiListComponent } from '@kit/foundation/list/list';
import { ZuiTextComponent } from '@kit/foundation/text/text';
import { TileComponent } from '@shared/display/tile';
import { ValueComponent } from '@shared/display/value';
import { NoResultsComponent } from '@shared/page/no-results';
import { StepPageComponent } from '@shared/page/step-page';
import { FilterComplaintPipe } from './filter-complaint';

/** The complaints filed so far. The search covers those that are loaded, and loads no more. */
@Component({
  selector: 'ravo-accounts-incidents-complaints-main-view',
  imports: [
    FilterComplaintPipe,
    NoResultsComponent,
    StepPageComponent,
    TileComponent,
    TranslatePipe,
    ValueComponent,
    ZuiButtonComponent,
    ZuiIconComponent,
    ZuiListComponent,
    ZuiTextComponent,
    ZuiTextFieldComponent,
  ],
  templateUrl: './main-view.html',
  styleUrl: './main-view.css',
})
export class AccountsIncidentsComplaintsMainViewComponent {
  readonly #activeFlow = inject(FlowFacade);
  readonly #complaints = inject(ComplaintsFacade);

  protected readonly complaints = toSignal(this.#complaints.complaintsResponse.value$);
  protected readonly searchField = new ZuiTextFieldModel({
    placeholder: inject(TranslateService).stream('common.search'),
    validators: [ZuiValidators.noEmojis],
  });

  constructor() {
    this.#complaints.loadComplaints();
  }

  protected onScrollCompleted(): void {
    if (!this.searchField.value) this.#complaints.loadNextComplaints();
  }

  protected show(complaint: Complaint): void {
    this.#complaints.selectedComplaint = complaint;
    this.send('details');
  }

  protected send(name: string): void {
    this.#activeFlow.sendEvent({ name });
  }
}
