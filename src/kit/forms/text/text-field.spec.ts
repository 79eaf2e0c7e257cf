import { Component, input } from '@angular/core';
import { TestBed } from '@angular/core/testing';
import { provideObrTranslate } from '@framework/i18n/provide-translate';
import { ZUI_FORM_CONFIG, type ZuiFormConfig } from '../frame/form-config';
import { ZuiTextFieldModel } from '../model/text-models';
import { type ZuiValidator } from '../model/validator-record';
import { ZuiValidators } from '../model/validators';
import { ZuiTextFieldComponent } from './text-field';

@Component({
  imports: [ZuiTextFieldComponent],
  template: '<zui-text-field [model]="model()" /><zui-text-field mask="99/99" replaceArabicNumbers [model]="model()" />',
})
class Host {
  readonly model = input(new ZuiTextFieldModel({ defaultValue: '12' }));
}

function show(config: ZuiFormConfig = {}, validators?: readonly ZuiValidator[]) {
  TestBed.configureTestingModule({ providers: [provideObrTranslate(), { provide: ZUI_FORM_CONFIG, useValue: config }] });
  const fixture = TestBed.createComponent(Host);
  if (validators) fixture.componentRef.setInput('model', new ZuiTextFieldModel({ validators }));
  fixture.detectChanges();
  const [plain, masked]: HTMLInputElement[] = Array.from(fixture.nativeElement.querySelectorAll('input'));
  const type = (input: HTMLInputElement, text: string, caret: number) => {
    input.setRangeText(text, caret, caret, 'end');
    input.dispatchEvent(new Event('input'));
    fixture.detectChanges();
  };
  return { plain, masked, type, model: fixture.componentInstance.model() };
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
    plain.setRangeText('', 1, 3);
    type(plain, '7 8 9', 1);
    expect([model.value, plain.selectionStart]).toEqual(['17845', 3]);
  });
});
