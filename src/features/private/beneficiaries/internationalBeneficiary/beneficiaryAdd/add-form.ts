import { computed, effect, inject, signal } from '@angular/core';
import { toObservable } from '@angular/core/rxjs-interop';
import { Account } from '@domains/accounts/models/account';
import { Currency } from '@domains/common/models/currency';
import { BeneficiariesInternationalFacade } from '@domains/transfers/facades/bank-beneficiaries';
import { Beneficiary } from '@domains/transfers/models/beneficiary';
import {
  BeneficiaryAddCmd,
  type BeneficiaryBankDetails,
  type BeneficiaryCountryDto,
  type CustomerAddressType,
  TemplateDetails,
} from '@domains/transfers/models/beneficiary-requests';
import { needs } from '@framework/core/state/failures';
import { Inquiry } from '@framework/core/state/inquiry';
import { TranslateService } from '@framework/i18n/translate-service';
import { textsOf } from '@shared/beneficiaries/beneficiary-fields';
import { map } from 'rxjs';
import { InternationalAddFields, TypeAccountSection } from './add-fields';

/** What names the bank: an IBAN, a SWIFT code or a route code. */
type Identification = 'IBAN' | 'SWIFT' | 'BANK';
interface BankQuestion {
  readonly by: Identification;
  readonly code: string;
  readonly country: string;
}

const queryOf = ({ by, code, country }: BankQuestion) =>
  ({
    IBAN: { popupateBankDataType: 'IBAN', accountNumber: code },
    SWIFT: { popupateBankDataType: 'SWIFT', swiftbic: code },
    BANK: { popupateBankDataType: 'ROUTE', bankRouteCode: code, beneficiaryCountry: country },
  })[by];

/** "XXX" at the end of a SWIFT code names no branch, and may be left out. */
const inShort = (code = '') => code.toUpperCase().replace(/XXX$/, '');

/** The fields that the details of the request take under the same name. */
const DETAILS = [
  ...(['bankCity', 'bankName', 'swiftbic', 'beneficiaryAddress', 'beneficiaryCity'] as const),
  ...(['remitterName', 'remitterPhone', 'remitterAddress', 'remitterCity'] as const),
  ...(['remitterCountry', 'remitterCountryDesc', 'remitterNationality', 'remitterNationalityDesc'] as const),
];

/**
 * Grows as it is filled: country, currency, what names the bank, and once that is found the beneficiary and the remitter.
 * Each block is open only while all that it depends on holds. What the customer typed into one that closes is kept, but for the
 * account, which belongs to its bank.
 */
export class BeneficiariesInternationalAddForm extends InternationalAddFields {
  readonly #beneficiaries = inject(BeneficiariesInternationalFacade);
  /** The bank's full code replaces the one that found it. That is no change by the customer, so the question stays the same. */
  readonly #completed = signal<{ readonly typed: string; readonly bicCode: string } | undefined>(undefined);

