import type { TextSection } from '../bilingual-text';
import { internationalWords } from './transfers/international';
import { kvbWords } from './transfers/kvb';
import { localWords } from './transfers/local';

export const beneficiaries = {
  local: { ...localWords, add_kvb_beneficiary: { en: 'Add KVB Beneficiaries', ar: '[AR] Add KVB Beneficiaries' } },
  international: internationalWords,
  kvb: kvbWords,
} satisfies TextSection;
