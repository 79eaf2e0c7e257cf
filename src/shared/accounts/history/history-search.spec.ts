import { TestBed } from '@angular/core/testing';
import { BeneficiariesPrivateApi } from '@domains/transfers/api/beneficiaries-private';
import { API_CONFIG } from '@framework/connection/api-config';
import { Connection } from '@framework/connection/connection';
import { provideObrTranslate } from '@framework/i18n/provide-translate';
import { ZuiDateParts, ZuiDateRange } from '@kit/forms/dates/date';
import { ZuiDateService } from '@kit/forms/dates/date.service';
import { NEVER } from 'rxjs';
import { HistorySearch } from './history-search';

const getBeneficiariesPrivateByType = vi.fn(() => NEVER);
const search = () => TestBed.runInInjectionContext(() => new HistorySearch());
const sent = (query: object) => Object.fromEntries(Object.entries(query).filter(([, value]) => value !== undefined && value !== null));

beforeEach(() => {
  vi.clearAllMocks();
  TestBed.configureTestingModule({
    providers: [
      provideObrTranslate(),
      { provide: API_CONFIG, useValue: { prefix: '' } },
      { provide: Connection, useValue: { request: () => NEVER } },
      { provide: BeneficiariesPrivateApi, useValue: { getBeneficiariesPrivateByType } },
    ],
  });
});

it('asks by period or by dates, and is valid by what the chosen one needs', () => {
  const form = search();
  form.period.value = 'TODAY';
  form.inputRangeField.value = { from: 0, to: null };
  form.beneficiaryType.value = 'INTERNATIONAL';
  expect(sent(form.byPeriod())).toEqual({ period: 'TODAY', amountFrom: 0, inOut: 'ALL', beneficiaryType: 'INTL' });
  expect(form.getValid()).toBe(true);

  form.transactionHistoryType.value = 'date';
  expect(form.getValid()).toBe(false);
  const day = (month: number) => TestBed.inject(ZuiDateService).create('gregorian', new ZuiDateParts(2024, month - 1, 5));
  form.datePickerRange.value = new ZuiDateRange(day(3), day(4));
  expect(form.getValid()).toBe(true);
  expect(sent(form.byDate())).toMatchObject({ dateFrom: '2024-03-05', dateTo: '2024-04-05' });
});

it('drops a beneficiary of another type, but keeps the one of a saved form', () => {
  const form = search();
  form.beneficiaryType.value = 'BANK';
  form.beneficiaryId.value = 7;
  const saved = form.getValues();
  form.beneficiaryType.value = '';
  expect(form.beneficiaryId.value).toBeNull();
  const restored = search();
  restored.setValues(saved);
  expect([restored.beneficiaryId.value, restored.isNarrowed, getBeneficiariesPrivateByType.mock.calls.length]).toEqual([7, true, 2]);
});
