/*
 * Starts the translation set-up with a small page and a bank whose answers the tests release by
 * hand, then reads what the page shows. `start` returns a function that can switch the language,
 * waits until things settle and gives the page's text. Each request lands in `asked` in order, so
 * `asked[0]` belongs to the language of the start and later entries to later switches. Local
 * storage outlives a restart within a test, which is how the tests look at what the device kept.
 */
import { ApplicationInitStatus, Component, createEnvironmentInjector, EnvironmentInjector } from '@angular/core';
import { TestBed } from '@angular/core/testing';
import { Subject } from 'rxjs';
import { DefaultLocalesService } from './default-locales';
import { CodeLanguageService } from './language';
import { provideObrTranslate, provideObrTranslateChild } from './provide-translate';
import { SERVER_TRANSLATION_SERVICE, type ServerTranslations } from './server-translations';
import { type TextKey } from './text-key';
import { TranslateService } from './translate-service';
import { TranslatePipe } from './translate.pipe';
import { TranslationTextResolver } from './translation-text-resolver';

const builtIn = {
  common: { next: { en: 'Next', ar: '[AR] Next' }, edit: { en: 'Edit', ar: '[AR] Edit' }, search: { en: 'Search', ar: '[AR] Search' } },
};
type Answers = Subject<ServerTranslations | null>;
/**
 * Without an ETag the property is left out altogether, as in an answer that carries none.
 */
const labels = (language: string, texts: Record<string, string>, etag?: string): ServerTranslations => ({
  language,
  ...(etag && { etag }),
  translations: Object.entries(texts).map(([key, value]) => ({ key, value })),
});

@Component({ imports: [TranslatePipe], template: `{{ 'common.next' | translate }}/{{ 'common.edit' | translate }}` })
class Page {}

