import { Component, computed, inject, input, output } from '@angular/core';
import { toSignal } from '@angular/core/rxjs-interop';
import { translate } from '@framework/i18n/translate-service';
import { ZuiButtonComponent } from '@kit/foundation/button/button';
import { ZuiTextComponent } from '@kit/foundation/text/text';
import { AddBdoTostringsPipe } from '@shared/text/add-bdo-to-strings';
import { IvrVerificationService } from './ivr-verification-service';

const withSeconds = (text: string, left: number | null | undefined) => (left ? `${text} (${left})` : text);

/** Tells the customer that the bank is going to call, and asks whether it has. */
@Component({
  selector: 'app-ivr-verification',
  imports: [ZuiButtonComponent, ZuiTextComponent],
  template: `
    <zui-text fontSize="s" role="status"><span [innerHTML]="receiveCallNote()"></span></zui-text>
    <zui-button
      type="full"
      typeStyle="tertiary"
      [text]="callAgainText()"
      [disabled]="callMeFreezeTime() !== null"
      (execute)="callMePress.emit()"
    />
    <zui-button
      deliberate
      type="full"
      typeStyle="secondary"
      [text]="callReceivedText()"
      [disabled]="confirmFreezeTime() !== null"
      (execute)="confirmPress.emit()"
    />
  `,
  styles: ':host { display: grid; gap: var(--zui-space-2); } zui-button { margin: 0; }',
})
export class IvrVerificationComponent {
  /** As the customer is to read it. */
  readonly phoneNumber = input<string | null>();
  readonly callMePress = output();
  readonly confirmPress = output();

  readonly #bdo = inject(AddBdoTostringsPipe);
  readonly #times = inject(IvrVerificationService);
  readonly #note = translate('components.ivr_verification.revice_call');
  readonly #callAgain = translate('components.ivr_verification.call_again');
  readonly #callReceived = translate('components.ivr_verification.recived_call');

  protected readonly callMeFreezeTime = toSignal(this.#times.callMeFreezeTime$, { initialValue: null });
  protected readonly confirmFreezeTime = toSignal(this.#times.confirmFreezeTime$, { initialValue: null });
  protected readonly callAgainText = computed(() => withSeconds(this.#callAgain(), this.callMeFreezeTime()));
  protected readonly callReceivedText = computed(() => withSeconds(this.#callReceived(), this.confirmFreezeTime()));
  protected readonly receiveCallNote = computed(() => {
    const phoneNumber = this.phoneNumber();
    return phoneNumber ? `${this.#note()} ${this.#bdo.transform(phoneNumber, phoneNumber)}` : this.#note();
  });
}
