/** Texts nested along the parts of their keys. Whatever is a text stands under the code of its language. */
export interface LocaleTree {
  readonly [name: string]: string | LocaleTree;
}

export interface LocaleRecord {
  readonly locales: LocaleTree;
}

export interface ModuleLocales extends LocaleRecord {
  readonly moduleName: string;
}

export type FlatTexts = Readonly<Record<string, string>>;

/** The dotted keys of a tree whose leaves hold an English text, at least. */
export type KeyOf<Tree> = {
  [Name in keyof Tree & string]: Tree[Name] extends { en: string } ? Name : `${Name}.${KeyOf<Tree[Name]>}`;
}[keyof Tree & string];

function* textsOf(tree: LocaleTree, key = ''): Generator<{ key: string; language: string; text: string }> {
  for (const [name, value] of Object.entries(tree)) {
    if (typeof value === 'string') yield { key, language: name, text: value };
    else yield* textsOf(value, key ? `${key}.${name}` : name);
  }
}

/** Dotted key -> language code -> text. */
export function flattenLocales(locales: LocaleTree): Record<string, Record<string, string>> {
  const flat: Record<string, Record<string, string>> = {};
  for (const { key, language, text } of textsOf(locales)) (flat[key] ??= {})[language] = text;
  return flat;
}

/** Language code -> dotted key -> text. Where two records hold a key, the first one's text counts. */
export function localesByLanguage(records: readonly LocaleRecord[]): Record<string, Record<string, string>> {
  const languages: Record<string, Record<string, string>> = {};
  for (const { locales } of records) {
    for (const { key, language, text } of textsOf(locales)) (languages[language] ??= {})[key] ||= text;
  }
  return languages;
}

export function keyValueListToObject(list: readonly { key: string; value: string }[]): FlatTexts {
  return Object.fromEntries(list.map(({ key, value }) => [key, value]));
}

/** Offers a file for each language, a line `key=text` for each text. */
export function exportLocalesAsFiles(modules: readonly ModuleLocales[]): void {
  const files: Record<string, string[]> = {};
  for (const { locales } of modules) {
    for (const { key, language, text } of textsOf(locales)) (files[language] ??= []).push(`${key}=${text}`);
  }
  for (const [language, lines] of Object.entries(files)) {
    const link = document.createElement('a');
    link.href = `data:text/plain;charset=utf-8,${encodeURIComponent(lines.join('\n'))}`;
    link.download = language;
    link.hidden = true;
    document.body.append(link);
    link.click();
    link.remove();
  }
}
