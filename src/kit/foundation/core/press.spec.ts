/*
 * Checks through a host component that Enter, space and a tap each raise one click, and that a
 * disabled element raises none.
 */
import { Component, CUSTOM_ELEMENTS_SCHEMA, signal } from '@angular/core';
import { TestBed } from '@angular/core/testing';
import { ZuiPressDirective } from './press';

@Component({
  imports: [ZuiPressDirective],
  schemas: [CUSTOM_ELEMENTS_SCHEMA],
  template: '<x-row zuiPress [zuiPressDisabled]="disabled()" (click)="presses = presses + 1"><input /></x-row>',
})
class Screen {
  readonly disabled = signal(false);
  presses = 0;
}

it('presses by key as by tap, unless disabled or meant for a field inside', async () => {
  const fixture = TestBed.createComponent(Screen);
  const screen = fixture.componentInstance;
  await fixture.whenStable();
  // The selector is itself a check: it finds nothing unless the directive has set both role and
  // tabindex.
  const element: HTMLElement = fixture.nativeElement.querySelector('[role=button][tabindex="0"]');
  const press = (target: Element, key: string) => target.dispatchEvent(new KeyboardEvent('keydown', { key, bubbles: true }));

  press(element, 'Enter');
  press(element, ' ');
  element.click();
  expect(screen.presses).toBe(3);
  // This keydown bubbles up from the input, so target and currentTarget differ on the row and the
  // count stays at 3.
  press(element.firstElementChild!, ' ');
  expect(screen.presses).toBe(3);

  screen.disabled.set(true);
  // The signal reaches the directive's input only through change detection, so the presses must
  // wait for it.
  await fixture.whenStable();
  press(element, 'Enter');
  element.click();
  expect(screen.presses).toBe(3);
  expect(element.hasAttribute('tabindex')).toBe(false);
});
