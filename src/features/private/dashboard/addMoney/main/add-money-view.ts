/*
 * Lists the details others need to pay into the selected account and lets the customer copy or
 * share them. One computed list of lines feeds the shared text and carries the action of each
 * line. The account number and the IBAN are copied singly, while the action on the name shares all
 * lines at once.
 */
import { Clipboard } from '@angular/cdk/clipboard';
import { Component, computed, inject } from '@angular/core';
import { AccountsFacade } from '@domains/accounts/facades/accounts-facade';
import { UserFacade } from '@domains/identity/facades/user-facade';
import type { TextKey } from '@framework/i18n/text-key';
import { translate, TranslateService } from '@framework/i18n/translate-service';
import { TranslatePipe } from '@framework/i18n/translate.pipe';
import { ZuiPressDirective } from '@kit/foundation/core/press';
import { ZuiIconComponent } from '@kit/foundation/icon/icon';
import { ZuiListItemModule } from '@kit/foundation/list-item/list-item.module';
import { ZuiTextComponent } from '@kit/foundation/text/text';
import { GenericWrapperComponent } from '@shared/display/generic-wrapper/generic-wrapper';
import { ValueComponent } from '@shared/display/value';
import { StepPageComponent } from '@shared/page/step-page';
import { TextShareService } from '@shared/text/text-share-service';

/**
 * A line without an action, like the bank's, has no icon either.
 */
interface Line {
  readonly label: TextKey;
  readonly value: string;
  readonly icon?: string;
  readonly action?: () => void;
}

/** What others need to know to pay money into the account. */
@Component({
  selector: 'ravo-add-money-view',
  imports: [
    GenericWrapperComponent,
    StepPageComponent,
    TranslatePipe,
    ValueComponent,
    ZuiIconComponent,
    ZuiListItemModule,
    ZuiPressDirective,
    ZuiTextComponent,
  ],
  templateUrl: './add-money-view.html',
  styleUrl: './add-money-view.css',
})
export class AddMoneyViewComponent {
  readonly #clipboard = inject(Clipboard);
  readonly #texts = inject(TranslateService);
  readonly #sharing = inject(TextShareService);
  readonly #users = inject(UserFacade);
  /**
   * Taken once at creation, so the lines don't follow a later selection.
   */
  readonly #account = inject(AccountsFacade).selectedAccount;
  readonly #bank = translate('common.bank_name');

  protected readonly cards = [
    ['Cs10Mada', 'Cs10Mada'],
    ['MasterCard', 'MasterCard'],
    ['Visa', 'Visa'],
    ['American', 'American Express'],
  ] as const;
  protected readonly lines = computed((): readonly Line[] => {
    // Without an account both values are empty, and the lines stay in the list.
    const { formatedIban = '', number = '' } = this.#account ?? {};
    // The copied text is the very value shown, so the IBAN is copied in its formatted form.
    const copying = (value: string) => ({ value, icon: 'copyToClipboard', action: () => this.#clipboard.copy(value) });
    return [
      {
        label: 'private.dashboard.name',
        value: this.#users.userInfo?.fullName ?? '',
        icon: 'shareExternal',
        // The arrow function delays the call until the action is used. #onShare reads lines(), so
        // calling it while the lines are computed would make them depend on themselves.
        action: () => this.#onShare(),
      },
      { label: 'private.dashboard.bank', value: this.#bank() },
      { label: 'private.dashboard.iban', ...copying(formatedIban) },
      { label: 'private.dashboard.bank_account_number', ...copying(number) },
    ];
  });

  #onShare(): void {
    // Each block is the label with a colon, a line break, the value and another break. Joined by
    // one more break, the blocks end up with an empty line between them.
    const blocks = this.lines().map(({ label, value }) => `${this.#texts.instant(label)}:\n${value}\n`);
    this.#sharing.shareText(`\n${blocks.join('\n')}`);
  }
}
