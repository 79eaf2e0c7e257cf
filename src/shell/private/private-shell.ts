/*
 * Draws the frame around the private flows and ties it to the login, the user data and the flow
 * stack. Signals made from the services' state feed the template, and the menu entries come from
 * the menu tables after UserFacade has filtered them. A chosen entry goes to PrivateFlowService,
 * while a logout comes back as an event that closes menu and overlays and starts the login. The
 * constructor sets up the effects and the logout subscription, because they need its injection
 * context.
 */
import { afterRenderEffect, Component, computed, DOCUMENT, effect, ElementRef, inject, untracked, viewChild } from '@angular/core';
import { takeUntilDestroyed, toSignal } from '@angular/core/rxjs-interop';
import { UserFacade } from '@domains/identity/facades/user-facade';
import { LoginFacade } from '@framework/core/login/login';
import { FlowManager } from '@framework/flows/flow-manager';
import { FlowOutlet } from '@framework/flows/flow-outlet';
import { TranslatePipe } from '@framework/i18n/translate.pipe';
import { ZuiActionLayoutComponent } from '@kit/foundation/action-layout/action-layout';
import { ZuiContextualLinkComponent } from '@kit/foundation/contextual-link/contextual-link';
import { ZuiPressDirective } from '@kit/foundation/core/press';
import { kitText } from '@kit/foundation/core/texts';
import { ZuiFooterComponent } from '@kit/foundation/footer/footer';
import { ZuiIconComponent } from '@kit/foundation/icon/icon';
import { ZuiHeaderType } from '@kit/foundation/mobile-header/header-type';
import { ZuiHeaderService } from '@kit/foundation/mobile-header/header.service';
import { ZuiMobileHeaderComponent } from '@kit/foundation/mobile-header/mobile-header';
import { ZuiOverlayService } from '@kit/foundation/overlay/overlay';
import { ZuiSeparatorComponent } from '@kit/foundation/separator/separator';
import { ZuiShellContainerComponent } from '@kit/foundation/shell-container/shell-container';
import { ZuiSideMenuComponent } from '@kit/foundation/side-menu/side-menu';
import { ZuiSideMenuItemComponent } from '@kit/foundation/side-menu/side-menu-item';
import { ZuiTextComponent } from '@kit/foundation/text/text';
import { FhpManagerService } from '@native/security/fhp-manager';
import { take } from 'rxjs';
import { MenuService } from '../navigation/menu-service';
import { FOOTER_MENU_ITEMS, SIDE_MENU_ITEMS } from '../navigation/menus';
import { PrivateFlowService } from '../navigation/private-flow-service';
import { PublicFlowService } from '../navigation/public-flow-service';
import { type FlowName } from '../navigation/start-flow-by-name';
import { TimeOfDay } from '../services/time-of-day';
import { SessionWarning } from './session-warning';

/** The frame of all private pages: header, footer and side menu, with what this customer may open. */
@Component({
  selector: 'ravo-private',
  imports: [
    FlowOutlet,
    SessionWarning,
    TranslatePipe,
    ZuiActionLayoutComponent,
    ZuiContextualLinkComponent,
    ZuiFooterComponent,
    ZuiIconComponent,
    ZuiMobileHeaderComponent,
    ZuiPressDirective,
    ZuiSeparatorComponent,
    ZuiShellContainerComponent,
    ZuiSideMenuComponent,
    ZuiSideMenuItemComponent,
    ZuiTextComponent,
  ],
  templateUrl: './private-shell.html',
  styleUrl: './private-shell.css',
  // Signed out, nobody may read the page while the login takes its place.
  host: { '[style.display]': "isSignedIn() ? null : 'none'" },
})
export class PrivateShellComponent {
  readonly #users = inject(UserFacade);
  readonly #login = inject(LoginFacade);
  readonly #menu = inject(MenuService);
  readonly #flows = inject(PrivateFlowService);
  readonly #header = inject(ZuiHeaderService);