describe('the texts on a page', () => {
  /** What the bank was asked for, with the way to answer it. */
  let asked: { language: string; etag?: string; answer: Answers }[];
  // Read by `start`, so a test has to change it before it starts or restarts.
  let config: Parameters<typeof provideObrTranslate>[0];

  async function start() {
    asked = [];
    TestBed.configureTestingModule({
      providers: [
        provideObrTranslate({ defaultLocales: [{ locales: builtIn }], ...config }),
        {
          provide: SERVER_TRANSLATION_SERVICE,
          useValue: {
            getTranslations(wanted: { language: string; etag?: string }) {
              asked.push({ ...wanted, answer: new Subject() });
              return asked.at(-1)!.answer;
            },
          },
        },
      ],
    });
    // No answer has been given yet at this point, so a start that waited for the bank would hang
    // here.
    await TestBed.inject(ApplicationInitStatus).donePromise;
    const page = TestBed.createComponent(Page);
    await page.whenStable();
    return async (language?: string) => {
      if (language) TestBed.inject(CodeLanguageService).currentLanguageCode = language;
      // A timer fires only after the pending promise steps have run, such as those that read the
      // device and merge an answer. Only then is the page worth waiting for.
      await new Promise((settled) => setTimeout(settled));
      await page.whenStable();
      return (page.nativeElement as HTMLElement).textContent;
    };
  }
  const restart = () => {
    // This drops the services with their texts and the chosen language in memory, but not the
    // local storage.
    TestBed.resetTestingModule();
    return start();
  };

  beforeEach(() => {
    localStorage.clear();
    config = {};
    vi.spyOn(console, 'warn').mockReturnValue();
  });
  afterEach(() => vi.restoreAllMocks());

  it('are replaced by the labels of the bank, and so they are at the next start', async () => {
    let shown = await start();
    expect(await shown('ar')).toBe('[AR] Next/[AR] Edit');
    expect(document.documentElement).toMatchObject({ lang: 'ar', dir: 'rtl' });
    asked[1].answer.next(labels('ar', { 'common.next': 'التالي' }, 'v1'));
    expect(await shown()).toBe('التالي/[AR] Edit');
    // No layer has texts for `hin`, so the fallback language English shows.
    expect(await shown('hin')).toBe('Next/Edit');
    await shown('ar');

    shown = await restart();
    expect(await shown()).toBe('التالي/[AR] Edit');
    // There is just one request, and it is for Arabic: the chosen language is restored before the
    // first look-up. The ETag comes from the stored answer, and the label shows before the bank
    // has said anything.
    expect(asked).toMatchObject([{ language: 'ar', etag: 'v1' }]);
    asked[0].answer.next(null);
    expect(await shown()).toBe('التالي/[AR] Edit');
  });

  it('stay in the language that was chosen last when an answer is late', async () => {
    const shown = await start();
    const spoken: string[] = [];
    TestBed.inject(TranslateService)
      .stream('common.next')
      .subscribe((text) => spoken.push(text));
    await shown('ar');
    await shown('en');
    // The Arabic answer arrives while English is on screen. It is merged into the Arabic texts
    // without a switch, so the stream stays silent; the last line of this test finds the label
    // after going back to Arabic.
    asked[1].answer.next(labels('ar', { 'common.next': 'التالي' }));
    expect(await shown()).toBe('Next/Edit');
    expect(spoken).toEqual(['Next', '[AR] Next', 'Next']);
    // This answer is for the current language, so the merge selects that language again and the
    // stream emits the new text.
    asked[2].answer.next(labels('en', { 'common.next': 'Go on' }));
    expect(await shown()).toBe('Go on/Edit');
    expect(spoken.at(-1)).toBe('Go on');
    expect(await shown('ar')).toBe('التالي/[AR] Edit');
  });

  it.each([
    ['fails', (answer: Answers) => answer.error(new Error('down'))],
    ['says nothing', (answer: Answers) => answer.complete()],
    ['has no texts', (answer: Answers) => answer.next({ language: 'en', translations: [] })],
  ])('stay when the bank %s', async (_, respond) => {
    const shown = await start();
    respond(asked[0].answer);
    expect(await shown()).toBe('Next/Edit');
    // An answer without texts must not be stored, or it would take the place of good labels at the
    // next start.
    expect(localStorage.getItem('translation-en')).toBeNull();
  });

  it('do without the device where it is broken or not wanted', async () => {
    // The 7 is no list, so merging it throws. The stored record then counts as absent and its ETag
    // is not sent; with it the bank could answer that nothing is newer, and the labels would stay
    // away.
    localStorage.setItem('translation-en', '{"language":"en","etag":"v1","translations":7}');
    let shown = await start();
    expect(await shown()).toBe('Next/Edit');
    expect(asked).toMatchObject([{ language: 'en', etag: undefined }]);

    localStorage.setItem('translation-en', JSON.stringify(labels('en', { 'common.next': 'Old' }, 'v1')));
    // With the cache off, the valid record is neither shown nor is its ETag sent.
    config = { disableCacheLocalesInStorage: true };
    shown = await restart();
    expect(await shown()).toBe('Next/Edit');
    expect(asked).toMatchObject([{ language: 'en', etag: undefined }]);
  });

  it('keep their order of layers, whenever each arrives', async () => {
    const shown = await start();
    asked[0].answer.next(labels('en', { 'common.next': 'Bank', 'common.confirm': 'Bank' }));
    await shown();
    TestBed.inject(DefaultLocalesService).setDefaultLocales({ 'common.next': 'Kit', 'common.edit': 'Kit', 'common.save': 'Kit' });
    const area = { common: { edit: { en: 'Area' }, confirm: { en: 'Area' }, save: { en: 'Area' }, verify: { en: 'Area' } } };
    // Creating the injector runs the initializer at once, as entering the routes of an area would.
    createEnvironmentInjector([provideObrTranslateChild([{ locales: area }])], TestBed.inject(EnvironmentInjector));
    const keys: TextKey[] = ['common.next', 'common.confirm', 'common.edit', 'common.save', 'common.verify'];
    // From top to bottom the layers are bank, built-in, kit, area. `common.edit` is in the lower
    // three and shows the built-in text, `common.save` is in the kit and the area and shows the
    // kit's, and `common.verify` is left to the area.
    expect(keys.map((key) => TestBed.inject(TranslateService).instant(key))).toEqual(['Bank', 'Bank', 'Edit', 'Kit', 'Area']);
  });

  it('can be asked for by keys that nobody knows', async () => {
    const shown = await start();
    await shown('ar');
    const texts = TestBed.inject(TranslateService);
    // `common` is a branch and not a text, and `constructor` exists only as an inherited property,
    // so neither counts as known.
    expect(['common.search', 'common.nothing', 'common', 'constructor', ''].map((key) => texts.find(key))).toEqual([
      '[AR] Search',
      undefined,
      undefined,
      undefined,
      undefined,
    ]);
    const resolver = TestBed.inject(TranslationTextResolver);
    // The store has nothing for this code, so the given text appears behind the prefix. In the
    // next line a layer has a text, and `Cancel` is ignored.
    expect(resolver.getTranslationInstant({ code: 'common.nothing', text: 'Cancel' })).toBe('_00_ Cancel');
    expect(resolver.getTranslationInstant({ code: 'common.edit', text: 'Cancel' })).toBe('[AR] Edit');
  });
});
