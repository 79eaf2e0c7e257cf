import { signal } from '@angular/core';
import { TestBed } from '@angular/core/testing';
import { Amount } from '@domains/common/models/amount';
import { ZuiNumberModel } from '@kit/forms/model/number-models';
import { bindAmount, currencyField } from './transfer-fields';

const sum = (value: number | undefined, currency = 'SAR') => new Amount({ value, currency });

describe('The amount of a transfer', () => {
  it.each<[typed: number, currency: string, balance: number | undefined, limit: number | undefined, error: string | undefined]>([
    [0, 'SAR', 100, 50, 'greaterThan'],
    [-1, 'USD', 100, 50, 'greaterThan'],
    [49.99, 'SAR', 100, 50, undefined],
    [50, 'SAR', 100, 50, 'lowerThan'],
    [99.99, 'SAR', 100, 500, undefined],
    [100, 'SAR', 100, 500, 'lowerThan'],
    [1e6, 'SAR', 0, 0, undefined],
    [1e6, 'SAR', undefined, undefined, undefined],
    [1e6, 'USD', 100, 50, undefined],
  ])('%s %s from a balance of %s with a limit of %s: %s', (typed, code, balance, limit, error) => {
    TestBed.runInInjectionContext(() => {
      const amount = new ZuiNumberModel({ decimals: 2 });
      const currency = currencyField(['SAR', 'USD'], undefined);
      const known = signal<Amount | undefined>(undefined);
      bindAmount(amount, currency, sum(balance), known);
      TestBed.tick();
      // The limit arrives while the customer types.
      amount.value = typed;
      currency.value = code;
      known.set(sum(limit));
      TestBed.tick();
      expect(Object.keys(amount.getItemErrors() ?? {})).toEqual(error ? [error] : []);
    });
  });

  it.each<[codes: (string | undefined)[], chosen: string | undefined, field: string]>([
    [['SAR', 'SAR'], undefined, 'SAR of SAR'],
    [['SAR', 'USD'], undefined, 'SAR of SAR,USD'],
    [['SAR', 'USD'], 'USD', 'USD of SAR,USD'],
    [['EUR', 'SAR'], 'USD', 'EUR of EUR,SAR'],
    [['SAR', undefined], undefined, 'SAR of SAR'],
  ])('in one of %s, with %s chosen before', (codes, chosen, expected) => {
    TestBed.runInInjectionContext(() => {
      const field = currencyField(codes, chosen);
      let offered: unknown[] = [];
      field.data$?.subscribe((choices) => (offered = choices?.map(({ value }) => value) ?? []));
      expect(`${field.value} of ${offered}`).toBe(expected);
    });
  });
});
