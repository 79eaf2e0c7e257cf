import { flattenLocales, type ModuleLocales } from '@framework/i18n/locales';
import { privateTexts } from './private-texts';
import { onboarding } from './public/onboarding';
import { startTexts } from './start-texts';

const { transfers, accounts, sadad, ...others } = privateTexts.private;

/** All texts in the bank's order. Screens get them in portions; this joins them for the label export. */
export const BuiltInDictionary = {
  ...startTexts,
  public: { ...startTexts.public, onboarding },
  private: { transfers, accounts, sadad, ...startTexts.private, ...others },
};

export const DictionaryLocalesList: readonly ModuleLocales[] = [{ moduleName: 'app', locales: flattenLocales(BuiltInDictionary) }];
