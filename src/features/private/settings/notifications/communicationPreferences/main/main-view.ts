import { Component, inject, signal } from '@angular/core';
import { takeUntilDestroyed } from '@angular/core/rxjs-interop';
import { type Account } from '@domains/accounts/models/account';
import { type Card } from '@domains/cards/models/card';
import { NotificationsFacade } from '@domains/settings/facades/notifications-facade';
import { FlowFacade } from '@framework/flows/flow-facade';
import { TranslateService } from '@framework/i18n/translate-service';
import { TranslatePipe } from '@framework/i18n/translate.pipe';
import { ZuiCheckboxFieldComponent } from '@kit/forms/choice/checkbox-field';
import { ZuiRadioToggleFieldComponent } from '@kit/forms/choice/radio-toggle-field';
import { ZuiSelectModel } from '@kit/forms/model/select-model';
import { ZuiTextFieldComponent } from '@kit/forms/text/text-field';
import { ZuiButtonComponent } from '@kit/foundation/button/button';
import { BoxComponent } from '@shared/display/box/box';
import { translatedChoices } from '@shared/fields/translated-choices';
import { NotLoadedComponent } from '@shared/page/not-loaded';
import { PageFootComponent } from '@shared/page/page-foot';
import { StepPageComponent } from '@shared/page/step-page';
import { SectionComponent } from '@shared/settings/section';
import { CreditCardComponent } from '@shared/tiles/credit-card';
import { SelectAccountCardComponent } from '@shared/tiles/select-account-card';
import { preferenceKey, withPreferences } from '../preference-fields';
import { EmailVerificationComponent } from './email-verification';
import { CommunicationPreferencesMainForm } from './main-form';

type CommunicationPreferencesSelectedValues = 'ACCOUNTS' | 'CARDS';

/** How the bank reaches the customer, and the products whose notices can be changed. */
@Component({
  selector: 'ravo-settings-notifications-communication-preferences-main-view',
  imports: [
    BoxComponent,
    CreditCardComponent,
    EmailVerificationComponent,
    NotLoadedComponent,
    PageFootComponent,
    SectionComponent,
    SelectAccountCardComponent,
    StepPageComponent,
    TranslatePipe,
    ZuiButtonComponent,
    ZuiCheckboxFieldComponent,
    ZuiRadioToggleFieldComponent,
    ZuiTextFieldComponent,
  ],
  templateUrl: './main-view.html',
})
export class SettingsNotificationsCommunicationPreferencesMainViewComponent {
  readonly #activeFlow = inject(FlowFacade);
  readonly #notifications = inject(NotificationsFacade);

  protected readonly sources = [
    this.#notifications.communicationProductPreferenceResponse,
    this.#notifications.accountsResponse,
    this.#notifications.cardsResponse,
  ];

  /** An empty form would say that the customer wants no messages. */
  protected readonly isFilled = signal(false);
  protected readonly form = new CommunicationPreferencesMainForm();
  protected readonly listed = signal({ ACCOUNTS: [] as Account[], CARDS: [] as Card[] });
  protected readonly select = new ZuiSelectModel({
    data: translatedChoices(inject(TranslateService), [
      ['ACCOUNTS', preferenceKey('select_account')],
      ['CARDS', preferenceKey('select_card')],
    ]),
    isDisabledGetter: ({ value }: { value: CommunicationPreferencesSelectedValues }) => !this.listed()[value].length,
  });

  constructor() {
    this.#notifications
      .loadCommunicationPreferencesData()
      .pipe(takeUntilDestroyed())
      .subscribe(([, accounts, cards]) => {
        const model = this.#notifications.communicationProductPreferenceModel;
        if (!model) return;
        this.isFilled.set(true);
        this.form.fill(model);
        this.#list({ ACCOUNTS: withPreferences(accounts, model.accounts), CARDS: withPreferences(cards, model.cards) });
      });
  }

  protected open(kind: 'accounts' | 'cards', number: string | undefined): void {
    this.form.write();
    this.#notifications.selectedComunicationProduct = this.#notifications.communicationProductPreferenceModel?.[kind].find(
      (product) => product.number === number,
    );
    this.#activeFlow.sendEvent({ name: 'details' });
  }

  /** The address that is sent is the stored one, never one that was only typed. */
  protected proceed(): void {
    this.form.write();
    this.#activeFlow.sendEventAfter(this.#notifications.createNotificationsProductPreferences(), { name: 'confirm' });
  }

  /** The customer's choice of a list stays while that list has something. */
  #list(listed: { ACCOUNTS: Account[]; CARDS: Card[] }): void {
    this.listed.set(listed);
    const chosen = this.select.value as CommunicationPreferencesSelectedValues | null;
    if (!chosen || !listed[chosen].length) this.select.value = listed.ACCOUNTS.length ? 'ACCOUNTS' : 'CARDS';
  }
}
