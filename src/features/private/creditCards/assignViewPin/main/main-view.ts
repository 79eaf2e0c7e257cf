/*
 * Start of the PIN flow: a toggle picks between assigning and viewing, and a tap on a card begins
 * that branch. Card and branch are written to the facade, from which the later pages work out what
 * to show. Viewing needs a request before its confirmation can open, while assigning goes straight
 * on to the PIN entry.
 */
import { Component, inject } from '@angular/core';
import { CreditCardsFacade } from '@domains/cards/facades/credit-cards-facade';
import { type Card } from '@domains/cards/models/card';
import { FlowFacade } from '@framework/flows/flow-facade';
import { TranslateService } from '@framework/i18n/translate-service';
import { ZuiRadioToggleFieldComponent } from '@kit/forms/choice/radio-toggle-field';
import { ZuiSelectModel } from '@kit/forms/model/select-model';
import { creditCardsOf } from '@shared/cards/card-choices';
import { CreditCardListComponent } from '@shared/cards/credit-card-list';
import { translatedChoices } from '@shared/fields/translated-choices';
import { StepPageComponent } from '@shared/page/step-page';
import { defer, type Observable, of } from 'rxjs';
import { AssignOrViewType } from '../pin-branches';

/** For which card the PIN is assigned or viewed. */
@Component({
  selector: 'ravo-cc-assign-view-pin-main-view',
  imports: [CreditCardListComponent, StepPageComponent, ZuiRadioToggleFieldComponent],
  template: `
    <ravo-step-page title="private.credit_cards.assign.title">
      <zui-radio-toggle-field type="compact" [model]="assignOrView" />
      <ravo-credit-card-list icon [cards]="creditCards()" (chosen)="choose($event)" />
    </ravo-step-page>
  `,
})
export class CcAssignViewPinMainViewComponent {
  readonly #activeFlow = inject(FlowFacade);
  readonly #cards = inject(CreditCardsFacade);

  protected readonly creditCards = creditCardsOf(this.#cards.filteredCards);
  /**
   * Starts from the branch kept in the facade, so that a customer who steps back finds the earlier
   * choice. On a first visit it is assigning.
   */
  protected readonly assignOrView = new ZuiSelectModel<unknown, string>({
    defaultValue: this.#cards.assignOrView ?? AssignOrViewType.ASSIGN,
    data: translatedChoices(inject(TranslateService), [
      [AssignOrViewType.ASSIGN, 'private.credit_cards.assign.assign_pin'],
      [AssignOrViewType.VIEW, 'private.credit_cards.assign.view_pin'],
    ]),
  });

  /** A second tap while the first is at work changes neither card nor branch. */
  protected choose(card: Card): void {
    // Read once per tap, so that request, stored branch and next step agree even if the toggle is
    // moved while the request runs.
    const branch = this.assignOrView.value;
    const isView = branch === AssignOrViewType.VIEW;
    // defer puts off the two writes until the flow subscribes. Done directly in this method, they
    // would happen on every tap.
    const chosen = defer((): Observable<unknown> => {
      this.#cards.selectedCard = card;
      this.#cards.assignOrView = branch;
      // Assigning has nothing to request yet. of(card) completes at once and lets both branches
      // take the same way through the flow.
      return isView ? this.#cards.postViewPin() : of(card);
    });
    this.#activeFlow.sendEventAfter(chosen, { name: isView ? 'confirmViewPin' : 'assignPin' });
  }
}
