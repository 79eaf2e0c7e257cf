import { Component } from '@angular/core';
import { FlowFacade } from '@framework/flows/flow-facade';
import { receipt } from '@shared/receipt/receipt';
import { SummaryComponent } from '@shared/summary/summary';
import { type SummaryNote } from '@shared/summary/summary-note';
import { of } from 'rxjs';
import { SayPipe } from '../say';

@Component({
  imports: [SayPipe, SummaryComponent],
  providers: [{ provide: FlowFacade, useValue: { sendEvent: () => undefined } }],
  template: `
    <ravo-summary
      title="private.transfers.kvb.title"
      [note]="note"
      [receipt]="receipt"
      [buttons]="[{ id: 'callMe', text: 'common.call_me', press }]"
      [finish]="{ clear: press }"
      [back]="{ clear: press }"
    >
      {{ 'The rows of the screen|أسطر الشاشة' | say }}
    </ravo-summary>
  `,
})
export class SummarySamples {
  protected readonly note: SummaryNote = {
    lines: [['private.transfers.kvb.success_message', { ref: '5012 <Ltd>' }], { text: 'A line of the bank & its partner' }],
  };
  protected readonly receipt = receipt(() => of(new Blob(['%PDF'])));
  protected readonly press = () => undefined;
}
