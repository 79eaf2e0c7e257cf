/*
 * Builds the customer's first page: greeting, accounts, menu and the offer of a credit card.
 * Creating the component resets and reloads the accounts, and the signals for loading, slides and
 * menu follow from that answer and from the user's roles. There are two ways onward: events to the
 * active flow, which the dashboard's flow table answers, and flows started by name through the
 * flow manager. The chosen account travels in the accounts facade, not in the event.
 */
import { Component, computed, DestroyRef, inject } from '@angular/core';
import { toSignal } from '@angular/core/rxjs-interop';
import { AccountsFacade } from '@domains/accounts/facades/accounts-facade';
import { Account } from '@domains/accounts/models/account';
import { rememberVisit } from '@domains/identity/facades/remember-visit';
import { UserFacade } from '@domains/identity/facades/user-facade';
import { LoginFacade } from '@framework/core/login/login';
import { FlowFacade } from '@framework/flows/flow-facade';
import { FlowManager } from '@framework/flows/flow-manager';
import { Forward } from '@framework/flows/flow-transition';
import { TranslatePipe } from '@framework/i18n/translate.pipe';
import { ZuiCardButtonComponent, ZuiCardButtonListComponent } from '@kit/foundation/button/card-button';
import { ZuiCarouselComponent } from '@kit/foundation/carousel/carousel';
import { ZuiCarouselItemDirective } from '@kit/foundation/carousel/carousel-item';
import { ZuiPressDirective } from '@kit/foundation/core/press';
import { ZuiIconComponent } from '@kit/foundation/icon/icon';
import { ZuiHeaderType } from '@kit/foundation/mobile-header/header-type';
import { ZuiHeaderService } from '@kit/foundation/mobile-header/header.service';
import {
  ZuiMobileHeaderCenterActionComponent,
  ZuiMobileHeaderLeftActionComponent,
  ZuiMobileHeaderRightActionComponent,
} from '@kit/foundation/mobile-header/mobile-header-actions';
import { BoxComponent } from '@shared/display/box/box';
import { NotLoadedComponent } from '@shared/page/not-loaded';
import { TextShareService } from '@shared/text/text-share-service';
import { AccountsFlowNames, AtmWithdrawalFlowNames } from '@shell/navigation/flow-names';
import { MenuService } from '@shell/navigation/menu-service';
import { DASHBOARD_MENU_ITEMS } from '@shell/navigation/menus';
import { type FlowName, startFlowByName } from '@shell/navigation/start-flow-by-name';
import { TimeOfDay } from '@shell/services/time-of-day';
import { DashboardAccountComponent } from './account-card';
import { BannerComponent } from './banner';
import { DashboardAvatarComponent } from './dashboard-avatar';
import { greetingAt } from './greeting';

/**
 * The upper limit handed to the request for accounts.
 */
const MOST_ACCOUNTS = 15;
/** The second opens the cards' menus, without which the page for an application is empty. */
const APPLY_ROLES = ['FUNC_SND_NEW_AFCC', 'FUNC_SND_PORT8'] as const;
const { atmWithdrawal } = AtmWithdrawalFlowNames;

/** What the customer sees first: the accounts, and the way to everything else. */
@Component({
  selector: 'ravo-dashboard-view',
  imports: [
    BannerComponent,
    BoxComponent,
    DashboardAccountComponent,
    DashboardAvatarComponent,
    NotLoadedComponent,
    TranslatePipe,
    ZuiCardButtonComponent,
    ZuiCardButtonListComponent,
    ZuiCarouselComponent,
    ZuiCarouselItemDirective,
    ZuiIconComponent,
    ZuiMobileHeaderCenterActionComponent,
    ZuiMobileHeaderLeftActionComponent,
    ZuiMobileHeaderRightActionComponent,
    ZuiPressDirective,
  ],
  templateUrl: './dashboard-view.html',
  styleUrl: './dashboard-view.css',
})
export class DashboardViewComponent {
  readonly #accounts = inject(AccountsFacade);
  readonly #activeFlow = inject(FlowFacade);
  readonly #flowManager = inject(FlowManager);
  readonly #login = inject(LoginFacade);
  readonly #sharing = inject(TextShareService);
  readonly #users = inject(UserFacade);
  protected readonly menu = inject(MenuService);

