/*
 * Lists the numbers of a recharge for the confirm and summary views, each with its amount, its VAT
 * and an error where one applies. An error description from the record comes first; the general
 * text for failure is used only where there is none and `hasFailed` says so. `isReceipt` decides
 * whether the status of a single number counts.
 */
import { booleanAttribute, Component, input } from '@angular/core';
import { type MultiBillMobilityPayment } from '@domains/bills/models/bill-payments';
import { type BillDetail } from '@domains/bills/models/registered-bill';
import { TranslatePipe } from '@framework/i18n/translate.pipe';
import { withDecimals } from '@shared/display/amount-item/with-decimals';
import { BillLineComponent } from '@shared/bills/bill-line';
import { GenericWrapperComponent } from '@shared/display/generic-wrapper/generic-wrapper';
import { TextViewerComponent } from '@shared/display/text-viewer';

/** The numbers of a recharge, each with its amount and VAT, and afterwards with what went wrong. */
@Component({
  selector: 'ravo-recharged-numbers',
  imports: [BillLineComponent, GenericWrapperComponent, TextViewerComponent, TranslatePipe],
  template: `
    <ravo-generic-wrapper [title]="'private.sadad.mobile_recharge.bills' | translate">
      @for (number of recharge().bills; track $index) {
        <ravo-bill-line
          [name]="number.nickname"
          [details]="[number.subscription]"
          [amount]="number.rechargeAmount"
          [error]="number.errorDescription || (hasFailed(number) ? ('common.failed' | translate) : null)"
        >
          <ravo-text-viewer
            align="horizontal"
            [label]="'private.sadad.mobile_recharge.vat' | translate"
            [value]="withDecimals(number.vatAmount)"
          />
        </ravo-bill-line>
      }
    </ravo-generic-wrapper>
  `,
  styles: ':host { display: block; }',
})
export class RechargedNumbersComponent {
  readonly recharge = input.required<MultiBillMobilityPayment>();
  /** The numbers say what became of them. */
  readonly isReceipt = input(false, { transform: booleanAttribute });

  /**
   * Makes the imported function reachable from the template.
   */
  protected readonly withDecimals = withDecimals;

  /**
   * A recharge that failed as a whole marks each of its numbers. Otherwise a number's own `FAILED`
   * status counts only on the receipt: with one such number out of three, the summary marks that
   * one and the confirm step none, unless it has a description.
   */
  protected hasFailed({ executionStatus }: BillDetail): boolean {
    return this.recharge().state === 'FAILED' || (this.isReceipt() && executionStatus === 'FAILED');
  }
}
