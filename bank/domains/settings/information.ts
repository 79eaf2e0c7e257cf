// The customer's own answers to what the bank has to know (KYC), and their update.
import { Answer, decline, Declined, refuse, text } from '../../routes/answers.ts';
import { choices } from '../../routes/choices.ts';
import { records, type Json } from '../../server/contract.ts';
import { type Customer, has } from '../../customers.ts';
import { daysAgo } from '../../values/dates.ts';
import { HIGH_RISK_OCCUPATION, incomeRanges, incomeRangesOf, incomeSources, occupations } from '../common/employment-choices.ts';
import { guide } from '../../documents/guide.ts';
import { isSaudi } from '../../values/ids.ts';
import { entries, lookups, type Entry } from '../../routes/lists.ts';
import { nafathOutcome } from '../../documents/nafath-page.ts';
import { domain, perCustomer, type Call } from '../../routes/routes.ts';
import { transactions } from '../../routes/transactions.ts';
import { RESIDENCES } from './places.ts';
import { BIRTH_DATE, identity, profile } from './profile.ts';

const BASE = '/private/v1/customer/kyc/updateCustomerKYCinfo';

// The name is written out here, while `check_high_risk` compares with `HIGH_RISK_OCCUPATION`, so
// both have to change together.
guide('Settings', [['The occupation that counts as high risk', 'Gold dealer']]);

/** The keys are the names of the record's flags. */
const ADDITIONAL_INCOMES: readonly Entry[] = [
  ['none', 'None', 'لا يوجد'],
  ['rentIncome', 'Rent', 'إيجار'],
  ['bonus', 'Bonus', 'مكافأة'],
  ['commission', 'Commission', 'عمولة'],
  ['overTime', 'Overtime', 'ساعات إضافية'],
  ['investmentIncome', 'Investments', 'استثمارات'],
  ['additionalWork', 'Additional work', 'عمل إضافي'],
];

/** Every flag of a record, "Y" for those that are named. */
const flags = (names: readonly string[], ...set: string[]) =>
  Object.fromEntries(names.map((name) => [name, set.includes(name) ? 'Y' : 'N']));
/**
 * `none` is left out because it is held in `financialDetails`, not among the flags of the incomes.
 */
const INCOME_FLAGS = ADDITIONAL_INCOMES.slice(1).map(([key]) => String(key));
/**
 * Read from the record's schema at load, so a new wealth flag there is picked up here. The
 * lookahead leaves out names that go on with `Details`, which would otherwise be filled with "Y"
 * or "N" too.
 */
const WEALTH_FLAGS = Object.keys(records['KYCSourceOfWealthDetailsDto'].fields ?? {}).filter((name) =>
  /^additionalWealth(?!Details)/.test(name),
);

/** What a customer can change, by the part of the record that holds it. */
const firstAnswers = (customer: Customer): Record<string, Json> => {
  const saudi = isSaudi(customer);
  // The parts and names listed here are also the filter for updates: `answersIn` takes no name
  // that isn't a key here, so a new answer has to be added first. The starting values agree with
  // `checkUpdate`: `none` is "N" for Saudi customers, who have two income flags at "Y", and "Y"
  // for the others, who have none.
  return {
    personalInformation: { residency: saudi ? '1' : '2', maritalStatus: 'M' },
    educationAndWork: { academicQualification: '3', occupationCode: saudi ? '10' : '12' },
    factDetails: {
      ...{ taxResident: saudi ? 'NO' : 'YES', inmigrantVisa: 'NO', statePermanentResidency: null },
      ...{
        country1: saudi ? '' : 'PH',
        taxIdNumber1: saudi ? '' : '482915736',
        country2: '',
        taxIdNumber2: '',
        country3: '',
        taxIdNumber3: '',
      },
    },
    homeCountryAddress: saudi ? null : { street: 'Rizal Avenue 18', district: 'Santa Cruz', city: 'Manila', homeTelephone: '63281234567' },
    financialDetails: {
      sourceOfMainRevenue: '1',
      proofOfMainIncome: '1',
      mainRevenueInfo: saudi ? '10' : '8',
      paymentMethod: '1',
      none: saudi ? 'N' : 'Y',
    },
    additionalIncomeSource: {
      ...flags(INCOME_FLAGS, ...(saudi ? ['rentIncome', 'additionalWork'] : [])),
      additionalIncomeInfo: saudi ? '8' : '',
    },
    sourceOfWealthDetails: flags(WEALTH_FLAGS, saudi ? 'additionalWealthRealEstate' : 'additionalWealthNone'),
  };
};
const ownAnswers = perCustomer(firstAnswers);

