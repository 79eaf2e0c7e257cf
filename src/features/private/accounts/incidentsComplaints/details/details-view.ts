/*
 * Shows the complaint that the list page stored in `ComplaintsFacade`, as two groups of label and
 * value. The short facts stand in a grid, the longer texts take its full width. Leaving the page
 * resets the facade before the flow goes back to the list.
 */
import { Component, inject } from '@angular/core';
import { ComplaintsFacade } from '@domains/settings/facades/complaints-facade';
import { FlowFacade } from '@framework/flows/flow-facade';
import { TranslatePipe } from '@framework/i18n/translate.pipe';
import { GenericWrapperComponent } from '@shared/display/generic-wrapper/generic-wrapper';
import { TextViewerComponent } from '@shared/display/text-viewer';
import { StepPageComponent } from '@shared/page/step-page';

/** One complaint, and what came of it. */
@Component({
  selector: 'ravo-accounts-incidents-complaints-detail-view',
  imports: [GenericWrapperComponent, StepPageComponent, TextViewerComponent, TranslatePipe],
  template: `
    <ravo-step-page title="private.accounts.incidents_complaints.complaint_details" (back)="back()">
      <ravo-generic-wrapper [title]="'private.accounts.incidents_complaints.complaint_details' | translate">
        <div class="facts">
          @for (row of facts; track $index) {
            <ravo-text-viewer boldValue [label]="row[0] | translate" [value]="row[1]" />
          }
          @for (row of texts; track $index) {
            <ravo-text-viewer class="wide" [label]="row[0] | translate" [value]="row[1]" />
          }
        </div>
      </ravo-generic-wrapper>
    </ravo-step-page>
  `,
  styles: `
    .facts {
      --text-viewer-distance: 0;

      display: grid;
      grid-template-columns: repeat(auto-fit, minmax(min(8rem, 100%), 1fr));
      gap: var(--zui-space-4);
    }
    .wide {
      grid-column: 1 / -1;
    }
  `,
})
export class AccountsIncidentsComplaintsDetailViewComponent {
  readonly #activeFlow = inject(FlowFacade);
  readonly #complaints = inject(ComplaintsFacade);
  /**
   * Read once, when the page is created, so the page keeps its complaint when `back` resets the
   * facade. With none selected the labels still stand, with `undefined` as their values.
   */
  readonly #complaint = this.#complaints.selectedComplaint;

  /**
   * The order here is the order on the page. `as const` keeps each row a pair with a literal text
   * key, where a plain array would mix keys and values in one type.
   */
  protected readonly facts = [
    ['private.accounts.incidents_complaints.complaint', this.#complaint?.complaintNumber],
    ['private.accounts.incidents_complaints.status', this.#complaint?.statusDesc],
    ['private.accounts.incidents_complaints.open_date', this.#complaint?.openingDate],
    ['private.accounts.incidents_complaints.close_date', this.#complaint?.closedDate],
  ] as const;
  /**
   * Pairs like those above, but each is drawn across all columns.
   */
  protected readonly texts = [
    ['private.accounts.incidents_complaints.complaint_description', this.#complaint?.description],
    ['private.accounts.incidents_complaints.given_solution', this.#complaint?.givenSolution],
    ['private.accounts.incidents_complaints.type', this.#complaint?.complaintType],
  ] as const;

  /** Not when the page is destroyed: by then the list would follow a holder that the reset replaces. */
  protected back(): void {
    // Must come before the event: the list page takes `complaintsResponse` into a field when it is
    // created, and has to find the one that stays.
    this.#complaints.reset();
    this.#activeFlow.sendEvent({ name: 'back' });
  }
}
