/*
 * Mounts a plain, a masked, a password and a textarea field on one shared model, and checks what
 * the model holds against what each input shows and where its caret stands. `show` builds the host
 * and hands out helpers that act as a browser would: they change the text of an input first and
 * raise the event afterwards, because an event made by a script changes no text. The later tests
 * follow words that a keyboard composes, where the model is up to date at once but the input is
 * corrected only at the end of the word.
 */
import { Component, input } from '@angular/core';
import { TestBed } from '@angular/core/testing';
import { provideObrTranslate } from '@framework/i18n/provide-translate';
import { ZUI_FORM_CONFIG, type ZuiFormConfig } from '../frame/form-config';
import { ZuiTextFieldModel } from '../model/text-models';
import { type ZuiValidator } from '../model/validator-record';
import { ZuiValidators } from '../model/validators';
import { ZuiPasswordFieldComponent } from './password-field';
import { ZuiTextFieldComponent } from './text-field';
import { ZuiTextareaFieldComponent } from './textarea-field';

@Component({
  imports: [ZuiPasswordFieldComponent, ZuiTextareaFieldComponent, ZuiTextFieldComponent],
  template: `
    <zui-text-field [model]="model()" (blurEvent)="left.push(model().value)" />
    <zui-text-field mask="99/99" replaceArabicNumbers [model]="model()" />
    <zui-password-field [model]="model()" />
    <zui-textarea-field [model]="model()" />
  `,
})
class Host {
  /**
   * Stays only if `show` gets no `validators`; otherwise a new model without this '12' takes its
   * place.
   */
  readonly model = input(new ZuiTextFieldModel({ defaultValue: '12' }));
  /**
   * Holds the model's value at the moment of each `blurEvent`, which proves that trimming comes
   * first.
   */
  readonly left: unknown[] = [];
}

function show(config: ZuiFormConfig = {}, validators?: readonly ZuiValidator[]) {
  TestBed.configureTestingModule({ providers: [provideObrTranslate(), { provide: ZUI_FORM_CONFIG, useValue: config }] });
  const fixture = TestBed.createComponent(Host);
  // An empty list counts as given, so `show({}, [])` yields an empty model without checks.
  if (validators) fixture.componentRef.setInput('model', new ZuiTextFieldModel({ validators }));
  fixture.detectChanges();
  // The names follow the order of the fields in the template of `Host`; a field added there has to
  // be added here at the same place.
  const [plain, masked, password, area]: HTMLInputElement[] = Array.from(fixture.nativeElement.querySelectorAll('input, textarea'));
  const type = (input: HTMLInputElement, text: string, caret: number) => {
    // 'end' puts the caret behind the new text, where the directive expects it when the event
    // comes.
    input.setRangeText(text, caret, caret, 'end');
    input.dispatchEvent(new InputEvent('input', { data: text }));
    fixture.detectChanges();
  };
  /** One step of a keyboard that composes a word: it puts the whole word in again. */
  const compose = (input: HTMLInputElement, word: string, start: number) => {
    // Replaces what lies between `start` and the caret, which is the word's earlier form as long
    // as the caret still stands at its end.
    input.setRangeText(word, start, input.selectionStart ?? start, 'end');
    input.dispatchEvent(new InputEvent('input', { data: word, isComposing: true }));
    fixture.detectChanges();
  };
  const endWord = (input: HTMLInputElement) => {
    input.dispatchEvent(new CompositionEvent('compositionend'));
    // Read without another change detection, so the correction has to be made while the event is
    // handled.
    return [input.value, input.selectionStart];
  };
  const { left } = fixture.componentInstance;
  return { plain, masked, password, area, type, compose, endWord, model: fixture.componentInstance.model(), left };
}

