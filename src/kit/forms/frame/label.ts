/*
 * Draws a label for an element that stands elsewhere, tied to it by id, and draws nothing while
 * the text is empty or missing.
 */
import { booleanAttribute, Component, input, ViewEncapsulation } from '@angular/core';

/** The label of a field without the frame. */
@Component({
  selector: 'zui-label',
  template: `
    @if (label()) {
      <label class="label-field" [class.is-disabled]="isDisabled()" [class.is-required]="isRequired()" [attr.for]="id()">{{
        label()
      }}</label>
    }
  `,
  styleUrl: './label.css',
  encapsulation: ViewEncapsulation.None,
  host: { '[attr.id]': 'null' },
})
export class ZuiLabelComponent {
  readonly label = input<string | null>();
  /** Of the element that it names. */
  readonly id = input<string | null>();
  /**
   * This and isDisabled only set a class on the label; the named element stays as it is.
   */
  readonly isRequired = input(false, { transform: booleanAttribute });
  readonly isDisabled = input(false, { transform: booleanAttribute });
}
