/*
 * Lists the customer's complaints and takes a new one from the choice of an area to a filed
 * transaction. The screens put their choice into the shared state; `loadFields()` sends it and
 * gets back the fields of the form. `registration()` then joins the codes of that answer with the
 * prepared details into one transaction and holds it. The success and cancel steps send that held
 * transaction on, so they need `registration()` to have been answered first.
 */
import { inject, Injectable } from '@angular/core';
import { displayDates } from '@domains/common/models/display-dates';
import type { KeyDescriptionResponse } from '@framework/core/codes/key-description';
import { CLEAR_ALL, facade } from '@framework/core/state/facade';
import { saysAnything } from '@framework/core/state/failures';
import { CodeGetResponse } from '@framework/core/state/holder';
import { byNumber } from '@framework/core/state/paged-list';
import { stateAlone, TransactionRoad } from '@framework/core/transactions/transaction-road';
import { DATE_FORMAT, formatDate } from '@framework/core/util/dates';
import { isGregorianDate, type ZuiDate } from '@kit/forms/dates/date';
import type { ZuiTime } from '@kit/forms/dates/time';
import { map, type Observable, tap } from 'rxjs';
import { ComplaintsPrivateApi } from '../api/complaints-private';
import { ComplaintsRegistrationPrivateApi } from '../api/complaints-registration-private';
import {
  type Complaint,
  type ComplaintsAreas,
  ComplaintsFieldSelect,
  ComplaintsFieldsRequest,
  type ComplaintsFieldsResponse,
} from '../models/complaints';
import { ComplaintsRequestTransaction } from '../models/complaints-registration';

/** What a field of a complaint holds. */
export type ComplaintValue = string | number | ComplaintsFieldSelect | ZuiDate | ZuiTime | null | undefined;

class ComplaintsFacadeState {
  complaintsResponse = new CodeGetResponse<Complaint[]>();
  complaintsAreasResponse = new CodeGetResponse<ComplaintsAreas[]>();
  complaintFieldsResponse = new CodeGetResponse<ComplaintsFieldsResponse>();
  /** The transaction as it was created. */
  registrationResponse = new CodeGetResponse<ComplaintsRequestTransaction>();

  selectedComplaint: Complaint | undefined = undefined;
  complaintsFieldsRequest: ComplaintsFieldsRequest | undefined = undefined;
  /** The answer that the form was built from. Its codes are those that are filed. */
  complaintFields: ComplaintsFieldsResponse | undefined = undefined;
  /** What stood in the two forms, for the way back. */
  newComplaintForm: Readonly<Partial<Record<'area' | 'subarea' | 'service', string | null>>> | undefined = undefined;
  newComplaintDetailsForm: Readonly<Record<string, ComplaintValue>> | undefined = undefined;
  /** The fields as they are sent. */
  complaintDetails: KeyDescriptionResponse[] | undefined = undefined;
}

const withDays = displayDates('openingDate', 'closedDate');

