/*
 * Describes a company whose shares are on offer, with its dates, share limits, links and bidding
 * prices.
 */
import { boolean, model, number, record, text } from '@framework/models/model';
import { Amount } from '@domains/common/models/amount';

/**
 * The prices are nine named fields rather than a list, so code that walks them must address each
 * key. The share limits are text and need converting before a numeric comparison.
 */
export class IpoCompanyInfoResponse extends model('IpoCompanyInfoResponse', {
  amountShare: record(() => Amount),
  biddingPrice1: record(() => Amount),
  biddingPrice2: record(() => Amount),
  biddingPrice3: record(() => Amount),
  biddingPrice4: record(() => Amount),
  biddingPrice5: record(() => Amount),
  biddingPrice6: record(() => Amount),
  biddingPrice7: record(() => Amount),
  biddingPrice8: record(() => Amount),
  biddingPrice9: record(() => Amount),
  companyId: text,
  display: boolean,
  endDate: text,
  faqUrl: text,
  index: number,
  logoUrl: text,
  maximumShareNumber: text,
  minimumShareNumber: text,
  multiShare: text,
  name: text,
  shortName: text,
  showBiddingPrices: boolean,
  startDate: text,
  termsAndConditions: text,
}) {}
