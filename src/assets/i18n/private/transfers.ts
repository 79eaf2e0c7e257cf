import type { TextSection } from '../bilingual-text';
import { home } from './transfers/home';
import { self } from './transfers/self';
import { kvb } from './transfers/kvb';
import { local } from './transfers/local';
import { international } from './transfers/international';
import { mobile } from './transfers/mobile';
import { beneficiaryManagement } from './transfers/beneficiary-management';
import { sendora } from './transfers/sendora';
import { standingOrders } from './transfers/standing-orders';
import { ips } from './transfers/ips';

export const transfers = {
  home,
  self,
  kvb,
  local,
  international,
  mobile,
  beneficiary_management: beneficiaryManagement,
  sendora,
  standing_orders: standingOrders,
  ips,
} satisfies TextSection;