  readonly identification = computed((): Identification => {
    if (this.bankCountry.value?.ibanCountry) return 'IBAN';
    return this.typeAccountSections.value === TypeAccountSection.BANK_ROUTE ? 'BANK' : 'SWIFT';
  });
  readonly #codeFields = { IBAN: this.iban, SWIFT: this.swiftbic, BANK: this.bankRouteCode };
  readonly codeField = computed(() => this.#codeFields[this.identification()]);

  readonly countries = new Inquiry({
    question: () => true,
    request: () => this.#beneficiaries.getBenefiaciaryContries(),
    isFinal: (countries) => !!countries?.length,
    answered: (countries) => {
      this.bankCountry.setData(countries);
      if (countries?.length) this.#fillAgain(countries);
    },
  });
  readonly currencies = new Inquiry({
    question: () => this.bankCountry.value?.countryCode,
    request: (isoCountryCode) => this.#beneficiaries.getBeneficiaryCurrencies({ params: { isoCountryCode } }),
    isFinal: (currencies) => !!currencies?.length,
  });
  /** Null where there is no such bank. Silent, like the remitter after it: the loader would swallow the tap that left the field. */
  readonly bank = new Inquiry<BankQuestion, BeneficiaryBankDetails | null>({
    question: () => this.#bankQuestion(),
    request: (question) =>
      this.#beneficiaries
        .loadBeneficiaryMatchingbanks({ query: queryOf(question), silent: true })
        .pipe(map((banks) => banks?.find(({ bicCode }) => inShort(bicCode) === inShort(question.code)) ?? banks?.[0] ?? null)),
    onDemand: true,
    isFinal: (bank) => !!bank,
    answered: (bank, question) => bank && this.#showBank(bank, question),
  });
  readonly remitter = new Inquiry<unknown, CustomerAddressType>({
    question: () => this.bank.answer(),
    request: () => this.#beneficiaries.loadBeneficiaryRemitterData({ silent: true }).pipe(needs()),
    answered: (remitter) => this.#showRemitter(remitter),
  });

  readonly canShowCurrency = computed(() => !!this.bankCountry.value);
  readonly canShowAccNumber = computed(() => !!this.currency.value);
  readonly canShowBenDetails = computed(() => !!this.bank.answer());
  readonly canShowRemitterDetails = computed(() => !!this.remitter.answer());

  constructor() {
    super();
    this.init();
    this.bankCountry.source = this.countries;
    this.currency.source = this.currencies;
    this.currency.setData(toObservable(this.currencies.answer));
    this.typeAccountSections.valueChange$.subscribe(() => this.#forgetBank());
    this.bankCountry.valueChange$.subscribe((country) => {
      this.currency.value = null;
      this.#forgetAccount();
      // Where there is an IBAN, it is sent as the account number.
      this.accNumber.disabled = !!country?.ibanCountry;
      this.#forgetBank();
    });

    const notFound = inject(TranslateService).signal(() => 'common.no_results_found');
    effect(() => {
      const error = this.bank.answer() === null ? notFound() : undefined;
      for (const field of Object.values(this.#codeFields)) field.customErrors = error;
    });
  }

  /** Asks for whatever is missing of the bank and the remitter. */
  checkTypeBank(): void {
    this.bank.ask();
    this.remitter.ask();
  }

  createAddBeneficiaryModel(): BeneficiaryAddCmd {
    const { iban, accNumber, routeCode } = textsOf(this, 'iban', 'accNumber', 'routeCode');
    const by = this.identification();
    const country = this.bankCountry.value?.countryCode;
    const currency = new Currency({ currency: this.currency.value ?? undefined });
    return new BeneficiaryAddCmd({
      popupateBankDataType: by,
      beneficiaryType: 'INTL',
      alreadyExecuted: false,
      newBeneficiary: new Beneficiary({
        ...textsOf(this, 'bankCity', 'bankName', 'name', 'nickName', 'swiftbic', 'iban'),
        account: new Account({ number: by === 'IBAN' ? iban : accNumber }),
        currency,
        type: 'INTERNATIONAL',
      }),
      newBeneficiaryDetails: new TemplateDetails({
        ...textsOf(this, ...DETAILS),
        bankCountry: country,
        beneficiaryCountry: country,
        bankRouteCode: routeCode,
        currency,
      }),
    });
  }

  #bankQuestion(): BankQuestion | undefined {
    const [by, shown, completed] = [this.identification(), this.codeField().value, this.#completed()];
    const code = shown === completed?.bicCode ? completed.typed : shown;
    const country = this.bankCountry.value?.countryCode;
    return code && country ? { by, code, country } : undefined;
  }

  #showBank({ bicCode, institutionName, city }: BeneficiaryBankDetails, { by, code }: BankQuestion): void {
    if (this.bankName.value && this.bankName.value !== institutionName) this.#forgetAccount();
    this.bankName.value = institutionName;
    this.bankCity.value = city;
    if (by === 'SWIFT') {
      if (!bicCode) return;
      this.#completed.set({ typed: code, bicCode });
    }
    this.swiftbic.value = bicCode;
  }

  #showRemitter(remitter: CustomerAddressType): void {
    this.remitterName.value = remitter.RemitterName1;
    this.remitterPhone.value = remitter.remitterHomePhone;
    this.remitterNationality.value = remitter.remitterNationality;
    this.remitterNationalityDesc.value = remitter.remitterNationalityDesc;
    this.remitterCountry.value = remitter.remitterCountry;
    this.remitterCountryDesc.value = remitter.remitterCountryDesc;
    this.remitterCity.value = remitter.RemitterCity;
  }

  /** At another bank it may be somebody else's. */
  #forgetAccount(): void {
    this.accNumber.value = null;
    this.routeCode.value = null;
  }

  #forgetBank(): void {
    this.#completed.set(undefined);
    for (const field of Object.values(this.#codeFields)) field.value = null;
  }

  /** From what was created last, if the facade still holds that. The bank is looked up anew. */
  #fillAgain(countries: readonly BeneficiaryCountryDto[]): void {
    const { newBeneficiary: sent, newBeneficiaryDetails: details } = this.#beneficiaries.beneficaryAddResponse.value ?? {};
    if (!sent || !details) return;
    // These two first: each empties what depends on it.
    this.bankCountry.value = countries.find(({ countryCode }) => countryCode === details.bankCountry);
    if (!details.swiftbic && sent.routeCode) this.typeAccountSections.value = TypeAccountSection.BANK_ROUTE;

    const by = this.identification();
    this.codeField().value = { IBAN: sent.iban ?? sent.account?.number, SWIFT: details.swiftbic, BANK: sent.routeCode }[by];
    this.currency.value = sent.currency?.currency;
    this.nickName.value = sent.nickName;
    this.name.value = sent.name;
    this.beneficiaryAddress.value = details.beneficiaryAddress;
    this.beneficiaryCity.value = details.beneficiaryCity;
    this.remitterAddress.value = details.remitterAddress;
    // The account comes with its bank. If that isn't found, the customer may name another one.
    this.bank.whenAnswered().subscribe((bank) => {
      if (!bank) return;
      this.routeCode.value = details.bankRouteCode;
      this.accNumber.value = by === 'IBAN' ? null : sent.account?.number;
    });
  }
}
