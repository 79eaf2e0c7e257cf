import {
  CommunicationProduct,
  CommunicationProductAttribute,
  CommunicationProductChannelPreference,
  CommunicationProductPreference,
} from './notification-center';

const CHANNELS = ['sms', 'push', 'email'] as const;
/** The bank's attribute keys, in the order in which they are sent, each with the property that holds its value. */
const SETTINGS = { cardId: 'cardId', showBalance: 'showBalance', minAmount: 'minimumAmountBalance' } as const;

/** The channels chosen for one category of notifications. The screens switch them; `restore` gives the record to send. */
export class ChannelPreferenceModel {
  sms = false;
  push = false;
  email = false;
  productCategoryLabel?: string;

  constructor(preference?: CommunicationProductChannelPreference) {
    this.productCategoryLabel = preference?.productCategoryLabel;
    for (const channel of CHANNELS) this[channel] = !!preference?.channels?.includes(channel);
  }

  restore(): CommunicationProductChannelPreference {
    return this.restoreAs('nonfinancial');
  }

  protected restoreAs(productCategoryLabel: string, attributes?: CommunicationProductAttribute[]) {
    const channels = CHANNELS.filter((channel) => this[channel]);
    return new CommunicationProductChannelPreference({ productCategoryLabel, channels, attributes });
  }
}

export class MarketingChannelPreferenceModel extends ChannelPreferenceModel {
  override restore() {
    return this.restoreAs('marketing');
  }
}

export class FinancialChannelPreferenceModel extends ChannelPreferenceModel {
  cardId?: string;
  cardIdType?: string;
  showBalance?: string;
  showBalanceType?: string;
  minimumAmountBalance?: string;
  minimumAmountBalanceType?: string;

  constructor(preference?: CommunicationProductChannelPreference) {
    super(preference);
    for (const { key, value, type } of preference?.attributes ?? []) {
      const setting = Object.hasOwn(SETTINGS, key ?? '') && SETTINGS[key as keyof typeof SETTINGS];
      if (setting) Object.assign(this, { [setting]: value, [`${setting}Type`]: type });
    }
  }

  override restore() {
    const attributes = Object.entries(SETTINGS)
      .filter(([, setting]) => this[setting])
      .map(([key, setting]) => new CommunicationProductAttribute({ key, value: this[setting], type: this[`${setting}Type`] }));
    return this.restoreAs('financial', attributes);
  }
}

/** The notification preferences of one account or card. */
export class CommunicationProductModel {
  readonly productId?: string;
  readonly productType?: string;
  readonly number?: string;
  language?: string;
  readonly nonFinancial: ChannelPreferenceModel;
  readonly financial: FinancialChannelPreferenceModel;

  constructor(product: CommunicationProduct = new CommunicationProduct()) {
    const { productId, productType, number, language, productChannelPreferences } = product;
    Object.assign(this, { productId, productType, number, language });
    const last = (label: string) => productChannelPreferences?.findLast(({ productCategoryLabel }) => productCategoryLabel === label);
    this.nonFinancial = new ChannelPreferenceModel(last('nonfinancial'));
    this.financial = new FinancialChannelPreferenceModel(last('financial'));
  }

  restore(): CommunicationProduct {
    const { productId, productType, number, language } = this;
    const productChannelPreferences = [this.nonFinancial.restore(), this.financial.restore()];
    return new CommunicationProduct({ productId, productType, number, language, productChannelPreferences });
  }
}

/** All of the customer's notification preferences. */
export class CommunicationProductPreferenceModel {
  readonly accounts: readonly CommunicationProductModel[];
  readonly cards: readonly CommunicationProductModel[];
  readonly marketing: MarketingChannelPreferenceModel;
  /** Whether the stored e-mail address is verified: as the bank sent it, or since a code was accepted. */
  #isStoredVerified: boolean;

  constructor(readonly customerInfo: CommunicationProductPreference) {
    const { products = [], emailVerified = false } = customerInfo;
    this.#isStoredVerified = emailVerified;
    const ofType = (type: string) =>
      products.filter(({ productType }) => productType === type).map((p) => new CommunicationProductModel(p));
    this.accounts = ofType('account');
    this.cards = ofType('creditcard');
    const all = products.flatMap(({ productChannelPreferences }) => productChannelPreferences ?? []);
    this.marketing = new MarketingChannelPreferenceModel(all.findLast(({ productCategoryLabel }) => productCategoryLabel === 'marketing'));
  }

  isVerified(address: string | null | undefined): boolean {
    return this.#isStoredVerified && address === this.customerInfo.email;
  }

  /** While another address is being typed, the e-mail counts as not verified. Typing never verifies one. */
  emailTyped(address: string | undefined): void {
    this.customerInfo.emailVerified = this.isVerified(address);
  }

  /** The bank has accepted the verification code that it sent to this address. */
  emailConfirmed(address: string): void {
    this.customerInfo.email = address;
    this.customerInfo.emailVerified = this.#isStoredVerified = true;
  }

  /** The record to send. It carries the stored address with its own verified flag, whatever is being typed. */
  restore(): CommunicationProductPreference {
    const marketing = new CommunicationProduct({ productChannelPreferences: [this.marketing.restore()] });
    const products = [marketing, ...[...this.cards, ...this.accounts].map((product) => product.restore())];
    return new CommunicationProductPreference({ ...this.customerInfo.json(), emailVerified: this.#isStoredVerified, products });
  }
}
