import { Component, inject } from '@angular/core';
import { FlowFacade } from '@framework/flows/flow-facade';
import { TranslatePipe } from '@framework/i18n/translate.pipe';
import { ZuiButtonComponent } from '@kit/foundation/button/button';
import { ZuiPanelComponent } from '@kit/foundation/panel/panel';

/** Stands where registration and recovery will be. */
@Component({
  imports: [TranslatePipe, ZuiButtonComponent, ZuiPanelComponent],
  template: `
    <img class="logo" src="assets/images/logo/snd-logo.svg" alt="Sendora" />
    <zui-panel [header]="false">{{ 'private.dashboard.coming_soon' | translate }}</zui-panel>
    <zui-button type="full" typeStyle="primary" [text]="'public.auth.take_me_to_login' | translate" (execute)="back()" />
  `,
  styles: '.logo { margin: 0 auto var(--zui-space-5); }',
})
export class NotBuiltComponent {
  readonly #activeFlow = inject(FlowFacade);

  protected back(): void {
    this.#activeFlow.sendEvent({ name: 'back' });
  }
}
