/*
 * Maps a beneficiary to labelled rows in a fixed order: identity, payout point, currency, then
 * personal details. The delivery type decides which payout rows appear and what they are called.
 * For MoneyGram's dynamic types, the fields that were asked for replace the fixed rows that read
 * the same property.
 */
import {
  isCourier,
  isDeposit,
  isMoneygramDynamic,
  isPickup,
  MONEYGRAM_COURIER,
  MONEYGRAM_PICKUP,
} from '@domains/sendora/models/delivery-types';
import { type SendoraBeneficiary } from '@domains/sendora/models/sendora';
import { type SendoraMGDynamicField } from '@domains/sendora/models/sendora-mg-dynamic-field';
import { DATE_FORMAT, formatDate } from '@framework/core/util/dates';
import { secondAddressLabel, type ShortKey } from '../beneficiary-texts';
import { labelOf, valueIn } from '../moneygram-fields';

/**
 * The value can be undefined: dynamic rows and the currency are listed even when there is nothing
 * to show.
 */
type Row = readonly [label: ShortKey, value: string | undefined];

/** Those that have a value, and whose condition holds. */
const filled = (...rows: readonly (readonly [...Row, when?: boolean])[]): Row[] =>
  rows.filter(([, value, when = true]) => value && when).map(([label, value]) => [label, value]);

/** What there is to read about a beneficiary. The same field means another thing with each delivery type. */
export function beneficiaryRows(who: SendoraBeneficiary, dynamicFields: readonly SendoraMGDynamicField[] = []): readonly Row[] {
  const { deliveryType: type, deliveryDetail1Description: payer, deliveryDetail2Description: office } = who;
  const isDynamic = isMoneygramDynamic(type);
  // Dynamic types show agent and location as a pickup does, even for a deposit or a courier.
  // MoneyGram's own pickup is added below for the agent alone, so it gets no location.
  const hasToDisplayAgent = isPickup(type) || isDynamic;
  // A fixed row gives way once a dynamic field claims its property, or the value would appear
  // twice. If a field is tagged deliveryDetail3, the fixed account number goes, while
  // deliveryDetail4 still shows as account type.
  const isFixed = (name: string) => isDynamic && !dynamicFields.some(({ addBeneficiaryTag }) => addBeneficiaryTag === name);
  const dynamicRows = dynamicFields.flatMap((field): Row[] => {
    const label = labelOf(field);
    // Outside the dynamic types the fields are ignored, and so is a field whose code has no label.
    return isDynamic && label ? [[label, valueIn(who, field)]] : [];
  });

  // Labels may repeat in this list, such as `branch` and `account_number`, because their
  // conditions differ: one is for a deposit, the other for a dynamic type without a matching
  // field.
  return [
    ...filled(
      ['beneficiary_id', who.recipientId],
      ['delivery_type', who.deliveryTypeDescription],
      ['beneficiary_name', who.name],
      ['country', who.countryName],
      ['city', who.city],
      ['courier', payer, isCourier(type)],
      ['bank', payer, isDeposit(type)],
      ['branch', office, isDeposit(type)],
      ['account_number', who.deliveryDetail3, isDeposit(type)],
      ['iban', who.countryIBAN && who.inputRestIBAN && who.countryIBAN + who.inputRestIBAN, isDeposit(type)],
      ['branch', office, isFixed('deliveryDetail2')],
      ['account_type', who.deliveryDetail4, isFixed('deliveryDetail4')],
      ['account_number', who.deliveryDetail3, isFixed('deliveryDetail3')],
    ),
    ...dynamicRows,
    ...filled(
      ['agent', payer, hasToDisplayAgent || type === MONEYGRAM_PICKUP],
      ['location', office, hasToDisplayAgent],
      ['state', who.state, type !== MONEYGRAM_COURIER],
    ),
    ['currency', who.deliveryCurrencyCode],
    ...filled(
      ['nationality', who.nationalityDescription],
      ['postal_code', who.postalCode],
      ['phone', who.phone],
      ['email', who.email],
      ['beneficiary_address', who.address1],
      [secondAddressLabel(who), who.address2],
      ['english_name', who.firstName],
      ['english_second_name', who.middleName],
      ['english_third_name', who.lastName],
      ['english_fourth_name', who.fourthName],
      ['place_of_birth', who.placeOfBirth],
      // A day as it is written: with its time it would move in other time zones.
      ['date_of_birth', formatDate(who.dateOfBirth?.split('T')[0], DATE_FORMAT)],
      ['occupation', who.occupationDescription],
      ['occupation_other', who.occupationOther],
      ['relationship_with_emitter', who.remiterRelation],
    ),
  ];
}
