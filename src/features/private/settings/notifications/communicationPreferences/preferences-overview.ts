import { Component, inject } from '@angular/core';
import { NotificationsFacade } from '@domains/settings/facades/notifications-facade';
import { SquareCheckboxComponent } from '@shared/fields/square-checkbox';
import { SectionComponent } from '@shared/settings/section';
import { CreditCardComponent } from '@shared/tiles/credit-card';
import { SelectAccountCardComponent } from '@shared/tiles/select-account-card';
import { CHANNEL_LABELS, preferenceKey, withPreferences } from './preference-fields';

/** The marketing choices and all products that have preferences, before confirming and afterwards. */
@Component({
  selector: 'ravo-preferences-overview',
  imports: [CreditCardComponent, SectionComponent, SelectAccountCardComponent, SquareCheckboxComponent],
  template: `
    <ravo-section heading="private.settings.notifications.communication_preferences.marketing_information">
      @for (channel of marketing; track channel.label) {
        <ravo-square-checkbox [label]="channel.label" [checked]="channel.isOn" />
      }
    </ravo-section>
    @if (accounts.length) {
      <ravo-section heading="private.settings.notifications.communication_preferences.updated_accounts">
        @for (account of accounts; track account.number) {
          <ravo-select-account-card [account]="account" [showStatus]="false" />
        }
      </ravo-section>
    }
    @if (cards.length) {
      <ravo-section heading="private.settings.notifications.communication_preferences.updated_cards">
        @for (card of cards; track card.number) {
          <ravo-credit-card [data]="card" />
        }
      </ravo-section>
    }
  `,
  styles: ':host { display: block; }',
})
export class PreferencesOverviewComponent {
  readonly #notifications = inject(NotificationsFacade);
  readonly #model = this.#notifications.communicationProductPreferenceModel;

  protected readonly marketing = (['sms', 'push', 'email'] as const).map((channel) => ({
    label: preferenceKey(CHANNEL_LABELS[channel]),
    isOn: !!this.#model?.marketing[channel],
  }));
  protected readonly accounts = withPreferences(this.#notifications.accountsResponse.value, this.#model?.accounts);
  protected readonly cards = withPreferences(this.#notifications.cardsResponse.value, this.#model?.cards);
}
