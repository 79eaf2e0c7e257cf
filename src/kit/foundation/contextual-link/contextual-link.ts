/*
 * Shows an optional icon and an optional text, and turns the inputs into modifier classes on the
 * host. The press directive sits on the same host and brings the role, the keyboard handling and
 * the disabled state, which the component reads back for its own class.
 */
import { Component, computed, inject, input, ViewEncapsulation } from '@angular/core';
import { classesFor, classFor, type OneOf, prefixed } from '../core/class-names';
import { ZuiPressDirective } from '../core/press';
import { ZuiIconComponent } from '../icon/icon';

/**
 * The keys must equal the names of inputs, because classesFor calls the input of the same name for
 * each table.
 */
const CLASSES = {
  tonality: prefixed('zui-contextual-link--', ['light', 'dark']),
  type: prefixed('zui-contextual-link--', ['quicklink', 'noIcon', 'fill']),
} as const;
const POSITIONS = prefixed('zui-contextual-link--', ['start', 'end', 'top', 'bottom']);

/** An icon with a short text. Screens listen to taps on the element. */
@Component({
  selector: 'zui-contextual-link',
  imports: [ZuiIconComponent],
  hostDirectives: [{ directive: ZuiPressDirective, inputs: ['zuiPressDisabled: disabled'] }],
  template: `
    @if (icon()) {
      <zui-icon class="zui-contextual-link__icon" [icon]="icon()" />
    }
    @if (text()) {
      <span class="zui-contextual-link__text">{{ text() }}</span>
    }
  `,
  styleUrl: './contextual-link.css',
  encapsulation: ViewEncapsulation.None,
  host: {
    class: 'zui-component zui-contextual-link',
    '[class]': 'classes()',
    '[class.zui-contextual-link--disabled]': 'disabled()',
  },
})
export class ZuiContextualLinkComponent {
  readonly icon = input<string | null>();
  readonly text = input<string | null>();
  readonly tonality = input<OneOf<typeof CLASSES.tonality>>('light');
  /**
   * 'default' is in no table and so adds no class.
   */
  readonly type = input<OneOf<typeof CLASSES.type>>('default');
  /** Where the icon stands. */
  readonly position = input<OneOf<typeof POSITIONS>>('start');

  protected readonly disabled = inject(ZuiPressDirective).disabled;
  /**
   * Position is looked up apart from CLASSES because it needs a fallback: 'left' still gives
   * zui-contextual-link--start, while an unknown tonality gives nothing.
   */
  protected readonly classes = computed(() => `${classFor(POSITIONS, this.position(), POSITIONS.start)} ${classesFor(CLASSES, this)}`);
}
