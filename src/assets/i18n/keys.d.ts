/*
 * Merges the keys of both text trees into KnownTexts, with types alone and no code at runtime.
 */
import type { KeyOf } from '@framework/i18n/locales';
import type { addedTexts } from './added-texts';
import type { BuiltInDictionary } from './built-in-dictionary';

declare module '@framework/i18n/text-key' {
  interface KnownTexts {
    app: KeyOf<typeof BuiltInDictionary>;
    added: KeyOf<typeof addedTexts>;
  }
}
