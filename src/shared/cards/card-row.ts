import { Component, computed, input } from '@angular/core';
import { type Amount } from '@domains/common/models/amount';
import { type TextKey } from '@framework/i18n/text-key';
import { TranslatePipe } from '@framework/i18n/translate.pipe';
import { ZuiIconComponent } from '@kit/foundation/icon/icon';
import { AmountItemComponent } from '@shared/display/amount-item/amount-item';
import { injectDirection } from '@shared/text/runs-from-right';

interface Remark {
  readonly text?: string;
  /** Follows a number, such as "months". */
  readonly unit?: TextKey;
  readonly tone?: 'good' | 'bad';
}

/** What a purchase, an instalment or an application shows in a list, whatever its record calls it. */
export interface RowFacts {
  readonly above?: string;
  readonly name?: string;
  readonly amount?: Amount;
  /** Below the name, and below the amount. */
  readonly remarks: readonly [start: Remark, end?: Remark];
}

@Component({
  selector: 'ravo-card-row',
  imports: [AmountItemComponent, TranslatePipe, ZuiIconComponent],
  template: `
    @let it = facts();
    <div class="lines">
      @if (it.above) {
        <span class="remark">{{ it.above }}</span>
      }
      <div class="line">
        <bdi class="name" [attr.dir]="directionOf(it.name)">{{ it.name }}</bdi>
        <ravo-amount-item weight="medium" [amount]="it.amount" />
      </div>
      <div class="line">
        @for (remark of it.remarks; track $index) {
          <span class="remark" [class]="remark?.tone">
            <bdi [attr.dir]="directionOf(remark?.text)">{{ remark?.text }}</bdi> {{ remark?.unit && (remark.unit | translate) }}
          </span>
        }
      </div>
    </div>
    @if (hasArrow()) {
      <zui-icon icon="chevronRight" />
    }
  `,
  styleUrl: './card-row.css',
})
export class CardRowComponent<T> {
  readonly item = input.required<T>();
  readonly factsOf = input.required<(item: T) => RowFacts>();
  readonly hasArrow = input(false);

  protected readonly directionOf = injectDirection();
  protected readonly facts = computed(() => this.factsOf()(this.item()));
}
