/*
 * Shows the success message above the details of the activation, which still change here when the
 * reload asked for on confirming comes in.
 */
import { Component } from '@angular/core';
import { RecordBoxesComponent } from '@shared/confirmation/record-boxes/record-boxes';
import { SummaryComponent } from '@shared/confirmation/summary/summary';
import { absherBoxes } from '../absher-boxes';

@Component({
  selector: 'ravo-sadad-absher-activation-summary-view',
  imports: [RecordBoxesComponent, SummaryComponent],
  template: `
    <ravo-summary title="private.sadad.absher_activation.title" [note]="{ lines: ['private.sadad.absher_activation.success_message'] }">
      <ravo-record-boxes [boxes]="boxes()" />
    </ravo-summary>
  `,
})
export class SadadAbsherActivationSummaryViewComponent {
  /**
   * Set as a field because absherBoxes() injects its facade and would fail if called later, for
   * example from a handler.
   */
  protected readonly boxes = absherBoxes();
}
