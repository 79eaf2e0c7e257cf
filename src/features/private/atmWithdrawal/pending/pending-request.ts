/*
 * Displays a pending cash request: its amount, its reference number, a fixed status text and the
 * time left. It loads nothing and takes the request from its parent, which is either the pending
 * page or the summary after an order. The remaining time is passed on to the cooldown timer, which
 * does the counting.
 */
import { Component, input } from '@angular/core';
import { type EmergencyCashPendingRequest } from '@domains/accounts/models/emergency-cash';
import { type TextKey } from '@framework/i18n/text-key';
import { TranslatePipe } from '@framework/i18n/translate.pipe';
import { GenericWrapperComponent } from '@shared/display/generic-wrapper/generic-wrapper';
import { TextViewerComponent } from '@shared/display/text-viewer';
import { CooldownTimerComponent } from './cooldown-timer';

/** What the customer needs at the ATM, and how long it holds. */
@Component({
  selector: 'ravo-pending-request',
  imports: [CooldownTimerComponent, GenericWrapperComponent, TextViewerComponent, TranslatePipe],
  template: `
    <ravo-generic-wrapper [title]="heading() | translate">
      <ravo-text-viewer
        align="horizontal"
        boldLabel
        boldValue
        [label]="'private.atm_withdrawal.total_amount' | translate"
        [value]="request().requestedAmount"
      />
      <ravo-text-viewer boldValue [label]="'private.atm_withdrawal.reference_number' | translate" [value]="request().referenceNumber" />
      <ravo-text-viewer
        boldValue
        [label]="'private.atm_withdrawal.pending_request' | translate"
        [value]="'private.atm_withdrawal.pending_request_value' | translate"
      />
      <ravo-cooldown-timer [milliseconds]="request().millisecondsToExpiration" />
    </ravo-generic-wrapper>
  `,
  styles: ':host { display: block; --text-viewer-distance: var(--zui-space-2); }',
})
export class PendingRequestComponent {
  /**
   * A translation key, because the two parents give the same box different headings.
   */
  readonly heading = input.required<TextKey>();
  readonly request = input.required<EmergencyCashPendingRequest>();
}
