import { provideHttpClient } from '@angular/common/http';
import { TestBed } from '@angular/core/testing';
import { UserFacade } from '@domains/identity/facades/user-facade';
import { CodeLanguageService } from '@framework/i18n/language';
import { provideObrTranslate } from '@framework/i18n/provide-translate';
import { TranslateService } from '@framework/i18n/translate-service';
import { DearNoteComponent, type Note } from './dear-note';

async function show(note: Note, fullName = 'Omar', language = 'en') {
  TestBed.configureTestingModule({
    providers: [provideHttpClient(), provideObrTranslate(), { provide: UserFacade, useValue: { userInfo: { fullName } } }],
  });
  TestBed.inject(CodeLanguageService).currentLanguageCode = language;
  vi.spyOn(TestBed.inject(TranslateService), 'instant').mockImplementation(
    (key, params) =>
      ({ 'common.dear': 'Dear', 'common.comma': '،', 'common.dear_customer': 'Dear Customer' })[key as string] ??
      `To${String(params?.['phone'] ?? '')}`,
  );
  const fixture = TestBed.createComponent(DearNoteComponent);
  fixture.componentRef.setInput('note', note);
  await fixture.whenStable();
  const page: HTMLElement = fixture.nativeElement;
  return (part: string) => page.querySelector(`.zui-note__${part}`)?.innerHTML;
}

it.each<[Note['greeting'], name: string, title: string]>([
  [undefined, 'Omar', 'Dear Omar،'],
  ['nameWithoutComma', 'Omar', 'Dear Omar'],
  ['customer', 'Omar', 'Dear Customer'],
  ['name', '', 'Dear Customer'],
])('greets by %s somebody called "%s"', async (greeting, name, title) => {
  expect((await show({ greeting, lines: [] }, name))('title')).toBe(title);
});

it('takes no markup from the bank, gives values their own direction, and leaves out a label without a value', async () => {
  const part = await show({
    lines: [
      { subject: 'Visa', sentence: 'common.to', end: '.' },
      ['common.to', { phone: '+966 50' }],
      { label: 'common.to', value: 0 },
      { label: 'common.to', value: null },
      { text: '<b>' },
    ],
  });
  expect(part('description')).toBe('<bdi>Visa</bdi> To.<br>To<bdi>+966&nbsp;50</bdi><br>To: <bdi>0</bdi><br><bdi>&lt;b&gt;</bdi>');
});

it('has an Arabic reason of the bank run from the right on Arabic pages, though it begins with a Latin word', async () => {
  const part = await show({ lines: [{ text: 'SIMAH رفضت طلبك' }, { text: 'Refused' }] }, 'Omar', 'ar');
  expect(part('description')).toBe('<bdi dir="rtl">SIMAH رفضت طلبك</bdi><br><bdi>Refused</bdi>');
});
