// Registration, and the recovery of a user name or a password: ID number, proof, code, call, commit.
import { decline, refuse } from '../../routes/answers.ts';
import type { Json } from '../../server/contract.ts';
import type { Customer } from '../../customers.ts';
import { isIdNumber, randomDigits } from '../../values/ids.ts';
import { Journey } from '../../server/journey.ts';
import { domain, type Call, type Route } from '../../routes/routes.ts';
import type { Session } from '../../server/session.ts';
import { autoLeaseNumber, customerToBe, customerWith } from './people.ts';
import { credentials, isTaken } from './user.ts';

type Kind = Journey['kind'];
/**
 * The app is told these numbers as `step`. 3, 4 and 5 say which proof to ask for: card, phone
 * banking or auto-lease account.
 */
const STEP = { openCif: 1, notRegistered: 2, atm: 3, ivr: 4, autoLease: 5, registered: 6 };
/**
 * What the app must name when it sends the code. `openAccount` has no entry because no code route
 * is made for it below.
 */
const PURPOSES: Partial<Record<Kind, string>> = { register: 'REGIST', resetPassword: 'RESETPWD', forgotId: 'FRGTUSRID' };

/**
 * Any reference given in this session will do, not just the last one, unlike the reference for a
 * fingerprint.
 */
export function checkReference({ session, body: { enrollmentReference } }: Call) {
  // The app goes on without one when its request for it has failed.
  if (!enrollmentReference) decline(400, 'NO_REFERENCE', ['Please try again.', 'يرجى المحاولة مرة أخرى.']);
  if (!session.references.has(enrollmentReference)) refuse(400, 'WRONG_REFERENCE', 'this enrolment reference was never given');
}

/**
 * A journey of another kind counts as none: a registration under way can't be used to reset a
 * password.
 */
export const journeyOf = ({ journey }: Session, kind: Kind): Journey =>
  journey?.kind === kind ? journey : refuse(409, 'OUT_OF_ORDER', `no ID number was checked for ${kind}`);

/** Begins what fits this number: the opening of an account, a registration, or nothing for somebody with a login. */
export function beginToEnrol(session: Session, id: string): Journey | undefined {
  // With 1100000001 a registration begins, and with 2234567890, which no customer has, the opening
  // of an account. Once the first has its login, the same number gives `undefined` and begins
  // nothing.
  if (!isIdNumber(id)) refuse(400, 'WRONG_ID', `${id} is no ID number`);
  const customer = customerWith(session, id);
  if (customer && session.logins.includes(customer)) return undefined;
  return session.begin(customer ? new Journey('register', customer) : new Journey('openAccount', customerToBe(id)));
}

/** False when the name is somebody else's. The same request again changes nothing. */
export function giveLogin(session: Session, customer: Customer, userName: string, password: string): boolean {
  // This is the live record of the login, so the assignment below changes what the next sign-in is
  // compared with. It must come after the check, so that a taken name changes nothing.
  const own = credentials(session, customer);
  // A taken name passes only if this customer is enrolled and already has it, as when the app
  // repeats its commit.
  if (isTaken(session, userName) && !(session.enrolled.has(customer) && own.userName === userName)) return false;
  Object.assign(own, { userName, password });
  session.enrolled.add(customer);
  return true;
}

/**
 * The reason ties a code to its use. For a journey it is the journey object itself, so a code sent
 * for a login or for an earlier journey doesn't fit. The step is marked only after a right code; a
 * session without a journey has nothing to mark.
 */
export function checkCode({ session }: Call, reason: unknown, code: unknown) {
  if (!session.isCodeFor(reason, code)) decline(400, 'WRONG_CODE', ['This code is not correct.', 'هذا الرمز غير صحيح.']);
  session.journey?.passed.add('code');
}

/**
 * Customers with neither trait prove themselves by card.
 */
const proofStep = ({ traits }: Customer) =>
  traits.includes('auto-lease only') ? STEP.autoLease : traits.includes('phone banking only') ? STEP.ivr : STEP.atm;

/**
 * The reference comes first, so a wrong one begins no journey.
 */
const registrationId: Route = (call) => {
  checkReference(call);
  const journey = beginToEnrol(call.session, call.body.id);
  if (!journey) return { step: STEP.registered };
  return { step: journey.kind === 'openAccount' ? STEP.openCif : proofStep(journey.customer) };
};

/**
 * Only a customer with a login begins a journey here. An unknown number is sent to the opening of
 * an account, and a customer without a login gets step 2, or an error if they have the trait for
 * it.
 */
