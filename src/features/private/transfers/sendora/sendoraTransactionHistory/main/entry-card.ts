/*
 * Draws one remittance of the list as a pressable tile: the beneficiary's names, then the
 * reference beside the amount, then the date beside the status. It declares no output of its own;
 * the list passes the entry in and listens for the click on the host element. A pair wraps when
 * its two parts do not fit on one line.
 */
import { Component, input } from '@angular/core';
import { type SendoraTransactionInquiry } from '@domains/sendora/models/sendora-transaction-inquiry';
import { ZuiTextComponent } from '@kit/foundation/text/text';
import { AmountItemComponent } from '@shared/display/amount-item/amount-item';
import { TileComponent } from '@shared/display/tile';
import { ValueComponent } from '@shared/display/value';

/** A past remittance in the list. */
@Component({
  selector: 'ravo-remittance-card',
  imports: [AmountItemComponent, TileComponent, ValueComponent, ZuiTextComponent],
  template: `
    @let it = entry();
    <ravo-tile isPressable>
      <zui-text weight="bold">{{ it.benFirstName }} {{ it.benMiddleName }}</zui-text>
      <div class="pair">
        <zui-text fontSize="s"><ravo-value [text]="it.ref" /></zui-text>
        <ravo-amount-item [amount]="it.transferAmt" />
      </div>
      <div class="pair">
        <zui-text fontSize="s" color="secondary"><ravo-value [text]="it.transDate" /></zui-text>
        <zui-text fontSize="s" color="secondary">{{ it.status }}</zui-text>
      </div>
    </ravo-tile>
  `,
  styles: `
    :host {
      display: block;
    }
    zui-text {
      margin: 0;
    }
    .pair {
      margin-block-start: var(--zui-space-1);
      display: flex;
      flex-wrap: wrap;
      align-items: baseline;
      justify-content: space-between;
      column-gap: var(--zui-space-3);
    }
  `,
})
export class EntryCardComponent {
  /**
   * Required, so a template that leaves it out fails to compile.
   */
  readonly entry = input.required<SendoraTransactionInquiry>();
}
