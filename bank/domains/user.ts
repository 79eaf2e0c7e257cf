/*
 * Answers who is signed in, with which roles and session, and keeps the language that the customer
 * prefers. The choice is stored for the session by one route and read back by the details route.
 */
import { daysAgo } from '../dates.ts';
import { domain, perCustomer } from '../routes.ts';

/**
 * Both routes must use this one `settings`, as it stands for the stored copy. A new session begins
 * with EN.
 */
const settings = perCustomer(() => ({ language: 'EN' }));

/**
 * Urdu is listed but not enabled.
 */
const languages = [
  { code: 'EN', english: 'English', arabic: 'الإنجليزية', direction: 'ltr', enable: true },
  { code: 'AR', english: 'Arabic', arabic: 'العربية', direction: 'rtl', enable: true },
  { code: 'URD', english: 'Urdu', arabic: 'الأردية', direction: 'rtl', enable: false },
];

export default domain({
  'GET /private/v1/users': ({ customer, session }) => ({
    authorizedMFAtypes: ['OTP'],
    firstName: customer.firstName,
    fullName: customer.fullName,
    fullLogin: true,
    id: customer.cif,
    idNumber: customer.nationalId,
    nationalIdNumber: customer.nationalId,
    lastLogin: daysAgo(1),
    lastMFAtype: 'OTP',
    numPendingNotifications: 0,
    roles: customer.roles,
    sid: session.id,
    status: 'ACTIVE',
    userName: customer.userName,
  }),
  'GET /private/v1/users/details': (call) => ({
    cif: call.customer.cif,
    customerName: call.customer.fullName,
    fullName: call.customer.fullName,
    languageCode: settings(call).language,
    userName: call.customer.userName,
  }),
  'GET /private/v1/users/available_languages': () => languages,
  'POST /private/v1/users/favourite_language': (call) => {
    // The code is stored in capitals, as in the list above: `ar` becomes `AR`.
    settings(call).language = call.body.newFavouriteLanguageId.toUpperCase();
    return {};
  },
});
