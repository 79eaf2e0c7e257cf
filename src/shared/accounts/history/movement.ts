import { Component, computed, input } from '@angular/core';
import type { AccountTransaction } from '@domains/accounts/models/account-details';
import { AmountItemComponent } from '@shared/display/amount-item/amount-item';

/** A row of the history, or of the statement. */
export type Movement = Pick<AccountTransaction, 'transactionDescription' | 'amount' | 'balance' | 'postingDate' | 'processingDate'>;
export type MovementDate = 'postingDate' | 'processingDate';

/** What happened, with the balance that it left. */
@Component({
  selector: 'ravo-movement',
  imports: [AmountItemComponent],
  template: `
    <div class="line">
      <span class="name"
        ><bdi [style.unicode-bidi]="hasArabic() ? 'normal' : null">{{ text() }}</bdi></span
      >
      <ravo-amount-item weight="medium" [amount]="movement().amount" />
    </div>
    <div class="line">
      <bdi class="second" dir="ltr">{{ movement()[date()] }}</bdi>
      <ravo-amount-item class="second amount-item--secondary-color" integerSize="s" [amount]="movement().balance" />
    </div>
  `,
  styleUrl: './movement.css',
})
export class MovementComponent {
  readonly movement = input.required<Movement>();
  readonly date = input<MovementDate>('postingDate');
  /** In place of its description. */
  readonly name = input<string>();

  protected readonly text = computed(() => this.name() ?? this.movement().transactionDescription);
  /** Such a text runs with the page. Any other has its own direction, so that a number isn't read back to front in Arabic. */
  protected readonly hasArabic = computed(() => /\p{Script=Arabic}/u.test(this.text() ?? ''));
}
