import { TestBed } from '@angular/core/testing';
import { provideObrTranslate } from '@framework/i18n/provide-translate';
import { TranslateService } from '@framework/i18n/translate-service';
import { TransactionHistoryFilterForm } from './transaction-history-filter';

it('searches by the last period unless told otherwise, and wants either a period or dates', async () => {
  TestBed.configureTestingModule({ providers: [provideObrTranslate()] });
  const form = new TransactionHistoryFilterForm(TestBed.inject(TranslateService));
  expect(form.getValues()).toEqual({
    transactionHistoryType: 'period',
    datePickerRange: null,
    period: null,
    inputRangeField: null,
    inOut: 'ALL',
    typeTrans: null,
    beneficiaryType: null,
    beneficiaryId: null,
  });
  form.datePickerRange.disabled = true;
  expect(form.getValid()).toBe(false);
  form.period.setData([{ key: 'LAST_7_DAYS', description: 'Last 7 days' } as never]);
  form.period.value = 'LAST_7_DAYS';
  expect([form.getValid(), (await form.period.getSelectedItem())?.description]).toEqual([true, 'Last 7 days']);
  form.beneficiaryType.value = '';
  expect(await form.beneficiaryType.getSelectedItem()).toMatchObject({ value: '' });
});
