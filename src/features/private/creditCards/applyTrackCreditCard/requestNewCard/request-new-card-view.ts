import { Component, ErrorHandler, inject } from '@angular/core';
import { toSignal } from '@angular/core/rxjs-interop';
import { AccountsFacade } from '@domains/accounts/facades/accounts-facade';
import { CreditCardsFacade } from '@domains/cards/facades/credit-cards-facade';
import { type CardApplicationLogo } from '@domains/cards/models/card-applications';
import { told } from '@framework/core/state/failures';
import { FlowFacade } from '@framework/flows/flow-facade';
import { CodeLanguageService } from '@framework/i18n/language';
import { TranslatePipe } from '@framework/i18n/translate.pipe';
import { NoResultsComponent } from '@shared/page/no-results';
import { StepPageComponent } from '@shared/page/step-page';
import { catchError } from 'rxjs';
import { ProductPictures } from '../product-pictures';
import { ProductTileComponent } from '../product-tile';

/** The products that the account can have. Each is shown once its picture is there. */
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
        <ravo-no-results [message]="'private.credit_cards.apply_track_card.no_valid_card' | translate" />
      }
      @for (product of products; track product) {
        @if (product.image(); as image) {
          <ravo-card-product isPressable [image]="image" [name]="nameOf(product.card)" (click)="choose(product.card, image)" />
        }
      } @empty {
        <ravo-no-results />
      }
    </ravo-step-page>
  `,
})
export class CcApplyTrackCardRequestNewCardViewComponent {
  readonly #activeFlow = inject(FlowFacade);
  readonly #cards = inject(CreditCardsFacade);
  readonly #errors = inject(ErrorHandler);
  readonly #languages = inject(CodeLanguageService);
  readonly #pictures = inject(ProductPictures);
  readonly #accountId = inject(AccountsFacade).selectedAccount?.id;
  readonly #offered = this.#cards.cardApplicationLogoById ?? [];

  protected readonly isInvalid = this.#cards.noValidCard(this.#offered);
  protected readonly products = this.#offered.map((card) => ({
    card,
    image: toSignal(this.#pictures.addressOf(card).pipe(catchError((failure) => told(failure, this.#errors)))),
  }));

  protected nameOf({ productNameArabic, productNameEnglish }: CardApplicationLogo): string {
    return (this.#languages.currentLanguageCode === 'ar' ? productNameArabic : productNameEnglish) ?? '';
  }

  protected choose(card: CardApplicationLogo, image: string): void {
    if (this.#accountId === undefined) return;
    this.#activeFlow.sendEventAfter(this.#cards.getApplicationDetailsById(this.#accountId), (applicant) => {
      this.#cards.cardApplicationDetails = applicant;
      this.#cards.imageCard = { card, image, productName: this.nameOf(card) };
      return { name: 'details' };
    });
  }
}