const recoveryId =
  (kind: Kind): Route =>
  (call) => {
    const { session, body } = call;
    checkReference(call);
    const customer = customerWith(session, body.id);
    if (!customer) return { step: STEP.openCif };
    if (session.logins.includes(customer)) return { step: proofStep(session.begin(new Journey(kind, customer)).customer) };
    if (customer.traits.includes('sent to register')) decline(400, '125', ['Please register first.', 'يرجى التسجيل أولاً.']);
    return { step: STEP.notRegistered };
  };

/** All that a request of each type carries. */
const proofs = (customer: Customer): Readonly<Record<string, Json>> => ({
  ATM: { atmCardNumber: customer.debitCard, password: customer.pin },
  CCARD: { creditCardNumber: customer.creditCard, password: customer.pin },
  IVR: { id: customer.phoneBanking, password: customer.pin },
  AUTOLEASE: { autoLeaseNumber: autoLeaseNumber(customer) },
});

const validate =
  (kind: Kind): Route =>
  ({ session, body: { type, ...given } }) => {
    const { customer, passed } = journeyOf(session, kind);
    // `refuse` answers requests that the app should never send; `decline` carries a message in two
    // languages for the customer.
    const right = proofs(customer)[type] ?? refuse(400, 'WRONG_TYPE', `nobody is identified by ${type}`);
    // A field sent as null counts as left out. Any other field that this type doesn't take is
    // refused before the values are compared.
    const stray = Object.keys(given).filter((field) => given[field] !== null && !(field in right));
    if (stray.length) refuse(400, 'WRONG_BODY', `${type} takes no ${stray.join(', ')}`);
    // Every field must be there and equal, type included: a PIN sent as the number 2468 doesn't
    // match the text.
    if (Object.keys(right).some((field) => given[field] !== right[field]))
      decline(400, 'NOT_IDENTIFIED', ['The data you entered is not correct.', 'البيانات المدخلة غير صحيحة.']);
    const { skipMFA: skipMfa = false, hasSmsOtp = true } = customer.login;
    // Without a second factor nothing is marked, so the answer arrives but the next step is
    // refused. With `skipMFA` both steps are marked, and the commit then waits only for the call.
    if (skipMfa || hasSmsOtp) passed.add('identity');
    if (skipMfa) passed.add('code');
    // The customer's own phone comes first, at index 0. The list is empty when there is nothing to
    // choose.
    const phones = customer.traits.includes('several phones') ? [customer.maskedPhone, '05******77', '05******88'] : [];
    return {
      ...{ skipMfa, hasSmsOtp, hasSoftToken: false, hasInternationalPhone: false, smsOtpPhoneMasked: customer.maskedPhone },
      listPhones: phones.map((maskedPhone, index) => ({ index, maskedPhone })),
    };
  };

const mfa =
  (kind: Kind): Route =>
  (call) => {
    const { session, body } = call;
    // The identity must have passed, so a code can't stand in for the proof.
    const journey = journeyOf(session, kind).after('identity');
    if (body.type !== 'OTP' || body.purpose !== PURPOSES[kind]) refuse(400, 'WRONG_PURPOSE', `${body.type} for ${body.purpose}`);
    checkCode(call, journey, body.codeOTP);
    // The recovery of a user name ends here, with the name as its answer; it has no commit.
    return kind === 'forgotId' ? { userId: credentials(session, journey.customer).userName } : {};
  };

export default domain(
  ...(['register', 'resetPassword', 'forgotId'] as const).map((kind) => ({
    [`POST /auth/v1/${kind}/validate`]: validate(kind),
    [`PUT /auth/v1/${kind}/mfa`]: mfa(kind),
  })),
  {
    'GET /public/v1/register/reference': ({ session }) => {
      const enrollmentReference = randomDigits(8);
      session.references.add(enrollmentReference);
      return { enrollmentReference, showRegistration: true, showOpenNewAccount: true, showOpenNewAccountAOL: true };
    },
    'POST /public/v1/register/id': registrationId,
    'POST /public/v2/resetPassword/id': recoveryId('resetPassword'),
    'POST /public/v2/forgotId/id': recoveryId('forgotId'),
    'POST /auth/v1/register/commit': ({ session, body: { userId, password, uniqueId } }) => {
      // The commit must name the call that was confirmed in this journey; another number is out of
      // order even when a call has passed.
      const { customer } = journeyOf(session, 'register').after('identity', 'code', `call ${uniqueId}`);
      return giveLogin(session, customer, userId, password) ? { validUserId: true, registeredUserId: userId } : { validUserId: false };
    },
    'POST /auth/v1/resetPassword/commit': ({ session, body }) => {
      // This commit names no call, so any one confirmed in the journey is enough.
      const { customer } = journeyOf(session, 'resetPassword').after('identity', 'code', 'call');
      credentials(session, customer).password = body.password;
      return {};
    },
  },
);
