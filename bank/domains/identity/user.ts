/*
 * Answers who the signed-in customer is and lets them change language, password and user name. The
 * changeable name and password are a copy in the session, which sign-in reads too, so a change
 * takes effect at the next login. Both changes run as transactions: create checks the request, and
 * confirm writes the new value into that copy.
 */
import { decline, refuse, text } from '../../routes/answers.ts';
import type { Customer } from '../../customers.ts';
import { daysAgo } from '../../values/dates.ts';
import { domain, perCustomer } from '../../routes/routes.ts';
import { sample } from '../../routes/samples.ts';
import type { Session } from '../../server/session.ts';
import { transactions } from '../../routes/transactions.ts';
import { BIRTH_DATE, identity, profile } from '../settings/profile.ts';

/**
 * Builds a new object, so that a change in one session leaves the shared customer record as it
 * was.
 */
const makeCredentials = ({ userName, password }: Customer) => ({ userName, password });
/** What a customer signs in with, which they can change. */
export const credentials = (session: Session, customer: Customer) => session.store(makeCredentials, customer);
/**
 * Compares without regard to case, and with the current names: after a change the old name is free
 * again. The customer's own name counts as taken, so going from "Sara" to "sara" is declined.
 */
export const isTaken = (session: Session, name: string) =>
  session.logins.some((one) => credentials(session, one).userName.toLowerCase() === name.toLowerCase());

const settings = perCustomer(() => ({ language: 'EN' }));

const languages = [
  { code: 'EN', english: 'English', arabic: 'الإنجليزية', direction: 'ltr', enable: true },
  { code: 'AR', english: 'Arabic', arabic: 'العربية', direction: 'rtl', enable: true },
  { code: 'URD', english: 'Urdu', arabic: 'الأردية', direction: 'rtl', enable: false },
];

export default domain(
  {
    'GET /private/v1/users': ({ customer, session }) => ({
      ...{ authorizedMFAtypes: ['OTP'], lastMFAtype: 'OTP', fullLogin: session.fullLogin, status: 'ACTIVE', numPendingNotifications: 0 },
      ...{ firstName: customer.firstName, fullName: customer.fullName, userName: credentials(session, customer).userName },
      ...{ id: customer.cif, idNumber: customer.nationalId, nationalIdNumber: customer.nationalId, idType: identity(customer).idType },
      ...{ lastLogin: session.lastLogin, roles: customer.roles, sid: session.id },
    }),
    'GET /private/v1/users/details': (call) => ({
      ...{ cif: call.customer.cif, customerName: call.customer.fullName, fullName: call.customer.fullName },
      ...{ languageCode: settings(call).language, userName: credentials(call.session, call.customer).userName },
    }),
    'GET /private/v1/users/information': (call) =>
      sample('Information', {
        myInformation: {
          ...{ ...identity(call.customer), defaultName: call.customer.fullName, dateOfBirth: BIRTH_DATE, dateOfExpireOfId: daysAgo(-400) },
          ...{ email: profile(call).email, gender: 'F', genderDescription: text('Female', 'أنثى'), residenceType: '1' },
          ...{ nationality: 'SA', nationalityDescription: text('Saudi', 'سعودي'), dateOfExpireHijriID: '1449-06-01' },
        },
      }),
    'GET /private/v1/users/available_languages': () => languages,
    'POST /private/v1/users/favourite_language': (call) => {
      // Stored in upper case, to match the codes in languages.
      settings(call).language = call.body.newFavouriteLanguageId.toUpperCase();
      // The profile keeps its own code for the language: "ar" becomes AR and then 03, while EN or
      // URD gives 01.
      profile(call).language = settings(call).language === 'AR' ? '03' : '01';
      return {};
    },
    'POST /public/v1/users/is_free': ({ session, body }) => !isTaken(session, body.username),
  },
  transactions('/private/v1/users/change_passwords', {
    calls: true,
    // Checks against the session's copy, so after an earlier change it is the newer password that
    // must be given.
    create({ session, customer }, { currentPassword }) {
      if (currentPassword !== credentials(session, customer).password)
        decline(400, 'WRONG_PASSWORD', ['Your current password is not correct.', 'الرمز السري الحالي غير صحيح.']);
      // No answer carries a password: the new one is that of the request which completes the change.
      return { currentPassword: null, newPassword: null };
    },
    // Reads the request body, not the record, because create has blanked both passwords there. A
    // confirmation without the new one is refused and the old password stays.
    confirm({ session, customer, body }) {
      credentials(session, customer).password = body.newPassword ?? refuse(400, 'NO_PASSWORD', 'confirmed without the new password');
    },
  }),
  transactions('/private/v1/users/change_user_ids', {
    calls: true,
    create({ session }, { newUserId }) {
      if (isTaken(session, newUserId)) decline(400, 'TAKEN', ['This user name is taken.', 'اسم المستخدم هذا غير متاح.']);
    },
    // The name comes from the record made by create. The void keeps the assigned name from
    // becoming the result of confirm.
    confirm: ({ session, customer }, { newUserId }) => void (credentials(session, customer).userName = newUserId),
  }),
);
