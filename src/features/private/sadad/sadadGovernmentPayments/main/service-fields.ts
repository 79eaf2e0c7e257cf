/*
 * Turns the parameters a service asks for into form fields, and reads those fields back as texts
 * to send. For each parameter, serviceFields lets kindOf pick the sort of field, getValidators its
 * rules and the held request its first value. Each field carries a type tag, by which sentValue
 * tells a date model from the others.
 */
import { type KeyCustomTypePair, type MOIServiceParameter } from '@domains/bills/models/moi';
import { type ZuiDate, ZuiDateParts } from '@kit/forms/dates/date';
import { ZuiDatepickerModel } from '@kit/forms/dates/date-models';
import { type ZuiDateService } from '@kit/forms/dates/date.service';
import { ZuiAutocompleteModel } from '@kit/forms/model/autocomplete-model';
import { ZuiTextFieldModel } from '@kit/forms/model/text-models';
import { type ZuiValidator } from '@kit/forms/model/validator-record';
import { ZuiValidators } from '@kit/forms/model/validators';
import { atMost, onlyNumbers } from '@shared/fields/validators/app-validators';
import { BENEFICIARY_ID, HIJRI_DATE, type ServiceRequest } from '../service-request';

/** Digits, whatever type it has. */
const CARD_VERSION = 'CardVersionNumber';

interface Choice {
  readonly value: string | undefined;
  readonly text: string | undefined;
}

export type ServiceField = { readonly name: string } & (
  | { readonly type: 'select'; readonly model: ZuiAutocompleteModel<Choice, string | null> }
  | { readonly type: 'date'; readonly model: ZuiDatepickerModel }
  | { readonly type: 'number' | 'text'; readonly model: ZuiTextFieldModel }
);

interface Look {
  readonly id: string;
  readonly label: string | undefined;
  readonly validators: readonly ZuiValidator[];
}

/**
 * The order counts: the card version is a number before its type is looked at. A missing type
 * becomes an empty text and ends as a text field.
 */
function kindOf({ name, type = '' }: MOIServiceParameter): ServiceField['type'] {
  if (type === 'Number' || name === CARD_VERSION) return 'number';
  if (type.includes('_Enum')) return 'select';
  return type === HIJRI_DATE ? 'date' : 'text';
}

function getValidators(parameter: MOIServiceParameter): ZuiValidator[] {
  const { required, minimumLength, maximumLength } = parameter;
  // A select holds a code from its list, not typed text, so length limits don't apply to it. A
  // limit of 0 counts as no limit.
  const hasLength = kindOf(parameter) !== 'select';
  return [
    hasLength && !!maximumLength && atMost(maximumLength),
    hasLength && !!minimumLength && ZuiValidators.minLength(minimumLength),
    !!required && ZuiValidators.required,
  ].filter((validator) => !!validator);
}

/** A text, since leading zeros count. */
export function numberField(look: Look, defaultValue: string | undefined): ServiceField {
  const model = new ZuiTextFieldModel({ ...look, validators: [...look.validators, onlyNumbers], defaultValue });
  return { name: look.id, type: 'number', model };
}

/** Begins with the wanted choice if there is such a one, else with the first. Null wants none. */
export function listField(look: Look, data: readonly Choice[], wanted: string | null | undefined): ServiceField {
  // With choices A and B, wanted B starts at B, wanted C at A, and null at null. An empty list
  // leaves undefined.
  const defaultValue = wanted === null ? null : (data.find(({ value }) => value === wanted) ?? data[0])?.value;
  return { name: look.id, type: 'select', model: new ZuiAutocompleteModel<Choice, string | null>({ ...look, data, defaultValue }) };
}

function hijriDate(text: string, dates: ZuiDateService): ZuiDate {
  // 1445-09-01 becomes year 1445, month 8, day 1, since ZuiDateParts gets its month counted from
  // zero.
  const [year, month, day] = text.split('-').map(Number);
  return dates.createUmmalquraDate(new ZuiDateParts(year, month - 1, day));
}

/** The form of a service: a field for each of its parameters, in their order, filled with what a request held for it. */
export function serviceFields(
  parameters: readonly MOIServiceParameter[],
  customTypes: readonly KeyCustomTypePair[],
  { beneficiaryId, params = [] }: ServiceRequest,
  dates: ZuiDateService,
): ServiceField[] {
  return parameters.map((parameter): ServiceField => {
    const { name = '', description: label } = parameter;
    // A request keeps the beneficiary outside params. Its entry exists here even without a value,
    // unlike that of a parameter missing from params.
    const held = name === BENEFICIARY_ID ? { value: beneficiaryId } : params.find((one) => one.name === name);
    const look = { id: name, label, validators: getValidators(parameter) };
    switch (kindOf(parameter)) {
      case 'number':
        return numberField(look, held?.value);
      case 'select': {
        const choices = customTypes.find(({ key }) => key === parameter.type)?.customType?.choices ?? [];
        // An entry held without a value means that an optional list was left empty, and null keeps
        // it so. No entry at all gives undefined, and the list starts with its first choice.
        const wasEmptied = !!held && !held.value && !parameter.required;
        const data = choices.map(({ baseValue: value, name: text }) => ({ value, text }));
        return listField(look, data, wasEmptied ? null : held?.value);
      }
      case 'date': {
        const defaultValue = held?.value ? hijriDate(held.value, dates) : null;
        return {
          name,
          type: 'date',
          model: new ZuiDatepickerModel({ ...look, calendarType: 'ummalqura', allowControls: false, defaultValue }),
        };
      }
      case 'text':
        return { name, type: 'text', model: new ZuiTextFieldModel({ ...look, defaultValue: held?.value }) };
    }
  });
}

/** As it travels. An empty field has none. */
export function sentValue(field: ServiceField): string | undefined {
  // Null and the empty text both become undefined. '0' is a text, so it is kept.
  return (field.type === 'date' ? field.model.value?.toJSON() : field.model.value) || undefined;
}
