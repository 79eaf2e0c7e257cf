/*
 * Keeps for each customer which phones may sign in and which fingerprints are enrolled, and serves
 * the routes that read or change this. The state is reached through the session's store and
 * changed in place, so an enrolment, a removal or a confirmed call shows in the next answer. The
 * exported checks answer from the same state, for a customer who may not be signed in yet. Two
 * orders matter: a call must be ordered before its result is asked for, and an enrolment at login
 * needs the last reference and a code first.
 */
import { createHash, randomUUID } from 'node:crypto';
import { decline, refuse, text } from '../../routes/answers.ts';
import type { Json } from '../../server/contract.ts';
import type { Customer } from '../../customers.ts';
import { daysAgo, momentText } from '../../values/dates.ts';
import { randomDigits } from '../../values/ids.ts';
import { domain, type Call, type Route } from '../../routes/routes.ts';
import type { Session } from '../../server/session.ts';
import { transactions } from '../../routes/transactions.ts';

/**
 * Limits the enrolment, decides whether the login offers one, and is told to the app with the
 * list.
 */
const MOST_FINGERPRINTS = 5;

/**
 * The phone in use is no entry of `trusted`. Its state is in `known` and `registerTime`, and
 * `trustedDevices` puts it in front of the others.
 */
interface Phones {
  /** Whether this one may sign in. */
  known: boolean;
  /** Under way: a call-back, and an enrolment. */
  call: string;
  /**
   * Replaced each time the app asks for one, so only the last reference given can enrol.
   */
  reference: string;
  /** Of this one; the others follow. */
  registerTime: string;
  trusted: { uuid: string; nameDevice: string; registerTime: string; lastLogin: string }[];
  /** A fingerprint that the customer has from the start, until the phone that it belongs to shows up. */
  unplaced: boolean;
  /**
   * A removal names the `id`; the `uuid` ties the entry to a phone.
   */
  fingerprints: { id: number; uuid: string; model: string; os: string; osVersion: string }[];
}

/** The phones of a customer: those that may sign in, and those that do it by fingerprint. */
const makePhones = ({ device, fingerprint, accounts }: Customer): Phones => ({
  known: device !== 'unknown',
  call: '',
  reference: '',
  unplaced: fingerprint === 'active',
  registerTime: daysAgo(accounts === 'empty' ? 0 : 12),
  trusted: [
    { uuid: randomUUID(), nameDevice: 'Pixel 9', registerTime: daysAgo(320), lastLogin: daysAgo(41) },
    { uuid: randomUUID(), nameDevice: 'iPad Air', registerTime: daysAgo(95), lastLogin: daysAgo(6) },
  ],
  fingerprints: [
    { id: 1, uuid: randomUUID(), model: 'Pixel 9', os: 'Android', osVersion: '15' },
    { id: 2, uuid: randomUUID(), model: 'iPad Air', os: 'iOS', osVersion: '18.2' },
  ],
  ...(accounts === 'empty' && { trusted: [], fingerprints: [] }),
});
/**
 * For the signed-in customer. Functions that run earlier, or for the addressee of a call, hand
 * their customer to the store themselves.
 */
const phones = (session: Session) => session.store(makePhones, session.person);

/** The same for a phone each time, so that a phone that kept it can use it after the bank has started anew. */
const fingerToken = ({ userName }: Customer, uuid: string) => createHash('sha256').update(`${userName} ${uuid}`).digest('hex');

/**
 * Enrolling the same phone again adds nothing and returns the same token, even when the list is
 * full.
 */
function enrol(session: Session, uuid: string) {
  const { fingerprints } = phones(session);
  if (!fingerprints.some((one) => one.uuid === uuid)) {
    // With five entries a sixth phone is declined, before anything is added.
    if (fingerprints.length >= MOST_FINGERPRINTS)
      decline(409, 'TOO_MANY_FINGERPRINTS', ['You have registered the most devices allowed.', 'لقد سجلت الحد الأقصى من الأجهزة.']);
    // One above the highest number in use: 1 and 2 are followed by 3. The 0 is for an empty list,
    // where the first number is then 1; without it `Math.max` would give -Infinity.
    const id = Math.max(0, ...fingerprints.map((one) => one.id)) + 1;
    fingerprints.push({ id, uuid, model: session.phone.name || 'Phone', os: 'Android', osVersion: '16' });
  }
  return fingerToken(session.person, uuid);
}

/**
 * `off` wins over any enrolled entry. While the fingerprint from the start is unplaced, every
 * phone counts as having it, whatever its `uuid`.
 */
function hasFingerprint(session: Session, customer: Customer, uuid: string) {
  const { unplaced, fingerprints } = session.store(makePhones, customer);
  return customer.fingerprint !== 'off' && (unplaced || fingerprints.some((one) => one.uuid === uuid));
}

/** What the answer to a right password says about fingerprint login. */
export const fingerprintLogin = (session: Session, customer: Customer) => ({
  isFingerprintOperative: !!customer.fingerprint || hasFingerprint(session, customer, session.phone.uuid),
  hasAvailableFingerprint: !!customer.fingerprint && session.store(makePhones, customer).fingerprints.length < MOST_FINGERPRINTS,
  hasFingerprint: hasFingerprint(session, customer, session.phone.uuid),
});

/**
 * An unplaced fingerprint lets any phone pass the first test, but the token must still be the one
 * made for this user name and `uuid`.
 */
export const isFingerToken = (session: Session, customer: Customer, uuid: string, token: string) =>
  hasFingerprint(session, customer, uuid) && token === fingerToken(customer, uuid);

