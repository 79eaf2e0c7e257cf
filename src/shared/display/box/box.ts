import { Component, computed, input } from '@angular/core';

type Space = 'default' | 'none' | 'horizontal' | 'vertical' | 'full';

/** Holds content that belongs together. */
@Component({
  selector: 'ravo-box',
  template: '<ng-content />',
  styleUrl: './box.css',
  host: { '[class]': 'classes()' },
})
export class BoxComponent {
  readonly type = input<'default' | 'card' | 'white' | 'flat'>('default');
  readonly padding = input<Space>('default');
  readonly margin = input<Space>('default');

  protected readonly classes = computed(() => `type-${this.type()} padding-${this.padding()} margin-${this.margin()}`);
}
