/*
 * Draws a pressable line with an icon and a translated link text, and turns a click into the event
 * `registration`. The flow decides where that leads, so the component holds no state, takes no
 * inputs and doesn't navigate by itself.
 */
import { Component, inject } from '@angular/core';
import { FlowFacade } from '@framework/flows/flow-facade';
import { TranslatePipe } from '@framework/i18n/translate.pipe';
import { ZuiPressDirective } from '@kit/foundation/core/press';
import { ZuiIconComponent } from '@kit/foundation/icon/icon';
import { ZuiTextComponent } from '@kit/foundation/text/text';

/** Leads a newcomer to the registration. */
@Component({
  selector: 'ravo-register-account-button-component',
  imports: [TranslatePipe, ZuiIconComponent, ZuiPressDirective, ZuiTextComponent],
  template: `
    <div class="line" zuiPress role="link" (click)="register()">
      <zui-icon icon="docPlainText" />
      <zui-text type="link">{{ 'public.auth.new_register' | translate }}</zui-text>
    </div>
  `,
  styleUrl: './link-line.css',
})
export class RegisterAccountButtonComponent {
  readonly #activeFlow = inject(FlowFacade);

  protected register(): void {
    this.#activeFlow.sendEvent({ name: 'registration' });
  }
}
