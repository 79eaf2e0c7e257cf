import { Component, inject } from '@angular/core';
import { FlowFacade } from '@framework/flows/flow-facade';
import { TranslatePipe } from '@framework/i18n/translate.pipe';
import { kitText } from '@kit/foundation/core/texts';
import { ZuiPressDirective } from '@kit/foundation/core/press';
import { ZuiIconComponent } from '@kit/foundation/icon/icon';
import {
  ZuiMobileHeaderLeftActionComponent,
  ZuiMobileHeaderRightActionComponent,
} from '@kit/foundation/mobile-header/mobile-header-actions';
import { ZuiHeaderService } from '@kit/foundation/mobile-header/header.service';
import { ZuiPanelComponent } from '@kit/foundation/panel/panel';
import { MenuService } from '@shell/navigation/menu-service';
import { PrivateFlowService } from '@shell/navigation/private-flow-service';

/** Stands where a feature will be. */
@Component({
  imports: [
    TranslatePipe,
    ZuiIconComponent,
    ZuiMobileHeaderLeftActionComponent,
    ZuiMobileHeaderRightActionComponent,
    ZuiPanelComponent,
    ZuiPressDirective,
  ],
  template: `
    @if (canGoBack) {
      <zui-mobile-header-left-action headerId="privateHeader">
        <zui-icon icon="chevronLeft" zuiPress [attr.aria-label]="labelBack()" (click)="back()" />
      </zui-mobile-header-left-action>
    }
    <zui-mobile-header-right-action headerId="privateHeader">
      <zui-icon icon="menu" zuiPress aria-label="Menu" (click)="menu.open()" />
    </zui-mobile-header-right-action>
    <div class="margin-top-views">
      <zui-panel [header]="false">{{ 'private.dashboard.coming_soon' | translate }}</zui-panel>
    </div>
  `,
})
export class ComingSoonPage {
  readonly #activeFlow = inject(FlowFacade);
  protected readonly menu = inject(MenuService);
  protected readonly labelBack = kitText('zui-component.side-menu.label-back');
  /** The dashboard lies at the bottom. */
  protected readonly canGoBack = !inject(PrivateFlowService).isCurrentFlowDashboard();

  constructor() {
    inject(ZuiHeaderService).clearTitle();
  }

  protected back(): void {
    this.#activeFlow.sendEvent({ name: 'back' });
  }
}
