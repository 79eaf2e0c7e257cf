import { provideHttpClient } from '@angular/common/http';
import { Component } from '@angular/core';
import { TestBed } from '@angular/core/testing';
import { provideObrTranslate } from '@framework/i18n/provide-translate';
import { type RecordBox, RecordBoxesComponent } from './record-boxes';

@Component({ imports: [RecordBoxesComponent], template: '<ravo-record-boxes [boxes]="boxes" (edit)="edited.push($event)" />' })
class Screen {
  readonly edited: 'payee'[] = [];
  readonly boxes: RecordBox<'payee'>[] = [
    { title: { text: 'Payee' }, step: 'payee', party: { nickName: 'Majid' }, folded: [[{ text: 'Country' }, 'Oman']] },
    { title: { text: 'Address' }, rows: [false, [{ text: 'Street' }, ['Olaya 1', undefined, 'Riyadh']]] },
  ];
}

it('offers to change only boxes with a step, by their name, and unfolds details on demand', async () => {
  TestBed.configureTestingModule({ providers: [provideHttpClient(), provideObrTranslate()] });
  const fixture = TestBed.createComponent(Screen);
  await fixture.whenStable();
  const page: HTMLElement = fixture.nativeElement;
  const values = () => [...page.querySelectorAll('ravo-value')].map(({ textContent }) => textContent);
  expect(values()).toEqual(['Majid', 'Olaya 1', 'Riyadh']);

  const links = [...page.querySelectorAll<HTMLElement>('[role=button]')];
  expect(links.map((link) => link.getAttribute('aria-label'))).toEqual([
    'common.edit: Payee',
    'components.generic_wrapper.show_details: Payee',
  ]);
  for (const link of links) link.click();
  await fixture.whenStable();
  expect(fixture.componentInstance.edited).toEqual(['payee']);
  expect(values()).toEqual(['Majid', 'Oman', 'Olaya 1', 'Riyadh']);
});
