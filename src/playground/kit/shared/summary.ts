/*
 * Shows the summary screen that closes a flow, with a note, a receipt, two navigation actions and
 * an activation call among its buttons. The data comes from in-memory observables, so the page
 * needs no backend.
 */
import { Component } from '@angular/core';
import { FlowFacade } from '@framework/flows/flow-facade';
import { activationCall } from '@shared/confirmation/activation-call/activation-call';
import { ActivationCallComponent } from '@shared/confirmation/activation-call/activation-call-block';
import { type Note } from '@shared/confirmation/dear-note/dear-note';
import { receipt } from '@shared/confirmation/receipt/receipt';
import { SummaryComponent } from '@shared/confirmation/summary/summary';
import { of } from 'rxjs';
import { SayPipe } from '../say';

/**
 * Replaces FlowFacade for this component and its children: sendEvent accepts an event and does
 * nothing.
 */
@Component({
  imports: [ActivationCallComponent, SayPipe, SummaryComponent],
  providers: [{ provide: FlowFacade, useValue: { sendEvent: () => undefined } }],
  template: `
    <ravo-summary
      title="private.transfers.kvb.title"
      [note]="note"
      [receipt]="receipt"
      [finish]="{ clear: press }"
      [back]="{ clear: press }"
    >
      <ravo-activation-call slot="buttons" [of]="call" />
      {{ 'The rows of the screen|أسطر الشاشة' | say }}
    </ravo-summary>
  `,
})
export class SummarySamples {
  /**
   * A line is either a translation key with its parameters or a ready text. Both contain
   * characters that have a meaning in HTML, so the screen shows how they come out.
   */
  protected readonly note: Note = {
    lines: [['private.transfers.kvb.success_message', { ref: '5012 <Ltd>' }], { text: 'A line of the bank & its partner' }],
  };
  /**
   * The call reaches the imported function, since the field is only visible through this. A new
   * Blob is made whenever the callback runs.
   */
  protected readonly receipt = receipt(() => of(new Blob(['%PDF'])));
  protected readonly call = activationCall({
    request: () => of({ mobileNumber: '05******02', reloadCallTime: 60 }),
    text: 'private.transfers.kvb.add_beneficiary_activation_phone',
    atOnce: true,
  });
  protected readonly press = () => undefined;
}
