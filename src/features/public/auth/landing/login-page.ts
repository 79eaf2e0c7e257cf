/*
 * Offers login and registration, or skips itself when the phone has been used before. On creation
 * it reads one key from the device storage: a stored value sends the flow event for the login at
 * once, anything else makes the page visible. The buttons send their events through the same
 * method, so what follows is left to the active flow.
 */
import { Component, inject, signal } from '@angular/core';
import { takeUntilDestroyed } from '@angular/core/rxjs-interop';
import { FIRST_OPENED_AT_KEY } from '@domains/common/models/app-constants';
import { CodeStorageService } from '@framework/core/device/storage';
import { FlowFacade } from '@framework/flows/flow-facade';
import { TranslatePipe } from '@framework/i18n/translate.pipe';
import { ZuiButtonComponent } from '@kit/foundation/button/button';
import { catchError, from, of } from 'rxjs';

/** Welcomes a newcomer. A phone from which somebody has been to the dashboard goes on to the login. */
@Component({
  selector: 'ravo-auth-login-page-view',
  imports: [TranslatePipe, ZuiButtonComponent],
  template: `
    <h1 class="ground"><img src="assets/images/logo/snd-logo-w.svg" alt="Sendora" /></h1>
    <div class="actions">
      <zui-button type="full" typeStyle="primary" id="loginButton" [text]="'public.auth.login' | translate" (execute)="go('login')" />
      <zui-button
        type="full"
        typeStyle="secondary"
        id="registerButton"
        [text]="'public.auth.new_register' | translate"
        (execute)="go('registration')"
      />
      <img src="assets/images/logo/byHQB.svg" alt="by HQB" />
    </div>
  `,
  styleUrl: './login-page.css',
  // Hidden until the storage has answered, so that it doesn't flash on the way to the login.
  host: { '[style.visibility]': "isShown() ? null : 'hidden'" },
})
export class LoginPageComponent {
  readonly #activeFlow = inject(FlowFacade);
  protected readonly isShown = signal(false);

  constructor() {
    // A failed read becomes one undefined value, because console.warn returns nothing. The
    // subscriber therefore still runs and shows the page, which would otherwise stay hidden.
    from(inject(CodeStorageService).getItem(FIRST_OPENED_AT_KEY))
      .pipe(
        catchError((error: unknown) => of(console.warn('Whether the app was used before can not be read.', error))),
        takeUntilDestroyed(),
      )
      .subscribe((openedAt) => {
        // On this path isShown stays false, so the buttons remain invisible until the flow has
        // moved on.
        if (openedAt) this.go('login');
        else this.isShown.set(true);
      });
  }

  protected go(name: 'login' | 'registration'): void {
    this.#activeFlow.sendEvent({ name });
  }
}
