import { Component, signal } from '@angular/core';
import { TestBed } from '@angular/core/testing';
import { CodeLanguageService } from '@framework/i18n/language';
import { provideObrTranslate } from '@framework/i18n/provide-translate';
import { ZuiNumberModel } from '../model/number-models';
import { ZuiNumberFieldComponent } from './number-field';

const model = signal(new ZuiNumberModel());

@Component({
  imports: [ZuiNumberFieldComponent],
  template: `
    <zui-number-field
      thousandSeparator
      [model]="model()"
      [strictInput]="isStrict()"
      (focusEvent)="entered = entered + 1"
      (blurEvent)="onBlur.push(model().value)"
    />
  `,
})
class Host {
  readonly model = model;
  readonly isStrict = signal(false);
  entered = 0;
  readonly onBlur: unknown[] = [];
}

function show(params: ConstructorParameters<typeof ZuiNumberModel>[0], isStrict = false) {
  model.set(new ZuiNumberModel(params));
  const fixture = TestBed.createComponent(Host);
  fixture.componentInstance.isStrict.set(isStrict);
  fixture.detectChanges();
  const input: HTMLInputElement = fixture.nativeElement.querySelector('input');
  const fire = (type: string) => {
    input.dispatchEvent(new Event(type));
    fixture.detectChanges();
  };
  /** Types at the caret as a keypad does. */
  const type = (keys: string) => {
    for (const key of keys) {
      const caret = input.selectionStart ?? 0;
      input.setRangeText(key, caret, input.selectionEnd ?? caret, 'end');
      fire('input');
    }
  };
  /** As a keyboard does that composes a word: each step puts the whole word in again. */
  const compose = (word: string) => {
    const start = input.selectionStart ?? 0;
    for (let i = 1; i <= word.length; i++) {
      input.setRangeText(word.slice(0, i), start, input.selectionStart ?? start, 'end');
      input.dispatchEvent(new InputEvent('input', { isComposing: true }));
      fixture.detectChanges();
    }
  };
  return { input, fire, type, compose, model: model(), screen: fixture.componentInstance };
}

describe('zui-number-field', () => {
  beforeEach(() => TestBed.configureTestingModule({ providers: [provideObrTranslate()] }));

  it('shows a plain number while it is edited and a formatted one else', () => {
    const { input, fire, type, model } = show({ decimals: 2, currency: 'SAR', defaultValue: 5000.5 });
    expect(input.value).toBe('SAR 5,000.50');
    fire('focus');
    expect(input.value).toBe('5000.50');
    input.setSelectionRange(1, 1);
    type('1');
    expect([input.value, input.selectionStart, model.control.value, model.value]).toEqual(['51000.50', 2, '51000.50', 51000.5]);
    fire('blur');
    expect([input.value, model.control.value, model.touched]).toEqual(['SAR 51,000.50', '51000.50', true]);
    TestBed.inject(CodeLanguageService).currentLanguageCode = 'ar';
    TestBed.tick();
    expect(input.value).toBe('51,000.50 SAR');
  });

  it('tells the screen that it was left once the model holds the amount shown', () => {
    const { fire, screen } = show({ decimals: 2, defaultValue: 12.349 });
    fire('focus');
    fire('blur');
    expect(screen.onBlur).toEqual([12.34]);
  });

  it('isn’t left while another app is in front', () => {
    const { input, fire, type, model, screen } = show({ decimals: 2 });
    input.focus();
    type('15');
    // The browser says so of the element that keeps the focus.
    fire('blur');
    fire('focus');
    type('00');
    expect([input.value, model.touched, screen.onBlur, screen.entered]).toEqual(['1500', false, [], 1]);
    input.blur();
    TestBed.tick();
    expect([input.value, screen.onBlur]).toEqual(['1,500.00', [1500]]);
  });

  it.each([
    ['٢٥٠', 2, '250', 250],
    ['1,500.257', 2, '1500.25', 1500.25],
    ['٨٫٧٥', 0, '8', 8],
  ])('leaves %s alone while the keyboard composes it, with %i decimals', (word, decimals, text, amount) => {
    const { input, fire, compose, model } = show({ decimals });
    fire('focus');
    compose(word);
    expect([input.value, model.value]).toEqual([word, amount]);
    fire('compositionend');
    expect([input.value, input.selectionStart, model.value]).toEqual([text, text.length, amount]);
  });

  it('is replaced as a whole by who enters it with the Tab key', () => {
    const { input, fire, type, model } = show({ decimals: 2, defaultValue: 5000.5 });
    input.select();
    fire('focus');
    type('7');
    expect(model.value).toBe(7);
  });

  it('keeps unfinished text on screen and out of the model', () => {
    const { input, fire, type, model } = show({ decimals: 2 });
    fire('focus');
    const seen = [...'-7.x5'].map((key) => (type(key), [input.value, model.control.value]));
    expect(seen).toEqual([
      ['-', ''],
      ['-7', '-7'],
      ['-7.', '-7'],
      ['-7.', '-7'],
      ['-7.5', '-7.5'],
    ]);
    model.value = 3;
    TestBed.tick();
    expect(input.value).toBe('3.00');
  });

  it('takes a typed comma for the decimal separator, unless it groups what stands there already', () => {
    const { input, fire, type, model } = show({ decimals: 2 });
    fire('focus');
    type('1,500');
    expect([input.value, model.value]).toEqual(['1.50', 1.5]);
    input.value = '1250';
    fire('input');
    input.setSelectionRange(1, 1);
    type(',');
    expect([input.value, input.selectionStart, model.value]).toEqual(['1250', 1, 1250]);
  });

  it('without decimals drops the digits after a separator until something is deleted', () => {
    const { input, fire, type, model } = show({});
    fire('focus');
    type('8.75');
    expect([input.value, model.value]).toEqual(['8', 8]);
    input.value = '';
    fire('input');
    type('95');
    expect(model.value).toBe(95);
    input.setSelectionRange(1, 1);
    type('.');
    expect([input.value, input.selectionStart, model.value]).toEqual(['95', 1, 95]);
    input.setSelectionRange(2, 2);
    type('.');
    input.value = '1250';
    fire('input');
    input.setSelectionRange(1, 1);
    type(',5');
    expect(model.value).toBe(1250);
    input.value = '150';
    fire('input');
    expect(model.value).toBe(150);
  });

  it('refuses to leave the limits where it is strict', () => {
    const { input, fire, type, model } = show({ maxNumber: 1000, defaultValue: 100 }, true);
    fire('focus');
    input.setSelectionRange(3, 3);
    type('5');
    expect([input.value, model.value]).toEqual(['100', 100]);
    model.value = 5000;
    TestBed.tick();
    input.value = '4000';
    fire('input');
    expect(model.value).toBe(4000);
  });
});
