import { Component, computed, input } from '@angular/core';
import { isIban } from '@kit/forms/model/iban';
import { injectDirection } from '@shared/text/runs-from-right';

/** An amount, an IBAN, a phone or reference number: digits, and no word in small or Arabic letters. */
const NUMBER = /^(?=.*\d)[\dA-Z +\-.,:/*•]{1,34}$/;

/**
 * A text of the bank or the customer. It runs in its own direction, so numbers and addresses read from left to right in Arabic too.
 * A number stays in one piece: where large text would make it wider than a card, it grows only as far as it fits. Only an IBAN may
 * take two lines. Its groups stand apart without blanks, so that it is copied and found as a whole.
 */
@Component({
  selector: 'ravo-value',
  template: `
    @if (groups(); as groups) {
      <bdi>
        @for (group of groups; track $index) {
          <span class="group">{{ group }}</span><wbr />
        }
      </bdi>
    } @else {
      <bdi [attr.dir]="direction()" [class.whole-number]="length()" [style.--characters]="length()">{{ text() }}</bdi>
    }
  `,
  styles: `
    .group {
      white-space: nowrap;

      &:not(:last-of-type) {
        margin-inline-end: 0.25em;
      }
    }
  `,
})
export class ValueComponent {
  readonly text = input.required<string | number | null | undefined>();

  readonly #directionOf = injectDirection();
  protected readonly direction = computed(() => this.#directionOf(String(this.text() ?? '')));

  protected readonly groups = computed(() => {
    const text = String(this.text() ?? '');
    return isIban(text) && !/\p{Lo}/u.test(text) ? text.replace(/[^\dA-Z]/gi, '').match(/.{1,4}/g) : null;
  });

  /** A blank takes half the room of a digit. */
  protected readonly length = computed(() => {
    const text = String(this.text() ?? '');
    return NUMBER.test(text) ? (text.length + text.replaceAll(' ', '').length) / 2 : null;
  });
}
