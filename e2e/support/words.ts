import { buildSync } from 'esbuild';
import { readFileSync } from 'node:fs';
import { join } from 'node:path';

type Texts = Record<string, { en: string; ar: string }>;
const root = join(import.meta.dirname, '../..');

/** The app's own texts. They are bundled because Node doesn't know the path aliases. */
async function builtInTexts(): Promise<Texts> {
  const contents = `
    import { addedTexts } from '@texts/added-texts';
    import { BuiltInDictionary } from '@texts/built-in-dictionary';
    import { flattenLocales } from '@framework/i18n/locales';
    export default { ...flattenLocales(addedTexts), ...flattenLocales(BuiltInDictionary) };`;
  const { outputFiles } = buildSync({ stdin: { contents, resolveDir: root }, bundle: true, format: 'esm', write: false });
  return ((await import(`data:text/javascript,${encodeURIComponent(outputFiles[0].text)}`)) as { default: Texts }).default;
}

const texts = Object.entries(await builtInTexts());
const labels = JSON.parse(readFileSync(join(root, 'bank/data/labels-ar.json'), 'utf8')) as Record<string, string>;
const pattern = (text: string) =>
  text
    .trim()
    .replace(/[.*+?^$()|[\]\\/]/g, '\\$&')
    .replace(/{{.*?}}/g, '.*')
    .replace(/\s+/g, '\\s+');

function inEitherLanguage(english: string): string {
  const arabic = texts.filter(([key, { en }]) => key === english || en?.trim() === english);
  const all = [english, ...arabic.flatMap(([key, { en, ar }]) => [en, labels[key] ?? ar])];
  return [...new Set(all)].map(pattern).join('|');
}

/** A whole text of the app in either language, by its English words or its key: `page.getByText(words('Within KVB'))`. */
export const words = (english: string) => new RegExp(`^\\s*(?:${inEitherLanguage(english)})\\s*$`);

/** The same for a button, which may add what it belongs to: "Delete: Rana". */
export const buttonWords = (english: string) => new RegExp(`^\\s*(?:${inEitherLanguage(english)})\\s*(?::.*)?$`);

/** The same within a longer text: `expect(boxes).toContainText(someWords('Amount'))`. */
export const someWords = (english: string) => new RegExp(inEitherLanguage(english));

/** A whole label, which ends in an asterisk where the field is required. */
export const labelled = (english: string) => new RegExp(`^\\s*(?:${inEitherLanguage(english)})[\\s*]*$`);
