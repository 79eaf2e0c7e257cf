/*
 * Offers the entry page for instant payments and registers it as the main step of its own flow.
 * The template shows a button per sub-flow, and only when the matching facade grants it, so a
 * customer may see both, one or neither. A click goes through the home menu component, which does
 * the navigation with a flow name taken from the shared name table. The flow class and the view
 * meet only in the route definition at the end.
 */
import { Component, computed, inject, viewChild } from '@angular/core';
import { IpsProxyManagementFacade } from '@domains/transfers/facades/ips-proxy-management-facade';
import { IpsTransferFacade } from '@domains/transfers/facades/ips-transfer-facade';
import { flowRoutes } from '@framework/flows/flow-routes';
import { translate } from '@framework/i18n/translate-service';
import { TranslatePipe } from '@framework/i18n/translate.pipe';
import { ZuiButtonComponent } from '@kit/foundation/button/button';
import { ZuiNoteComponent } from '@kit/foundation/note/note';
import { CommonUtilUI } from '@shared/confirmation/common-util-ui';
import { BoxComponent } from '@shared/display/box/box';
import { homeFlow } from '@shared/page/home-menu/home-flow';
import { HomeMenuComponent } from '@shared/page/home-menu/home-menu';
import { TransfersFlowNames } from '@shell/navigation/flow-names';

/**
 * The same branch of names feeds the button targets and the flow class below.
 */
const { ips } = TransfersFlowNames;

@Component({
  selector: 'ravo-ips-home-view',
  imports: [BoxComponent, HomeMenuComponent, TranslatePipe, ZuiButtonComponent, ZuiNoteComponent],
  template: `
    <ravo-home-menu title="private.transfers.ips.home.ips">
      <zui-note [title]="note().greeting" [description]="note().message" />
      <ravo-box>
        @if (transfers.userHasPermissions) {
          <zui-button
            type="full"
            typeStyle="secondary"
            buttonId="makeIpsTransfer"
            [text]="'private.transfers.ips.home.ips_transfer' | translate"
            (execute)="makeIPSTransfer()"
          />
        }
        @if (aliases.userCanManage) {
          <zui-button
            type="full"
            typeStyle="secondary"
            buttonId="manageIpsProxy"
            [text]="'private.transfers.ips.home.proxy_management' | translate"
            (execute)="manageIPSProxy()"
          />
        }
      </ravo-box>
    </ravo-home-menu>
  `,
})
export class IpsHomeViewComponent {
  readonly #util = inject(CommonUtilUI);
  readonly #message = translate('private.transfers.ips.home.info_text');
  protected readonly transfers = inject(IpsTransferFacade);
  protected readonly aliases = inject(IpsProxyManagementFacade);
  /**
   * Computed because the translated text is read as a signal: when the text changes, the greeting
   * and message are built again.
   */
  protected readonly note = computed(() => this.#util.getDearNote(this.#message()));
  /**
   * Angular throws if a required view child is read before the view exists. The two handlers read
   * it on a click, when the menu has been rendered.
   */
  private readonly menu = viewChild.required(HomeMenuComponent);

  protected makeIPSTransfer(): void {
    this.menu().navigate(ips.ipsTransfer.flowName);
  }

  protected manageIPSProxy(): void {
    this.menu().navigate(ips.ipsProxyManagement.flowName);
  }
}

class IpsHomeFlow extends homeFlow(ips) {}

/**
 * The key is the step name, and the component is what that step displays.
 */
export const IpsHomeModule = flowRoutes([IpsHomeFlow, { main: IpsHomeViewComponent }]);
