import { Component, inject } from '@angular/core';
import { CreditCardsFacade } from '@domains/cards/facades/credit-cards-facade';
import { TranslateService } from '@framework/i18n/translate-service';
import { TranslatePipe } from '@framework/i18n/translate.pipe';
import { ZuiPressDirective } from '@kit/foundation/core/press';
import { ZuiTextComponent } from '@kit/foundation/text/text';
import { CREDIT_CONFIRMATION } from '@shared/cards/credit-confirmation';
import { provideIvrVerification } from '@shared/confirmation/call-back/ivr-verification-service';
import { confirmation } from '@shared/confirmation/confirmation';
import { ConfirmationComponent } from '@shared/confirmation/confirmation-block';
import { RecordBoxesComponent } from '@shared/confirmation/record-boxes/record-boxes';
import { StepPageComponent } from '@shared/page/step-page';
import { applicationBoxes } from '../application-boxes';
import { ProductTileComponent } from '../product-tile';

@Component({
  selector: 'ravo-cc-apply-track-card-confirm-view',
  imports: [
    ConfirmationComponent,
    ProductTileComponent,
    RecordBoxesComponent,
    StepPageComponent,
    TranslatePipe,
    ZuiPressDirective,
    ZuiTextComponent,
  ],
  providers: [provideIvrVerification()],
  template: `
    <ravo-step-page title="private.credit_cards.apply_track_card.title" (back)="confirmation.leave('back')">
      <ravo-card-product [product]="product" [name]="confirmation.record()?.cardLogoName">
        <zui-text type="link" fontSize="xs" color="secondary" zuiPress (click)="confirmation.leave('product')">{{
          'common.edit' | translate
        }}</zui-text>
      </ravo-card-product>
      <ravo-record-boxes [boxes]="boxes" (edit)="confirmation.leave($event)" />
      <ravo-confirmation [of]="confirmation" />
    </ravo-step-page>
  `,
})
export class CcApplyTrackCardConfirmViewComponent {
  readonly #cards = inject(CreditCardsFacade);

  protected readonly product = this.#cards.imageCard?.card;
  protected readonly boxes = applicationBoxes(this.#cards, inject(TranslateService), true);
  protected readonly confirmation = confirmation({
    ...CREDIT_CONFIRMATION,
    transaction: this.#cards.cardApplication,
    readFirst: (id) => this.#cards.getApplicationsById(id),
    send: (application, state) => this.#cards.patchApplicationsById(state, application),
    done: 'summary',
    exits: {
      back: { cancels: 'meanwhile', event: 'back' },
      product: { cancels: 'meanwhile', event: 'requestNewCard' },
      financial: { cancels: 'meanwhile', event: 'financial' },
      cancel: { cancels: 'meanwhile', event: 'finish' },
    },
  });
}
