/*
 * Tells the customer that the device is not activated and offers nothing but the way back. The
 * note's back output and the Cancel button both end in goToCancel, which hands the 'back' event to
 * the flow.
 */
import { Component, inject } from '@angular/core';
import { FlowFacade } from '@framework/flows/flow-facade';
import { TranslatePipe } from '@framework/i18n/translate.pipe';
import { ZuiButtonComponent } from '@kit/foundation/button/button';
import { AuthNoteComponent } from '../auth-note';

/** The phone is known to the bank, but has to be activated at a cash machine first. */
@Component({
  selector: 'ravo-auth-mfa-view',
  imports: [AuthNoteComponent, TranslatePipe, ZuiButtonComponent],
  template: `
    <ravo-auth-note
      heading="public.auth.device_not_activated_title"
      message="public.auth.device_not_activated_message"
      (back)="goToCancel()"
    >
      <zui-button deliberate type="full" typeStyle="tertiary" id="proceed" [text]="'common.cancel' | translate" (execute)="goToCancel()" />
    </ravo-auth-note>
  `,
})
export class ActivationDeviceViewComponent {
  readonly #activeFlow = inject(FlowFacade);

  constructor() {
    console.debug('init activation Device');
  }

  /**
   * Only sends the event; which page comes next is for the flow to decide.
   */
  protected goToCancel(): void {
    this.#activeFlow.sendEvent({ name: 'back' });
  }
}
