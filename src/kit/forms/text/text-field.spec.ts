import { Component } from '@angular/core';
import { TestBed } from '@angular/core/testing';
import { provideObrTranslate } from '@framework/i18n/provide-translate';
import { ZuiTextFieldModel } from '../model/text-models';
import { ZuiTextFieldComponent } from './text-field';

@Component({
  imports: [ZuiTextFieldComponent],
  template: '<zui-text-field [model]="model" /><zui-text-field mask="99/99" replaceArabicNumbers [model]="model" />',
})
class Host {
  readonly model = new ZuiTextFieldModel({ defaultValue: '12' });
}

describe('zui-text-field', () => {
  it('shows what is typed into another field of the same model, and keeps its own caret', () => {
    TestBed.configureTestingModule({ providers: [provideObrTranslate()] });
    const fixture = TestBed.createComponent(Host);
    fixture.detectChanges();
    const [plain, masked]: HTMLInputElement[] = Array.from(fixture.nativeElement.querySelectorAll('input'));
    const type = (input: HTMLInputElement, text: string, caret: number) => {
      input.setRangeText(text, caret, caret, 'end');
      input.dispatchEvent(new Event('input'));
      fixture.detectChanges();
    };
    type(plain, '03', 1);
    expect([plain.value, plain.selectionStart, masked.value]).toEqual(['1032', 3, '10/32']);
    type(masked, '5', 0);
    expect([masked.value, masked.selectionStart, plain.value]).toEqual(['51/03', 1, '5103']);
    type(masked, '٩', 0);
    expect([masked.value, plain.value]).toEqual(['95/10', '9510']);
  });
});
