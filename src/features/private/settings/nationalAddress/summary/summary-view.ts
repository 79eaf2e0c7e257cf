/*
 * Closes the flow with a success note, the address that was confirmed, and a receipt. The address
 * is read from the settings facade once, and the boxes and the receipt share it. Opening the page
 * also loads the user.
 */
import { Component, inject } from '@angular/core';
import { SettingsFacade } from '@domains/settings/facades/settings-facade';
import { type Note } from '@shared/confirmation/dear-note/dear-note';
import { receipt } from '@shared/confirmation/receipt/receipt';
import { RecordBoxesComponent } from '@shared/confirmation/record-boxes/record-boxes';
import { SummaryComponent } from '@shared/confirmation/summary/summary';
import { addressBoxes } from '../address-boxes';

/** The address is the one on record now. */
@Component({
  selector: 'ravo-settings-national-address-summary-view',
  imports: [RecordBoxesComponent, SummaryComponent],
  template: `
    <ravo-summary
      title="private.settings.national_address.national_address"
      finishId="nationalAdressFinish"
      [note]="note"
      [receipt]="receipt"
    >
      <ravo-record-boxes [boxes]="boxes" />
    </ravo-summary>
  `,
})
export class SettingsNationalAddressSummaryViewComponent {
  readonly #settings = inject(SettingsFacade);
  readonly #address = this.#settings.nationalAddressResponse;

  protected readonly note: Note = {
    greeting: 'nameWithoutComma',
    icon: 'checkCircle',
    lines: ['private.settings.national_address.updated_successfully'],
  };
  protected readonly boxes = addressBoxes(this.#address);
  /**
   * The request stands in a function, so nothing is fetched as the page is built, only when the
   * receipt calls it. Without an address the id is undefined.
   */
  protected readonly receipt = receipt(() => this.#settings.nationalAddressPdfById(this.#address?.id));

  constructor() {
    // The flow reaches this page only by the summary event of the confirm page, so this load comes
    // after the confirmation.
    this.#settings.loadUser();
  }
}
