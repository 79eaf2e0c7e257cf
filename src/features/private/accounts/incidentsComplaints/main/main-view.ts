/*
 * Lists the complaints, lets the customer search them by number, and leads on to one of them or to
 * a new one. Creating the page starts the loading, and the result comes back through the response
 * held by `ComplaintsFacade`. Every way out goes through `send`, which passes an event name to the
 * flow.
 */
import { Component, inject } from '@angular/core';
import { toSignal } from '@angular/core/rxjs-interop';
import { ComplaintsFacade } from '@domains/settings/facades/complaints-facade';
import { type Complaint } from '@domains/settings/models/complaints';
import { FlowFacade } from '@framework/flows/flow-facade';
import { TranslatePipe } from '@framework/i18n/translate.pipe';
import { ZuiButtonComponent } from '@kit/foundation/button/button';
import { ZuiListComponent } from '@kit/foundation/list/list';
import { ZuiTextComponent } from '@kit/foundation/text/text';
import { TileComponent } from '@shared/display/tile';
import { ValueComponent } from '@shared/display/value';
import { searchField, SearchFieldComponent } from '@shared/fields/search-field';
import { NextPageComponent } from '@shared/page/next-page';
import { NoResultsComponent } from '@shared/page/no-results';
import { StepPageComponent } from '@shared/page/step-page';
import { FilterComplaintPipe } from './filter-complaint';

/** The complaints filed so far. */
@Component({
  selector: 'ravo-accounts-incidents-complaints-main-view',
  imports: [
    FilterComplaintPipe,
    NextPageComponent,
    NoResultsComponent,
    SearchFieldComponent,
    StepPageComponent,
    TileComponent,
    TranslatePipe,
    ValueComponent,
    ZuiButtonComponent,
    ZuiListComponent,
    ZuiTextComponent,
  ],
  templateUrl: './main-view.html',
  styleUrl: './main-view.css',
})
export class AccountsIncidentsComplaintsMainViewComponent {
  readonly #activeFlow = inject(FlowFacade);
  readonly #complaints = inject(ComplaintsFacade);

  protected readonly source = this.#complaints.complaintsResponse;
  protected readonly searchField = searchField();
  /**
   * Reads `undefined` until the response first gives a value.
   */
  protected readonly complaints = toSignal(this.source.value$);

  constructor() {
    this.#complaints.loadComplaints();
  }

  protected show(complaint: Complaint): void {
    // Selected before the event goes out: the details page reads the selection once, while it is
    // being created.
    this.#complaints.selectedComplaint = complaint;
    this.send('details');
  }

  /**
   * Takes any string, so the compiler won't catch a wrong name. The flow's table for this step
   * knows `back`, `details` and `newComplaint`.
   */
  protected send(name: string): void {
    this.#activeFlow.sendEvent({ name });
  }
}
