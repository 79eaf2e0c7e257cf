/*
 * Turns a national address into the titled rows that the main, confirm and summary pages show, so
 * that they list the same fields in the same order.
 */
import { type NationalAddress, type NationalAddressODS } from '@domains/settings/models/user-settings';
import { type RecordBox } from '@shared/confirmation/record-boxes/record-boxes';
import { dashed } from '@shared/text/joined';

type Address = NationalAddressODS | NationalAddress;

/** The address as it stands on a letter. */
const joinNationalAddress = ({ basicNumber, street, district, unitNumber, city }: Address) => [
  basicNumber,
  dashed(street, district),
  unitNumber,
  city,
];

/**
 * A missing address gives no boxes instead of a box with empty rows. The main page counts on this
 * before its load has answered. The first row takes the address as a list of parts, the others one
 * field each, and the postcode stands only in its own row.
 */
export function addressBoxes(address: Address | null | undefined): readonly RecordBox[] {
  if (!address) return [];
  return [
    {
      title: 'common.details',
      rows: [
        ['private.settings.national_address.national_address', joinNationalAddress(address)],
        ['private.settings.national_address.street_name', address.street],
        ['private.settings.national_address.building_No', address.basicNumber],
        ['private.settings.national_address.district_name', address.district],
        ['private.settings.national_address.zip_code', address.postCode],
        ['private.settings.national_address.city', address.city],
        ['private.settings.national_address.unit_number', address.unitNumber],
      ],
    },
  ];
}
