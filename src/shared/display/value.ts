import { Component, computed, input } from '@angular/core';

/** An amount, an IBAN, a phone or reference number: digits, and no word in small or Arabic letters. */
const NUMBER = /^(?=.*\d)[\dA-Z +\-.,:/*•]{1,34}$/;

/**
 * A text of the bank or the customer. It runs in its own direction, so numbers and addresses read from left to right in Arabic too.
 * A number stays in one piece: where large text would make it wider than a card, it grows only as far as it fits.
 */
@Component({
  selector: 'ravo-value',
  template: '<bdi [class.whole-number]="length()" [style.--characters]="length()">{{ text() }}</bdi>',
})
export class ValueComponent {
  readonly text = input.required<string | number | null | undefined>();

  /** A blank takes half the room of a digit. */
  protected readonly length = computed(() => {
    const text = String(this.text() ?? '');
    return NUMBER.test(text) ? (text.length + text.replaceAll(' ', '').length) / 2 : null;
  });
}
