import { provideHttpClient } from '@angular/common/http';
import { inputBinding } from '@angular/core';
import { TestBed } from '@angular/core/testing';
import { CodeLanguageService } from '@framework/i18n/language';
import { provideObrTranslate } from '@framework/i18n/provide-translate';
import { CardRowComponent, type RowFacts } from './card-row';

it('on Arabic pages an Arabic purchase runs from the right, though it begins with a Latin word', () => {
  TestBed.configureTestingModule({ providers: [provideHttpClient(), provideObrTranslate()] });
  TestBed.inject(CodeLanguageService).currentLanguageCode = 'ar';
  const facts: RowFacts = { name: 'STC فاتورة الهاتف، 12 شهرا', remarks: [{ text: '12/03/2024' }, { text: 'POS مرفوضة' }] };
  const bindings = [inputBinding('item', () => null), inputBinding('factsOf', () => () => facts)];
  const fixture = TestBed.createComponent(CardRowComponent, { bindings });
  fixture.detectChanges();
  const texts = (fixture.nativeElement as HTMLElement).querySelectorAll('bdi');
  expect([...texts].map(({ dir }) => dir)).toEqual(['rtl', '', 'rtl']);
});
