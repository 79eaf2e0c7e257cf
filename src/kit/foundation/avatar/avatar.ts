/*
 * Shows a picture if there is a source for one, else the initials, else an empty circle. The
 * choice rests on whether a source is given, not on whether it loads: a broken address doesn't
 * bring the initials back.
 */
import { Component, computed, input, ViewEncapsulation } from '@angular/core';
import { classFor, classesFor, type OneOf, prefixed } from '../core/class-names';
import { ZuiTextComponent } from '../text/text';

const CLASSES = { size: prefixed('zui-avatar-size-', ['xxxs', 'xxs', 'xs', 's', 'm', 'l']) } as const;
/**
 * Kept apart from CLASSES because these classes go on the text of the initials, not on the host.
 */
const TEXT = prefixed('zui-avatar__text--', ['primary', 'secondary']);

/** The customer's picture, or else the initials, in a circle. */
@Component({
  selector: 'zui-avatar',
  imports: [ZuiTextComponent],
  template: `
    @if (source(); as source) {
      <img class="zui-avatar__image" alt="" role="presentation" [src]="source" />
    } @else if (initials()) {
      <zui-text type="line" fontSize="xxxl" [class]="textClass()">{{ initials() }}</zui-text>
    }
  `,
  styleUrl: './avatar.css',
  encapsulation: ViewEncapsulation.None,
  host: { class: 'zui-component zui-avatar', '[class]': 'classes()' },
})
export class ZuiAvatarComponent {
  readonly src = input<string | null>();
  /** The bytes of a picture, used without `src`. */
  readonly base64Image = input<string | null>();
  readonly initials = input<string | null>();
  readonly type = input<OneOf<typeof TEXT>>('primary');
  readonly size = input<OneOf<typeof CLASSES.size>>('default');

  /**
   * A null or empty `src` falls through to the bytes, and without these the result is an empty
   * text, which the template takes as no picture.
   */
  protected readonly source = computed(() => this.src() || (this.base64Image() ? `data:image/*;base64,${this.base64Image()}` : ''));
  protected readonly textClass = computed(() => classFor(TEXT, this.type()));
  protected readonly classes = computed(() => classesFor(CLASSES, this));
}
