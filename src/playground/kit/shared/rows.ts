/*
 * Shows an account card, two bills, the empty state of a list and a banner trigger on one page,
 * fed with fixed data. Outputs of the card and of the first bill end in an info notification that
 * names the output, so a press can be seen to have arrived. The button takes another path, through
 * the backdrop notification service. Nothing is kept between presses.
 */
import { Component, inject } from '@angular/core';
import { Account } from '@domains/accounts/models/account';
import { ZuiButtonComponent } from '@kit/foundation/button/button';
import { ZuiNotificationService } from '@kit/foundation/notification/notification.service';
import { BillsWrapperComponent } from '@shared/bills/bills-wrapper';
import { BackdropNotificationService } from '@shared/page/backdrop-notification/backdrop-notification-service';
import { NoResultsComponent } from '@shared/page/no-results';
import { SelectAccountCardComponent } from '@shared/tiles/select-account-card';
import { SayPipe } from '../say';

/**
 * The second bill has no handlers, so its outputs raise no notification here. In the styles,
 * minmax(0, 1fr) lets the column shrink below the width of its content, which a plain 1fr would
 * not do.
 */
@Component({
  imports: [BillsWrapperComponent, NoResultsComponent, SayPipe, SelectAccountCardComponent, ZuiButtonComponent],
  template: `
    <h2 class="p-title">{{ 'Accounts|حسابات' | say }}</h2>
    <ravo-select-account-card
      isLinkable
      [label]="'Choose|اختيار' | say"
      [account]="account"
      (actionEvent)="say('account')"
      (editName)="say('name')"
    />
    <h2 class="p-title">{{ 'Bills|فواتير' | say }}</h2>
    <ravo-bills-wrapper
      nickname="Electricity at home"
      status="A"
      name="Saudi Electricity Company"
      subscription="30012345678"
      activable
      [hideInfo]="false"
      (editAction)="say('edit')"
      (infoAction)="say('info')"
      (deleteAction)="say('delete')"
    />
    <ravo-bills-wrapper nickname="Water" status="I" biller="National Water Company" [withLinkableText]="false" />
    <h2 class="p-title">{{ 'Nothing found|لا نتائج' | say }}</h2>
    <ravo-no-results [of]="[]" />
    <h2 class="p-title">{{ 'Banner|إشعار' | say }}</h2>
    <zui-button type="full" [text]="'Show|إظهار' | say" (execute)="banner()" />
  `,
  styles: ':host { display: grid; grid-template-columns: minmax(0, 1fr); gap: var(--zui-space-4); }',
})
export class RowSamples {
  readonly #notifications = inject(ZuiNotificationService);
  readonly #banners = inject(BackdropNotificationService);
  protected readonly account = new Account({
    nickName: 'Savings for the house in the mountains',
    statusDescription: 'ACTIVE',
    iban: 'SA0380000000608010167519',
    balance: { value: 12345678.9, currency: 'SAR', decimals: 2 },
  });

  /**
   * Shares its name with the pipe: a bar followed by say in the template runs SayPipe, while
   * say('edit') calls this method.
   */
  protected say(title: string): void {
    this.#notifications.info({ title });
  }

  protected banner(): void {
    this.#banners.danger({ title: 'Wrong code', description: 'Please sign in again.' });
  }
}
