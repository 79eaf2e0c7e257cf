/*
 * A placeholder page: it shows a coming-soon panel, and its button and the page's own back control
 * both run the same method, which hands the active flow a `back` event.
 */
import { Component, inject } from '@angular/core';
import { FlowFacade } from '@framework/flows/flow-facade';
import { TranslatePipe } from '@framework/i18n/translate.pipe';
import { ZuiButtonComponent } from '@kit/foundation/button/button';
import { ZuiPanelComponent } from '@kit/foundation/panel/panel';
import { AuthPageComponent } from '../auth-page';

/** Stands where registration and recovery will be. */
@Component({
  imports: [AuthPageComponent, TranslatePipe, ZuiButtonComponent, ZuiPanelComponent],
  template: `
    <ravo-auth-page (back)="back()">
      <zui-panel [header]="false">{{ 'private.dashboard.coming_soon' | translate }}</zui-panel>
      <zui-button type="full" typeStyle="primary" [text]="'public.auth.take_me_to_login' | translate" (execute)="back()" />
    </ravo-auth-page>
  `,
})
export class NotBuiltComponent {
  readonly #activeFlow = inject(FlowFacade);

  protected back(): void {
    // Names no target: the step that follows is for the active flow to decide.
    this.#activeFlow.sendEvent({ name: 'back' });
  }
}