  protected readonly user = computed(() => this.#users.userInfo);
  /**
   * Empty until the user is known; then reduced to the entries that the facade lets this user see.
   */
  protected readonly dashboardMenu = computed(() => (this.user() ? this.#users.filterMenuItems(DASHBOARD_MENU_ITEMS) : []));
  protected readonly isEnabledApplyForCreditCard = computed(() => this.#users.userHasAllRoles(APPLY_ROLES));

  /**
   * Starts the request while the fields are initialised, so the facade's field must stand above
   * it. The signals below read this same holder.
   */
  protected readonly held = this.#loadAccounts();
  protected readonly accounts = toSignal(this.held.valueNotNull$);
  /**
   * Ends with a list or with a failure. An empty list counts as loaded, because an empty array is
   * truthy.
   */
  protected readonly isLoadingAccounts = computed(() => !this.accounts() && !this.held.failure());
  /**
   * One slide for each account, and one more if the customer may apply for a card: 3 accounts give
   * 4 slides with the roles and 3 without. Before the list arrives it is 0, whatever the roles.
   */
  protected readonly slides = computed(() => (this.accounts() ? this.accounts()!.length + Number(this.isEnabledApplyForCreditCard()) : 0));
  /** Keeps the place of the first card. */
  protected readonly unknown = new Account();

  readonly #time = inject(TimeOfDay).now;
  /**
   * Follows the clock's hour: at 13 the first boundary reached is 12, which gives the afternoon.
   */
  protected readonly greetingMessage = computed(() => greetingAt(this.#time().hour));
  protected readonly colorIsMorning = computed(() => (this.#time().isMorning ? 'black' : 'white'));

  constructor() {
    const header = inject(ZuiHeaderService);
    header.setType(ZuiHeaderType.Secondary);
    header.clearTitle();
    // The header outlives this page, so its type has to be put back for the next one.
    inject(DestroyRef).onDestroy(() => header.setType(ZuiHeaderType.Default));
    rememberVisit();
  }

  protected logOut(): void {
    this.menu.close();
    void this.#login.doLogout();
  }

  protected onGoToAddMoney(account: Account): void {
    // Set before the event, so that the account is in place when the flow for adding money starts.
    this.#accounts.selectedAccount = account;
    this.#activeFlow.sendEvent({ name: 'main' });
  }

  /** Opens the account's history on top of the accounts menu, so that Back leads there. Its code loads first, or the menu would flash. */
  protected async onGoToP2P(account: Account): Promise<void> {
    const { home, account_transaction_history: history } = AccountsFlowNames;
    // A module that doesn't load ends the method here, with this page and the selected account
    // unchanged.
    if (!(await this.#flowManager.loadModule(history.moduleName))) return;
    if (!(await startFlowByName(this.#flowManager, home.flowName, {}, { extras: { transition: Forward } }))) return;
    // Selected only once the accounts menu has opened, so a start that fails leaves the earlier
    // selection alone.
    this.#accounts.selectedAccount = account;
    // This page has been left, so its own `activeFlow` ignores events.
    await this.#flowManager.getCurrentFlow()?.processEvent({ name: history.flowName });
  }

  protected onShareIban({ formatedIban }: Account): void {
    this.#sharing.shareText(formatedIban ?? '');
  }

  protected logSlide(index: number): void {
    console.debug(`Selected slide: ${index}`);
  }

  protected goToCreditCards(): void {
    // In the dashboard's flow table this event starts the credit card application.
    this.#activeFlow.sendEvent({ name: 'home' });
  }

  protected goToSelectedMenu(name: FlowName): void {
    // Only the flow for withdrawals from a machine is also told which menu entry was chosen; the
    // others start with no data.
    const data = name === atmWithdrawal.flowName ? { menuSelected: name } : {};
    void startFlowByName(this.#flowManager, name, data, { extras: { transition: Forward } });
  }

  /** The holder is taken after the reset, which renews it. */
  #loadAccounts() {
    // Reset, request, then holder: this order matters, as a holder taken earlier would not be the
    // one that the new request fills.
    this.#accounts.reset();
    this.#accounts.loadAccountsFiltered(true, MOST_ACCOUNTS);
    return this.#accounts.filteredAccountsResponse;
  }
}
