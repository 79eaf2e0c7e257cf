/*
 * Shows the closing summary page of a limit change, whose note carries the limit found in the
 * facade's latest response. Creating the page asks for that response anew, and the note is
 * recomputed when it arrives.
 */
import { Component, computed, inject } from '@angular/core';
import { toSignal } from '@angular/core/rxjs-interop';
import { IpsTransferFacade } from '@domains/transfers/facades/ips-transfer-facade';
import { type Note } from '@shared/confirmation/dear-note/dear-note';
import { SummaryComponent } from '@shared/confirmation/summary/summary';

/** Names the limit that the update answered, until the bank has been asked what it holds now. */
@Component({
  selector: 'ravo-ips-proxy-management-change-limit-receipt-view',
  imports: [SummaryComponent],
  template: '<ravo-summary title="private.transfers.ips.ips_proxy_management.change_limit" back="finish" [note]="note()" />',
})
export class IpsProxyManagementChangeLimitReceiptViewComponent {
  readonly #ips = inject(IpsTransferFacade);
  /**
   * Has no value until the stream first emits, so the note reads it with `?.` and may briefly
   * carry an undefined limit.
   */
  readonly #limits = toSignal(this.#ips.maxLimitResponse.valueNotNull$);

  protected readonly note = computed((): Note => ({
    lines: [['private.transfers.ips.ips_proxy_management.receipt_message', { limit: this.#limits()?.ipsUserSelectedLimit }]],
  }));

  constructor() {
    this.#ips.loadMaxLimit();
  }
}
