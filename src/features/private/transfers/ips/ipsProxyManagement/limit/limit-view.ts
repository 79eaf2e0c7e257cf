/*
 * Lets the customer change the limit for instant payments. The constructor requests the limits,
 * and the answer fills the form and builds the note above it. Until that note exists, the template
 * shows the not-loaded block in place of the form. Proceeding sends the new limit along with the
 * known maximum and ties the receipt step to that request.
 */
import { Component, inject, signal } from '@angular/core';
import { takeUntilDestroyed } from '@angular/core/rxjs-interop';
import { IpsTransferFacade } from '@domains/transfers/facades/ips-transfer-facade';
import { DescribeTheUserAndGlobalParamsIpsLimits } from '@domains/transfers/models/ips-transfer';
import { FlowFacade } from '@framework/flows/flow-facade';
import { TranslatePipe } from '@framework/i18n/translate.pipe';
import { ZuiNumberFieldComponent } from '@kit/forms/amount/number-field';
import { ZuiFormComponent } from '@kit/forms/frame/form';
import { ZuiButtonComponent } from '@kit/foundation/button/button';
import { DearNoteComponent, type Note } from '@shared/confirmation/dear-note/dear-note';
import { NotLoadedComponent } from '@shared/page/not-loaded';
import { PageFootComponent } from '@shared/page/page-foot';
import { StepPageComponent } from '@shared/page/step-page';
import { IpsProxyChangeLimitForm } from './limit-form';

/** The customer sets how much they can send instantly. It needs no code. */
@Component({
  selector: 'ravo-ips-proxy-management-change-limit-view',
  imports: [
    DearNoteComponent,
    NotLoadedComponent,
    PageFootComponent,
    StepPageComponent,
    TranslatePipe,
    ZuiButtonComponent,
    ZuiFormComponent,
    ZuiNumberFieldComponent,
  ],
  template: `
    <ravo-step-page title="private.transfers.ips.ips_proxy_management.change_limit">
      @if (note(); as note) {
        <ravo-dear-note [note]="note" />
        <zui-form (submit)="proceed()">
          <zui-number-field thousandSeparator [model]="form.ipsUserSelectedLimit" />
          <ravo-page-foot>
            <zui-button id="proceed" type="full" typeStyle="secondary" [text]="'common.proceed' | translate" (execute)="proceed()" />
          </ravo-page-foot>
        </zui-form>
      } @else {
        <ravo-not-loaded [of]="limits" />
      }
    </ravo-step-page>
  `,
})
export class IpsProxyManagementChangeLimitViewComponent {
  readonly #activeFlow = inject(FlowFacade);
  readonly #ips = inject(IpsTransferFacade);
  /**
   * The last maximum received, kept outside the form because the update request sends it too.
   */
  #maximum?: string;

  protected readonly limits = this.#ips.maxLimitResponse;
  protected readonly form = new IpsProxyChangeLimitForm();
  /**
   * Doubles as the switch between the not-loaded block and the form.
   */
  protected readonly note = signal<Note | undefined>(undefined);

  constructor() {
    this.#ips.loadMaxLimit();
    // Runs for each response that isn't null, so a later one fills the form again and replaces the
    // note.
    this.limits.valueNotNull$.pipe(takeUntilDestroyed()).subscribe(({ ipsGlobalMaxLimit, ipsUserSelectedLimit }) => {
      // An empty or missing maximum falls back to the one remembered. If `20,000` came first and
      // the next response has none, `20,000` still applies; if none ever came, it stays undefined.
      const limit = (this.#maximum = ipsGlobalMaxLimit || this.#maximum);
      // Filled before the note is set, so the field has its value and its bound by the time the
      // form appears.
      this.form.fill(ipsUserSelectedLimit, limit);
      // With a maximum the text names it, in the format in which it was received; without one a
      // general text takes its place.
      this.note.set({
        kind: 'hasInfo',
        lines: [
          limit
            ? ['private.transfers.ips.ips_proxy_management.limit_disclaimer', { limit }]
            : 'private.transfers.ips.ips_proxy_management.change_ips_limit',
        ],
      });
    });
  }

  protected proceed(): void {
    // An invalid amount stops here, so no request is sent and the flow stays on this page.
    if (!this.form.check()) return;
    // The body carries both limits. The maximum goes back as it was received, and only the
    // selected limit comes from the form.
    const body = new DescribeTheUserAndGlobalParamsIpsLimits({
      ipsGlobalMaxLimit: this.#maximum,
      ipsUserSelectedLimit: this.form.ipsUserSelectedLimit.control.value as string,
    });
    // The receipt step is bound to the update request, so the event isn't sent independently of
    // it.
    this.#activeFlow.sendEventAfter(this.#ips.putMaxLimitUpdate({ body }), { name: 'changeLimitReceipt' });
  }
}
