import type { TextSection } from '../bilingual-text';

export const main = {
  title: { en: 'Varenta Mobile', ar: '[AR] Varenta Mobile' },
  english: { en: 'English', ar: 'English' },
  arabic: { en: 'العربية', ar: 'العربية' },
} satisfies TextSection;
