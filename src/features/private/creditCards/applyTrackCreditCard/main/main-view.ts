import { Component, inject } from '@angular/core';
import { CreditCardsFacade } from '@domains/cards/facades/credit-cards-facade';
import { Card } from '@domains/cards/models/card';
import { type CardPendingApplication, type CardTrack } from '@domains/cards/models/card-applications';
import { Inquiry } from '@framework/core/state/inquiry';
import { DATE_FORMAT, formatDate } from '@framework/core/util/dates';
import { FlowFacade } from '@framework/flows/flow-facade';
import { TranslateService } from '@framework/i18n/translate-service';
import { TranslatePipe } from '@framework/i18n/translate.pipe';
import { ZuiRadioToggleFieldComponent } from '@kit/forms/choice/radio-toggle-field';
import { ZuiSelectModel } from '@kit/forms/model/select-model';
import { ZuiButtonComponent } from '@kit/foundation/button/button';
import { CardRowsComponent, type RowKind } from '@shared/cards/card-rows';
import { translatedChoices } from '@shared/fields/translated-choices';
import { NoResultsComponent } from '@shared/page/no-results';
import { PageFootComponent } from '@shared/page/page-foot';
import { StepPageComponent } from '@shared/page/step-page';
import { CreditCardComponent } from '@shared/tiles/credit-card';
import { forkJoin, map } from 'rxjs';

const PendingTrackType = { PENDING: 'PENDING', TRACK: 'TRACK' } as const;

const APPLICATIONS: RowKind<CardPendingApplication> = {
  facts: ({ maskedNumber, limit, applicationStatus, processStatus, applicationDate }) => ({
    name: maskedNumber,
    amount: limit,
    remarks: [
      { text: applicationStatus, tone: processStatus === 'APPROVED' ? 'good' : 'bad' },
      { text: formatDate(applicationDate, DATE_FORMAT) },
    ],
  }),
};

const asCard = (track: CardTrack) =>
  new Card({
    nickName: track.holderName,
    number: track.cardNumber,
    balance: track.outstandingBalance,
    cardType: track.creditCardType,
    cardLimit: track.totalCreditLimit,
  });

/** Applications under way, and cards in the post. Who has neither goes straight to a new application. */
@Component({
  selector: 'ravo-cc-apply-track-card-main-view',
  imports: [
    CardRowsComponent,
    CreditCardComponent,
    NoResultsComponent,
    PageFootComponent,
    StepPageComponent,
    TranslatePipe,
    ZuiButtonComponent,
    ZuiRadioToggleFieldComponent,
  ],
  template: `
    <ravo-step-page title="private.credit_cards.apply_track_card.title">
      <zui-radio-toggle-field type="compact" [model]="pendingTrack" />
      @if (pendingTrack.value === 'PENDING') {
        <ravo-card-rows [of]="lists" [items]="lists.answer()?.pending" [kind]="APPLICATIONS" />
      } @else {
        @for (card of lists.answer()?.tracked; track card) {
          <ravo-credit-card [data]="card" />
        } @empty {
          <ravo-no-results [of]="lists" />
        }
      }
      <ravo-page-foot>
        <zui-button
          id="applyNewCard"
          type="full"
          typeStyle="secondary"
          [text]="'private.credit_cards.apply_track_card.apply_new_card' | translate"
          (execute)="apply()"
        />
      </ravo-page-foot>
    </ravo-step-page>
  `,
})
export class CcApplyTrackCardMainViewComponent {
  readonly #activeFlow = inject(FlowFacade);
  readonly #cards = inject(CreditCardsFacade);

  protected readonly APPLICATIONS = APPLICATIONS;
  protected readonly pendingTrack = new ZuiSelectModel<unknown, keyof typeof PendingTrackType>({
    defaultValue: PendingTrackType.PENDING,
    data: translatedChoices(inject(TranslateService), [
      [PendingTrackType.PENDING, 'private.credit_cards.apply_track_card.pending_requests'],
      [PendingTrackType.TRACK, 'private.credit_cards.apply_track_card.track_my_cards'],
    ]),
  });
  protected readonly lists = new Inquiry({
    question: () => true,
    request: () =>
      forkJoin([this.#cards.getPendingApplications(), this.#cards.getTrackedApplication()]).pipe(
        map(([pending, { cards = [] }]) => ({ pending, tracked: cards.map(asCard) })),
      ),
    answered: ({ pending, tracked }) => {
      this.#cards.pendingTrackedLength = !pending.length && !tracked.length;
      if (this.#cards.pendingTrackedLength) this.apply();
    },
  });

  protected apply(): void {
    this.#activeFlow.sendEvent({ name: 'financial' });
  }
}
