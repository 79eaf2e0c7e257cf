import { isMoneygramDynamic, MONEYGRAM_PICKUP } from '@domains/sendora/models/delivery-types';
import { SendoraBeneficiary } from '@domains/sendora/models/sendora';
import { type SendoraMGDynamicField } from '@domains/sendora/models/sendora-mg-dynamic-field';
import { tagOf } from '../../moneygram-fields';
import { type FieldName, type SendoraBeneficiaryFormModel } from './form-models';
import { courierId } from './payout-look-ups';

export interface Entries {
  readonly form: SendoraBeneficiaryFormModel;
  readonly isMoneygramForm: boolean;
  readonly selectedCountryIban: string | undefined;
  /** The words of the option that a selection holds. */
  readonly describe: (name: FieldName) => string | undefined;
  /** MoneyGram's fields with what is sent for each. */
  readonly dynamic: readonly (readonly [SendoraMGDynamicField, string | undefined])[];
  /** The one that is being changed. */
  readonly stored?: SendoraBeneficiary | null;
  /** Whether its bank, agent or courier is still the chosen one. */
  readonly isStoredPayer: boolean;
}

// prettier-ignore
const UNDER_THEIR_OWN_NAMES = [
  'country', 'deliveryType', 'firstName', 'middleName', 'lastName', 'fourthName', 'postalCode', 'phone', 'placeOfBirth', 'email', 'address1',
  'address2', 'remiterRelation', 'occupation', 'occupationOther', 'nationality',
] as const;

/** The beneficiary that a form shows. Nothing comes from a field that is hidden or only there to be read. */
export function beneficiaryOf({
  form,
  isMoneygramForm,
  selectedCountryIban,
  describe,
  dynamic,
  stored,
  isStoredPayer,
}: Entries): SendoraBeneficiary {
  const entered = (name: FieldName) => {
    const field = form.fields.get(name);
    return (field && !field.disabled && (field.value as string | null)) || undefined;
  };
  const type = entered('deliveryType');
  const isCounter = type === MONEYGRAM_PICKUP;
  // With a dynamic type `bank` is one of MoneyGram's own fields.
  const payer = isMoneygramDynamic(type) ? 'agent' : (['bank', 'agent', 'courier'] as const).find(entered);
  // The MoneyGram form also sends the IBAN in the place of a branch or location, where there is neither.
  const isIbanTheOffice = isMoneygramForm && !form.branchVisible && !form.locationVisible && entered('country') !== 'PAK';
  const born = form.dateOfBirth.value;

  const beneficiary = new SendoraBeneficiary({
    ...Object.fromEntries(UNDER_THEIR_OWN_NAMES.map((name) => [name, entered(name)])),
    name: entered('firstName'),
    countryName: describe('country'),
    deliveryTypeDescription: describe('deliveryType'),
    deliveryCurrencyCode: entered('currency'),
    agent: isMoneygramForm ? entered('agent') : undefined,
    ...(isCounter
      ? { deliveryDetail0: entered('agent') }
      : {
          deliveryDetail1: payer === 'courier' ? courierId(entered(payer)) : payer && entered(payer),
          deliveryDetail1Description: type === 'COURIER' ? undefined : payer && describe(payer),
        }),
    deliveryDetail2: entered('branch') ?? entered('location') ?? (isIbanTheOffice ? entered('iban') : undefined),
    deliveryDetail2Description: describe('branch') ?? describe('location'),
    deliveryDetail3: entered('accountNumber'),
    countryIBAN: form.ibanVisible ? selectedCountryIban : undefined,
    inputRestIBAN: entered('iban'),
    city: entered('city') ?? entered('cityTextField'),
    state: entered('stateSelection') ?? entered('state'),
    dateOfBirth: born ? `${born.year}-${born.monthStr}-${born.dayStr}` : undefined,
    occupationDescription: describe('occupation'),
    nationalityDescription: describe('nationality'),
    indx: stored?.indx,
    recipientId: stored?.recipientId,
    dnetType: isStoredPayer ? stored?.dnetType : undefined,
    remitPurpose: stored?.remitPurpose,
  });
  for (const [field, value] of dynamic) {
    const tag = tagOf(field);
    if (tag) beneficiary.overwrite({ [tag]: value });
  }
  return beneficiary;
}
