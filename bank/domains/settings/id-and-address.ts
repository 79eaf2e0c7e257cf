/*
 * Shows the customer's ID details and national address, and updates either with what the registry
 * or the post has. In both transactions `create` only shows the new data, and `confirm` writes it
 * to the customer's profile. The two GET routes read that same profile, so they show the change
 * afterwards.
 */
import { text } from '../../routes/answers.ts';
import type { Json } from '../../server/contract.ts';
import { has } from '../../customers.ts';
import { dayText, daysAgo, hijriText } from '../../values/dates.ts';
import { isSaudi } from '../../values/ids.ts';
import { domain, type Call } from '../../routes/routes.ts';
import { transactions } from '../../routes/transactions.ts';
import { occupationOf } from './information.ts';
import { BIRTH_DATE, identity, profile } from './profile.ts';

/** What the civil registry and the post know. */
const RENEWED_UNTIL = daysAgo(-5 * 365);
/**
 * The city and region ids are those of Jeddah and Makkah Region in `places.ts`.
 */
const AT_THE_POST: Json = {
  ...{ street: text('Prince Sultan Street', 'شارع الأمير سلطان'), district: text('Al Rawdah', 'الروضة'), districtId: '214' },
  ...{ city: text('Jeddah', 'جدة'), cityId: '21', region: text('Makkah Region', 'منطقة مكة المكرمة'), regionId: '2' },
  ...{ basicNumber: '2950', additionalNumber: '6814', unitNumber: '4', postCode: '23435' },
};

function idInformation(call: Call): Json {
  const { customer } = call;
  const { idExpiry } = profile(call);
  // Works because `confirm` stores this very constant, which is computed once at load.
  const isRenewed = idExpiry === RENEWED_UNTIL;
  // `canUpdate` is false after a renewal and for a customer marked "out of date"; the message is
  // there only after a renewal.
  return {
    ...{ ...identity(customer), idIssuePlace: text('Riyadh', 'الرياض'), nationalityCode: isSaudi(customer) ? 'SA' : 'PH' },
    ...{ birthDate: dayText(BIRTH_DATE), birthDateHijri: hijriText(BIRTH_DATE), occupationDescription: occupationOf(call) },
    ...{ expiryDate: dayText(idExpiry), expiryDateHijri: hijriText(idExpiry) },
    canUpdate: !isRenewed && !has(customer, 'out of date'),
    idExpiryMessage: isRenewed ? text('Your ID is up to date.', 'هويتك محدثة.') : null,
  };
}

const UNREGISTERED = { message: text('You have no address registered with Saudi Post.', 'ليس لديك عنوان مسجل لدى البريد السعودي.') };

export default domain(
  transactions('/private/v1/users/amend/update_expiry_info', {
    state: 'READY',
    create: (call) => ({ ...idInformation(call), elmExpiryDate: dayText(RENEWED_UNTIL), elmExpiryDateHijri: hijriText(RENEWED_UNTIL) }),
    // `void` drops the assigned value, so `confirm` returns nothing.
    confirm: (call) => void (profile(call).idExpiry = RENEWED_UNTIL),
  }),
  transactions('/private/v1/users/national_address', {
    state: 'READY',
    create: ({ customer }) =>
      has(customer, 'out of date') ? { unregisteredAccount: UNREGISTERED } : { ...AT_THE_POST, saudiPostResponse: true },
    // The post's values win, and anything else in the held address stays. The spread makes a new
    // object, so `AT_THE_POST` is not shared between profiles.
    confirm: (call) => void (profile(call).address = { ...profile(call).address, ...AT_THE_POST }),
    receipt: ({ street, basicNumber, district, postCode, city, unitNumber }) => [
      'National address',
      { Street: street, Building: basicNumber, District: district, 'Zip code': postCode, City: city, Unit: unitNumber },
    ],
  }),
  {
    'GET /private/v2/users/kycid_information': idInformation,
    'GET /private/v1/users/national_address/ods': (call) => profile(call).address,
  },
);
