import { ApplicationRef, computed, effect, ErrorHandler, inject, untracked } from '@angular/core';
import { isMoneygram, MONEYGRAM_PICKUP } from '@domains/sendora/models/delivery-types';
import { type SendoraBeneficiary } from '@domains/sendora/models/sendora';
import { type SendoraMGDynamicField } from '@domains/sendora/models/sendora-mg-dynamic-field';
import { raise, unexpected } from '@framework/core/state/failures';
import { TranslateService } from '@framework/i18n/translate-service';
import { ZuiDateParts } from '@kit/forms/dates/date';
import { ZuiDateService } from '@kit/forms/dates/date.service';
import { ZuiAutocompleteModel } from '@kit/forms/model/autocomplete-model';
import { type ZuiFieldModel } from '@kit/forms/model/field-model';
import { ZuiTextFieldModel } from '@kit/forms/model/text-models';
import { type ZuiValidator } from '@kit/forms/model/validator-record';
import { ZuiValidators } from '@kit/forms/model/validators';
import { isEqual } from 'es-toolkit/predicate';
import { key, secondAddressLabel } from '../../beneficiary-texts';
import { getFieldNameFromDynamicFields, labelOf, valueIn } from '../../moneygram-fields';
import { beneficiaryOf } from './beneficiary-record';
import { COUNTRY_ALPHA2_BY_ALPHA3 } from './country-codes';
import { dynamicChecks, type FieldSet, fieldSetOf, hasStates } from './field-rules';
import {
  type Choice,
  type FieldName,
  heldBy,
  isPersonal,
  type PersonalName,
  selectionOf,
  type SendoraBeneficiaryFormModel,
  SendoraBeneficiaryMgFormModel,
} from './form-models';
import { type ChoiceName, courierId, PAYOUT_CHOICES, type PayoutChoice, PayoutLookUps } from './payout-look-ups';

const OTHER_OCCUPATION = '64';
const TO_PAYER: readonly PayoutChoice[] = ['country', 'deliveryType', 'bank', 'agent', 'courier'];
const { required } = ZuiValidators;

/** The lowest choice whose change empties a field. */
type Anchor = 'nothing' | 'country' | 'deliveryType' | 'payer' | 'account' | 'occupation' | 'currency';

/** A field as the present choices and answers want it. */
interface Shown {
  readonly anchor: Anchor;
  readonly validators: readonly ZuiValidator[];
  /** Of a selection, once they have arrived. */
  readonly options?: readonly Choice[];
  /** What the stored beneficiary has for it. */
  readonly stored?: unknown;
}

/** What the effect last applied to a visible field. A value that differs from this one was entered by the customer. */
interface Applied extends Shown {
  /** The choices down to its anchor at that time. */
  readonly anchoredAt: string;
  readonly value: unknown;
}

const NO_OPTIONS: readonly Choice[] = [];
const optionsOf = ({ enumerated, enumeratedValues = [] }: SendoraMGDynamicField): readonly Choice[] | undefined =>
  enumerated ? enumeratedValues.map(({ value = '', label = '' }) => ({ key: value, description: label })) : undefined;

/**
 * Keeps a beneficiary's form in step with its look-ups. What should be on show is derived from the present choices and answers,
 * and one effect brings the fields there. Editing works the same way: stored values go into fields that the customer hasn't changed.
 */
export class BeneficiaryEditor {
  readonly #dates = inject(ZuiDateService);
  readonly #errors = inject(ErrorHandler);
  readonly #app = inject(ApplicationRef);
  readonly #texts = inject(TranslateService);
  readonly #isMoneygramForm: boolean;
  readonly #applied = new Map<FieldName, Applied>();
  /** Fields that the customer has changed, which get no stored value any more. */
  readonly #changed = new Set<FieldName>();

