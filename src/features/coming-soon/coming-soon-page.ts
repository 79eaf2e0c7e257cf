/*
 * Shows a header with a back button and a translated "coming soon" text. The page decides nothing
 * itself: going back is an event that the active flow answers.
 */
import { Component, inject } from '@angular/core';
import { FlowFacade } from '@framework/flows/flow-facade';
import { TranslatePipe } from '@framework/i18n/translate.pipe';
import { ZuiHeaderService } from '@kit/foundation/mobile-header/header.service';
import { ZuiPanelComponent } from '@kit/foundation/panel/panel';
import { HeaderOptionsComponent } from '@shared/page/header-options';

/** Stands where a feature will be. */
@Component({
  imports: [HeaderOptionsComponent, TranslatePipe, ZuiPanelComponent],
  template: `
    <ravo-header-options (back)="back()" />
    <div class="margin-top-views">
      <zui-panel [header]="false">{{ 'private.dashboard.coming_soon' | translate }}</zui-panel>
    </div>
  `,
})
export class ComingSoonPage {
  readonly #activeFlow = inject(FlowFacade);

  /**
   * Clears the title in the shared header service, where one set by an earlier page could
   * otherwise remain.
   */
  constructor() {
    inject(ZuiHeaderService).clearTitle();
  }

  /**
   * In the flows built by comingSoonRoutes this event finishes the flow.
   */
  protected back(): void {
    this.#activeFlow.sendEvent({ name: 'back' });
  }
}