/** Declines a right code that comes from a phone which the customer can't use yet. */
export function checkPhone(session: Session, customer: Customer) {
  // An unknown phone gives 4006 until a call of the third kind sets `known`. An inactive one
  // counts as known and gives 4016; no call changes that, because it is read from the customer.
  const nativeCode = !session.store(makePhones, customer).known ? 4006 : customer.device === 'inactive' ? 4016 : undefined;
  if (nativeCode) decline(403, 'DEVICE', ['This phone can not be used yet.', 'لا يمكن استخدام هذا الجهاز بعد.'], { nativeCode });
}

/**
 * The phone in use comes first, which the sign-in test relies on. Its last login is the time of
 * the present one.
 */
const trustedDevices = (session: Session) => [
  {
    uuid: session.phone.uuid,
    nameDevice: session.phone.name || 'This phone',
    registerTime: phones(session).registerTime,
    lastLogin: session.thisLogin,
    currentDevice: true,
  },
  ...phones(session).trusted.map((one) => ({ ...one, currentDevice: false })),
];

function fingerprintList({ session, params }: Call) {
  const known = phones(session);
  // The first phone that asks with its `uuid` gets the fingerprint the customer had from the
  // start. The mark is cleared after the enrolment, so a declined enrolment leaves the fingerprint
  // to be placed later.
  if (known.unplaced && params['uuid']) {
    enrol(session, params['uuid']);
    known.unplaced = false;
  }
  const deviceType = text('Mobile device', 'جهاز جوال');
  return {
    maxFingerprintNumber: MOST_FINGERPRINTS,
    fingerprints: known.fingerprints.map(({ uuid, ...one }) => ({ ...one, current: uuid === params['uuid'], active: 'true', deviceType })),
  };
}

const call: Route = ({ session }) => {
  const { maskedPhone, userName } = session.addressee;
  // A new call replaces the number of the one before, so the result of the earlier call can no
  // longer be asked for.
  const ivrUniqueId = (session.store(makePhones, session.addressee).call = randomUUID());
  console.log(`Calling ${userName} back`);
  return { ivrUniqueId, ivrStatus: 'PENDING', ivrTimer: 30, ivrTimerInquire: 5, mobileNumber: maskedPhone };
};

const confirmCall: Route = ({ session, body }) => {
  const { addressee, journey } = session;
  const known = session.store(makePhones, addressee);
  // The number stays after the confirmation, so asking again for the same call gets the same
  // answer.
  if (!known.call || known.call !== body.uniqueId) refuse(409, 'NOT_CALLED', 'asked for the result of a call-back that nobody ordered');
  // The third kind of call registers the phone.
  if (body.flow === 3 && !journey) known.known = true;
  // Two marks, because the commits differ: the one for a password wants any confirmed call, the
  // one for a registration wants the call that it names.
  journey?.passed.add('call').add(`call ${body.uniqueId}`);
  return { ivrUniqueId: body.uniqueId, ivrStatus: 'CONFIRMED', ivrTimer: 30, ivrTimerInquire: 5, mobileNumber: addressee.maskedPhone };
};

export default domain(
  {
    'POST /auth/v1/common/generateIVR': call,
    'POST /auth/v1/common/inquireIVR': confirmCall,
    'GET /auth/v1/finger/reference': ({ session }) => ({
      enrollmentReference: (phones(session).reference = randomDigits(8)),
    }),
    'POST /auth/v1/finger': ({ session, body }) => {
      const customer = session.person;
      // Reference, code and phone are all checked before `enrol`, so a refused request adds no
      // fingerprint. The sign-in comes last: if the list is full, nobody is signed in.
      if (body.enrollmentReference !== phones(session).reference) refuse(400, 'WRONG_REFERENCE', 'not the last enrolment reference');
      if (body.type !== 'OTP' || !session.isCodeFor(session.loginReason('VARENTAMOBILEFINGERPRINT'), body.codeOTP))
        decline(401, 'WRONG_CODE', ['This code is not correct.', 'هذا الرمز غير صحيح.']);
      checkPhone(session, customer);
      const token = enrol(session, body.uuid);
      session.signIn(customer);
      return { fingerToken: token };
    },
    'GET /private/v1/finger/list': fingerprintList,
    'GET /private/v1/finger/list/{{uuid}}': fingerprintList,
    'GET /private/v1/users/remove-trusted-device': ({ session }) => ({
      maxTrustedDeviceNumber: 5,
      trustedDevices: trustedDevices(session).map((one) => ({
        ...one,
        registerTime: momentText(one.registerTime),
        lastLogin: momentText(one.lastLogin),
      })),
    }),
  },
  transactions('/private/v1/finger/register', {
    confirm: ({ session }, { uuid }) => ({ fingerToken: enrol(session, uuid) }),
  }),
  transactions('/private/v1/finger/multiple_unregistration', {
    // Numbers that aren't in the list are passed over. Each entry removed makes room for another
    // phone.
    confirm({ session }, { fingerPrintsToUnregister: ids }) {
      const known = phones(session);
      known.fingerprints = known.fingerprints.filter(({ id }) => !ids.includes(id));
    },
  }),
  transactions('/private/v1/users/remove-trusted-device', {
    state: 'MFA',
    // The others are found by `uuid`. The phone in use isn't in `trusted`, so its removal is told
    // by `currentDevice` and clears `known`: its next sign-in ends with 4006 until a call
    // registers it again.
    confirm({ session }, { trustedDevices: gone }) {
      const known = phones(session);
      known.trusted = known.trusted.filter(({ uuid }) => !gone.some((one: Json) => one.uuid === uuid));
      if (gone.some((one: Json) => one.currentDevice)) known.known = false;
    },
  }),
);
