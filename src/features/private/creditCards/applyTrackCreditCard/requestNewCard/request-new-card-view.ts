/*
 * Step three of the application: lists the products that the previous step put into the facade and
 * lets the customer tap one. Opening the page starts the loading of the pictures, and each tile
 * finds its own by the product. A tap fetches the applicant's details, leaves them and the chosen
 * card in the facade for the later pages, and then moves the flow to 'details'.
 */
import { Component, inject } from '@angular/core';
import { AccountsFacade } from '@domains/accounts/facades/accounts-facade';
import { CreditCardsFacade } from '@domains/cards/facades/credit-cards-facade';
import { type CardApplicationLogo } from '@domains/cards/models/card-applications';
import { FlowFacade } from '@framework/flows/flow-facade';
import { CodeLanguageService } from '@framework/i18n/language';
import { TranslatePipe } from '@framework/i18n/translate.pipe';
import { NoResultsComponent } from '@shared/page/no-results';
import { StepPageComponent } from '@shared/page/step-page';
import { ProductPictures } from '../product-pictures';
import { ProductTileComponent } from '../product-tile';

/** The products that the account can have. The one that stands for "no valid card" is nothing without its picture. */
@Component({
  selector: 'ravo-cc-apply-track-card-request-new-card-view',
  imports: [NoResultsComponent, ProductTileComponent, StepPageComponent, TranslatePipe],
  template: `
    <ravo-step-page
      title="private.credit_cards.apply_track_card.title"
      stepTitle="private.credit_cards.apply_track_card.request_new"
      [step]="3"
      [steps]="4"
    >
      @if (isInvalid) {
        <ravo-no-results [of]="[]" [message]="'private.credit_cards.apply_track_card.no_valid_card' | translate" />
      }
      @for (product of products; track product) {
        @if (!isInvalid || pictures.addressOf(product)) {
          <ravo-card-product isPressable [product]="product" [name]="nameOf(product)" (click)="choose(product)" />
        }
      } @empty {
        <ravo-no-results [of]="[]" />
      }
    </ravo-step-page>
  `,
})
export class CcApplyTrackCardRequestNewCardViewComponent {
  readonly #activeFlow = inject(FlowFacade);
  readonly #cards = inject(CreditCardsFacade);
  readonly #languages = inject(CodeLanguageService);
  /**
   * Read once, as the page is made. The account step sets selectedAccount before it sends the
   * event that leads here.
   */
  readonly #accountId = inject(AccountsFacade).selectedAccount?.id;

  protected readonly pictures = inject(ProductPictures);
  protected readonly products = this.#cards.cardApplicationLogoById ?? [];
  /**
   * Has to stand below `products`, since fields get their values in the order in which they are
   * written.
   */
  protected readonly isInvalid = this.#cards.noValidCard(this.products);

  constructor() {
    // Products whose picture is already known are skipped, so coming back to this page does not
    // fetch those again.
    this.pictures.load(this.products);
  }

  /**
   * Any language but 'ar' gets the English name. A missing name becomes an empty string, not the
   * name in the other language.
   */
  protected nameOf({ productNameArabic, productNameEnglish }: CardApplicationLogo): string {
    return (this.#languages.currentLanguageCode === 'ar' ? productNameArabic : productNameEnglish) ?? '';
  }

  protected choose(card: CardApplicationLogo): void {
    if (this.#accountId === undefined) return;
    this.#activeFlow.sendEventAfter(this.#cards.getApplicationDetailsById(this.#accountId), (applicant) => {
      this.#cards.cardApplicationDetails = applicant;
      // The name is fixed in the language of the moment of the tap. The card is the same object
      // that the tile had, so its `bin` still leads to the picture.
      this.#cards.imageCard = { card, productName: this.nameOf(card) };
      return { name: 'details' };
    });
  }
}
