import { YesNoFlag } from '@framework/core/codes/choices';
import { type ModelBase } from '@framework/models/model';

export interface TaxCountryEntry {
  /** One that was read from the record has no description: the list of countries may come later. */
  readonly country: { readonly key?: string; readonly description?: string };
  readonly taxId?: string;
}

/** The record has a pair of fields for each tax country. */
export const TAX_SLOTS = [
  ['country1', 'taxIdNumber1'],
  ['country2', 'taxIdNumber2'],
  ['country3', 'taxIdNumber3'],
] as const;

export const SOURCES_OF_WEALTH = [
  'additionalWealthInheritance',
  'additionalWealthInvestment',
  'additionalWealthNone',
  'additionalWealthOthers',
  'additionalWealthRealEstate',
  'additionalWealthTrade',
] as const;

/** The names of the flags that are "Y", in the record's order. */
export const flagsSet = (flags: ModelBase | undefined): string[] =>
  Object.entries(flags?.json() ?? {}).flatMap(([name, value]) => (value === YesNoFlag.YES ? [name] : []));

export const flagOf = (isSet: boolean) => (isSet ? YesNoFlag.YES : YesNoFlag.NO);
