/*
 * Draws one checkbox from a model that the base class holds. The host classes for checked,
 * disabled and error are read from that model and from members of the base class, so the tick
 * itself isn't stored here. The inputs declared here deal with look and naming: type and typeStyle
 * feed the class names, while the icons and the id of the labelling element are there for the
 * template.
 */
import { NgTemplateOutlet } from '@angular/common';
import { Component, computed, contentChild, input, TemplateRef, ViewEncapsulation } from '@angular/core';
import { ReactiveFormsModule } from '@angular/forms';
import { classesFor, prefixed } from '@kit/foundation/core/class-names';
import { ZuiIconComponent } from '@kit/foundation/icon/icon';
import { ZuiErrorComponent } from '../frame/error';
import { ZuiItemBaseComponent } from '../frame/field-base';
import { type ZuiCheckboxModel } from '../model/checkbox-model';

const CLASSES = {
  type: prefixed('zui-checkbox--', ['slide']),
  typeStyle: prefixed('zui-checkbox--', ['primary', 'secondary']),
};

/** A box to tick, or a switch. */
@Component({
  selector: 'zui-checkbox-field',
  imports: [NgTemplateOutlet, ReactiveFormsModule, ZuiErrorComponent, ZuiIconComponent],
  templateUrl: './checkbox-field.html',
  styleUrl: './checkbox-field.css',
  encapsulation: ViewEncapsulation.None,
  host: {
    class: 'zui-component zui-checkbox',
    '[class]': 'classes()',
    '[class.zui-checkbox--checked]': 'model().value',
    '[class.zui-checkbox--disabled]': 'isDisabled()',
    '[class.zui-checkbox--hasError]': 'hasError()',
  },
})
export class ZuiCheckboxFieldComponent extends ZuiItemBaseComponent<ZuiCheckboxModel> {
  readonly type = input<'default' | 'slide'>('default');
  readonly typeStyle = input<'primary' | 'secondary'>('primary');
  readonly icon = input('check');
  readonly sliderIcon = input<string | null>();
  /** The id of the element that names a box without a label. */
  readonly labelledBy = input<string | null>();

  /** Follows the label, such as a link. A tap on it ticks nothing. */
  protected readonly after = contentChild('after', { read: TemplateRef });
  protected readonly isSlide = computed(() => this.type() === 'slide');
  /**
   * The component itself is passed, and the keys of CLASSES are the names of its inputs, so an
   * input and its key must be renamed together.
   */
  protected readonly classes = computed(() => classesFor(CLASSES, this));
}
