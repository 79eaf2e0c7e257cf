import { booleanAttribute, Component, input } from '@angular/core';
import { TranslatePipe } from '@framework/i18n/translate.pipe';
import { ZuiTextComponent } from '@kit/foundation/text/text';
import { TileComponent } from '@shared/display/tile';

/** A card product: its picture and its name, above which a link may stand. */
@Component({
  selector: 'ravo-card-product',
  imports: [TileComponent, TranslatePipe, ZuiTextComponent],
  template: `
    <ravo-tile [isPressable]="isPressable()" [hasArrow]="isPressable()">
      <div class="product">
        <img [src]="image()" [alt]="'private.credit_cards.apply_track_card.card_image_not_found' | translate" aria-hidden="true" />
        <div class="name">
          <zui-text fontSize="l" weight="medium">{{ name() }}</zui-text>
          <ng-content />
        </div>
      </div>
    </ravo-tile>
  `,
  styles: `
    :host {
      display: block;
    }

    .product {
      display: flex;
      flex-wrap: wrap;
      align-items: center;
      gap: var(--zui-space-4);
    }

    /* With large text the name stands below the picture. */
    .name {
      display: flex;
      flex: 1 1 6rem;
      align-items: baseline;
      justify-content: space-between;
      gap: var(--zui-space-2);
    }

    img {
      inline-size: 42%;
      border-radius: var(--zui-space-2);
    }
  `,
})
export class ProductTileComponent {
  readonly image = input.required<string | undefined>();
  readonly name = input.required<string | undefined>();
  /** Whoever places it listens to its taps. */
  readonly isPressable = input(false, { transform: booleanAttribute });
}
