import { Component, computed, inject } from '@angular/core';
import { toSignal } from '@angular/core/rxjs-interop';
import { UserFacade } from '@domains/identity/facades/user-facade';
import { TranslateService } from '@framework/i18n/translate-service';
import { TranslatePipe } from '@framework/i18n/translate.pipe';
import { ZuiRadioToggleFieldComponent } from '@kit/forms/choice/radio-toggle-field';
import { ZuiSelectModel } from '@kit/forms/model/select-model';
import { type RecordBox, RecordBoxesComponent } from '@shared/confirmation/record-boxes/record-boxes';
import { translatedChoices } from '@shared/fields/translated-choices';
import { NoResultsComponent } from '@shared/page/no-results';
import { StepPageComponent } from '@shared/page/step-page';

const SMS_CURRENT_ACCOUNT_TYPE = 1;
const SMS_CREDIT_CARD_ACCOUNT_TYPE = 8;

const SECTIONS = {
  CURRENT_ACCOUNTS: {
    accountType: SMS_CURRENT_ACCOUNT_TYPE,
    all: 'private.settings.varenta_sms.current_accounts',
    one: 'private.settings.varenta_sms.account',
  },
  CREDIT_CARDS: {
    accountType: SMS_CREDIT_CARD_ACCOUNT_TYPE,
    all: 'private.settings.varenta_sms.credit_cards',
    one: 'private.settings.varenta_sms.credit_card',
  },
} as const;
type NotificationStatusSection = keyof typeof SECTIONS;

/** What the bank sends by SMS about each account and card. */
@Component({
  selector: 'ravo-varenta-sms-notification-status-main-view',
  imports: [NoResultsComponent, RecordBoxesComponent, StepPageComponent, TranslatePipe, ZuiRadioToggleFieldComponent],
  template: `
    <ravo-step-page title="private.settings.varenta_sms.notification_status">
      <zui-radio-toggle-field type="compact" [model]="notificationStatusSections" />
      @if (boxes().length) {
        <ravo-record-boxes [boxes]="boxes()" />
      } @else {
        <ravo-no-results
          [of]="source"
          [message]="('private.settings.varenta_sms.no_available' | translate) + ' ' + (section().all | translate)"
        />
      }
    </ravo-step-page>
  `,
})
export class VarentaSmsNotificationStatusMainViewComponent {
  readonly #users = inject(UserFacade);
  readonly #texts = inject(TranslateService);
  protected readonly source = this.#users.smsCurrentAccountsAndCreditCardsResponse;
  readonly #status = toSignal(this.source.value$);

  protected readonly notificationStatusSections = new ZuiSelectModel({
    data: translatedChoices(
      this.#texts,
      Object.entries(SECTIONS).map(([name, { all }]) => [name, all]),
    ),
    defaultValue: 'CURRENT_ACCOUNTS',
  });
  protected readonly section = computed(() => SECTIONS[this.notificationStatusSections.value as NotificationStatusSection]);
  protected readonly boxes = computed((): readonly RecordBox[] =>
    (this.#status()?.currentAccountsAndCardsComunData?.currentAndCardAccounts ?? [])
      .filter(({ accountType }) => accountType === this.section().accountType)
      .map((entry, index) => ({
        title: { text: `${this.#texts.instant(this.section().one)} ${index + 1}` },
        rows: [
          ['private.settings.varenta_sms.account_number', entry.accountNumber],
          ['private.settings.varenta_sms.show_balance', this.#texts.instant(entry.showBalance ? 'common.yes' : 'common.no')],
          ['private.settings.varenta_sms.notification_status', entry.status],
          ['private.settings.varenta_sms.language', entry.languageDescription],
          ['private.settings.varenta_sms.minimum_limit', entry.minimumLimit],
        ],
      })),
  );

  constructor() {
    this.#users.loadSmsCurrentAccountsAndCreditCards();
  }
}
