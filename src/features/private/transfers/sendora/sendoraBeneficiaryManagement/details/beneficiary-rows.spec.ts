/*
 * Checks which rows a beneficiary yields, in which order and under which labels, for the various
 * delivery types, dynamic fields and countries. Each result is flattened to one line of text, so a
 * single comparison covers presence, order and value.
 */
import { SendoraBeneficiary } from '@domains/sendora/models/sendora';
import { SendoraMGDynamicField } from '@domains/sendora/models/sendora-mg-dynamic-field';
import { beneficiaryRows } from './beneficiary-rows';

/**
 * A row without a value is written as its bare label, which is why `currency` ends up alone in the
 * expectations.
 */
const rows = (beneficiary: object, dynamic: object[] = []) =>
  beneficiaryRows(
    new SendoraBeneficiary(beneficiary),
    dynamic.map((field) => new SendoraMGDynamicField(field)),
  )
    .map(([label, value]) => (value ? `${label}=${value}` : label))
    .join(' ');

/**
 * One record for all types: the same P, O, 3 and 4 must come out under other labels, or not at
 * all, as the type changes.
 */
const payout = {
  ...{ deliveryDetail1Description: 'P', deliveryDetail2Description: 'O', deliveryDetail3: '3', deliveryDetail4: '4' },
  ...{ countryIBAN: 'GB', inputRestIBAN: '29', state: 'S' },
};

it.each([
  ['DDEPOSIT', 'bank=P branch=O account_number=3 iban=GB29 state=S currency'],
  ['XMPICKUP', 'agent=P location=O state=S currency'],
  ['DIRCOUR', 'courier=P state=S currency'],
  ['MONEYGRAM PICKUP', 'agent=P state=S currency'],
  ['MONEYGRAM DDEPOSIT', 'branch=O account_type=4 account_number=3 agent=P location=O state=S currency'],
  ['MONEYGRAM COURIER', 'branch=O account_type=4 account_number=3 agent=P location=O currency'],
])('names the payout point of %s', (deliveryType, expected) => {
  expect(rows({ ...payout, deliveryType })).toBe(expected);
});

it('puts MoneyGram’s fields in the place of those that they replace', () => {
  const dynamic = [
    { fieldName: 'BANKCODE', addBeneficiaryTag: 'deliveryDetail3' },
    { fieldName: 'WPBANKCODE', addBeneficiaryTag: 'deliveryDetail8' },
    { fieldName: 'UNKNOWN', addBeneficiaryTag: 'deliveryDetail4' },
  ];
  // BANKCODE shows detail 3 as the bank code. WPBANKCODE has no value but keeps its row. UNKNOWN
  // has no label and gives no row, yet its tag still holds back the fixed account type with its 4.
  expect(rows({ deliveryType: 'MONEYGRAM DDEPOSIT', deliveryDetail3: '3', deliveryDetail4: '4' }, dynamic)).toBe(
    'bank_code=3 bank currency',
  );
});

it.each([
  [{ country: 'EGY', deliveryType: 'PICKUP', address2: 'A' }, 'currency beneficiary_address_PICKUPEGY=A'],
  [{ country: 'EGY', deliveryType: 'DDEPOSIT', address2: 'A', inputRestIBAN: '29' }, 'currency beneficiary_address_default=A'],
  [{ country: 'IND', deliveryType: 'DDEPOSIT', address2: 'A' }, 'currency beneficiary_address_INDIA=A'],
  [{ country: 'IND', deliveryType: 'PICKUP', address2: 'A' }, 'currency beneficiary_address_default=A'],
  [{ dateOfBirth: '1990-03-05T23:30:00-11:00' }, 'currency date_of_birth=05/03/1990'],
])('shows %j', (beneficiary, expected) => {
  // The date case has a late hour at -11:00, which is already 6 March in UTC; the row must still
  // say the 5th.
  expect(rows(beneficiary)).toBe(expected);
});
