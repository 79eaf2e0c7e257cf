/*
 * Draws one movement in two lines: description and amount above, posting date and remaining
 * balance below. The date is isolated and set left to right, so its parts keep their order on a
 * right-to-left page.
 */
import { Component, input } from '@angular/core';
import type { AccountTransaction } from '@domains/accounts/models/account-details';
import { AmountItemComponent } from '@shared/display/amount-item/amount-item';

/** What happened, with the balance that it left. */
@Component({
  selector: 'ravo-movement',
  imports: [AmountItemComponent],
  template: `
    <div class="line">
      <span class="name">{{ movement().transactionDescription }}</span>
      <ravo-amount-item weight="medium" [amount]="movement().amount" />
    </div>
    <div class="line">
      <bdi class="second" dir="ltr">{{ movement().postingDate }}</bdi>
      <ravo-amount-item class="second amount-item--secondary-color" integerSize="s" [amount]="movement().balance" />
    </div>
  `,
  styleUrl: './movement.css',
})
export class MovementComponent {
  /**
   * Required, so a template that leaves it out fails to compile and the bindings above need no
   * check for a missing movement.
   */
  readonly movement = input.required<AccountTransaction>();
}
