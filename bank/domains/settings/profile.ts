// What the bank has on file about a customer. The ID, the address and the KYC record all read it.
import { text } from '../../routes/answers.ts';
import type { Json } from '../../server/contract.ts';
import { type Customer, mailAddress } from '../../customers.ts';
import { daysAgo } from '../../values/dates.ts';
import { isSaudi } from '../../values/ids.ts';
import { perCustomer } from '../../routes/routes.ts';

export const identity = (customer: Customer): Json => ({
  idNumber: customer.nationalId,
  ...(isSaudi(customer)
    ? { idType: '01', idTypeDescription: text('National ID', 'هوية وطنية') }
    : { idType: '02', idTypeDescription: text('Iqama', 'إقامة') }),
});

export const BIRTH_DATE = '1988-04-12T00:00:00';

const ADDRESS: Json = {
  ...{ street: text('King Fahd Road', 'طريق الملك فهد'), district: text('Al Olaya', 'العليا'), districtId: '101' },
  ...{ city: text('Riyadh', 'الرياض'), cityId: '11', region: text('Riyadh Region', 'منطقة الرياض'), regionId: '1' },
  ...{ basicNumber: '7421', additionalNumber: '3108', unitNumber: '12', postCode: '12212', poBox: '5520' },
  ...{ addressType: '1', customerConsentFlag: 'Y', nationalAddressFlag: 'Y' },
};

export const profile = perCustomer((customer) => ({
  ...{ idExpiry: daysAgo(-40), address: ADDRESS, email: mailAddress(customer) },
  /** That of the record, in which the bank writes: `01` is English, `03` Arabic. */
  language: '01',
}));
