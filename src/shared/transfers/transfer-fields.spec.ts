import { TestBed } from '@angular/core/testing';
import { Amount } from '@domains/common/models/amount';
import { DatedFee } from '@domains/transfers/models/fee';
import { provideObrTranslate } from '@framework/i18n/provide-translate';
import { ZuiNumberModel } from '@kit/forms/model/number-models';
import { amountIn, amountValidators, currencyField, valueDateField } from './transfer-fields';

describe('The amount of a transfer', () => {
  it.each<[typed: number, currency: string, balance?: number, limit?: number, error?: string, limitIn?: string]>([
    [0, 'SAR', 100, 50, 'greaterThan'],
    [-1, 'USD', 100, 50, 'greaterThan'],
    [49.99, 'SAR', 100, 50, undefined],
    [50, 'SAR', 100, 50, 'lowerThan'],
    [99.99, 'SAR', 100, 500, undefined],
    [100, 'SAR', 100, 500, 'lowerThan'],
    [100, 'SAR', 100, undefined, 'lowerThan'],
    [1e6, 'SAR', 0, 0, undefined],
    [1e6, 'USD', 100, 50, undefined],
    [50, 'SAR', 100, 50, 'lowerThan', 'SAR'],
    [50, 'SAR', 100, 50, undefined, 'USD'],
    [100, 'SAR', 100, 50, 'lowerThan', 'USD'],
  ])('%s %s from a balance of %s SAR with a limit of %s: %s', (typed, currency, balance, limit, error, limitIn) => {
    const sums = [new Amount({ value: balance, currency: 'SAR' }), new Amount({ value: limit, currency: limitIn })] as const;
    const validators = amountValidators(currency, ...sums);
    const amount = new ZuiNumberModel({ decimals: 2, defaultValue: typed, validators });
    expect(Object.keys(amount.getItemErrors() ?? {})).toEqual(error ? [error] : []);
  });

  it.each<[codes: (string | undefined)[], before: string | undefined, field: string, amount?: number]>([
    [['SAR', 'SAR'], undefined, 'SAR of SAR'],
    [['SAR', 'USD'], undefined, 'SAR of SAR,USD'],
    [['SAR', 'USD'], 'USD', 'USD of SAR,USD', 100],
    [['EUR', 'SAR'], 'USD', 'EUR of EUR,SAR'],
    [['SAR', undefined], undefined, 'SAR of SAR'],
  ])('between accounts in %s, with 100 %s before', (codes, currency, expected, amount) => {
    const before = currency ? new Amount({ value: 100, currency }) : undefined;
    const field = currencyField(
      codes.map((code) => ({ currency: { currency: code } as never })),
      before,
    );
    expect(amountIn(field, before)?.value).toBe(amount);
    let offered: unknown[] = [];
    field.data$?.subscribe((choices) => (offered = choices?.map(({ value }) => value) ?? []));
    expect(`${field.value} of ${String(offered)}`).toBe(expected);
  });
});

describe('A value date', () => {
  const feesOf = (statuses: string) =>
    [...statuses].map((status, i) => new DatedFee({ status, type: ['TODAY', 'NEXT_DAY', 'STANDARD'][i] }));
  const dateField = (before?: string) => {
    TestBed.configureTestingModule({ providers: [provideObrTranslate()] });
    return TestBed.runInInjectionContext(() => valueDateField('private.transfers.local.valueDateFee', before));
  };

  it.each<[statuses: string, before: string | undefined, chosen: string | undefined]>([
    ['EEE', undefined, 'TODAY'],
    ['DEE', undefined, 'NEXT_DAY'],
    ['DDE', 'NEXT_DAY', undefined],
    ['', 'TODAY', undefined],
    ['EEE', 'NEXT_DAY', 'NEXT_DAY'],
    ['EDE', 'NEXT_DAY', 'TODAY'],
    ['EEE', 'STANDARD', 'TODAY'],
  ])('of those with the statuses "%s", with %s chosen before, is %s', (statuses, before, chosen) => {
    const field = dateField(before);
    field.offer(feesOf(statuses));
    expect([field.chosen?.type, field.getValid(), field.isTooLate()]).toEqual([chosen, !!chosen, !chosen]);
  });

  it('stays when the fees of another amount arrive', () => {
    const field = dateField('NEXT_DAY');
    // The only day of an instant transfer.
    field.offer([new DatedFee()]);
    field.offer(feesOf('EE'));
    expect(field.chosen?.type).toBe('NEXT_DAY');
    for (const type of ['TODAY', 'NEXT_DAY']) {
      field.offer(feesOf('EE'));
      field.value = type;
      field.offer(feesOf('EE'));
      expect(field.chosen?.type).toBe(type);
    }
  });
});
