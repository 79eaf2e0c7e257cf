// A newcomer's way to an account: Nafath, retrieval, application, code, account, call, login.
import { decline, refuse, text } from '../../routes/answers.ts';
import type { Json } from '../../server/contract.ts';
import { HIGH_RISK_OCCUPATION, incomeRangesOf, occupations } from '../common/employment-choices.ts';
import { isSaudi, randomDigits } from '../../values/ids.ts';
import { domain, type Call, type Route } from '../../routes/routes.ts';
import { accountsOf } from '../accounts/accounts.ts';
import { customerWith, MOBILES, newcomer, phoneOf } from './people.ts';
import { beginToEnrol, checkCode, checkReference, giveLogin, journeyOf } from './registration.ts';
import { cooldown } from './sign-in.ts';

const BASE = '/public/v1/online_account_opening';
const BASE_V2 = '/public/v2/online_account_opening';
/** So many questions for the status are answered PENDING. */
const PENDING_POLLS = 1;

/**
 * The counters let an applicant's outcome change from one attempt to the next. `mobile` stays
 * empty until a code has been requested.
 */
const newProgress = () => ({ nafathRequests: 0, polls: 0, mobile: '', mobileChecks: 0 });

/** The opening that is under way, once it has passed these checks. */
function opening({ session }: Call, ...checks: string[]) {
  // The names in `passed` are what orders the steps: a handler adds its own name, and a later one
  // asks for it here. A misspelt name would block the way.
  const journey = journeyOf(session, 'openAccount').after(...checks);
  const { customer, passed } = journey;
  return { customer, passed, applicant: newcomer(customer.nationalId), progress: session.store(newProgress, customer) };
}

const nafathStatus: Route = (call) => {
  const { passed, applicant, progress } = opening(call, 'Nafath request');
  const isForced = call.query.get('force') === 'true';
  // The first poll counts to 1 and is PENDING, the second to 2 and goes on. An applicant who waits
  // for a refresh stays PENDING until the query has `force=true`; the `||` then leaves the count
  // untouched.
  if (!isForced && (applicant.nafath === 'waits for a refresh' || ++progress.polls <= PENDING_POLLS)) return { status: 'PENDING' };
  // Only the first request fails. A new POST raises the count to 2, and the status can succeed.
  if (applicant.nafath === 'refuses once' && progress.nafathRequests === 1) return { status: 'ERROR' };
  passed.add('Nafath');
  return { status: 'SUCCESS' };
};

/** A step of the retrieval, which the applicant passes unless their line says otherwise. */
const retrieval =
  (step: string, before: string, answer: Route): Route =>
  (call) => {
    const { passed, applicant } = opening(call, before);
    // A refusal is a pair of the step where it strikes and the code sent along. Without one,
    // `refusedAt` is undefined and matches no step.
    const [refusedAt, nativeCode] = applicant.refusal ?? [];
    if (refusedAt === step)
      decline(400, 'REFUSED', ['We can not open an account for you online.', 'لا يمكننا فتح حساب لك عبر الإنترنت.'], { nativeCode });
    // The answer comes before the step is recorded, so a step whose answer declines isn't passed
    // and the next one stays closed.
    const result = answer(call);
    passed.add(step);
    return result;
  };

/**
 * The birth date follows from the applicant's age group: in 2030 a minor gets 2018-01-01 and an
 * allowed minor 2013-01-01. With 1 January the age of 12 or 17 is reached on any day of the year.
 */
const identity: Route = (call) => {
  const { customer, applicant } = opening(call);
  const isCitizen = isSaudi(customer);
  return {
    ...{ onlineAccountOpeningId: customer.nationalId, idType: isCitizen ? '0001' : '0002', nationalityBaNCS14: isCitizen ? 'SA' : 'PK' },
    ...{ adult: !applicant.age, allowedMinor: applicant.age === 'allowed minor' },
    dateBirthGregorian: applicant.age ? `${new Date().getFullYear() - (applicant.age === 'minor' ? 12 : 17)}-01-01` : '1990-03-01',
  };
};

