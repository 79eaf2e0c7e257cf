/*
 * Shows the address that the settings facade holds in nationalAddressResponse and has the customer
 * confirm it. The address is read as the page is built, for the boxes and again for the
 * confirmation, so a later change in the facade isn't followed. Confirming sends a patch and then
 * the summary event.
 */
import { Component, inject } from '@angular/core';
import { SettingsFacade } from '@domains/settings/facades/settings-facade';
import { withState } from '@framework/core/transactions/transaction-road';
import { confirmation } from '@shared/confirmation/confirmation';
import { ConfirmationComponent } from '@shared/confirmation/confirmation-block';
import { RecordBoxesComponent } from '@shared/confirmation/record-boxes/record-boxes';
import { StepPageComponent } from '@shared/page/step-page';
import { addressBoxes } from '../address-boxes';

/** The address that the post has. */
@Component({
  selector: 'ravo-settings-national-address-confirm-view',
  imports: [ConfirmationComponent, RecordBoxesComponent, StepPageComponent],
  template: `
    <ravo-step-page title="private.settings.national_address.national_address" (back)="confirmation.leave('back')">
      <ravo-record-boxes [boxes]="boxes" />
      <ravo-confirmation [of]="confirmation" />
    </ravo-step-page>
  `,
})
export class SettingsNationalAddressConfirmViewComponent {
  readonly #settings = inject(SettingsFacade);

  protected readonly boxes = addressBoxes(this.#settings.nationalAddressResponse);
  /**
   * The names under done and exits are events of the flow table and have to match it: back returns
   * to the main page, while cancel ends the flow.
   */
  protected readonly confirmation = confirmation({
    transaction: this.#settings.nationalAddressResponse,
    code: 'none',
    send: (address, state) => this.#settings.patchNationalAddressById(withState(address, state)),
    done: 'summary',
    exits: { back: { cancels: 'first', event: 'back' }, cancel: { cancels: 'first', event: 'cancel' } },
  });
}
