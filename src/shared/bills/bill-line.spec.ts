import { provideHttpClient } from '@angular/common/http';
import { provideHttpClientTesting } from '@angular/common/http/testing';
import { inputBinding } from '@angular/core';
import { TestBed } from '@angular/core/testing';
import { BillDetail } from '@domains/bills/models/registered-bill';
import { provideObrTranslate } from '@framework/i18n/provide-translate';
import { BillLineComponent } from './bill-line';

it.each([
  ['Water', '55667000', /: Water$/],
  [undefined, '55667000', /: 55667000$/],
  [undefined, undefined, /^[^:]+$/],
])('the receipt of a bill of %s, number %s, has the name %s', (name, subscription, expected) => {
  TestBed.configureTestingModule({ providers: [provideHttpClient(), provideHttpClientTesting(), provideObrTranslate()] });
  const given = { name, result: new BillDetail({ subscription }), receipt: {} };
  const bindings = Object.entries(given).map(([input, value]) => inputBinding(input, () => value));
  const fixture = TestBed.createComponent(BillLineComponent, { bindings });
  fixture.detectChanges();
  expect((fixture.nativeElement as HTMLElement).querySelector('[aria-label]')?.getAttribute('aria-label')).toMatch(expected);
});
