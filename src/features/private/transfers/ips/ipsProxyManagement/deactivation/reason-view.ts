/*
 * Collects the reason for a deactivation and posts it. The account and its aliases come from the
 * facade's current selection, and the list of reasons is loaded through the select field's source.
 * The text field appears only while the form has it enabled. Submitting the form and clicking the
 * button run the same method, which posts the request and ties the next step to it.
 */
import { Component, inject } from '@angular/core';
import { IpsProxyManagementFacade } from '@domains/transfers/facades/ips-proxy-management-facade';
import { Inquiry } from '@framework/core/state/inquiry';
import { FlowFacade } from '@framework/flows/flow-facade';
import { TranslatePipe } from '@framework/i18n/translate.pipe';
import { ZuiFormComponent } from '@kit/forms/frame/form';
import { ZuiTextFieldComponent } from '@kit/forms/text/text-field';
import { ZuiButtonComponent } from '@kit/foundation/button/button';
import { SelectComponent } from '@shared/fields/select/select';
import { PageFootComponent } from '@shared/page/page-foot';
import { StepPageComponent } from '@shared/page/step-page';
import { AliasBoxesComponent, currentAliases } from '../alias-boxes';
import { IpsProxyDeactivationForm } from './reason-form';

/** Why all aliases of an account are to go. */
@Component({
  selector: 'ravo-ips-proxy-management-deactivation-view',
  imports: [
    AliasBoxesComponent,
    PageFootComponent,
    SelectComponent,
    StepPageComponent,
    TranslatePipe,
    ZuiButtonComponent,
    ZuiFormComponent,
    ZuiTextFieldComponent,
  ],
  template: `
    <ravo-step-page title="private.transfers.ips.ips_proxy_management.account_deactivate_title">
      <zui-form (submit)="proceed()">
        <ravo-alias-boxes [aliases]="aliases" />
        <ravo-select [model]="form.reasonOtpOut" />
        @if (!form.description.disabled) {
          <zui-text-field [model]="form.description" />
        }
        <ravo-page-foot>
          <zui-button id="proceed" type="full" typeStyle="secondary" [text]="'common.proceed' | translate" (execute)="proceed()" />
        </ravo-page-foot>
      </zui-form>
    </ravo-step-page>
  `,
})
export class IpsProxyManagementDeactivationViewComponent {
  readonly #activeFlow = inject(FlowFacade);
  readonly #aliases = inject(IpsProxyManagementFacade);

  protected readonly aliases = currentAliases(this.#aliases);
  /**
   * Created in a field initializer because the form calls `inject` and `takeUntilDestroyed`, which
   * both need an injection context.
   */
  protected readonly form = new IpsProxyDeactivationForm();

  constructor() {
    // Connects the select field to the facade: the request loads the reasons and the answer fills
    // the options. The question is constant, as the reasons don't depend on anything entered on
    // this page.
    this.form.reasonOtpOut.source = new Inquiry({
      question: () => true,
      request: () => this.#aliases.loadDesactivationReasons(),
      answered: (reasons) => this.form.reasonOtpOut.setData(reasons),
    });
  }

  protected proceed(): void {
    const reason = this.form.reasonOtpOut.value;
    // `check()` stands first, so the form is checked even when no reason has been picked. The
    // second test also narrows the type, so the request gets a real key.
    if (!this.form.check() || !reason) return;
    // The event is tied to the request and not sent on its own, because the confirmation page
    // reads the response while it is being created. `ownWords` is undefined unless the reason
    // calls for free text.
    this.#activeFlow.sendEventAfter(this.#aliases.postProxyManageDeactivation(reason, this.form.ownWords), { name: 'deactivationConfirm' });
  }
}
