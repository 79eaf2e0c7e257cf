/*
 * Checks which presses a button reports through `execute` and which a plain click listener on its
 * element hears, depending on `disabled` and `validate`.
 */
import { provideHttpClient } from '@angular/common/http';
import { Component, signal } from '@angular/core';
import { TestBed } from '@angular/core/testing';
import { ZuiButtonComponent } from './button';

@Component({
  imports: [ZuiButtonComponent],
  template: `
    <zui-button
      buttonId="pay"
      [disabled]="disabled()"
      [validate]="validate()"
      (execute)="executed.push($event.id)"
      (click)="taps = taps + 1"
    />
  `,
})
class Screen {
  /**
   * The text 'true' is tried as well, since the button's input turns it into a boolean.
   */
  readonly disabled = signal<boolean | 'true'>(false);
  readonly validate = signal<(() => boolean) | undefined>(undefined);
  readonly executed: string[] = [];
  taps = 0;
}

it.each([
  { disabled: false, valid: undefined, executes: true, hears: true },
  { disabled: false, valid: true, executes: true, hears: true },
  { disabled: false, valid: false, executes: false, hears: true },
  { disabled: 'true', valid: true, executes: false, hears: false },
] as const)('a press counts unless disabled or refused: $disabled, $valid', async ({ disabled, valid, executes, hears }) => {
  TestBed.configureTestingModule({ providers: [provideHttpClient()] });
  const fixture = TestBed.createComponent(Screen);
  const screen = fixture.componentInstance;
  screen.disabled.set(disabled);
  // Without an answer in the table the button gets no `validate` at all, and the press must count.
  if (valid !== undefined) screen.validate.set(() => valid);
  await fixture.whenStable();
  // The caption, as a finger meets it.
  fixture.nativeElement.querySelector('#pay .zui-button__text').click();
  // A refused press is still heard as a click, but not executed; a disabled button lets neither
  // through, although the click lands on the caption within it.
  expect([screen.executed, screen.taps]).toEqual([executes ? ['pay'] : [], hears ? 1 : 0]);
});