/** With the address and the language, which other settings change too. */
function answers(call: Call): Record<string, Json> {
  const { email, language } = profile(call);
  const own = ownAnswers(call);
  // The profile's e-mail and language come last because after an update the stored part holds
  // copies of them, which would hide later changes made through the preferences.
  return { ...own, personalInformation: { ...own['personalInformation'], email, language } };
}

/** Only what can be changed is taken from an update. */
function answersIn(call: Call, update: Json): Record<string, Json> {
  // The record nests the incomes and the wealth inside `financialDetails`, while the answers keep
  // them side by side. Lifting them up lets each part be found by its name.
  const sent = { ...update, ...update.financialDetails };
  // A part held as null stays null, so a Saudi customer gets no home address from an update.
  // Elsewhere a name that wasn't sent becomes null rather than keeping its old value: an update
  // without `maritalStatus` then fails in `described`.
  const taken = (held: Json, part: Json) => held && Object.fromEntries(Object.keys(held).map((name) => [name, part?.[name] ?? null]));
  return Object.fromEntries(Object.entries(answers(call)).map(([part, held]) => [part, taken(held, sent[part])]));
}

/**
 * A missing list and an unknown code end the same way, so building the record also checks its
 * codes.
 */
const described = (list: readonly Json[] | undefined, code: string): Json =>
  list?.find(({ key }) => key === code)?.description ?? refuse(400, 'UNKNOWN_CODE', `"${code}" is not in its list`);

export const occupationOf = (call: Call): Json => described(entries(occupations()), answers(call)['educationAndWork'].occupationCode);

/** The whole record, with descriptions that fit the codes of these answers. */
function recordOf(call: Call, given: Record<string, Json>): Json {
  const { customer } = call;
  const { personalInformation: person, educationAndWork: work, financialDetails: money, additionalIncomeSource: income } = given;
  const { address, idExpiry } = profile(call);
  // Takes the first two words of the full name in each language, Arabic first.
  const [[firstName, familyName], [firstNameEnglish, familyNameEnglish]] = ['ar', 'en'].map((language) =>
    customer.fullName[language].split(' '),
  );
  // Employer, job and work phone are fixed, and the descriptions follow the given codes. The
  // income range is looked up among those of the given occupation, so the two codes have to fit
  // each other. With `none` at "Y" the additional range isn't looked up, since it may be blank.
  // The address codes get zeros in front: region 2 becomes "02" and city 21 becomes "0021".
  return {
    ...{ idType: identity(customer).idType, highRiskCustomer: false, pepCustomer: false },
    factDetails: given['factDetails'],
    homeCountryAddress: given['homeCountryAddress'] && { ...given['homeCountryAddress'], homeCountry: 'PH' },
    personalInformation: {
      ...{ ...person, firstName, familyName, firstNameEnglish, familyNameEnglish, mobile: customer.phone },
      ...{ dateOfBirth: BIRTH_DATE, expiryDate: idExpiry, nationality: isSaudi(customer) ? 'SA' : 'PH' },
      residencyDesc: described(entries(RESIDENCES), person.residency),
      maritalStatusDesc: described(choices('marital'), person.maritalStatus),
    },
    educationAndWork: {
      ...{ ...work, employerStatus: '0001', dateOfJoining: daysAgo(2300), regionCode: '01', cityCode: '0012', workTelephone: '0114000200' },
      ...{ employerName: text('PALM GROVE SERVICES', 'خدمات واحة النخيل'), jobTitle: text('TEAM LEADER', 'قائد فريق') },
      academicQualificationDesc: described(choices('qualifications'), work.academicQualification),
      occupationDesc: described(entries(occupations('1')), work.occupationCode),
    },
    nationalAddress: {
      ...{ street: address.street, district: address.district, regionCode: `0${address.regionId}`, cityCode: `00${address.cityId}` },
      ...{ basicNumber: address.basicNumber, unitNumber: address.unitNumber, postalCode: address.postCode },
    },
    financialDetails: {
      ...money,
      sourceOfMainRevenueDesc: described(entries(incomeSources), money.sourceOfMainRevenue),
      proofOfMainIncomeDesc: described(choices('proof'), money.proofOfMainIncome),
      mainRevenueInfoDesc: described(entries(incomeRangesOf(work.occupationCode)), money.mainRevenueInfo),
      paymentMethodDesc: described(choices('payment_method'), money.paymentMethod),
      sourceOfWealthDetails: given['sourceOfWealthDetails'],
      additionalIncomeSource: {
        ...income,
        additionalIncomeInfoDesc: money.none === 'Y' ? '' : described(entries(incomeRanges), income.additionalIncomeInfo),
      },
    },
  };
}

