import type { TextSection } from '../../bilingual-text';

export const home = {
  transfers: { en: 'Transfers', ar: '[AR] Transfers' },
  my_accounts: { en: 'My Accounts', ar: '[AR] My Accounts' },
  within_kvb: { en: 'Within KVB', ar: '[AR] Within KVB' },
  local: { en: 'Local', ar: '[AR] Local' },
  sendora: { en: 'Sendora', ar: '[AR] Sendora' },
  international: { en: 'International', ar: '[AR] International' },
  mobile: { en: 'Mobile', ar: '[AR] Mobile' },
  beneficiary_management: { en: 'Beneficiary Management', ar: '[AR] Beneficiary Management' },
  p2p: { en: 'P2P Transfer to a friend', ar: '[AR] P2P Transfer to a friend' },
  standing_orders: { en: 'Standing Orders', ar: '[AR] Standing Orders' },
  ips: { en: 'Instant Payment System Transfer', ar: '[AR] Instant Payment System Transfer' },
} satisfies TextSection;
