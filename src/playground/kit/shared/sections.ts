/*
 * Lays out titles, collapsible wrappers, label and value lines, amounts and icons as a transfer
 * screen would combine them. One Amount feeds the text viewer, the list of transfers, the balance
 * and the daily limit, so a change to it shows in these places together. The page holds no
 * changing state. Its one handled output, the action of the Beneficiary wrapper, leads to a
 * notification.
 */
import { Component, inject } from '@angular/core';
import { Amount } from '@domains/common/models/amount';
import { ZuiIconComponent } from '@kit/foundation/icon/icon';
import { ZuiNotificationService } from '@kit/foundation/notification/notification.service';
import { ZuiTextComponent } from '@kit/foundation/text/text';
import { AmountItemComponent } from '@shared/display/amount-item/amount-item';
import { GenericItemComponent } from '@shared/display/generic-item';
import { GenericWrapperComponent } from '@shared/display/generic-wrapper/generic-wrapper';
import { IconsWrapperComponent } from '@shared/display/icons-wrapper';
import { TextViewerComponent } from '@shared/display/text-viewer';
import { TitleComponent } from '@shared/display/title';
import { DailyLimitComponent } from '@shared/transfers/daily-limit';

/**
 * An ng-template renders nothing by itself, so the Bank line appears only if the wrapper stamps
 * out detailsTemplate. The slot attributes name the place inside the generic item that a projected
 * part is meant for.
 */
@Component({
  imports: [
    AmountItemComponent,
    DailyLimitComponent,
    GenericItemComponent,
    GenericWrapperComponent,
    IconsWrapperComponent,
    TextViewerComponent,
    TitleComponent,
    ZuiIconComponent,
    ZuiTextComponent,
  ],
  template: `
    <ravo-title>Transfer</ravo-title>
    <ravo-generic-wrapper title="Beneficiary" action="Edit" icon="user" collapsible (actionEvent)="say()">
      <ravo-text-viewer label="Name" value="Noura Abdulrahman Al Mutairi" />
      <ravo-text-viewer align="horizontal" boldValue label="Amount to be sent" [value]="amount" />
      <ravo-text-viewer align="horizontal" label="Purpose" value="Support of the family, school fees and everyday expenses" />
      <ng-template #detailsTemplate><ravo-text-viewer label="Bank" value="First Bank of the Eastern Province" /></ng-template>
    </ravo-generic-wrapper>
    <ravo-generic-wrapper title="Last transfers">
      @for (name of names; track name) {
        <ravo-generic-item>
          <zui-text slot="main-content" type="line" fontType="primary-medium">{{ name }}</zui-text>
          <zui-text slot="secondary-content" type="line" fontSize="s" color="secondary">12/03/2024</zui-text>
          <ravo-amount-item slot="right-content" [amount]="amount" />
        </ravo-generic-item>
      }
    </ravo-generic-wrapper>
    <ravo-generic-wrapper titleSize="l" title="Balance">
      <ravo-amount-item integerSize="xxl" decimalSize="m" weight="bold" [amount]="amount" />
      <ravo-daily-limit [current]="amount" [limit]="amount" />
      <ravo-icons-wrapper><zui-icon icon="download" /><zui-icon icon="share" /></ravo-icons-wrapper>
    </ravo-generic-wrapper>
  `,
  styles: ':host { display: grid; gap: var(--zui-space-4); }',
})
export class SectionSamples {
  readonly #notifications = inject(ZuiNotificationService);

  /**
   * The daily limit receives this object as both current and limit, so the two figures are equal
   * there: 24350.75 of 24350.75.
   */
  protected readonly amount = new Amount({ value: 24350.75, currency: 'SAR', decimals: 2 });
  /**
   * The loop tracks rows by the name itself, so names added here must be unique.
   */
  protected readonly names = ['Fatimah Al Harbi', 'Omar Khalid'];

  /**
   * The title is fixed because one action leads here; it repeats the Edit label given to the
   * wrapper.
   */
  protected say(): void {
    this.#notifications.info({ title: 'Edit' });
  }
}
