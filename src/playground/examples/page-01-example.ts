/*
 * Shows a public page shell with a box that holds a login and a register button. Both texts come
 * from translation keys through the translate pipe, so they follow the translations. No click
 * handlers are bound, and the class is empty because the template needs no state.
 */
import { Component } from '@angular/core';
import { TranslatePipe } from '@framework/i18n/translate.pipe';
import { ZuiButtonComponent } from '@kit/foundation/button/button';
import { ZuiShellContainerComponent } from '@kit/foundation/shell-container/shell-container';
import { BoxComponent } from '@shared/display/box/box';

@Component({
  selector: 'ravo-app-page-01-example',
  imports: [BoxComponent, TranslatePipe, ZuiButtonComponent, ZuiShellContainerComponent],
  template: `
    <zui-shell-container class="zui-shell-container--public">
      <div class="auth-login-page">
        <ravo-box>
          <zui-button id="loginButton" type="full" typeStyle="primary" [text]="'public.auth.login' | translate" />
          <zui-button id="registerButton" type="full" typeStyle="secondary" [text]="'public.auth.new_register' | translate" />
        </ravo-box>
      </div>
    </zui-shell-container>
  `,
})
export class Page01ExampleComponent {}
