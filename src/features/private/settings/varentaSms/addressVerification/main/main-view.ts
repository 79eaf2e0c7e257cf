import { Component, inject } from '@angular/core';
import { toSignal } from '@angular/core/rxjs-interop';
import { UserFacade } from '@domains/identity/facades/user-facade';
import { type AddressVerificationSettings } from '@domains/settings/models/user-settings';
import { FlowFacade } from '@framework/flows/flow-facade';
import { TranslatePipe } from '@framework/i18n/translate.pipe';
import { ZuiButtonComponent } from '@kit/foundation/button/button';
import { DearNoteComponent, type Note } from '@shared/confirmation/dear-note/dear-note';
import { NotLoadedComponent } from '@shared/page/not-loaded';
import { StepPageComponent } from '@shared/page/step-page';
import { map } from 'rxjs';

const VERIFIED = '0';
const MESSAGE = 'private.settings.varenta_sms.address_verification_message';

function noteOn({ verifyAddressStatusCode, verifyAddressAttemptsLimits, verifyAddressCodeExpiried }: AddressVerificationSettings): Note {
  if (verifyAddressStatusCode === VERIFIED) return { lines: [MESSAGE] };
  if (verifyAddressAttemptsLimits) return { kind: 'hasError', icon: 'infoCircle', lines: [`${MESSAGE}_limit`] };
  if (verifyAddressCodeExpiried) return { kind: 'hasError', icon: 'infoCircle', lines: [`${MESSAGE}_expired`] };
  return { kind: 'hasInfo', lines: [`${MESSAGE}_unverified`] };
}

/** Whether the postal address is verified, and the order for a new letter. */
@Component({
  selector: 'ravo-settings-varenta-sms-address-verification-view',
  imports: [DearNoteComponent, NotLoadedComponent, StepPageComponent, TranslatePipe, ZuiButtonComponent],
  template: `
    <ravo-step-page title="private.settings.varenta_sms.address_verification">
      <ravo-not-loaded [of]="source" />
      @if (status(); as status) {
        <ravo-dear-note [note]="status.note" />
        @if (!status.isVerified) {
          <zui-button
            id="finish"
            type="full"
            typeStyle="secondary"
            [text]="'private.settings.varenta_sms.send_verification_letter' | translate"
            (execute)="orderLetter()"
          />
        }
      }
    </ravo-step-page>
  `,
})
export class SettingsVarentaSmsAddressVerificationViewComponent {
  readonly #activeFlow = inject(FlowFacade);
  readonly #users = inject(UserFacade);

  protected readonly source = this.#users.addressVerificationResponse;
  protected readonly status = toSignal(
    this.source.valueNotNull$.pipe(
      map((settings) => ({ note: noteOn(settings), isVerified: settings.verifyAddressStatusCode === VERIFIED })),
    ),
  );

  constructor() {
    this.#users.loadAddressVerification();
  }

  protected orderLetter(): void {
    this.#activeFlow.sendEventAfter(this.#users.postSendAddressVerificationLetter(), { name: 'finish' });
  }
}
