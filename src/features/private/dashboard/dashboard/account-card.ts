/*
 * Draws one account of the dashboard and reports which of its three actions was tapped, leaving
 * the work to the parent. The balance is split before its decimals, so that "1,234.50" gives
 * "1,234" and ".50". Text without such an ending stays in one piece, and a missing balance gives a
 * single empty piece.
 */
import { Component, computed, input, output } from '@angular/core';
import type { Account } from '@domains/accounts/models/account';
import { TranslatePipe } from '@framework/i18n/translate.pipe';
import { ZuiAccountCardComponent } from '@kit/foundation/account-card/account-card';
import { ZuiPressDirective } from '@kit/foundation/core/press';
import { ZuiIconComponent } from '@kit/foundation/icon/icon';
import { ValueComponent } from '@shared/display/value';
import { AboutPipe } from '@shared/text/about';

/** An account with what can be done with it. */
@Component({
  selector: 'ravo-dashboard-account',
  imports: [AboutPipe, TranslatePipe, ValueComponent, ZuiAccountCardComponent, ZuiIconComponent, ZuiPressDirective],
  templateUrl: './account-card.html',
  styleUrl: './account-card.css',
})
export class DashboardAccountComponent {
  readonly account = input.required<Account>();
  readonly addMoney = output();
  readonly details = output();
  readonly shareIban = output();

  /**
   * Each entry holds the output itself, so drawing code can emit through the entry without a case
   * for each action. The outputs must be declared above, because fields are initialised in order.
   */
  protected readonly actions = [
    { icon: 'circleAdd', text: 'private.dashboard.add_money', chosen: this.addMoney },
    { icon: 'circleInfo', text: 'private.dashboard.details', chosen: this.details },
    { icon: 'circleShare', text: 'private.dashboard.share_iban', chosen: this.shareIban },
  ] as const;
  /** Whole units, then what is written smaller. */
  protected readonly balance = computed(() => (this.account().balance?.display ?? '').split(/(?=\.\d+$)/));
}