function checkUpdate(call: Call, update: Json) {
  const given = answersIn(call, update);
  const declaresNone = given['financialDetails'].none === 'Y';
  // Exactly one of the two has to hold. `none` at "N" with `rentIncome` at "Y" compares false with
  // true and passes; "Y" with "Y", or "N" without any flag, compares equal and is refused.
  if (declaresNone === Object.values(given['additionalIncomeSource']).includes('Y'))
    refuse(400, 'INCOMES', '"none" and the flags of the additional incomes contradict each other');
  // Nothing is stored before `confirm`.
  return recordOf(call, given);
}

export default domain(
  lookups({ '/private/v1/additional_income': ADDITIONAL_INCOMES }),
  transactions(BASE, {
    create: checkUpdate,
    confirm(call, update) {
      // Comes first, so without the approval neither the answers nor the profile change.
      if (nafathOutcome(call) !== 'approved') refuse(403, 'NAFATH', 'an update was confirmed without an approval at Nafath');
      // Filtered again, so that descriptions and fixed fields in the record don't end up among the
      // stored answers.
      const given = answersIn(call, update);
      const { email, language } = given['personalInformation'];
      Object.assign(ownAnswers(call), given);
      // `answers` reads these two from the profile, so without this line the new ones would not
      // show.
      Object.assign(profile(call), { email, language });
    },
    receipt: ({ personalInformation: person, educationAndWork: work, financialDetails: money }) => [
      'Customer information',
      { 'E-mail': person.email, Residency: person.residencyDesc, Occupation: work.occupationDesc, Income: money.mainRevenueInfoDesc },
    ],
  }),
  {
    [`GET ${BASE}/data`]: (call) => recordOf(call, answers(call)),
    [`GET ${BASE}/checkUpdatable`]: () => ({ updatable: true }),
    [`GET ${BASE}/check_high_risk`]: ({ query }) => query.get('occupation') === HIGH_RISK_OCCUPATION,
    [`GET ${BASE}/validateMobileNumber`]: ({ customer }) => {
      // This answer carries a code and no words for the customer, unlike the one for an expired ID
      // below.
      if (has(customer, 'unverified mobile')) throw new Declined(new Answer({ code: 'MOBILE_NOT_VERIFIED' }, { status: 400 }));
      return new Answer(null, { status: 204 });
    },
    [`GET ${BASE}/validateCustomerKYC`]: ({ customer }) => {
      if (has(customer, 'expired ID'))
        decline(400, 'ID_EXPIRED', ['Your ID has expired. Please renew it first.', 'انتهت صلاحية هويتك. يرجى تجديدها أولاً.'], {
          nativeCode: 4022,
        });
      return { dateOfBirth: BIRTH_DATE, nationality: isSaudi(customer) ? 'SA' : 'PH' };
    },
  },
);