describe('zui-text-field', () => {
  it('shows what is typed into another field of the same model, and keeps its own caret', () => {
    const { plain, masked, type } = show();
    type(plain, '03', 1);
    expect([plain.value, plain.selectionStart, masked.value]).toEqual(['1032', 3, '10/32']);
    // The input holds '510/32' for a moment. Without the sign that is '51032', one digit more than
    // the mask has places, so the 2 drops out of the model as well.
    type(masked, '5', 0);
    expect([masked.value, masked.selectionStart, plain.value]).toEqual(['51/03', 1, '5103']);
    type(masked, '٩', 0);
    expect([masked.value, plain.value]).toEqual(['95/10', '9510']);
  });

  const { email, iban, latinAndArabicAlphaNumericWithSpaces, maxLength, mfa, onlyNumbers, pattern, phoneNumber } = ZuiValidators;
  // The config asks for Latin digits in every row, yet the name and the note keep theirs: the
  // config counts only where the model's `wantsLatinDigits` agrees.
  it.each<[kind: string, checks: readonly ZuiValidator[], typed: string, held: string]>([
    ['ID', [onlyNumbers, maxLength(10)], ' ١٠٢٣٤٥٦٧٨٩', '1023456789'],
    ['card number', [onlyNumbers, maxLength(16)], '4417 1234 5678.9113', '4417123456789113'],
    ['number after a word', [onlyNumbers], 'A/C 5010-0012 (SAR)', '50100012'],
    ['message with two numbers', [onlyNumbers], 'BSB 062-000 Acc 1234 5678', '062000Acc12345678'],
    ['whole IBAN for an account number', [onlyNumbers], '\u202aEG38 ٠٠19\u202c', 'EG380019'],
    ['code', [mfa], '٤Z2', '42'],
    ['phone number', [phoneNumber], '+٩٦٦ 55x', '+966 55'],
    ['PIN', [pattern(/^[0-9]/), maxLength(4)], '١٢٣٤٥', '1234'],
    ['number with a pattern of the bank', [pattern('\\d{5}')], '١٢٣٤٥', '12345'],
    ['IBAN', [iban], 'SA٠٣', 'SA03'],
    ['e-mail address', [email], ' sara@mail.com ', 'sara@mail.com'],
    ['name', [latinAndArabicAlphaNumericWithSpaces, maxLength(9)], 'شقة ٢ ', 'شقة ٢ '],
    ['note', [], 'في ٢٠٢٤', 'في ٢٠٢٤'],
  ])('the field of a %s holds what belongs there', (_kind, checks, typed, held) => {
    const { plain, type, model } = show({ replaceArabicNumbers: true }, checks);
    type(plain, typed, 0);
    expect([plain.value, model.value]).toEqual([held, held]);
  });

  it('loses the blanks around a text when it is left or submitted, but not those of a password', () => {
    const { plain, password, area, type, model, left } = show({}, []);
    const held = (field: HTMLInputElement, event: Event) => {
      model.value = '';
      // Runs the effects that carry the emptied value to the inputs, so that each round starts
      // from an empty field.
      TestBed.tick();
      type(field, ' a b ', 0);
      field.dispatchEvent(event);
      return [model.value, field.value];
    };
    const enter = new KeyboardEvent('keydown', { key: 'Enter' });
    const blur = new Event('blur');
    const [trimmed, whole] = ['a b', ' a b '].map((text) => [text, text]);
    // Enter trims only an `input`: in a textarea it begins a new line, and a password keeps its
    // blanks.
    expect([plain, area, password].map((field) => held(field, enter))).toEqual([trimmed, whole, whole]);
    expect([plain, area, password].map((field) => held(field, blur))).toEqual([trimmed, trimmed, whole]);
    // The phone shows another app meanwhile: the customer goes on typing later.
    plain.focus();
    // The input is still the active element here, so its blur counts as a change of app: nothing
    // is trimmed and no `blurEvent` comes. That is why `left` has a single entry.
    expect(held(plain, blur)).toEqual(whole);
    expect(left).toEqual(['a b']);
  });

  it('drops Arabic-Indic digits that its checks forbid, unless it is asked to replace them', () => {
    const { plain, type, model } = show({}, [onlyNumbers]);
    // Nobody asks for a replacement, so the '٢' reaches the checks as it is and goes: '13', not
    // '123'.
    type(plain, '1٢3', 0);
    expect(model.value).toBe('13');
  });

  it('has no room for more than its longest text, which keeps what stands behind the caret', () => {
    const { plain, type, model } = show({}, [onlyNumbers, maxLength(5)]);
    type(plain, '12345', 0);
    // '192345' is one too long. The excess comes off the end of what stands before the caret,
    // '19', which leaves '1' and then '2345'.
    type(plain, '9', 1);
    expect([model.value, plain.selectionStart]).toEqual(['12345', 1]);
    type(plain, 'x', 2);
    expect([model.value, plain.selectionStart]).toEqual(['12345', 2]);
    plain.setRangeText('', 1, 3);
    // '145' becomes '17 8 945', or '178945' when cleaned. One too many, so the 9 goes, and the
    // caret stands behind '178'.
    type(plain, '7 8 9', 1);
    expect([model.value, plain.selectionStart]).toEqual(['17845', 3]);
  });

  it('leaves a word alone until the keyboard has composed it', () => {
    const { plain, masked, compose, endWord, model } = show({ replaceArabicNumbers: true }, [onlyNumbers, maxLength(4)]);
    // Each step replaces the whole word. The model gets at most four Latin digits each time, while
    // the input keeps the raw word.
    const seen = ['٢٥٠', '٢٥٠٩٩', '٢٥٠٩', '٢٥٠'].map((word) => (compose(plain, word, 0), [plain.value, model.value]));
    expect(seen).toEqual([
      ['٢٥٠', '250'],
      ['٢٥٠٩٩', '2509'],
      ['٢٥٠٩', '2509'],
      ['٢٥٠', '250'],
    ]);
    expect(endWord(plain)).toEqual(['250', 3]);

    // A tap elsewhere in the text ends the word too. Of what is too long, the end of the word still goes.
    plain.setSelectionRange(1, 1);
    // Gives '2٧٧50', cleaned '27750'. The second 7 goes as the end of the word, although the caret
    // is moved behind the 0 before the word ends.
    compose(plain, '٧٧', 1);
    plain.setSelectionRange(5, 5);
    expect([model.value, endWord(plain)]).toEqual(['2750', ['2750', 4]]);
    // Some browsers tell of the word once more after its end.
    compose(plain, 'x', 4);
    endWord(plain);
    // The letter is already gone and the caret stands behind '2750'. Without its look at what
    // precedes the caret, `#dropLetter` would delete the 0.
    plain.dispatchEvent(new InputEvent('input', { data: 'x' }));
    expect([model.value, plain.value]).toEqual(['2750', '2750']);
    masked.setSelectionRange(0, 0);
    compose(masked, '12', 0);
    // '122750' fills the four places with '1227'. The caret is 2 because a sign is shown only once
    // a character follows it.
    expect([masked.value, endWord(masked)]).toEqual(['1227/50', ['12/27', 2]]);
  });

  it('shows after a composed word what a screen has written meanwhile, or what the browser adds then', () => {
    const { plain, type, compose, endWord, model } = show({}, []);
    compose(plain, ' sara ', 0);
    // Enter trims the model at once, but the input keeps its blanks until the word ends.
    plain.dispatchEvent(new KeyboardEvent('keydown', { key: 'Enter' }));
    expect([model.value, plain.value, endWord(plain)]).toEqual(['sara', ' sara ', ['sara', 4]]);
    compose(plain, 'h', 4);
    model.value = 'SARA';
    TestBed.tick();
    expect([plain.value, endWord(plain)]).toEqual(['sarah', ['SARA', 4]]);
    // What a screen takes back, such as a refused code, is gone at once.
    compose(plain, 'h', 4);
    // Unlike 'SARA' above, an empty value doesn't wait for the end of the word.
    model.value = null;
    TestBed.tick();
    expect(plain.value).toBe('');
    compose(plain, 'teh', 0);
    // Stands for a correction by the browser that raises no `input` event yet. The end of the word
    // must leave it alone, and the empty `type` below then tells the model.
    plain.value = 'the';
    endWord(plain);
    type(plain, '', 3);
    expect([model.value, plain.value]).toEqual(['the', 'the']);
  });
});
