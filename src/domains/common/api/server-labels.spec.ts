/*
 * Checks how the bank's labels get from its answer to the translation service. The first tests
 * flatten a small tree directly with `labelsOf`. The others go through
 * `SERVER_TRANSLATION_SERVICE` and answer the HTTP requests by hand, so address, headers and
 * result are checked together.
 */
import { provideHttpClient } from '@angular/common/http';
import { HttpTestingController, provideHttpClientTesting } from '@angular/common/http/testing';
import { TestBed } from '@angular/core/testing';
import { LoginFacade } from '@framework/core/login/login';
import { SERVER_TRANSLATION_SERVICE } from '@framework/i18n/server-translations';
import { labelsOf } from './labels-loader';
import { provideServerLabels } from './server-labels';

/**
 * Holds the edge cases: a text beside subsections, a null text, a language code in capitals, a
 * number, and a text at the root, whose key is therefore empty.
 */
const tree = { common: { en: 'Common', no_results: { en: 'Nothing', ar: 'لا نتائج' }, edit: { en: null, ar: 'تعديل', URD: 'x' } }, n: 7, ar: '!' };

it.each([
  ['en', { common: 'Common', 'common.no_results': 'Nothing' }],
  ['ar', { 'common.no_results': 'لا نتائج', 'common.edit': 'تعديل', '': '!' }],
  ['hin', {}],
])('the tree of labels holds for "%s" %j', (language, texts) => {
  // `fromEntries` keeps one text for each key, and `toEqual` ignores their order.
  expect(Object.fromEntries([...labelsOf(tree, language)].map(({ key, value }) => [key, value]))).toEqual(texts);
});

describe('the labels of the bank', () => {
  // The same object serves as the login of each test; the loader reads `value` at each call, so a
  // test can change it after the setup.
  const logged = { value: false };
  let bank: HttpTestingController;

  // Subscribing sends the request, but the array stays empty until the test answers it.
  function ask(language: string, etag?: string) {
    const heard: unknown[] = [];
    TestBed.inject(SERVER_TRANSLATION_SERVICE)
      .getTranslations({ language, etag })
      .subscribe({ next: (answer) => heard.push(answer), error: (failure) => heard.push({ failure }) });
    return heard;
  }

  beforeEach(() => {
    logged.value = false;
    TestBed.configureTestingModule({
      providers: [
        provideHttpClient(),
        provideHttpClientTesting(),
        provideServerLabels(),
        { provide: LoginFacade, useValue: { logged } },
      ],
    });
    bank = TestBed.inject(HttpTestingController);
  });

  // The third row shows that the public address serves just the main languages: Urdu goes to the
  // private one even when signed out.
  it.each([
    [false, 'ar', '/public/v1/labels'],
    [true, 'ar', '/private/v1/users/labels?code=ar'],
    [false, 'urd', '/private/v1/users/labels?code=urd'],
  ])('signed in: %s, language "%s", come from %s', (signedIn, language, address) => {
    logged.value = signedIn;
    const heard = ask(language);
    const sent = bank.expectOne(address);
    // Without an ETag the header must be absent, not sent empty.
    expect(sent.request.headers.has('If-None-Match')).toBe(false);
    sent.flush('{}');
    expect(heard).toEqual([{ language, translations: [] }]);
  });

  it('are news with an ETag, no news, or a failure', () => {
    let heard = ask('ar', '"v1"');
    let sent = bank.expectOne('/public/v1/labels');
    expect(sent.request.headers.get('If-None-Match')).toBe('"v1"');
    // The body is a text that holds JSON, because the loader parses it itself.
    sent.flush(JSON.stringify({ a: { ar: 'ب' } }), { headers: { etag: '"v2"' } });
    expect(heard).toEqual([{ language: 'ar', etag: '"v2"', translations: [{ key: 'a', value: 'ب', module: 'app' }] }]);

    heard = ask('ar', '"v2"');
    // `HttpClient` reports a 304 as an error; the loader must turn it into null.
    bank.expectOne('/public/v1/labels').flush(null, { status: 304, statusText: 'Not Modified' });
    expect(heard).toEqual([null]);

    heard = ask('ar');
    sent = bank.expectOne('/public/v1/labels');
    sent.error(new ProgressEvent('error'));
    expect(heard).toEqual([{ failure: expect.objectContaining({ status: 0 }) }]);

    heard = ask('ar');
    bank.expectOne('/public/v1/labels').flush({ code: '1' }, { status: 500, statusText: 'Broken' });
    expect(heard).toEqual([{ failure: expect.objectContaining({ status: 500 }) }]);
  });
});
