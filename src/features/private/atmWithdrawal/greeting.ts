/*
 * Renders a card with a greeting line and one explaining text, shared by the main page and the
 * registration page. The caller chooses the text, while the name comes from the user facade.
 */
import { Component, inject, input } from '@angular/core';
import { UserFacade } from '@domains/identity/facades/user-facade';
import { type TextKey } from '@framework/i18n/text-key';
import { TranslatePipe } from '@framework/i18n/translate.pipe';
import { ZuiTextComponent } from '@kit/foundation/text/text';
import { BoxComponent } from '@shared/display/box/box';

/** Explains the service to the customer, by first name. */
@Component({
  selector: 'ravo-atm-greeting',
  imports: [BoxComponent, TranslatePipe, ZuiTextComponent],
  template: `
    <ravo-box type="card">
      <zui-text fontSize="s" weight="bold"
        >{{ 'common.dear' | translate }} {{ users.userInfo?.firstName }} {{ 'common.comma' | translate }}</zui-text
      >
      <zui-text fontSize="s">{{ note() | translate }}</zui-text>
    </ravo-box>
  `,
  styles: ':host { display: block; }',
})
export class AtmGreetingComponent {
  /**
   * A translation key and not finished text: the template translates it.
   */
  readonly note = input.required<TextKey>();

  /**
   * Until the user's details are there, the optional access gives an empty name and the greeting
   * still renders.
   */
  protected readonly users = inject(UserFacade);
}
