import { booleanAttribute, Directive, ElementRef, HostAttributeToken, inject, input } from '@angular/core';

/** Stops taps on the element and on all it holds, before any listener hears them, as long as it is disabled. */
export function stopTapsWhile(disabled: () => boolean): void {
  const element = inject<ElementRef<HTMLElement>>(ElementRef).nativeElement;
  element.addEventListener(
    'click',
    (event) => {
      if (!disabled()) return;
      event.preventDefault();
      event.stopImmediatePropagation();
    },
    { capture: true },
  );
}

/**
 * Makes whatever listens to taps work by keyboard and for a screen reader: `<zui-icon zuiPress aria-label="…" (click)="…">`.
 * With `[zuiPress]="false"` the element is not pressable.
 */
@Directive({
  selector: '[zuiPress]',
  host: {
    class: 'zui-press',
    '[attr.role]': 'zuiPress() ? role : null',
    '[attr.tabindex]': 'zuiPress() && !disabled() ? 0 : null',
    '[attr.aria-disabled]': 'disabled() || null',
    '(keydown.enter)': 'press($event)',
    '(keydown.space)': 'press($event)',
  },
})
export class ZuiPressDirective {
  readonly zuiPress = input(true, { transform: booleanAttribute });
  readonly disabled = input(false, { alias: 'zuiPressDisabled', transform: booleanAttribute });

  protected readonly role = inject(new HostAttributeToken('role'), { optional: true }) ?? 'button';

  constructor() {
    stopTapsWhile(this.disabled);
  }

  protected press(event: Event): void {
    // Keys of a field or button inside it are meant for that one.
    if (!this.zuiPress() || event.target !== event.currentTarget) return;
    event.preventDefault();
    (event.target as HTMLElement).click();
  }
}
