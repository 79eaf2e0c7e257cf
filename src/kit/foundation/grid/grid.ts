/*
 * Provides a container and a row that project their content unchanged and express their inputs
 * purely as host classes.
 */
import { Component, computed, input } from '@angular/core';
import { classFor, prefixed } from '../core/class-names';

@Component({
  selector: 'zui-container',
  template: '<ng-content />',
  host: { '[class]': "isFixed() ? 'zui-container' : 'zui-container-fluid'" },
})
export class ZuiContainerComponent {
  /**
   * Left out, it is undefined and the container is fluid.
   */
  readonly isFixed = input<boolean>();
}

const vertical = prefixed('align-items-', ['stretch', 'baseline', 'end', 'center', 'start']);
const horizontal = prefixed('justify-content-', ['between', 'around', 'end', 'center', 'start']);

@Component({
  selector: 'zui-row',
  template: '<ng-content />',
  host: {
    class: 'zui-row',
    '[class]': 'classes()',
    '[class.zui-no-gutters]': 'hasGutters() === false',
    '[class.zui-no-wrap]': 'noWrap() === true',
  },
})
export class ZuiRowComponent {
  readonly alignVertical = input<string>();
  readonly alignHorizontal = input<string>();
  /**
   * Gutters go only on an explicit false; undefined keeps them.
   */
  readonly hasGutters = input<boolean>();
  readonly noWrap = input<boolean>();

  /**
   * An alignment left undefined adds no class, whereas an unknown one, null included, falls back
   * to start: alignVertical 'top' gives align-items-start.
   */
  protected readonly classes = computed(() => {
    const [alignVertical, alignHorizontal] = [this.alignVertical(), this.alignHorizontal()];
    return [
      alignVertical === undefined ? '' : classFor(vertical, alignVertical, vertical.start),
      alignHorizontal === undefined ? '' : classFor(horizontal, alignHorizontal, horizontal.start),
    ].join(' ');
  });
}