/** The customer's complaints, and a new one in a form that the bank defines. */
@Injectable({ providedIn: 'root' })
export class ComplaintsFacade extends facade('ComplaintsFacade', ComplaintsFacadeState) {
  readonly #api = inject(ComplaintsPrivateApi);
  readonly #registrationApi = inject(ComplaintsRegistrationPrivateApi);
  /**
   * This road is given no holder. `registration()` therefore stores the created transaction
   * through `request`, and `#change` stores a failure by hand.
   */
  readonly #road = new TransactionRoad<ComplaintsRequestTransaction>({
    create: (body) => this.#registrationApi.postComplaintsRegistrationPrivate({ body }),
    read: (id) => this.#registrationApi.getComplaintsRegistrationPrivateById({ params: { id } }),
    // A cancellation sends what `stateAlone` makes of the complaint, while another state, such as
    // SUCCESS, sends the complaint whole.
    change: (id, complaint) =>
      this.#registrationApi.patchComplaintsRegistrationPrivateById({
        params: { id },
        body: complaint.state === 'CANCELLED' ? stateAlone(complaint, complaint.state) : complaint,
      }),
  });

  readonly loadAreasSubareasServices = this.loads('complaintsAreasResponse', ComplaintsPrivateApi, (api) => api.getAreasSubareasServices);

  get hasMoreElements(): boolean {
    return !!this.complaintsResponse.nextPage();
  }

  /** The bank chooses the size of a page, and ends the list with an empty one. */
  loadComplaints(next = false): void {
    // The following page comes from the paging that an earlier first load has set up, so nothing
    // below runs for it.
    if (next) return this.loadNextPage('complaintsResponse');
    // `next` is true for a page with items, whatever their number. After a page of 3 items one
    // more request is made, and the 0 items of its answer end the list.
    const pages = byNumber((page, call) =>
      this.#api
        .getComplaintsPrivate({ ...call, query: { page } })
        .pipe(map((items) => ({ items, pagination: { next: items.length > 0 } }))),
    );
    this.loadFirstPage('complaintsResponse', pages, { parse: withDays, clear: 'error' });
  }

  loadNextComplaints(): void {
    this.loadComplaints(true);
  }

  loadFields(): Observable<ComplaintsFieldsResponse> {
    // Without a chosen area an empty request is sent, so the choice has to be in the state before
    // this call.
    const body = this.complaintsFieldsRequest ?? new ComplaintsFieldsRequest();
    return this.request('complaintFieldsResponse', this.#api.getFields({ body }), { ...CLEAR_ALL, needs: saysAnything });
  }

  registration(): Observable<ComplaintsRequestTransaction> {
    // The codes come from the answer that the form was built from and not from the request, which
    // may have changed since. Without that answer all three are undefined.
    const { areaCode, subAreaCode, serviceCode } = this.complaintFields ?? {};
    const complaint = new ComplaintsRequestTransaction({
      alreadyExecuted: false,
      checkDuplicity: true,
      complaintType: this.findComplaintType(),
      fields: this.complaintDetails,
      areaCode,
      subAreaCode,
      serviceCode,
      state: 'INITIATE',
    });
    return this.request('registrationResponse', this.#road.create(complaint));
  }

  patchRegistrationSuccess(): Observable<ComplaintsRequestTransaction> {
    // Sends the value held in `registrationResponse`, so the transaction must still be there:
    // `resetResponse('registrationResponse')` belongs after this step.
    return this.#change('SUCCESS');
  }
  patchRegistrationCancel(): Observable<ComplaintsRequestTransaction> {
    return this.#change('CANCELLED');
  }

  /**
   * The text that stands for a value on the screen. A select gives its description and a Gregorian
   * date its formatted day; the rest goes through `toString()`. Since `?.` and `??` react to null
   * and undefined alone, the number 0 gives "0", while null gives an empty text.
   */
  findFormValue(value: ComplaintValue): string {
    if (value instanceof ComplaintsFieldSelect) return value.description ?? '';
    return isGregorianDate(value) ? formatDate(value.toJSON(), DATE_FORMAT) : (value?.toString() ?? '');
  }

  findFormLabel(attributeName: string): string | undefined {
    return this.complaintFields?.fieldsList?.find((field) => field.attributeName === attributeName)?.fieldName;
  }

  /**
   * The type belongs to an area and is found by the area's code in the loaded list, so the areas
   * have to be there before `registration()`. The test for undefined comes first because an area
   * without a code would otherwise match a missing choice.
   */
  findComplaintType(): string | undefined {
    const chosen = this.complaintsFieldsRequest?.areaCode;
    return chosen === undefined ? undefined : this.complaintsAreasResponse.value?.find(({ code }) => code === chosen)?.complaintType;
  }

  /**
   * One call serves both the paged list and the three single answers.
   */
  resetResponse(name: 'complaintsResponse' | 'complaintsAreasResponse' | 'complaintFieldsResponse' | 'registrationResponse'): void {
    this.clearPages(name);
  }

  #change(state: string) {
    const holder = this.registrationResponse;
    // The old error goes at the call itself, before anyone subscribes. `tap` then stores a new
    // failure and still passes it on, so the caller has to handle it too.
    holder.clearError();
    return this.#road.change(state, holder.value).pipe(tap({ error: (failure) => holder.setError(failure) }));
  }
}
