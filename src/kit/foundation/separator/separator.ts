/*
 * Renders an element without content, whose look comes from its classes. The inputs go as signals,
 * together with the table of class names, to `classesFor`, and the result is bound to the host.
 */
import { Component, computed, input, ViewEncapsulation } from '@angular/core';
import { classesFor, type OneOf, prefixed } from '../core/class-names';

/**
 * Two colours share each class: `dark` gives the same as `primary`, and `light` the same as
 * `secondary`.
 */
const CLASSES = {
  type: { line: 'zui-separator__line', empty: 'zui-separator__empty' },
  shownColor: {
    primary: 'zui-separator--primary',
    dark: 'zui-separator--primary',
    secondary: 'zui-separator--secondary',
    light: 'zui-separator--secondary',
  },
  size: prefixed('zui-separator--size-', ['100', '200', '300']),
} as const;

/** A short or full-width rule, or a gap. */
@Component({
  selector: 'zui-separator',
  template: '',
  styleUrl: './separator.css',
  encapsulation: ViewEncapsulation.None,
  host: { class: 'zui-component zui-separator', '[class]': 'classes()' },
})
export class ZuiSeparatorComponent {
  readonly type = input<OneOf<typeof CLASSES.type>>('line');
  readonly color = input<OneOf<typeof CLASSES.shownColor>>('primary');
  readonly size = input<OneOf<typeof CLASSES.size>>('default');

  /**
   * The colour input has a default, so without this step a separator of type `empty` would pass on
   * `primary` as well.
   */
  readonly #shownColor = computed(() => (this.type() === 'empty' ? null : this.color()));
  protected readonly classes = computed(() => classesFor(CLASSES, { type: this.type, size: this.size, shownColor: this.#shownColor }));
}
