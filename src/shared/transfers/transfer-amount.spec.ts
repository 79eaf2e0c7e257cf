import { TestBed } from '@angular/core/testing';
import { Amount } from '@domains/common/models/amount';
import { Limit } from '@domains/transfers/models/limits';
import { provideObrTranslate } from '@framework/i18n/provide-translate';
import { ZuiNumberModel } from '@kit/forms/model/number-models';
import { ZuiSelectModel } from '@kit/forms/model/select-model';
import { TransferAmountComponent } from './transfer-amount';

const sar = (value: number) => ({ value, currency: 'SAR', decimals: 2 });
const dollars = () => new ZuiSelectModel({ data: [{ text: 'USD', value: 'USD' }], defaultValue: 'USD' });

it.each<[name: string, inputs: () => object, inField: string | undefined, figure: string | undefined, valid: boolean]>([
  ['a choice of currencies', () => ({ currency: dollars() }), 'USD', '70', true],
  ['a fixed currency', () => ({ currencyText: 'common.amount' }), 'common.amount', '70', false],
  ['no currency and the used limit', () => ({ current: 'utilizedLimit' }), undefined, '30', false],
  ['no limit in force', () => ({ limit: new Limit({ availableLimit: sar(70) }) }), undefined, undefined, true],
])('an amount above the limit, with %s', async (_, inputs, inField, figure, valid) => {
  TestBed.configureTestingModule({ providers: [provideObrTranslate()] });
  const fixture = TestBed.createComponent(TransferAmountComponent);
  const amount = new ZuiNumberModel({ defaultValue: 200 });
  const limit = new Limit({ availableLimit: sar(70), utilizedLimit: sar(30), effectiveLimit: sar(100) });
  const all = { amount, limit, balance: new Amount(sar(500)), ...inputs() };
  for (const [name, value] of Object.entries(all)) fixture.componentRef.setInput(name, value);
  await fixture.whenStable();
  const text = (selector: string) => (fixture.nativeElement as Element).querySelector(selector)?.textContent.trim();
  expect([text('.zui-form-field__navigation'), amount.getValid()]).toEqual([inField, valid]);
  expect(text('ravo-amount-item')).toEqual(figure && expect.stringContaining(figure));
});