  readonly lookUps: PayoutLookUps;
  readonly selectedCountryIban = computed(() => COUNTRY_ALPHA2_BY_ALPHA3.get(this.lookUps.chosen('country') ?? ''));
  /**
   * What the field of the IBAN takes out of a whole one: blanks, the marks of direction that are copied with it, and the country's
   * letters, which stand in front of it already.
   */
  readonly #notInIban = computed(() => {
    const unseen = String.raw`[\s\p{Cf}]`;
    return new RegExp(String.raw`^${unseen}*${this.selectedCountryIban() ?? ''}(?=${unseen}*\d)|${unseen}`, 'giu');
  });

  constructor(
    readonly form: SendoraBeneficiaryFormModel,
    private readonly stored?: SendoraBeneficiary | null,
  ) {
    this.#isMoneygramForm = form instanceof SendoraBeneficiaryMgFormModel;
    this.lookUps = new PayoutLookUps(form, this.#isMoneygramForm);
    for (const [name, source] of Object.entries(this.lookUps.sources)) form[name as ChoiceName].source = source;
    form.dateOfBirth.maxDate = this.#dates.createGregorianDate();
    effect(() => {
      const label = this.#texts.instant(key(this.#secondLine()));
      untracked(() => Object.assign(form.address2, { label, placeholder: label }));
    });
    effect(() => {
      const preventInput = this.#notInIban();
      untracked(() => (form.iban.preventInput = preventInput));
    });
    effect(() => {
      const office = this.#neededOffice();
      const emptyText = this.#texts.instant(key(office && !this.lookUps.chosen(office) ? `currency_after.${office}` : 'currency_empty'));
      untracked(() => (form.currency.emptyText = emptyText));
    });
    effect(() => {
      const [plan, details, settled] = [this.#plan(), this.#details(), this.lookUps.settled()];
      untracked(() => form.fields.forEach((field, name) => this.#apply(name, field, plan.get(name), details[name], settled)));
    });
    effect(() => {
      const unplaced = this.#dynamic().filter(({ name }) => !name);
      untracked(() => form.setGenerated(unplaced.map(({ id, field, options }) => [id, this.#generate(field, options)])));
    });
  }

  addLeadingZeros(): void {
    const { accountNumber } = this.form;
    const length = this.#fieldSets().at(-1)?.zerosTo;
    if (length && accountNumber.value) accountNumber.value = accountNumber.value.padStart(length, '0');
  }

  /** For Proceed: the beneficiary that the form shows. If there is none yet, the fields say why, or a failed look-up is asked again. */
  take(): SendoraBeneficiary | undefined {
    const { form, lookUps } = this;
    // What has just been answered changes the fields only with the next render.
    this.#app.tick();
    // Enter submits without leaving the field.
    if (form.accountNumber.dirty) this.addLeadingZeros();
    const isValid = form.check();
    if (!lookUps.settled()) return void lookUps.askAgainWhatFailed();
    if (!isValid || lookUps.isUnavailable) return undefined;
    // A delivery type that this form doesn't know brings no payer to choose.
    if (!lookUps.payer) return void raise(unexpected(), this.#errors);
    return beneficiaryOf({
      form,
      stored: this.stored,
      isStoredPayer: this.#areStored(TO_PAYER),
      isMoneygramForm: this.#isMoneygramForm,
      selectedCountryIban: this.selectedCountryIban(),
      describe: (name) =>
        this.#plan()
          .get(name)
          ?.options?.find((option) => option.key === form.fields.get(name)?.value)?.description,
      dynamic: this.#dynamic().map(({ id, name, field, options }) => {
        const value = (name ? form.fields.get(name) : form.generated.get(id))?.value as string;
        return [field, options ? options.find((option) => option.key === value)?.description : value];
      }),
    });
  }

  /** What the second line of the address holds here. */
  readonly #secondLine = computed(() =>
    secondAddressLabel({ country: this.lookUps.chosen('country'), deliveryType: this.lookUps.chosen('deliveryType') }),
  );

  /** The configurations that apply. A MoneyGram pick-up has two: its delivery type's, overridden by its agent's. */
  readonly #fieldSets = computed((): readonly FieldSet[] => {
    const { lookUps } = this;
    const [country = '', deliveryType = ''] = [lookUps.chosen('country'), lookUps.chosen('deliveryType')];
    const situation = { country, deliveryType, isMoneygramForm: this.#isMoneygramForm };
    return [lookUps.typeConfiguration.answer(), lookUps.payerConfiguration.answer()].flatMap((answer) =>
      answer ? [fieldSetOf(answer.fields, situation)] : [],
    );
  });

  readonly #configured = computed(() => Object.assign({}, ...this.#fieldSets().map(({ shown }) => shown)) as FieldSet['shown']);
  readonly #currencyChecks = computed((): readonly ZuiValidator[] => {
    if (this.lookUps.isDynamic) return [required];
    return this.#configured().currency ?? this.#fieldSets().find(({ currency }) => currency)?.currency ?? [];
  });
  /** Without this choice a required currency has nothing to choose from. */
  readonly #neededOffice = computed(() => (this.#currencyChecks().includes(required) ? this.lookUps.officeOfCurrencies : undefined));

  /** MoneyGram's fields with the form's field that takes each. Those without one, or whose one is taken, get a generated field. */
  readonly #dynamic = computed(() => {
    const fields = this.lookUps.dynamicFields.answer() ?? [];
    const names = fields.map(getFieldNameFromDynamicFields);
    return fields.map((field, i) => ({
      field,
      id: String(i),
      options: optionsOf(field),
      name: names.indexOf(names[i]) === i ? names[i] : undefined,
    }));
  });

  readonly #plan = computed(() => {
    const { lookUps } = this;
    const plan = new Map<FieldName, Shown>();
    const configured = this.#configured();

    for (const name of PAYOUT_CHOICES) {
      const options = lookUps.lists[name]();
      const isAnnounced = !!configured[name] && !lookUps.isDynamic;
      if (options || isAnnounced || name === 'country')
        plan.set(name, { ...this.#demandsOf(name), options, stored: this.#storedChoice(name, options) });
    }
    for (const [name, validators] of Object.entries(configured)) {
      if (!isPersonal(name) || name === 'occupationOther') continue;
      const options = name === 'occupation' || name === 'nationality' ? lookUps.lists[name]() : undefined;
      const anchor = this.#isOfAccount(name) ? 'account' : 'payer';
      // MoneyGram's fields are there before the agent, but an account belongs to one.
      if (anchor === 'account' && !lookUps.payer) continue;
      plan.set(name, { anchor, validators, options, stored: this.#storedPersonal(name) });
    }
    if (plan.has('occupation') && lookUps.chosen('occupation') === OTHER_OCCUPATION) {
      const validators = configured.occupationOther ?? [ZuiValidators.noEmojis];
      plan.set('occupationOther', { anchor: 'occupation', validators, stored: this.stored?.occupationOther });
    }
    for (const { name, field, options } of this.#dynamic()) {
      if (!name) continue;
      plan.set(name, { anchor: 'currency', validators: dynamicChecks(field), options, stored: this.#storedDynamic(field, options) });
    }
    return plan;
  });

  /** Those whose failure is told by no selection on show. */
  readonly lookUpsWithoutField = computed(() => {
    const { bringingFields, sources } = this.lookUps;
    const told = [...this.#plan().keys()].flatMap((name) => sources[name as ChoiceName] ?? []);
    return bringingFields.filter((lookUp) => !told.includes(lookUp));
  });

  /** What stands in fields that the customer only reads. */
  readonly #details = computed((): Partial<Record<FieldName, string>> => {
    const { lookUps } = this;
    const [branch, location] = [lookUps.branchInfo.answer(), lookUps.locationInfo.answer()];
    const agent = lookUps.agentInfo.answer() ?? lookUps.anyAgentInfo.answer();
    const hasNoState = lookUps.isMoneygramPickup && !lookUps.isUnavailable && !hasStates(lookUps.chosen('country'));
    return {
      branchName: branch?.branchName,
      branchAddress: branch?.branchAddress,
      branchCity: branch?.branchCity,
      locationName: location?.locationName,
      locationAddress: location?.locationAddress,
      locationState: location?.locationState,
      agentAddress: agent?.agentAddress,
      agentPhone: agent?.agentPhone,
      state: hasNoState ? this.#texts.instant(key('not_applicable')) : undefined,
    };
  });

  /** Every choice down to the payer is required; the others only if the form, the configuration or the currency needs them. */
  #demandsOf(name: PayoutChoice): Pick<Shown, 'anchor' | 'validators'> {
    switch (name) {
      case 'country':
        return { anchor: 'nothing', validators: [required] };
      case 'deliveryType':
        return { anchor: 'country', validators: [required] };
      case 'branch':
      case 'location': {
        const isNeeded = this.#neededOffice() === name || (name === 'location' && this.#isMoneygramForm);
        return { anchor: 'payer', validators: isNeeded ? [required] : (this.#configured()[name] ?? []) };
      }
      case 'currency':
        return { anchor: 'payer', validators: this.#currencyChecks() };
      default:
        return { anchor: 'deliveryType', validators: [required] };
    }
  }

  /** The choices down to an anchor. With MoneyGram another agent keeps what was entered. */
  #choicesAt(anchor: Anchor): string {
    const { lookUps } = this;
    const [country, type] = [lookUps.chosen('country'), lookUps.chosen('deliveryType')];
    const payer = [country, type, !isMoneygram(type) && lookUps.payer];
    const choices: Record<Anchor, readonly unknown[]> = {
      nothing: [],
      country: [country],
      deliveryType: [country, type],
      payer,
      account: [country, type, lookUps.payer],
      occupation: [...payer, lookUps.chosen('occupation')],
      currency: [country, type, lookUps.payer, lookUps.chosen('currency')],
    };
    return JSON.stringify(choices[anchor]);
  }

  #apply(name: FieldName, field: ZuiFieldModel<unknown>, wanted: Shown | undefined, detail: string | undefined, settled: boolean): void {
    let before = this.#applied.get(name);
    if (before && heldBy(field) !== before.value) this.#changed.add(name);

    // While answers are missing it isn't known whether the field is still wanted, so it stays unless its anchor has moved.
    if (before && (before.anchoredAt !== this.#choicesAt(before.anchor) || (!wanted && settled))) {
      this.form.setVisible(name, false);
      this.#applied.delete(name);
      before = undefined;
    }
    const shown = wanted ?? (before && { anchor: before.anchor, validators: before.validators });
    if (!shown) {
      if (heldBy(field) !== detail) field.value = detail;
      return;
    }

    if (!before) {
      // While disabled it may have shown a read-only detail, which must not become its value.
      if (field.disabled) field.clear();
      this.form.setVisible(name, true);
    }
    // Setting validators revalidates the whole form, so it is done only when they change.
    if (!isEqual(shown.validators, before?.validators)) field.validators = shown.validators;
    const options = shown.options ?? (settled ? NO_OPTIONS : undefined);
    const stored = this.#changed.has(name) ? undefined : shown.stored;
    if (field instanceof ZuiAutocompleteModel) {
      const isNew = !before || options !== before.options;
      if (isNew) field.setData(options);
      const only = name === 'currency' && isNew && options?.length === 1 ? options[0].key : undefined;
      const value = options && [stored, heldBy(field), only].find((wish) => options.some((option) => option.key === wish));
      if (options && value !== heldBy(field)) field.value = value;
    } else if (stored && !heldBy(field)) field.value = stored;
    this.#applied.set(name, { ...shown, options, anchoredAt: this.#choicesAt(shown.anchor), value: heldBy(field) });
  }

  #generate(field: SendoraMGDynamicField, options: readonly Choice[] | undefined): ZuiFieldModel {
    const known = labelOf(field);
    const label = known ? this.#texts.stream(key(known)) : (field.fieldLabel ?? field.fieldName);
    const model: ZuiFieldModel = options ? selectionOf({ label, emptyText: label }) : new ZuiTextFieldModel({ label, placeholder: label });
    if (model instanceof ZuiAutocompleteModel) model.setData(options);
    model.validators = dynamicChecks(field);
    model.value = this.#storedDynamic(field, options);
    return model;
  }

  #isStored(name: PayoutChoice, option: string): boolean {
    const { stored } = this;
    if (!stored) return false;
    const { deliveryDetail1: payer, deliveryDetail2: office } = stored;
    const keys: Record<PayoutChoice, string | undefined> = {
      country: stored.country,
      deliveryType: stored.deliveryType,
      stateSelection: stored.state,
      city: stored.city,
      bank: payer,
      agent: stored.deliveryType === MONEYGRAM_PICKUP ? stored.deliveryDetail0 : payer,
      courier: payer,
      branch: office,
      location: office,
      currency: stored.deliveryCurrencyCode,
    };
    return keys[name] === (name === 'courier' ? courierId(option) : option);
  }

  #areStored(names: readonly PayoutChoice[]): boolean {
    return names.every((name) => {
      const chosen = this.lookUps.chosen(name);
      return !chosen || this.#isStored(name, chosen);
    });
  }

  /** Only below the stored choices. A beneficiary doesn't keep a courier's branch, so two options may fit: then neither is taken. */
  #storedChoice(name: PayoutChoice, options: readonly Choice[] = []): string | undefined {
    const fitting = options.filter((option) => this.#isStored(name, option.key));
    return fitting.length === 1 && this.#areStored(PAYOUT_CHOICES.slice(0, PAYOUT_CHOICES.indexOf(name))) ? fitting[0].key : undefined;
  }

  /** Whether money goes astray if it is kept for another bank. */
  #isOfAccount(name: PersonalName): boolean {
    return name === 'accountNumber' || name === 'iban' || (name === 'address2' && this.#secondLine() === 'beneficiary_address_INDIA');
  }

  /** A person stays the same, but an account belongs to its bank, and a place to its country. */
  #storedPersonal(name: PersonalName): unknown {
    const { stored } = this;
    if (!stored || (this.#isOfAccount(name) && !this.#areStored(TO_PAYER))) return undefined;
    if (['cityTextField', 'state', 'postalCode'].includes(name) && !this.#areStored(['country'])) return undefined;
    if (name === 'address2' && this.#secondLine() !== secondAddressLabel(stored)) return undefined;
    if (name === 'iban') return stored.inputRestIBAN?.replace(this.#notInIban(), '');
    if (name === 'accountNumber') return stored.deliveryDetail3;
    if (name === 'cityTextField') return stored.city;
    if (name !== 'dateOfBirth') return stored[name];
    const [, year, month, day] = /^(\d{4})-(\d\d?)-(\d\d?)/.exec(stored.dateOfBirth ?? '') ?? [];
    return year && this.#dates.createGregorianDate(new ZuiDateParts(Number(year), Number(month) - 1, Number(day)));
  }

  /** With another agent the same place in the record means something else. A listed value is stored by its label. */
  #storedDynamic(field: SendoraMGDynamicField, options: readonly Choice[] | undefined): string | undefined {
    const value = this.stored && this.#areStored(PAYOUT_CHOICES) ? valueIn(this.stored, field) : undefined;
    if (!options) return value;
    return (options.find(({ description }) => description === value) ?? options.find((option) => option.key === value))?.key;
  }
}
