/*
 * Closes both branches with a note and the card's box, and in the viewing branch also plays the
 * PIN digit by digit. When the player is through, it sends 'finish', which takes the customer to
 * the dashboard.
 */
import { Component, ErrorHandler, inject } from '@angular/core';
import { CreditCardsFacade } from '@domains/cards/facades/credit-cards-facade';
import { raise, unexpected } from '@framework/core/state/failures';
import { FlowFacade } from '@framework/flows/flow-facade';
import { TranslatePipe } from '@framework/i18n/translate.pipe';
import { RecordBoxesComponent } from '@shared/confirmation/record-boxes/record-boxes';
import { SummaryComponent } from '@shared/confirmation/summary/summary';
import { GenericWrapperComponent } from '@shared/display/generic-wrapper/generic-wrapper';
import { pinBranch } from '../pin-branches';
import { ViewPinComponent } from './view-pin';

/** For both branches. After showing the PIN it leaves by itself. */
@Component({
  selector: 'ravo-cc-assign-view-pin-summary-view',
  imports: [GenericWrapperComponent, RecordBoxesComponent, SummaryComponent, TranslatePipe, ViewPinComponent],
  template: `
    <ravo-summary finishId="assignPinSummary" [title]="branch.title" [note]="branch.note">
      <ravo-record-boxes [boxes]="branch.boxes" />
      @if (pin) {
        <ravo-generic-wrapper [title]="'private.credit_cards.assign.your_pin' | translate">
          <ravo-view-pin [inputPin]="pin" (finish)="activeFlow.sendEvent({ name: 'finish' })" />
        </ravo-generic-wrapper>
      }
    </ravo-summary>
  `,
})
export class CcSummaryPinViewComponent {
  readonly #cards = inject(CreditCardsFacade);

  protected readonly activeFlow = inject(FlowFacade);
  protected readonly branch = pinBranch(this.#cards);
  /**
   * False when assigning, and undefined when the response brought no PIN. The template leaves out
   * the player in both cases.
   */
  protected readonly pin = this.branch.isView && this.#cards.postShowPinResponse.value?.cardPin;

  constructor() {
    // Having no PIN is a failure only when viewing. ErrorHandler can be injected here because the
    // constructor still runs within the injection context.
    if (this.branch.isView && !this.pin) raise(unexpected(), inject(ErrorHandler));
  }
}
