import { Component, computed, inject, signal } from '@angular/core';
import { takeUntilDestroyed, toSignal } from '@angular/core/rxjs-interop';
import { AccountsFacade } from '@domains/accounts/facades/accounts-facade';
import { CreditCardsFacade } from '@domains/cards/facades/credit-cards-facade';
import { FlowFacade } from '@framework/flows/flow-facade';
import { TranslateService } from '@framework/i18n/translate-service';
import { TranslatePipe } from '@framework/i18n/translate.pipe';
import { ZuiButtonComponent } from '@kit/foundation/button/button';
import { printedName, PrintedNameComponent, printedNameField } from '@shared/cards/printed-name';
import { type RecordBox, RecordBoxesComponent } from '@shared/confirmation/record-boxes/record-boxes';
import { TitleComponent } from '@shared/display/title';
import { Notices } from '@shared/page/notices';
import { NotLoadedComponent } from '@shared/page/not-loaded';
import { PageFootComponent } from '@shared/page/page-foot';
import { StepPageComponent } from '@shared/page/step-page';
import { SelectAccountCardComponent } from '@shared/tiles/select-account-card';
import { defer } from 'rxjs';

const TEXTS = 'private.credit_cards.apply_prepaid_card';

/** The account behind the card, and the name on it. */
@Component({
  selector: 'ravo-cc-apply-prepaid-card-main-view',
  imports: [
    NotLoadedComponent,
    PageFootComponent,
    PrintedNameComponent,
    RecordBoxesComponent,
    SelectAccountCardComponent,
    StepPageComponent,
    TitleComponent,
    TranslatePipe,
    ZuiButtonComponent,
  ],
  template: `
    <ravo-step-page title="private.credit_cards.apply_prepaid_card.title">
      @if (names()) {
        <ravo-title>{{ 'common.details' | translate }}</ravo-title>
        <ravo-select-account-card
          icon
          [label]="'private.credit_cards.apply_track_card.select_account' | translate"
          [account]="account()"
          (actionEvent)="activeFlow.sendEvent({ name: 'selectAccount' })"
        />
        <ravo-printed-name texts="private.credit_cards.apply_prepaid_card" [embossed]="embossed" />
        <ravo-record-boxes [boxes]="fees()" />
        <ravo-page-foot>
          <zui-button id="proceedPrepaid" type="full" typeStyle="secondary" [text]="'common.proceed' | translate" (execute)="proceed()" />
        </ravo-page-foot>
      } @else {
        <ravo-not-loaded [of]="source" />
      }
    </ravo-step-page>
  `,
})
export class CcApplyPrepaidCardMainViewComponent {
  readonly #cards = inject(CreditCardsFacade);
  readonly #notices = inject(Notices);
  readonly #texts = inject(TranslateService);

  protected readonly activeFlow = inject(FlowFacade);
  protected readonly source = this.#cards.embossedNameResponse;
  protected readonly names = toSignal(this.source.value$);
  protected readonly embossed = printedNameField();
  protected readonly account = signal(this.#cards.selectedAccount);
  /** Fixed texts: the bank names no amounts. */
  protected readonly fees = computed((): readonly RecordBox[] => [
    {
      rows: [
        [`${TEXTS}.anual_fees`, this.#texts.instant(`${TEXTS}.anual_fees_value`)],
        [`${TEXTS}.shipment_charges`, this.#texts.instant(`${TEXTS}.shipment_charges_value`)],
      ],
    },
  ]);

  constructor() {
    const accounts = inject(AccountsFacade);
    accounts.loadAccounts();
    accounts.accountsResponse.valueNotNull$.pipe(takeUntilDestroyed()).subscribe((list) => {
      // What another card screen has left behind may show an old balance.
      this.#cards.selectedAccount = list.find(({ id }) => id === this.account()?.id) ?? list.find(({ primary }) => primary);
      this.account.set(this.#cards.selectedAccount);
    });
    this.#cards.getPrepaidApplicationEmbossedName();
  }

  protected proceed(): void {
    if (!this.account()) return this.#notices.danger({ description: 'private.credit_cards.apply_track_card.select_account' });
    const created = defer(() => {
      this.#cards.printedNameOnCard = this.embossed.value;
      this.#cards.embossedName = printedName(this.names(), this.embossed.value);
      return this.#cards.postPrepaidApplication();
    });
    this.activeFlow.sendEventAfter(created, { name: 'confirm' });
  }
}
