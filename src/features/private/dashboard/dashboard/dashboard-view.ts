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

const MOST_ACCOUNTS = 15;
const APPLY_ROLE = 'FUNC_SND_NEW_AFCC';
const { atmWithdrawal } = AtmWithdrawalFlowNames;

/** What the customer sees first: the accounts, and the way to everything else. */
@Component({
  selector: 'ravo-dashboard-view',
  imports: [
    BannerComponent,
    DashboardAccountComponent,
    DashboardAvatarComponent,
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
  readonly #texts = inject(TextShareService);
  readonly #users = inject(UserFacade);
  protected readonly menu = inject(MenuService);

  protected readonly user = computed(() => this.#users.userInfo);
  protected readonly tiles = computed(() => (this.user() ? this.#users.filterMenuItems(DASHBOARD_MENU_ITEMS) : []));
  protected readonly mayApplyForCard = computed(() => !!this.user()?.roles?.includes(APPLY_ROLE));

  readonly #held = this.#loadAccounts();
  protected readonly accounts = toSignal(this.#held.valueNotNull$);
  readonly #failure = toSignal(this.#held.errorNotNull$);
  protected readonly isLoading = computed(() => !this.accounts() && !this.#failure());
  protected readonly slides = computed(() => (this.accounts() ? this.accounts()!.length + Number(this.mayApplyForCard()) : 0));
  /** Keeps the place of the first card. */
  protected readonly unknown = new Account();

  readonly #time = inject(TimeOfDay).now;
  protected readonly greeting = computed(() => greetingAt(this.#time().hour));
  protected readonly tone = computed(() => (this.#time().isMorning ? 'black' : 'white'));

  constructor() {
    const header = inject(ZuiHeaderService);
    header.setType(ZuiHeaderType.Secondary);
    header.clearTitle();
    inject(DestroyRef).onDestroy(() => header.setType(ZuiHeaderType.Default));
    rememberVisit();
  }

  protected logOut(): void {
    this.menu.close();
    void this.#login.doLogout();
  }

  protected addMoney(account: Account): void {
    this.#accounts.selectedAccount = account;
    this.#activeFlow.sendEvent({ name: 'main' });
  }

  /** Over the accounts' menu, so that Back leads there. The customer doesn't see it now, as the history is there by then. */
  protected async showDetails(account: Account): Promise<void> {
    const { home, account_transaction_history: history } = AccountsFlowNames;
    if (!(await this.#flowManager.loadModule(history.moduleName))) return;
    if (!(await startFlowByName(this.#flowManager, home.flowName, {}, { extras: { transition: Forward } }))) return;
    this.#accounts.selectedAccount = account;
    // This page's own handle is silent by now.
    await this.#flowManager.getCurrentFlow()?.processEvent({ name: history.flowName });
  }

  protected shareIban({ formatedIban }: Account): void {
    this.#texts.shareText(formatedIban ?? '');
  }

  protected logSlide(index: number): void {
    console.debug(`Selected slide: ${index}`);
  }

  protected applyForCard(): void {
    this.#activeFlow.sendEvent({ name: 'home' });
  }

  protected open(name: FlowName): void {
    const data = name === atmWithdrawal.flowName ? { menuSelected: name } : {};
    void startFlowByName(this.#flowManager, name, data, { extras: { transition: Forward } });
  }

  /** The holder is taken after the reset, which renews it. */
  #loadAccounts() {
    this.#accounts.reset();
    this.#accounts.loadAccountsFiltered(true, MOST_ACCOUNTS);
    return this.#accounts.filteredAccountsResponse;
  }
}
