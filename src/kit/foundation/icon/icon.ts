import { Component, effect, ElementRef, inject, input, ViewEncapsulation } from '@angular/core';
import { ZuiIconRegistry } from './icon-registry';

@Component({
  selector: 'zui-icon',
  template: '',
  styleUrl: './icon.css',
  encapsulation: ViewEncapsulation.None,
  host: {
    class: 'zui-component zui-icon',
    '[class]': "icon() ? 'zui-icon-' + icon() : ''",
    '[class.filled]': '!!fillBg()',
    '[style.background]': 'fillBg()',
  },
})
export class ZuiIconComponent {
  readonly icon = input<string | null>();
  /** Ground of a circle around the icon, such as a token's `var(--zui-brand-color-primary-1)`. */
  readonly fillBg = input<string | null>();

  constructor() {
    const registry = inject(ZuiIconRegistry);
    const host = inject<ElementRef<HTMLElement>>(ElementRef).nativeElement;
    effect((onCleanup) => {
      const icon = this.icon();
      if (!icon) return host.replaceChildren();
      const drawings = registry.getSvgIcon(icon).subscribe({
        next: (svg) => {
          // Some browsers apply a cloned `<style>` only after its text has changed.
          svg.querySelectorAll('style').forEach((style) => (style.textContent += ' '));
          host.replaceChildren(svg);
        },
        // What was shown stays; the next use tries again.
        error: ({ message }: Error) => console.debug(message),
      });
      onCleanup(() => drawings.unsubscribe());
    });
  }
}