/**
 * The found address is spread after the request's body and so wins over it. For applicants marked
 * with `address`, three fields aren't filled in; two of them, `unitNumber` and `postalCode`, are
 * required by the preliminary form.
 */
const address: Route = (call) => ({
  ...call.body,
  ...{ nationalAddressFound: true, streetName: text('King Fahd Road', 'طريق الملك فهد'), buildingNumber: '7214' },
  ...{ district: text('Al Olaya', 'العليا'), cityDescription: text('Riyadh', 'الرياض') },
  ...(opening(call).applicant.address ? {} : { unitNumber: '12', postalCode: '12333', additionalNumber: '3308' }),
});

const risk: Route = ({ body }) =>
  body.occupation === HIGH_RISK_OCCUPATION
    ? decline(400, 'HIGH_RISK', ['With this occupation, please visit a branch.', 'تتطلب هذه المهنة زيارة أحد الفروع.'])
    : body;

const blacklist: Route = (call) => {
  const { customer, passed } = opening(call);
  // The type must agree with the first digit of the ID number: 1 needs 0001, and 2 needs 0002.
  if (call.body.idType !== `000${customer.nationalId[0]}`) refuse(400, 'WRONG_ID_TYPE', `${call.body.idType} for ${customer.nationalId}`);
  // The occupation is part of the name, so the final application passes only with an occupation
  // that was checked here. A check for 10 doesn't cover 57.
  passed.add(`checks of occupation ${call.body.occupation}`);
  return {};
};

/**
 * An empty text or a zero counts as missing, but the text "0" doesn't. The refusal names all
 * missing fields together.
 */
function needs(body: Json, fields: readonly string[]) {
  const missing = fields.filter((field) => !body[field]);
  if (missing.length) refuse(400, 'INCOMPLETE', `the application lacks ${missing.join(', ')}`);
}

const validateOccupation: Route = (call) => {
  const { employerBusiness, occupation, primaryIncomeAmount } = call.body;
  needs(call.body, ['employerBusiness', 'source', 'monthlyPaymentIncomeMethod']);
  // `occupations` gives the full list when the status is empty, so `needs` has to demand
  // `employerBusiness` first.
  if (!occupations(employerBusiness).some(([key]) => key === occupation)) refuse(400, 'WRONG_OCCUPATION', `${occupation}`);
  // Income keys are texts: an engineer, occupation 10, may choose "9", "10" or "11".
  if (!incomeRangesOf(occupation).some(([key]) => key === primaryIncomeAmount)) refuse(400, 'WRONG_INCOME', `${primaryIncomeAmount}`);
  opening(call, 'personal details').passed.add('occupation');
  return true;
};

const validateMobile: Route = (call) => {
  const { customer, passed, progress } = opening(call, 'code');
  const { mobile } = progress;
  // The stored number has no prefix, so it is compared with 966 in front. The number must be the
  // one that the code was sent to.
  if (call.body.idNumber !== customer.nationalId || call.body.mobileNumber !== `966${mobile}`)
    refuse(400, 'WRONG_MOBILE', 'not the applicant’s ID number, or not the number that got the code');
  if (mobile === MOBILES.notTheirs)
    decline(400, 'NOT_THEIRS', ['This number is not yours.', 'هذا الرقم غير مسجل باسمك.'], { nativeCode: 3004 });
  // The counter rises only for this number. Its first check finds 0 and is declined, the second
  // finds 1 and goes on.
  if (mobile === MOBILES.failsOnce && !progress.mobileChecks++) decline(503, 'NO_CHECK', ['Please try again.', 'يرجى المحاولة مرة أخرى.']);
  // This answers without adding `mobile`, so the application stays closed until another number is
  // verified.
  if (mobile === MOBILES.unverified) return { validationResult: 'N' };
  passed.add('mobile');
  return { validationResult: 'Y' };
};

