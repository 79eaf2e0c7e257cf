/*
 * Tests the field for PIN codes inside a small host screen, with events like those of a keyboard
 * or a finger. `show` renders the field and returns helpers that act on the focused box and
 * redraw, so tests depend on where the focus is. They compare three things that must agree: what
 * the boxes show, where the focus stands and what the model holds. The host also collects the
 * completed codes.
 */
import { Component, signal } from '@angular/core';
import { TestBed } from '@angular/core/testing';
import { provideObrTranslate } from '@framework/i18n/provide-translate';
import { ZuiPinCodeModel } from '../model/pin-code-models';
import { ZuiPinCodeFieldComponent } from './pin-code-field';

@Component({
  imports: [ZuiPinCodeFieldComponent],
  template: '<zui-pin-code-field [model]="model()" (pinCodeComplete)="complete.push($event)" />',
})
class Screen {
  readonly model = signal(new ZuiPinCodeModel());
  readonly complete: string[] = [];
}

/**
 * The model is replaced before the first `detectChanges`, so the field never renders the screen's
 * default one.
 */
function show(params?: ConstructorParameters<typeof ZuiPinCodeModel>[0]) {
  const fixture = TestBed.createComponent(Screen);
  const screen = fixture.componentInstance;
  screen.model.set(new ZuiPinCodeModel(params));
  fixture.detectChanges();
  // An element takes the focus only while it is in the document.
  document.body.append(fixture.nativeElement);
  const boxes = () => [...(fixture.nativeElement as HTMLElement).querySelectorAll<HTMLInputElement>('.zui-pin-code__input')];
  // Gives -1 when the focus is in none of the boxes.
  const focused = () => boxes().indexOf(document.activeElement as HTMLInputElement);
  const fire = (event: Event) => {
    document.activeElement!.dispatchEvent(event);
    fixture.detectChanges();
  };
  const press = (key: string) => fire(new KeyboardEvent('keydown', { key, bubbles: true }));
  /** As a keypad does; a phone may hide which key it was. */
  const type = (data: string, key = data) => {
    // Key down, then the text, then `input`, then key up. The field handles these separately, so
    // the order matters.
    press(key);
    (document.activeElement as HTMLInputElement).value = data;
    fire(new InputEvent('input', { data, bubbles: true }));
    fire(new KeyboardEvent('keyup', { key, bubbles: true }));
  };
  // A dispatched mousedown does not move the focus by itself. Where the focus moves after a tap,
  // the field has done it.
  const tap = (i: number) => {
    boxes()[i].dispatchEvent(new MouseEvent('mousedown', { bubbles: true }));
    fixture.detectChanges();
  };
  // One character for each box: its digit, `_` for an empty box that is open and `x` for an empty
  // one that is disabled. '12_x' means two digits, the third box waiting and the fourth locked.
  const shown = () =>
    boxes()
      .map(({ value, disabled }) => value || (disabled ? 'x' : '_'))
      .join('');
  return { boxes, focused, press, type, tap, shown, fire, fixture, model: screen.model(), complete: screen.complete };
}

const nextTurn = () => new Promise((resolve) => setTimeout(resolve));

describe('zui-pin-code-field', () => {
  beforeEach(() => TestBed.configureTestingModule({ providers: [provideObrTranslate()] }));

  it('takes Latin, Arabic and Persian digits, box by box, and says when the code is complete', () => {
    const { tap, type, shown, focused, model, complete } = show();
    expect(shown()).toBe('_xxx');
    tap(0);
    // Each entry is the state after one input, with the earlier ones still in place. The letter
    // and the two digits at once change nothing, and the Arabic digit is stored as a Latin 2.
    const seen = ['1', 'x', '٢', '34', '3'].map((data) => (type(data), [shown(), focused(), model.value]));
    expect(seen).toEqual([
      ['1_xx', 1, '1'],
      ['1_xx', 1, '1'],
      ['12_x', 2, '12'],
      ['12_x', 2, '12'],
      ['123_', 3, '123'],
    ]);
    expect(complete).toEqual([]);
    type('۴');
    // The fourth digit reports the code and takes the focus out of the boxes.
    expect([shown(), focused(), model.value, complete]).toEqual(['1234', -1, '1234', ['1234']]);
    // A tap on the third box of a full code drops the digits from there on, and the model is cut
    // to '12' as well.
    tap(2);
    expect([shown(), focused(), model.value]).toEqual(['12_x', 2, '12']);
  });

  it('walks back by Backspace, also where the phone hides the key', () => {
    const { tap, type, press, fire, shown, focused, model } = show();
    tap(0);
    for (const digit of '123') type(digit, 'Unidentified');
    expect([shown(), focused()]).toEqual(['123_', 3]);
    // The focused fourth box is empty, so Backspace removes the 3 from the box before it and goes
    // there.
    press('Backspace');
    expect([shown(), focused()]).toEqual(['12_x', 2]);
    // Key down and key up with no `input` between them: in an empty box that is taken for
    // Backspace, though the key has no name.
    press('Unidentified');
    fire(new KeyboardEvent('keyup', { key: 'Unidentified', bubbles: true }));
    expect([shown(), focused(), model.value]).toEqual(['1_xx', 1, '1']);
  });

  it('forgets a digit that is deleted before the page is drawn again', () => {
    const { boxes, tap, type, press, model } = show();
    tap(0);
    type('1');
    // Written and dispatched by hand because `type` would redraw. Backspace thus arrives while the
    // view still lags behind the model.
    boxes()[1].value = '2';
    boxes()[1].dispatchEvent(new InputEvent('input', { data: '2', bubbles: true }));
    press('Backspace');
    expect([boxes()[1].value, model.value]).toEqual(['', '1']);
  });

  it('is filled and emptied by a screen, silently, but not by a code from before', () => {
    // The '9999' in the model is not shown at the start, nor once the errors are shown.
    const { shown, model, complete, fixture } = show({ defaultValue: '9999' });
    const write = (value: string) => {
      model.value = value;
      fixture.detectChanges();
      return shown();
    };
    model.showErrorsInView();
    fixture.detectChanges();
    expect(shown()).toBe('_xxx');
    // A complete code fills the boxes. The partial '12' leaves them as they are, and the last
    // write clears them.
    expect(['1234', '12', ''].map(write)).toEqual(['1234', '1234', '_xxx']);
    // Only a code that is typed gets reported; those set by the screen are not.
    expect(complete).toEqual([]);
    model.pinCodeLength = 6;
    fixture.detectChanges();
    expect(shown()).toBe('_xxxxx');
  });

  it('begins anew when the focus comes from outside, and takes nothing while it is disabled', async () => {
    const { tap, type, boxes, shown, model, fixture } = show();
    tap(0);
    type('1');
    type('2');
    await nextTurn();
    // Leaves the field altogether. The turns of the event loop before and after let the field
    // finish its own handling of the focus before `touched` is read.
    boxes()[2].blur();
    await nextTurn();
    expect(model.touched).toBe(true);
    // The third box is focused from outside, yet the field clears both digits and moves the focus
    // to the first.
    boxes()[2].focus();
    fixture.detectChanges();
    expect([shown(), boxes().indexOf(document.activeElement as HTMLInputElement)]).toEqual(['_xxx', 0]);
    model.disabled = true;
    fixture.detectChanges();
    expect(shown()).toBe('xxxx');
  });
});
