import { Component, computed, input } from '@angular/core';
import { DATE_FORMAT, formatDate } from '@framework/core/util/dates';
import { ZuiIconComponent } from '@kit/foundation/icon/icon';
import { ZuiTextComponent } from '@kit/foundation/text/text';
import { TileComponent } from '@shared/display/tile';
import { ValueComponent } from '@shared/display/value';

/** A debit card in a list. The parent listens to clicks on the host. */
@Component({
  selector: 'ravo-debit-card',
  imports: [TileComponent, ValueComponent, ZuiIconComponent, ZuiTextComponent],
  template: `
    <ravo-tile [type]="type()" [margin]="margin()" [padding]="padding()" [hasArrow]="isLinkable()" [isPressable]="isLinkable()">
      <div class="row">
        <zui-icon icon="cards2" fillBg="var(--zui-brand-color-primary-1)" />
        <div class="lines">
          @if (name()) {
            <zui-text type="line" fontSize="m" color="quaternary" fontType="primary-medium">{{ name() }}</zui-text>
          }
          @if (status()) {
            <zui-text type="line" fontSize="xs" color="secondary">({{ status() }})</zui-text>
          }
          <zui-text type="line" fontSize="xs" color="secondary"><ravo-value [text]="number()" /></zui-text>
          <bdo dir="ltr"
            ><zui-text type="line" fontSize="xs" color="primary">{{ day() }}</zui-text></bdo
          >
        </div>
      </div>
    </ravo-tile>
  `,
  styleUrl: './debit-card.css',
})
export class DebitCardComponent {
  /** Accepted and not shown. */
  readonly id = input<number | string | null>();
  readonly name = input<string | null>();
  readonly number = input<string | null>();
  readonly status = input<string | null>();
  readonly date = input<string | null>();
  readonly isLinkable = input(true);
  readonly type = input<ReturnType<TileComponent['type']>>('card');
  readonly margin = input<ReturnType<TileComponent['margin']>>('default');
  readonly padding = input<ReturnType<TileComponent['padding']>>('default');

  protected readonly day = computed(() => formatDate(this.date(), DATE_FORMAT));
}
