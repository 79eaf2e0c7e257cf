import { inject, Injectable } from '@angular/core';
import type { Account } from '@domains/accounts/models/account';
import type { Amount } from '@domains/common/models/amount';
import { facade } from '@framework/core/state/facade';
import { needs } from '@framework/core/state/failures';
import { CodeGetResponse } from '@framework/core/state/holder';
import { DAY_MONTH_FORMAT, formatDate } from '@framework/core/util/dates';
import { copyOf } from '@framework/models/copy-of';
import { defer, map, type Observable } from 'rxjs';
import { FeePrivateApi } from '../api/fee-private';
import { type DatedFee, DatedFeeEnums, FeeRequest } from '../models/fee';

/** Abroad within the Gulf a transfer can only go today. */
export const GCC_REASON_TYPE = 'GCC';
const withinGulf = (fees: DatedFee[]) =>
  fees[0]?.reasonType === GCC_REASON_TYPE ? fees.filter(({ type }) => type === DatedFeeEnums.Type.TODAY) : fees;

/** On the regular rails the bank names the closed days too, so a list without any is no answer. An instant transfer may be free. */
const NEEDS_DAYS = { needs: (fees: DatedFee[]) => fees.length };

/** Copies, as the held ones may be shown again. */
const withDays = (fees: DatedFee[] | null) => (fees ?? []).map((fee) => copyOf(fee, { date: formatDate(fee.date, DAY_MONTH_FORMAT) }));

class FeesState {
  datedFeeIntResponse = new CodeGetResponse<DatedFee[]>();
  datedFeeLocalResponse = new CodeGetResponse<DatedFee[]>();
  datedFeeIpsResponse = new CodeGetResponse<DatedFee[]>();
}

/** On which days a transfer can go, and what each costs. */
@Injectable({ providedIn: 'root' })
export class FeesFacade extends facade('FeesFacade', FeesState) {
  readonly #api = inject(FeePrivateApi);

  get formatedFeeLocal(): Observable<DatedFee[]> {
    return defer(() => this.datedFeeLocalResponse.value$).pipe(map(withDays));
  }
  get formatedFeeIps(): Observable<DatedFee[]> {
    return defer(() => this.datedFeeIpsResponse.value$).pipe(map(withDays));
  }

  loadFeeInt(call: Parameters<FeePrivateApi['postInt']>[0]): Observable<DatedFee[]> {
    return this.request('datedFeeIntResponse', this.#api.postInt(call).pipe(needs(NEEDS_DAYS.needs), map(withinGulf)));
  }

  /** Before there is an amount the bank may have no days to name. */
  loadFeeLocal(call: Parameters<FeePrivateApi['postLocal']>[0]): Observable<DatedFee[]> {
    return this.request('datedFeeLocalResponse', this.#api.postLocal(call), call?.body?.amount?.value ? NEEDS_DAYS : {});
  }

  postFeeIps({ id }: Account, amount: Amount, options?: { readonly silent: boolean }): Observable<DatedFee[]> {
    const body = new FeeRequest({ accountFrom: id, amount });
    return this.request('datedFeeIpsResponse', this.#api.postIps({ ...options, body }));
  }
}
