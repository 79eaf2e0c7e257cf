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
  readonly model = input(new ZuiTextFieldModel({ defaultValue: '12' }));
  readonly left: unknown[] = [];
}

function show(config: ZuiFormConfig = {}, validators?: readonly ZuiValidator[]) {
  TestBed.configureTestingModule({ providers: [provideObrTranslate(), { provide: ZUI_FORM_CONFIG, useValue: config }] });
  const fixture = TestBed.createComponent(Host);
  if (validators) fixture.componentRef.setInput('model', new ZuiTextFieldModel({ validators }));
  fixture.detectChanges();
  const [plain, masked, password, area]: HTMLInputElement[] = Array.from(fixture.nativeElement.querySelectorAll('input, textarea'));
  const type = (input: HTMLInputElement, text: string, caret: number) => {
    input.setRangeText(text, caret, caret, 'end');
    input.dispatchEvent(new InputEvent('input', { data: text }));
    fixture.detectChanges();
  };
  return { plain, masked, password, area, type, model: fixture.componentInstance.model(), left: fixture.componentInstance.left };
}

describe('zui-text-field', () => {
  it('shows what is typed into another field of the same model, and keeps its own caret', () => {
    const { plain, masked, type } = show();
    type(plain, '03', 1);
    expect([plain.value, plain.selectionStart, masked.value]).toEqual(['1032', 3, '10/32']);
    type(masked, '5', 0);
    expect([masked.value, masked.selectionStart, plain.value]).toEqual(['51/03', 1, '5103']);
    type(masked, '٩', 0);
    expect([masked.value, plain.value]).toEqual(['95/10', '9510']);
  });

  const { email, iban, latinAndArabicAlphaNumericWithSpaces, maxLength, mfa, onlyNumbers, pattern, phoneNumber } = ZuiValidators;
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
      TestBed.tick();
      type(field, ' a b ', 0);
      field.dispatchEvent(event);
      return [model.value, field.value];
    };
    const enter = new KeyboardEvent('keydown', { key: 'Enter' });
    const blur = new Event('blur');
    const [trimmed, whole] = ['a b', ' a b '].map((text) => [text, text]);
    expect([plain, area, password].map((field) => held(field, enter))).toEqual([trimmed, whole, whole]);
    expect([plain, area, password].map((field) => held(field, blur))).toEqual([trimmed, trimmed, whole]);
    expect(left).toEqual(['a b']);
    // The phone shows another app meanwhile: the customer goes on typing later.
    plain.focus();
    expect(held(plain, blur)).toEqual(whole);
  });

  it('drops Arabic-Indic digits that its checks forbid, unless it is asked to replace them', () => {
    const { plain, type, model } = show({}, [onlyNumbers]);
    type(plain, '1٢3', 0);
    expect(model.value).toBe('13');
  });

  it('has no room for more than its longest text, which keeps what stands behind the caret', () => {
    const { plain, type, model } = show({}, [onlyNumbers, maxLength(5)]);
    type(plain, '12345', 0);
    type(plain, '9', 1);
    expect([model.value, plain.selectionStart]).toEqual(['12345', 1]);
    type(plain, 'x', 2);
    expect([model.value, plain.selectionStart]).toEqual(['12345', 2]);
    plain.setRangeText('', 1, 3);
    type(plain, '7 8 9', 1);
    expect([model.value, plain.selectionStart]).toEqual(['17845', 3]);
  });
});
