/*
 * Error step after an identity confirmation that didn't succeed. Trying again and going back each
 * send a cancellation to the bank, clear the state held in the facade and then move the flow,
 * differing only in what is cleared and where the flow goes.
 */
import { Component, inject } from '@angular/core';
import { CustomersFacade } from '@domains/settings/facades/customers-facade';
import { FlowFacade } from '@framework/flows/flow-facade';
import { TranslatePipe } from '@framework/i18n/translate.pipe';
import { ZuiButtonComponent } from '@kit/foundation/button/button';
import { tap } from 'rxjs';
import { NoticePageComponent } from './notice-page';

/** Nafath hasn't confirmed the customer. Both ways on cancel the update first. */
@Component({
  selector: 'ravo-settings-my-information-nafath-error-view',
  imports: [NoticePageComponent, TranslatePipe, ZuiButtonComponent],
  template: `
    <ravo-my-information-notice reason="private.settings.my_information.nafath_error_title" (back)="back()">
      <zui-button id="nafathError" type="full" typeStyle="secondary" [text]="'common.try_again' | translate" (execute)="goToTryAgain()" />
    </ravo-my-information-notice>
  `,
})
export class SettingsMyInformationNafathErrorViewComponent {
  readonly #activeFlow = inject(FlowFacade);
  readonly #customers = inject(CustomersFacade);

  protected goToTryAgain(): void {
    this.#leave('personalInfo', () => this.#customers.restartUpdateFlow());
  }

  protected back(): void {
    this.#leave('back', () => this.#customers.resetEKYCResponse());
  }

  /**
   * The state is cleared in tap, so only when the cancellation has answered; if the request fails,
   * forget isn't run and the state is kept. The flow gets the request together with the name of
   * the event.
   */
  #leave(name: string, forget: () => void): void {
    this.#activeFlow.sendEventAfter(this.#customers.patchEKYCInformationData('CANCELLED').pipe(tap(forget)), { name });
  }
}