export default domain({
  [`POST ${BASE}/init_info`]: ({ session, body: { iqama } }) => {
    // The journey begins before the customer is looked up; for a known customer its result decides
    // between 4 and 3.
    const journey = beginToEnrol(session, iqama);
    if (customerWith(session, iqama)) return { initType: journey ? 4 : 3 };
    return { initType: newcomer(iqama).noWallet ? 1 : 2 };
  },
  'POST /public/v1/nafath-biometrics': (call) => {
    const { passed, applicant, progress } = opening(call);
    // A new request sets the polls back to zero, so its status starts at PENDING again, while the
    // count of requests keeps growing.
    Object.assign(progress, { polls: 0, nafathRequests: progress.nafathRequests + 1 });
    passed.add('Nafath request');
    return { number: randomDigits(2), transition: applicant.nafath === 'waits for a refresh' };
  },
  'GET /public/v1/nafath-biometrics': nafathStatus,

  [`GET ${BASE}/retrieve_session`]: retrieval('retrieve_session', 'Nafath', identity),
  [`POST ${BASE}/retrieve_party_info`]: retrieval('retrieve_party_info', 'retrieve_session', address),
  [`POST ${BASE_V2}/elm_info`]: retrieval('elm_info', 'retrieve_party_info', (call) => {
    checkReference(call);
    return { ...call.body, occupation: call.body.idType === '0001' ? '10' : '57' };
  }),
  [`POST ${BASE}/risk`]: retrieval('risk', 'elm_info', risk),
  [`POST ${BASE}/blacklist`]: retrieval('blacklist', 'risk', blacklist),

  [`POST ${BASE}/validate-preliminary-form`]: (call) => {
    needs(call.body, ['placeOfBirth', 'educationLevel', 'completeArabicName', 'additionalMobileNumber', 'unitNumber', 'postalCode']);
    opening(call, 'blacklist').passed.add('personal details');
    return true;
  },
  [`POST ${BASE}/validate_final_input`]: validateOccupation,

  [`POST ${BASE_V2}/requestOTP/`]: (call) => {
    const { passed, progress } = opening(call, 'occupation');
    call.session.sendCode(call.body.mobile, `0${call.body.mobile}`, cooldown(call));
    progress.mobile = call.body.mobile;
    // A new number has to be proved afresh; otherwise checks passed with the earlier one would
    // carry over to it.
    for (const check of ['code', 'mobile']) passed.delete(check);
    return {};
  },
  [`POST ${BASE_V2}/validateOTP`]: (call) => {
    // The code is checked against the number kept by the last request, not one from this body.
    checkCode(call, opening(call, 'occupation').progress.mobile, call.body.otp);
    return true;
  },
  [`POST ${BASE}/validateMobileNumber`]: validateMobile,

  [`POST ${BASE}`]: (call) => {
    const { customer, passed, progress } = opening(call, 'mobile', `checks of occupation ${call.body.occupation}`);
    needs(call.body, ['accountOpeningReason', 'totalExpectedMonthlyCashDeposits', 'totalExpectedMonthlyCashWithdrawals']);
    // The applicant's own record gets the verified number, with the same leading zero as when the
    // code was sent.
    Object.assign(customer, phoneOf(`0${progress.mobile}`), { email: call.body.email });
    passed.add('application');
    return { ...call.body, cif: customer.cif };
  },
  'POST /auth/v1/depositAccountCreation': (call) => {
    const { customer, passed } = opening(call, 'application');
    if (call.body.cif !== customer.cif) refuse(400, 'WRONG_CIF', `${call.body.cif} is not the applicant’s`);
    const [{ number, iban }] = accountsOf(call.session, customer);
    // `createUser` asks for this together with `call`, so no login is given before the account
    // step.
    passed.add('identity');
    return { ...call.body, accountId: number, iban };
  },
  'POST /auth/v1/createUser': (call) => {
    const { username, password } = call.body;
    // A false result means that the name was not given out, and the applicant can try another.
    if (!giveLogin(call.session, opening(call, 'identity', 'call').customer, username, password))
      decline(409, 'TAKEN', ['This user name is taken.', 'اسم المستخدم هذا غير متاح.']);
    return { username };
  },
});
