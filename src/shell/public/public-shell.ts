/*
 * Frames the sign-in pages without a header and watches the login's inactivity countdown while it
 * is shown. When that reaches 0, it waits for the logout and then leads the customer back to the
 * login.
 */
import { Component, inject } from '@angular/core';
import { takeUntilDestroyed } from '@angular/core/rxjs-interop';
import { LoginFacade } from '@framework/core/login/login';
import { FlowOutlet } from '@framework/flows/flow-outlet';
import { ZuiHeaderType } from '@kit/foundation/mobile-header/header-type';
import { ZuiHeaderService } from '@kit/foundation/mobile-header/header.service';
import { ZuiShellContainerComponent } from '@kit/foundation/shell-container/shell-container';
import { filter, switchMap, take } from 'rxjs';
import { PublicFlowService } from '../navigation/public-flow-service';

/** The bare frame of the sign-in pages. */
@Component({
  selector: 'ravo-public',
  imports: [FlowOutlet, ZuiShellContainerComponent],
  template:
    '<zui-shell-container class="zui-shell-container--public"><flow-outlet namedBy="zui-header-title zui-step-title zui-step-number" /></zui-shell-container>',
  styleUrl: '../shell.css',
})
export class PublicShellComponent {
  constructor() {
    inject(ZuiHeaderService).setType(ZuiHeaderType.Transparent);
    // Has to run within the constructor, since inject and the bare takeUntilDestroyed need the
    // injection context.
    this.#backToLoginWhenIdle();
  }

  /** New terms and the fingerprint enrolment are shown after the sign-in, so the session can time out on them too. */
  #backToLoginWhenIdle(): void {
    const { maxInactiveIntervalCountdown, onLogout } = inject(LoginFacade);
    const flows = inject(PublicFlowService);
    // A logout counts here just after a 0, and take(1) uses one per expiry. If 0 comes again
    // before the logout, switchMap drops the earlier wait, so there is still one navigation.
    maxInactiveIntervalCountdown.value$
      .pipe(
        filter((seconds) => seconds === 0),
        switchMap(() => onLogout.pipe(take(1))),
        takeUntilDestroyed(),
      )
      .subscribe(() => void flows.backToLogin());
  }
}
