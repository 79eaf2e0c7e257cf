import { decline, text } from '../../answers.ts';
import type { Json } from '../../contract.ts';
import type { Customer } from '../../customers.ts';
import { daysAgo } from '../../dates.ts';
import { lookups } from '../../lists.ts';
import { domain, perCustomer } from '../../routes.ts';
import { sample } from '../../samples.ts';
import type { Session } from '../../session.ts';
import { transactions } from '../../transactions.ts';

const makeCredentials = ({ userName, password }: Customer) => ({ userName, password });
/** What a customer signs in with, which they can change. */
export const credentials = (session: Session, customer: Customer) => session.store(makeCredentials, customer);
export const isTaken = (session: Session, name: string) =>
  session.logins.some((one) => credentials(session, one).userName.toLowerCase() === name.toLowerCase());

const settings = perCustomer(() => ({ language: 'EN', statement: '1', messages: true }));

const languages = [
  { code: 'EN', english: 'English', arabic: 'الإنجليزية', direction: 'ltr', enable: true },
  { code: 'AR', english: 'Arabic', arabic: 'العربية', direction: 'rtl', enable: true },
  { code: 'URD', english: 'Urdu', arabic: 'الأردية', direction: 'rtl', enable: false },
];

/** Nationals hold an ID, others an Iqama, whose number begins with 2. */
const identity = ({ nationalId }: Customer): Json => ({
  idNumber: nationalId,
  ...(nationalId.startsWith('2')
    ? { idType: '02', idTypeDescription: text('Iqama', 'إقامة') }
    : { idType: '01', idTypeDescription: text('National ID', 'هوية وطنية') }),
});
const birthDate = '1988-04-12T00:00:00';

export default domain(
  lookups({
    '/private/v1/users/smsSettings/monthlyStatementPreferencesDescription': [
      ['1', 'By mail', 'بالبريد'],
      ['2', 'By e-mail', 'بالبريد الإلكتروني'],
      ['3', 'None', 'بدون'],
    ],
  }),
  {
    'GET /private/v1/users': ({ customer, session }) => ({
      ...{ authorizedMFAtypes: ['OTP'], lastMFAtype: 'OTP', fullLogin: session.fullLogin, status: 'ACTIVE', numPendingNotifications: 0 },
      ...{ firstName: customer.firstName, fullName: customer.fullName, userName: credentials(session, customer).userName },
      ...{ id: customer.cif, idNumber: customer.nationalId, nationalIdNumber: customer.nationalId, idType: identity(customer).idType },
      ...{ lastLogin: daysAgo(1), roles: customer.roles, sid: session.id },
    }),
    'GET /private/v1/users/details': (call) => ({
      ...{ cif: call.customer.cif, customerName: call.customer.fullName, fullName: call.customer.fullName },
      ...{ languageCode: settings(call).language, userName: credentials(call.session, call.customer).userName },
    }),
    'GET /private/v1/users/information': ({ customer }) =>
      sample('Information', {
        myInformation: {
          ...{ ...identity(customer), defaultName: customer.fullName, dateOfBirth: birthDate, dateOfExpireOfId: daysAgo(-400) },
          ...{ email: `${customer.userName}@mail.example`, gender: 'F', genderDescription: text('Female', 'أنثى'), residenceType: '1' },
          ...{ nationality: 'SA', nationalityDescription: text('Saudi', 'سعودي'), dateOfExpireHijriID: '1449-06-01' },
        },
      }),
    'GET /private/v2/users/kycid_information': ({ customer }) => ({
      ...{ ...identity(customer), birthDate, birthDateHijri: '1408-08-25', expiryDate: daysAgo(-400), expiryDateHijri: '1449-06-01' },
      ...{ canUpdate: true, idIssuePlace: text('Riyadh', 'الرياض'), nationalityCode: 'SA' },
    }),
    'GET /private/v1/users/available_languages': () => languages,
    'POST /private/v1/users/favourite_language': (call) => {
      settings(call).language = call.body.newFavouriteLanguageId.toUpperCase();
      return {};
    },
    'GET /private/v1/users/statements': (call) => ({ statementDeliveryCode: settings(call).statement }),
    'GET /private/v1/users/sms_contacts': ({ customer }) => ({ maskedDefaultMobileNumber: customer.maskedPhone, mobileList: [] }),
    'GET /private/v1/users/notification_activation_update/check_service_notification_status': (call) => settings(call).messages,
    'POST /public/v1/users/is_free': ({ session, body }) => !isTaken(session, body.username),
  },
  transactions('/private/v1/users/change_monthly_statements', {
    confirm: (call, { statementDeliveryCode }) => void (settings(call).statement = statementDeliveryCode),
  }),
  transactions('/private/v1/users/sms_notification_activation_update/enable_or_disable', {
    confirm: (call) => void (settings(call).messages = !settings(call).messages),
  }),
  transactions('/private/v1/users/change_passwords', {
    calls: true,
    create({ session, customer }, { currentPassword }) {
      if (currentPassword !== credentials(session, customer).password)
        decline(400, 'WRONG_PASSWORD', ['Your current password is not correct.', 'كلمة المرور الحالية غير صحيحة.']);
    },
    confirm: ({ session, customer }, { newPassword }) => void (credentials(session, customer).password = newPassword),
  }),
  transactions('/private/v1/users/change_user_ids', {
    calls: true,
    create({ session }, { newUserId }) {
      if (isTaken(session, newUserId)) decline(400, 'TAKEN', ['This user name is taken.', 'اسم المستخدم هذا مستخدم.']);
    },
    confirm: ({ session, customer }, { newUserId }) => void (credentials(session, customer).userName = newUserId),
  }),
);
