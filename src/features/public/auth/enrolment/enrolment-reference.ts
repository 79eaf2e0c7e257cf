/*
 * Shows the enrolment reference held by the fingerprint facade, as a small block that the
 * enrolment pages embed. It only reads: loading the reference is left to the pages, as the terms
 * and summary pages do.
 */
import { Component, inject } from '@angular/core';
import { toSignal } from '@angular/core/rxjs-interop';
import { FingerprintFacade } from '@domains/identity/facades/fingerprint-facade';
import { TranslatePipe } from '@framework/i18n/translate.pipe';
import { ZuiTextComponent } from '@kit/foundation/text/text';

/** The number under which the customer's enrolment runs. */
@Component({
  selector: 'ravo-enrolment-reference',
  imports: [TranslatePipe, ZuiTextComponent],
  template: `
    <zui-text align="center" weight="bold">
      {{ 'public.auth.enrollment_reference' | translate }} <span class="ltr">{{ reference() }}</span>
    </zui-text>
  `,
  styles: `
    :host {
      display: block;
      margin-block: var(--zui-space-4);
    }
  `,
})
export class EnrolmentReferenceComponent {
  /**
   * Follows the facade's stream, so a reference that loads after the page has opened still
   * appears.
   */
  protected readonly reference = toSignal(inject(FingerprintFacade).fingerprintReferenceResponse.value$);
}
