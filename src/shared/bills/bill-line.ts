import { Component, computed, input } from '@angular/core';
import { type BillDetail } from '@domains/bills/models/registered-bill';
import { type Amount } from '@domains/common/models/amount';
import { type TextKey } from '@framework/i18n/text-key';
import { TranslatePipe } from '@framework/i18n/translate.pipe';
import { ZuiPressDirective } from '@kit/foundation/core/press';
import { ZuiIconComponent } from '@kit/foundation/icon/icon';
import { ZuiTextComponent } from '@kit/foundation/text/text';
import { type Receipt } from '@shared/confirmation/receipt/receipt';
import { AmountItemComponent } from '@shared/display/amount-item/amount-item';
import { ValueComponent } from '@shared/display/value';
import { withDecimals } from '@shared/display/amount-item/with-decimals';
import { AboutPipe } from '@shared/text/about';
import { injectDirection } from '@shared/text/runs-from-right';
import { isPaid, isPending } from './bill-amounts';
import { statusWords } from './status-words';

/** One bill or mobile number of a payment, before and after it is paid. Further rows go inside. */
@Component({
  selector: 'ravo-bill-line',
  imports: [AboutPipe, AmountItemComponent, TranslatePipe, ValueComponent, ZuiIconComponent, ZuiPressDirective, ZuiTextComponent],
  templateUrl: './bill-line.html',
  styleUrl: './bill-line.css',
})
export class BillLineComponent {
  readonly name = input.required<string | undefined>();
  /** In brackets after the name. */
  readonly status = input<string>();
  /** Joined by hyphens. */
  readonly details = input<readonly (string | undefined)[]>([]);
  readonly amount = input<Amount>();
  /** The bill as the bank has answered it, to say whether it was paid and if not, why. */
  readonly result = input<BillDetail>();
  /** A reason without that verdict. */
  readonly error = input<string | null>();
  readonly receipt = input<Receipt>();

  protected readonly directionOf = injectDirection();
  protected readonly isPaid = computed(() => isPaid(this.result() ?? {}));
  protected readonly isPending = computed(() => isPending(this.result() ?? {}));
  protected readonly verdict = computed((): TextKey => {
    if (this.isPending()) return 'private.credit_cards.details.pending';
    return this.isPaid() ? 'common.success' : 'common.failed';
  });
  protected readonly reason = computed(() => this.error() ?? (this.isPaid() ? undefined : this.result()?.errorDescription));
  protected readonly shownStatus = statusWords(this.status);
  protected readonly shownDetails = computed(() => this.details().filter(Boolean));
  protected readonly shownAmount = computed(() => withDecimals(this.amount()));
}
