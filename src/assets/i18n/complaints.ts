/*
 * Names the areas of a complaint in both languages. The Arabic is still marked throughout, and the
 * six entries match the dictionary test's count for complaints.
 */
import type { TextSection } from './bilingual-text';

export const complaints = {
  table: {
    area: {
      atmCards: { en: 'ATM Cards', ar: '[AR] ATM Cards' },
      creditCards: { en: 'Credit Cards', ar: '[AR] Credit Cards' },
      varentaOnlineMobile: { en: 'Varenta Online Mobile', ar: '[AR] Varenta Online Mobile' },
      branches: { en: 'Branches', ar: '[AR] Branches' },
      pos: { en: 'Pos', ar: '[AR] Pos' },
      autoLease: { en: 'Auto Lease', ar: '[AR] Auto Lease' },
    },
  },
} satisfies TextSection;