  /**
   * Undefined before the first value, which the host binding treats as signed out and so hides the
   * page.
   */
  protected readonly isSignedIn = toSignal(this.#login.logged.value$);
  protected readonly title = toSignal(this.#header.title$);
  protected readonly headerType = toSignal(this.#header.type$);
  /**
   * requireSync holds because MenuService uses a BehaviorSubject; a plain Subject would make this
   * throw.
   */
  protected readonly isMenuOpen = toSignal(this.#menu.isOpened$, { requireSync: true });
  protected readonly labelClose = kitText('zui-component.label-close');
  protected readonly time = inject(TimeOfDay).now;

  /**
   * Follows the user only through signals that userInfo reads; a plain field behind it would leave
   * the menus stale.
   */
  protected readonly user = computed(() => this.#users.userInfo);
  protected readonly menuItems = computed(() => (this.user() ? this.#users.filterMenuItems(SIDE_MENU_ITEMS) : []));
  protected readonly footerItems = computed(() => (this.user() ? this.#users.filterMenuItems(FOOTER_MENU_ITEMS) : []));

  readonly #currentFlow = toSignal(inject(FlowManager).currentFlow$);
  /**
   * Throws when read before the view exists, so it is read only in the after-render effect.
   */
  private readonly menu = viewChild.required<unknown, ElementRef<HTMLElement>>('menu', { read: ElementRef });

  constructor() {
    this.#header.setType(ZuiHeaderType.Default);
    this.#users.loadUserData();
    // Without the user there is nothing in the menu. Opening it then retries the load.
    effect(() => {
      // Untracked, so that signals read by the load don't rerun this effect; only opening or
      // closing the menu does.
      if (this.isMenuOpen()) untracked(() => this.#users.loadMissingUserData());
    });
    this.#tellFraudProtection();
    this.#backToLoginAtLogout();
    this.#moveFocusWithMenu();
  }

  protected isActiveFlow(name: FlowName): boolean {
    return this.#currentFlow()?.flow === name;
  }

  protected goToMenu({ id }: { readonly id: FlowName }): void {
    // Asked before goTo, which changes the current flow. On the dashboard, choosing
    // 'transfersHome' closes the menu and starts that flow; choosing 'dashboard' leaves the menu
    // open, and goTo has nothing to do.
    if (this.#flows.isCurrentFlowDashboard() && id !== 'dashboard') this.closeMenu();
    void this.#flows.goTo(id);
  }

  protected closeMenu(): void {
    this.#menu.close();
  }

  /** If the request fails, the customer stays signed in and the error handler shows a notice. */
  protected logout(): void {
    void this.#login.doLogout();
  }

  #tellFraudProtection(): void {
    const protection = inject(FhpManagerService);
    // Waits until both ids are there: without a user the fallback {} leaves them undefined and
    // nothing is sent.
    effect(() => {
      const { id: userId, sid: sessionId } = this.user() ?? {};
      if (userId && sessionId) untracked(() => protection.setLoginInfo({ userId, sessionId }));
    });
  }

  #backToLoginAtLogout(): void {
    const overlays = inject(ZuiOverlayService);
    const login = inject(PublicFlowService);
    // Handles the first logout only, and lets go of the subscription if the shell is destroyed
    // before one comes.
    this.#login.onLogout.pipe(take(1), takeUntilDestroyed()).subscribe(() => {
      // MenuService outlives this component, so a menu left open would be open again in the next
      // shell.
      this.closeMenu();
      overlays.closeAll();
      void login.backToLogin();
    });
  }

  /** Page and menu are inert in turn, so the focus moves into the opening menu and back afterwards. */
  #moveFocusWithMenu(): void {
    const document = inject(DOCUMENT);
    let before: Element | null = null;
    // Runs after rendering, because an element that is still inert can't take the focus.
    afterRenderEffect(() => {
      if (this.isMenuOpen()) {
        before = document.activeElement;
        // The first entry, or else the way out. The logout comes before them and asks nothing.
        const menu = this.menu().nativeElement;
        // Without a user menuItems is empty, so the search for a link can fail and the last
        // .menu-action is taken; if there is none either, the focus stays where it is.
        const target =
          menu.querySelector<HTMLElement>('.zui-side-menu__link') ?? [...menu.querySelectorAll<HTMLElement>('.menu-action')].at(-1);
        target?.focus({ preventScroll: true });
      } else if (before instanceof HTMLElement) {
        before.focus({ preventScroll: true });
        // Forgotten once used, so that a later run with the menu closed doesn't pull the focus
        // back again.
        before = null;
      }
    });
  }
}
