/*
 * Puts beneficiary cards, debit cards, push devices and square checkboxes on one page with fixed
 * data. The outputs handled here meet in one method that turns what it is given into an info
 * notification. That makes the emitted value visible, such as the push id and status of a device
 * or the payload of a checkbox. The page changes none of its own data in response.
 */
import { Component, inject } from '@angular/core';
import { DeviceRest } from '@domains/settings/models/cnc';
import { Beneficiary } from '@domains/transfers/models/beneficiary';
import { ZuiNotificationService } from '@kit/foundation/notification/notification.service';
import { SquareCheckboxComponent } from '@shared/fields/square-checkbox';
import { BeneficiariesCardComponent } from '@shared/tiles/beneficiaries-card';
import { DebitCardComponent } from '@shared/tiles/debit-card';
import { PushDeviceCardComponent } from '@shared/tiles/push-device-card/push-device-card';

@Component({
  imports: [BeneficiariesCardComponent, DebitCardComponent, PushDeviceCardComponent, SquareCheckboxComponent],
  template: `
    <h2 class="p-title">Beneficiaries</h2>
    @for (type of types; track type) {
      <ravo-beneficiaries-card [type]="type" [beneficiary]="beneficiary" (actionEvent)="say('beneficiary')" />
    }
    <h2 class="p-title">Cards</h2>
    <ravo-debit-card name="Fatimah Al Harbi" number="5888 **** **** 4711" status="Active" date="2027-03-31" (click)="say('debit card')" />
    <ravo-debit-card number="5888 **** **** 4711" status="Stopped" date="31/03/2027" [isLinkable]="false" />
    <h2 class="p-title">Phones</h2>
    @for (device of devices; track device.deviceUniqueId) {
      <ravo-push-device-card [data]="device" (delete)="say('delete ' + $event)" (cardChecked)="say($event.pushId + ' ' + $event.status)" />
    }
    <ravo-square-checkbox [checked]="true" label="common.all" />
    <ravo-square-checkbox label="common.all" [disabledCheckbox]="false" (cardChecked)="say($event)" />
  `,
  styles: ':host { display: grid; gap: var(--zui-space-4); }',
})
export class TileSamples {
  readonly #notifications = inject(ZuiNotificationService);

  /**
   * as const keeps the two literal types; without it the list would be string[], too wide for an
   * input that takes certain words.
   */
  protected readonly types = ['kvb', 'international'] as const;
  protected readonly beneficiary = new Beneficiary({
    nickName: 'My sister, who studies in Jeddah',
    name: 'Noura Abdulrahman Al Mutairi',
    bankName: 'First Bank of the Eastern Province',
    account: { formatedIban: 'SA03 8000 0000 6080 1016 7519' },
    currency: { currency: 'SAR' },
  });
  /**
   * Object.assign writes the two flags onto the DeviceRest instance and returns that instance, so
   * its prototype is kept. Index 0 gives an S20 that is checked and disabled, index 1 an S21 that
   * is neither. The index also serves as deviceUniqueId, which the template tracks by and which
   * must be unique.
   */
  protected readonly devices = [true, false].map((checked, i) =>
    Object.assign(
      new DeviceRest({ deviceType: 'Galaxy', deviceVersion: `S2${i}`, deviceUniqueId: `${i}`, activeSince: '2024-03-05T10:00:00' }),
      {
        checked,
        disabled: checked,
      },
    ),
  );

  /**
   * Accepts unknown because the second checkbox passes its event payload straight through; String
   * also copes with null and undefined.
   */
  protected say(text: unknown): void {
    this.#notifications.info({ title: String(text) });
  }
}
