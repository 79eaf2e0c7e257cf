/*
 * Signs a customer in and out, usually in two steps. The first matches a name or card number with
 * its password or PIN and keeps the customer in the session as a candidate; the second checks a
 * one-time code or fingerprint token and signs that candidate in. A customer whose answer skips
 * the second step is signed in at once. Another pair of routes sends and checks the code for the
 * session's pending work, and one hands the app its settings and keys. Everything these steps pass
 * on to each other lives in the session.
 */
import { decline, refuse } from '../../routes/answers.ts';
import type { Customer } from '../../customers.ts';
import { domain, type Call, type Route } from '../../routes/routes.ts';
import { checkPhone, fingerprintLogin, isFingerToken } from './phones.ts';
import { newTerms } from './terms.ts';
import { credentials } from './user.ts';

const COOLDOWN = 60_000;

const version = (platformId: string) => ({
  platformId,
  minimunVersionSND: '1.0.0',
  titleEn: 'A new version is ready',
  titleAr: 'يتوفر إصدار جديد',
  messageEn: 'Please update the app to go on.',
  messageAr: 'يرجى تحديث التطبيق للمتابعة.',
});
const information = {
  appname: 'Bank',
  release: '1.0.0',
  otpCooldown: COOLDOWN,
  maxInactiveInterval: 600,
  encryptionMobile: true,
  enableLocationService: false,
  enforceUpgrade: ['ANDROID', 'IOS'].map(version),
  ...{ softLoginGlobalMobile: true, softLoginATMMobile: true, softLoginCcardMobile: true, softLoginIVRMobile: true },
  ...{
    showRegisterButton: true,
    sndOnboardingEnabled: true,
    sndSaudiEnabled: true,
    registerUserSnday: true,
    ewalletSnday: true,
    houseLabor: true,
  },
  ...{ ipsMaxEmailProxies: 6, ipsMaxMobileProxies: 6 },
};

/**
 * A value in the session's info replaces the default. The applications route spreads that info
 * last, so the app is told the same cooldown that is used here. A 0 is kept, as only null and
 * undefined fall back.
 */
export const cooldown = ({ session }: Call) => session.info['otpCooldown'] ?? COOLDOWN;

/** Which field names the customer, and which one they must know, for each kind of sign-in. */
const kinds: Readonly<Record<string, [sent: string, held: keyof Customer, secret: 'password' | 'pin']>> = {
  FULL: ['username', 'userName', 'password'],
  ATM: ['atmCardNumber', 'debitCard', 'pin'],
  CCARD: ['creditCardNumber', 'creditCard', 'pin'],
  IVR: ['ivrNumber', 'phoneBanking', 'pin'],
};

const signIn: Route = (call) => {
  const { session, body } = call;
  const [sent, held, secret] = kinds[body.type] ?? refuse(400, 'WRONG_LOGIN_TYPE', `nobody signs in by ${body.type}`);
  const customer = session.logins.find((one) => {
    // The session's credentials go over the customer's own, so a changed user name or password
    // counts from then on. Card numbers and PINs still come from the customer: ATM compares
    // debitCard with atmCardNumber, and pin with the password field.
    const own = { ...one, ...credentials(session, one) };
    return own[held] === body[sent] && own[secret] === body.password;
  });
  // Comes before the failure answer, so a wrong password also ends the earlier sign-in.
  session.signOut();
  if (!customer) return decline(401, 'LOGIN_FAILED', ['The data you entered is not correct.', 'البيانات المدخلة غير صحيحة.']);
  session.fullLogin = body.type === 'FULL';
  session.phone = { uuid: body.uuid ?? '', name: body.nameDevice ?? '' };
  const answer = {
    ...{ cif: customer.cif, skipMFA: false, hasSmsOtp: true, hasSoftToken: false, hasInternationalPhone: false },
    ...{ smsOtpPhoneMasked: customer.maskedPhone, termsAndConditionsURL: newTerms(call, customer) },
    ...fingerprintLogin(session, customer),
    ...customer.login,
  };
  // Reads the answer, not the customer, because the fingerprint and customer.login spreads may
  // have replaced the defaults. With neither skipMFA nor hasSmsOtp, there is no candidate and
  // nobody is signed in.
  if (!answer.skipMFA && answer.hasSmsOtp) session.candidate = customer;
  else if (answer.skipMFA) session.signIn(customer);
  return answer;
};

const sendLoginCode: Route = (call) => {
  const { session, body } = call;
  // A journey in progress decides what the code is for; the purpose in the request counts only
  // without one.
  session.sendCode(session.journey ?? session.loginReason(body.purpose), session.addressee.userName, cooldown(call));
  return { lastTimeRequest: Date.now() };
};

const checkLoginCode: Route = ({ session, body }) => {
  const customer = session.candidate ?? refuse(401, 'NO_LOGIN', 'a code was checked before any login');
  // Both checks rely on decline throwing: nothing else stops a wrong token or code from reaching
  // signIn below.
  if (body.type === 'FINGERPRINT') {
    if (!isFingerToken(session, customer, body.uuid, body.codeOTP))
      decline(401, 'WRONG_FINGERPRINT', ['This fingerprint is not accepted.', 'بصمة الإصبع غير مقبولة.']);
  } else if (body.type !== 'OTP' || !session.isCodeFor(session.loginReason('LOGIN'), body.codeOTP))
    decline(401, 'WRONG_CODE', ['This code is not correct.', 'هذا الرمز غير صحيح.']);
  checkPhone(session, customer);
  session.signIn(customer);
  return {};
};

const readMfa: Route = ({ session, customer }) => ({
  allowedTypes: ['OTP'],
  type: 'OTP',
  state: session.pending?.checked ? 'VALIDATED' : 'READY',
  mobileSelected: customer.maskedPhone,
});

const changeMfa: Route = (call) => {
  const { session, body, customer } = call;
  // SENT sends a code and VALIDATED checks one. A correct code marks the pending work as checked,
  // which readMfa then reports, and sets its record to READY; with nothing pending it changes
  // nothing.
  if (body.state === 'SENT') session.sendCode(session.pending, customer.userName, cooldown(call));
  else if (body.state !== 'VALIDATED') refuse(400, 'WRONG_STATE', `a code can be SENT or VALIDATED, not ${body.state}`);
  else if (!session.isCode(body.value)) decline(409, 'WRONG_CODE', ['This code is not correct.', 'هذا الرمز غير صحيح.']);
  else if (session.pending) Object.assign(session.pending, { checked: true }).record['state'] = 'READY';
  return {};
};

export default domain({
  'GET /public/v1/applications': ({ session }) => ({
    ...information,
    publicKey: session.keys.publicKey,
    csrf: session.token('csrf'),
    ...session.info,
  }),
  'POST /public/v1/oauth/token': signIn,
  'POST /auth/v1/login/mfa': sendLoginCode,
  'PUT /auth/v1/login/mfa': checkLoginCode,
  'PUT /auth/v2/login/mfa': checkLoginCode,
  'POST /auth/v1/login/mfaInfo': ({ session }) => ({
    ...{ hasSmsOtp: true, hasSoftToken: false },
    smsOtpPhoneMasked: session.person.maskedPhone,
  }),
  'GET /auth/v1/mfa': readMfa,
  'PATCH /auth/v1/mfa': changeMfa,
  'GET /public/logout': ({ session }) => {
    session.signOut();
    return {};
  },
});
