/*
 * Shows the ID with the registry's dates and lets the customer confirm the renewal without a code.
 * The shared confirmation starts from the transaction in the facade, reads it by its id and sends
 * the chosen state, and the boxes follow the record that it holds.
 */
import { Component, computed, inject } from '@angular/core';
import { SettingsFacade } from '@domains/settings/facades/settings-facade';
import { withState } from '@framework/core/transactions/transaction-road';
import { confirmation } from '@shared/confirmation/confirmation';
import { ConfirmationComponent } from '@shared/confirmation/confirmation-block';
import { RecordBoxesComponent } from '@shared/confirmation/record-boxes/record-boxes';
import { StepPageComponent } from '@shared/page/step-page';
import { idBoxes } from '../id-boxes';

/** The expiry date that the registry has. */
@Component({
  selector: 'ravo-settings-update-id-expiry-settings-view',
  imports: [ConfirmationComponent, RecordBoxesComponent, StepPageComponent],
  template: `
    <ravo-step-page title="private.settings.update_id_expiry.header_title" (back)="confirmation.leave('cancel')">
      <ravo-record-boxes [boxes]="boxes()" />
      <ravo-confirmation [of]="confirmation" />
    </ravo-step-page>
  `,
})
export class SettingsUpdateIdExpiryConfirmViewComponent {
  readonly #settings = inject(SettingsFacade);

  /**
   * The cancel exit sends the event back, because the flow's confirm step has an entry for back
   * and none for cancel.
   */
  protected readonly confirmation = confirmation({
    transaction: this.#settings.kycIdInformationResponse,
    read: (id) => this.#settings.getAmendUpdateExpiryInfoById(id),
    needsRead: true,
    code: 'none',
    // The state is joined to the renewal to form the body, so one patch call serves each outcome.
    send: (renewal, state) => this.#settings.patchAmendUpdateExpiryInfoById({ body: withState(renewal, state) }),
    done: 'summary',
    exits: { cancel: { cancels: 'meanwhile', event: 'back' } },
  });
  /**
   * Computed, so the boxes are built anew when the record changes. While there is no record,
   * idBoxes gives an empty array.
   */
  protected readonly boxes = computed(() => idBoxes(this.confirmation.record(), 'of the registry'));
}
