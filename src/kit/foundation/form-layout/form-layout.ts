import { Component, computed, input, ViewEncapsulation } from '@angular/core';
import { classesFor, type OneOf } from '../core/class-names';

const CLASSES = {
  verticalAlign: { center: 'zui-form-layout--align-items--center', bottom: 'zui-form-layout--align-items--bottom' },
  layoutStyle: { noPadding: 'zui-form-layout--no-padding' },
  columns: {
    2: 'zui-form-layout--2-columns',
    3: 'zui-form-layout--3-columns',
    '3-2_1': 'zui-form-layout--3-columns zui-form-layout--3-2_1columns',
    '3-1_2': 'zui-form-layout--3-columns zui-form-layout--3-1_2columns',
  },
} as const;

/** Lays fields out in one, two or three columns. */
@Component({
  selector: 'zui-form-layout',
  template: '<ng-content />',
  styleUrl: './form-layout.css',
  encapsulation: ViewEncapsulation.None,
  host: { class: 'zui-form-layout', '[class]': 'classes()' },
})
export class ZuiFormLayoutComponent {
  readonly layoutStyle = input<OneOf<typeof CLASSES.layoutStyle>>('default');
  /** In "3-2_1" the first of every three fields takes two of three columns, in "3-1_2" the second. */
  readonly columns = input<number | OneOf<typeof CLASSES.columns>>(1);
  readonly verticalAlign = input<OneOf<typeof CLASSES.verticalAlign>>('top');

  protected readonly classes = computed(() => classesFor(CLASSES, this));
}
