/*
 * Frames a template that the screen projects, and turns size and disabled state into classes on
 * the host element.
 */
import { NgTemplateOutlet } from '@angular/common';
import { booleanAttribute, Component, computed, contentChild, input, type TemplateRef, ViewEncapsulation } from '@angular/core';
import { classesFor, type OneOf, prefixed } from '../core/class-names';

/**
 * The key equals the name of the input, as `classesFor` gets this table together with the
 * component itself.
 */
const CLASSES = { size: prefixed('zui-account-card--', ['xl', 'l', 'm', 's']) } as const;

/** The frame in which screens lay out the face of an account or card: a template named `frontAccountCardTemplate`. */
@Component({
  selector: 'zui-account-card',
  imports: [NgTemplateOutlet],
  templateUrl: './account-card.html',
  styleUrl: './account-card.css',
  encapsulation: ViewEncapsulation.None,
  host: {
    class: 'zui-component zui-account-card',
    '[class]': 'classes()',
    '[class.zui-account-card--disabled]': 'disabled()',
  },
})
export class ZuiAccountCardComponent {
  /**
   * The default is none of the four sizes listed in the table above.
   */
  readonly size = input<OneOf<typeof CLASSES.size>>('default');
  readonly disabled = input(false, { transform: booleanAttribute });
  readonly backgroundImage = input<string | null>();

  /**
   * Stays undefined as long as no template of that name is projected.
   */
  protected readonly front = contentChild<TemplateRef<unknown>>('frontAccountCardTemplate');
  protected readonly classes = computed(() => classesFor(CLASSES, this));
}
