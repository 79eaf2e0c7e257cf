import { inputBinding } from '@angular/core';
import { TestBed } from '@angular/core/testing';
import { CodeLanguageService } from '@framework/i18n/language';
import { ValueComponent } from './value';

it.each([
  ['SA03 8000 0000 6080 1016 7519', 6],
  ['بسام - SA0380000000608010167519', 0],
])('shows all of "%s", with %i groups', (text, groups) => {
  const fixture = TestBed.createComponent(ValueComponent, { bindings: [inputBinding('text', () => text)] });
  fixture.detectChanges();
  const shown: HTMLElement = fixture.nativeElement;
  expect([shown.textContent.replace(/\s/g, ''), shown.querySelectorAll('.group').length]).toEqual([text.replace(/\s/g, ''), groups]);
});

it.each([
  ['IPS: حوالة من Sara إلى Huda', 'rtl'],
  ['250 SAR من Sara إلى Huda', 'rtl'],
  ['12/03/2024 10:45 POS شراء', 'rtl'],
  ['Sara to Huda, ٢٥٠ SAR', null],
  ['+966501234567 Sara سارة', null],
  ['05******01 Sara سارة', null],
  ['4411 12** **** 1234 Mada شراء', null],
])('"%s" has the direction %s from the moment when the page is in Arabic', (text, direction) => {
  const fixture = TestBed.createComponent(ValueComponent, { bindings: [inputBinding('text', () => text)] });
  const shownIn = (language: string) => {
    TestBed.inject(CodeLanguageService).currentLanguageCode = language;
    fixture.detectChanges();
    return (fixture.nativeElement as HTMLElement).querySelector('bdi')!.getAttribute('dir');
  };
  expect([shownIn('en'), shownIn('ar'), shownIn('en')]).toEqual([null, direction, null]);
});
