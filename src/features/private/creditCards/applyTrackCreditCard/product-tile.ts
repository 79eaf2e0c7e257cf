/*
 * Draws one card product as a tile with picture and name, both on the page where it is chosen and
 * on the one that confirms the choice. It fetches nothing itself: the address of the picture comes
 * from the store that all tiles share, and a page has to fill that store through load(). As long
 * as no address is known, the credit card icon stands in the picture's place, and the image
 * replaces it once the store learns the address.
 */
import { booleanAttribute, Component, computed, inject, input } from '@angular/core';
import { type CardApplicationLogo } from '@domains/cards/models/card-applications';
import { TranslatePipe } from '@framework/i18n/translate.pipe';
import { ZuiIconComponent } from '@kit/foundation/icon/icon';
import { ZuiTextComponent } from '@kit/foundation/text/text';
import { TileComponent } from '@shared/display/tile';
import { ProductPictures } from './product-pictures';

/** A card product: its picture, as soon as that is there, and its name, above which a link may stand. */
@Component({
  selector: 'ravo-card-product',
  imports: [TileComponent, TranslatePipe, ZuiIconComponent, ZuiTextComponent],
  template: `
    <ravo-tile [isPressable]="isPressable()" [hasArrow]="isPressable()">
      <div class="product">
        <div class="picture">
          @if (image()) {
            <img [src]="image()" [alt]="'private.credit_cards.apply_track_card.card_image_not_found' | translate" aria-hidden="true" />
          } @else {
            <zui-icon icon="creditCard" />
          }
        </div>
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

    /* Of one size with and without a picture, so that no tap meets another product. */
    .picture {
      display: grid;
      place-items: center;
      inline-size: 42%;
      aspect-ratio: 2;
      border-radius: var(--zui-space-2);
      overflow: clip;
      background: var(--zui-neutral-color-primary);
      color: var(--zui-neutral-color-tertiary);
    }

    img {
      inline-size: 100%;
      block-size: 100%;
      object-fit: contain;
    }
  `,
})
export class ProductTileComponent {
  /**
   * Must be bound, but may be undefined, as on the summary when no card is remembered. No address
   * is ever stored under an undefined `bin`, so such a tile keeps the icon.
   */
  readonly product = input.required<CardApplicationLogo | undefined>();
  readonly name = input.required<string | undefined>();
  /** Whoever places it listens to its taps. */
  readonly isPressable = input(false, { transform: booleanAttribute });

  /**
   * One instance for the whole app, so a picture loaded on one page is there on the next.
   */
  readonly #pictures = inject(ProductPictures);
  /**
   * Depends on the input and on the store's signal, which addressOf() reads inside. A change of
   * either is enough to redraw, and after the store's reset() this is undefined again.
   */
  protected readonly image = computed(() => this.#pictures.addressOf(this.product()));
}
