import { NgTemplateOutlet } from '@angular/common';
import { afterNextRender, Component, computed, contentChild, input, signal, type TemplateRef, ViewEncapsulation } from '@angular/core';

/** Outer diameters in rem. */
const sizes: Readonly<Record<string, number>> = { s: 5.5, m: 10.5, l: 16 };

/** A ring that fills clockwise from the top, in Arabic the other way round. */
@Component({
  selector: 'zui-progress-circle',
  imports: [NgTemplateOutlet],
  template: `
    <div class="zui-progress-circle__container" [style.inline-size.rem]="diameter()" [style.block-size.rem]="diameter()">
      @if (text(); as template) {
        <div class="zui-progress-circle__text-container"><ng-container [ngTemplateOutlet]="template" /></div>
      }
      <svg viewBox="0 0 100 100" [attr.stroke-width]="stroke()" aria-hidden="true">
        <circle class="zui-progress-circle__background" cx="50%" cy="50%" [attr.r]="radius()" />
        <circle
          class="zui-progress-circle__progress"
          [class.zui-progress-circle__progress--moves]="isShown()"
          cx="50%"
          cy="50%"
          [attr.r]="radius()"
          [style.stroke-dasharray]="length()"
          [style.stroke-dashoffset]="length() * (1 - progress() / 100)"
        />
      </svg>
    </div>
  `,
  styleUrl: './progress-circle.css',
  encapsulation: ViewEncapsulation.None,
  host: {
    class: 'zui-component zui-progress-circle',
    '[class]': "isNamedSize() ? 'zui-progress-circle--size-' + size() : ''",
    '[class.zui-progress-circle--secondary]': "type() === 'secondary'",
  },
})
export class ZuiProgressCircleComponent {
  readonly type = input<string>('default');
  /** "s", "m", "l" or the diameter in rem. */
  readonly size = input<string | number>('s');
  readonly circleStrokeWidth = input(0.5);
  /** Per cent. */
  readonly progress = input(0, { transform: (value: unknown) => Math.min(Math.max(Number(value) || 0, 0), 100) });

  protected readonly text = contentChild<TemplateRef<unknown>>('zuiProgressCircleText');
  /** Only later values sweep to their place. */
  protected readonly isShown = signal(false);
  protected readonly isNamedSize = computed(() => this.size() in sizes);
  protected readonly diameter = computed(() => sizes[this.size()] ?? Number(this.size()));
  /** In hundredths of the diameter: Chromium mismeasures a circle of only a few units. */
  protected readonly stroke = computed(() => (100 * this.circleStrokeWidth()) / this.diameter());
  protected readonly radius = computed(() => Math.max(50 - this.stroke(), 0));
  protected readonly length = computed(() => 2 * Math.PI * this.radius());

  constructor() {
    afterNextRender(() => this.isShown.set(true));
  }
}
