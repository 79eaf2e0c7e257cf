/*
 * Runs a signed-out user through login, an optional second step with a code, and a page listing
 * account transactions. Pages never name each other: each awaits its server call, then sends a
 * named event through `FlowFacade`, and the tables in `SignInFlow` turn that name into the next
 * step. `LoginFacade` is shared by the pages, so the login page can ask it whether a code is
 * needed, and the last page can log out through it.
 */
import { Component, inject, Injectable, signal } from '@angular/core';
import { AccountsPrivateApi } from '@domains/accounts/api/accounts-private';
import type { AccountTransaction } from '@domains/accounts/models/accounts';
import { answerTo } from '@framework/core/failures';
import { LoginFacade } from '@framework/core/login';
import { PagedList } from '@framework/core/paged-list';
import { flow } from '@framework/flows/flow';
import { FlowFacade } from '@framework/flows/flow-facade';
import { flowRoutes } from '@framework/flows/flow-routes';
import { on, start, step } from '@framework/flows/flow-table';
import { Back, Forward } from '@framework/flows/flow-transition';
import { TranslatePipe } from '@framework/i18n/translate.pipe';
import { signIn, transfer } from './names';

/**
 * Each table belongs to one step, its keys being the event names that step's page sends. From
 * login, `code` and `history` both go forward; from the code page, `back` returns to login.
 */
@Injectable()
class SignInFlow extends flow(signIn) {
  loginProcess = on({ code: step('code', Forward), history: step('history', Forward) });
  codeProcess = on({ back: step('login', Back), history: step('history', Forward) });
  /**
   * Leaves this flow's own steps: the event starts the flow named by `transfer`.
   */
  historyProcess = on({ transfer: start(transfer, Forward) });
}

@Component({
  imports: [TranslatePipe],
  template: `
    <h1 id="login">{{ 'public.auth.login' | translate }}</h1>
    <form (submit)="login($event, name.value, password.value)">
      <label>{{ 'public.auth.username' | translate }} <input #name autocomplete="username" dir="ltr" /></label>
      <label>{{ 'public.auth.password' | translate }} <input #password type="password" autocomplete="current-password" /></label>
      <button>{{ 'public.auth.login' | translate }}</button>
    </form>
  `,
})
class LoginPage {
  readonly #activeFlow = inject(FlowFacade);
  readonly #login = inject(LoginFacade);

  async login(event: Event, username: string, password: string) {
    event.preventDefault();
    // Must finish before `requiredMFA` is read below. If it rejects, no event is sent and the
    // login page stays.
    await answerTo(this.#login.doLogin({ username, password, uuid: 'trial', nameDevice: 'trial' }, 'OTP'));
    this.#activeFlow.sendEvent({ name: this.#login.requiredMFA ? 'code' : 'history' });
  }
}

@Component({
  imports: [TranslatePipe],
  template: `
    <h1 id="code">{{ 'public.auth.authentication' | translate }}</h1>
    <form (submit)="confirm($event, code.value)">
      <label>{{ 'common.verify' | translate }} <input #code inputmode="numeric" autocomplete="one-time-code" dir="ltr" /></label>
      <button>{{ 'common.confirm' | translate }}</button>
    </form>
    <button type="button" (click)="activeFlow.sendEvent({ name: 'back' })">{{ 'common.cancel' | translate }}</button>
  `,
})
class CodePage {
  protected readonly activeFlow = inject(FlowFacade);
  readonly #login = inject(LoginFacade);

  constructor() {
    // A constructor can't await, so the request runs on while the page renders.
    void answerTo(this.#login.getMfa(false));
  }

  async confirm(event: Event, code: string) {
    event.preventDefault();
    await answerTo(this.#login.doMfa('OTP', code));
    this.activeFlow.sendEvent({ name: 'history' });
  }
}

@Component({
  imports: [TranslatePipe],
  template: `
    <h1 id="history">{{ 'common.home' | translate }}</h1>
    <button type="button" id="transfer" (click)="activeFlow.sendEvent({ name: 'transfer' })">{{ 'common.transfers' | translate }}</button>
    <button type="button" id="logout" (click)="login.doLogout()">{{ 'common.session_expire.logout' | translate }}</button>
    <ul>
      @for (row of rows(); track row.id) {
        <li>
          {{ row.transactionDescription }} <bdi>{{ row.amount?.display }} {{ row.amount?.currency }}</bdi>
        </li>
      }
    </ul>
    <button type="button" id="next" (click)="next()">{{ 'common.next' | translate }}</button>
  `,
})
class HistoryPage {
  protected readonly activeFlow = inject(FlowFacade);
  protected readonly login = inject(LoginFacade);
  protected readonly rows = signal<readonly AccountTransaction[]>([]);
  readonly #api = inject(AccountsPrivateApi);
  /**
   * Stays undefined until the first answer has arrived, so after a failed first request the next
   * button asks for the first page again.
   */
  #list?: PagedList<AccountTransaction>;

  constructor() {
    void this.next();
  }

  async next() {
    // Later calls take this branch: the list itself fetches more, and its answer replaces the rows
    // shown.
    if (this.#list) return void this.rows.set(await answerTo(this.#list.next()));
    // Pages count from 0, so this asks for the first ten transactions.
    const query = { period: 'LAST_90_DAYS', inOut: 'ALL', page: 0, size: 10 };
    this.#list = new PagedList(await answerTo(this.#api.getTransactionsSearchByPeriodById({ params: { id: 1 }, query })));
    this.rows.set(this.#list.items);
  }
}

/**
 * The keys must match the names given to `step`: `step('code', Forward)` shows `CodePage`.
 */
export const routes = flowRoutes([SignInFlow, { login: LoginPage, code: CodePage, history: HistoryPage }]);
