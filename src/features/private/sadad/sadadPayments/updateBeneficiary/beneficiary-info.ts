/*
 * Draws a card with the nickname, biller, description and subscription of one bill, and an icon in
 * the warning colour at its right. It holds no state and sends nothing: what it shows comes from
 * its two inputs.
 */
import { Component, input } from '@angular/core';
import { type BillDetail } from '@domains/bills/models/registered-bill';
import { ZuiIconComponent } from '@kit/foundation/icon/icon';
import { ZuiTextComponent } from '@kit/foundation/text/text';
import { GenericItemComponent } from '@shared/display/generic-item';
import { ValueComponent } from '@shared/display/value';

/** The bill whose biller asks for new details. */
@Component({
  selector: 'ravo-beneficiary-info',
  imports: [GenericItemComponent, ValueComponent, ZuiIconComponent, ZuiTextComponent],
  template: `
    @if (bill(); as bill) {
      <ravo-generic-item type="card">
        <zui-text slot="main-content" type="line" weight="bold"><ravo-value [text]="bill.nickname" /></zui-text>
        <zui-text slot="secondary-content" type="line" fontSize="s" color="secondary">
          <ravo-value [text]="bill.biller" /> - <ravo-value [text]="bill.billerDescription" />
        </zui-text>
        <zui-text slot="tertiary-content" type="line" fontSize="s" color="secondary"><ravo-value [text]="bill.subscription" /></zui-text>
        <zui-icon slot="right-content" [icon]="icon()" />
      </ravo-generic-item>
    }
  `,
  styles: ':host { display: block; } zui-icon { color: var(--zui-warning-color-primary); font-size: var(--zui-size-icon); }',
})
export class BeneficiaryInfoComponent {
  readonly bill = input.required<BillDetail | null | undefined>();
  /**
   * The name of the icon, which a parent may replace. The colour stays the same, as it is set in
   * the styles.
   */
  readonly icon = input('infoCircle');
}
