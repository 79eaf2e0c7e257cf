/*
 * Loads the customer's beneficiaries and carries out additions, changes and deletions. Three roads
 * do the writing: one saves, one deletes through version 2 of the resource, and one deletes
 * through the operation shared with other kinds of beneficiaries. Screens and methods meet in the
 * facade's state: a screen sets `selectedBeneficiary` or `selectedBeneficiaryV2`, and the posting
 * methods read it when they are called. A form is framed by a begin method and
 * `endBeneficiaryForm`, which puts back what was selected before an edit.
 */
import { inject } from '@angular/core';
import { BeneficiariesPrivateApi } from '@domains/transfers/api/beneficiaries-private';
import type { BeneficiaryListType } from '@domains/transfers/facades/beneficiaries-facade';
import type { Beneficiary } from '@domains/transfers/models/beneficiary';
import { BeneficiaryListOperationRequest } from '@domains/transfers/models/beneficiary-requests';
import { TransactionRoad } from '@framework/core/transactions/transaction-road';
import { catchError, filter, map, type Observable, of, tap, throwError } from 'rxjs';
import { SendoraApiCustom } from '../api/sendora-custom';
import { SendoraV2PrivateApi } from '../api/sendora-v2-private';
import {
  type SendoraBeneficiary,
  SendoraBeneficiaryRequest,
  SendoraBeneficiaryRequestV,
  SendoraBeneficiaryVEnums,
} from '../models/sendora';
import { SendoraLookUps } from './sendora-look-ups';

/**
 * These go out as the `type` of a request. The first two pass through `#saving`, the third through
 * `#deleting`.
 */
export const SENDORA_BENEFICIARY_ADD = 'SNDBABSO';
export const SENDORA_BENEFICIARY_MODIFY = 'SNDBMOD';
export const SENDORA_BENEFICIARY_DELETE = 'SNDBDEL';

/** The bank answers a customer without beneficiaries with a failure, not with an empty list. */
function isNoBeneficiaryRegistered(failure: unknown): boolean {
  // A failure can be anything that was thrown, so each step down to `details` tolerates null and
  // undefined.
  const details = (failure as { json?: { details?: unknown } } | null | undefined)?.json?.details;
  const says = (detail: { code?: string } | null) => detail?.code === 'sendora.transfer.noBeneficiaryRegistered';
  // `details` may also be plain text, such as 'none'. That isn't an array, so the failure counts
  // as a real one.
  return Array.isArray(details) && details.some(says);
}

/** A deletion has a record of its own, in which the names travel encrypted. */
function deletionOf({ sendoraBeneficiary, type, alreadyExecuted }: SendoraBeneficiaryRequest): SendoraBeneficiaryRequestV {
  // A type that the enumeration doesn't know becomes undefined instead of being passed on as it
  // is.
  const baseBeneficiaryType = Object.values(SendoraBeneficiaryVEnums.BaseBeneficiaryType).find(
    (known) => known === sendoraBeneficiary?.baseBeneficiaryType,
  );
  // The three keys stand after the spread so that they win over the values from `json()`: the copy
  // keeps neither name nor nickname. Put before it, they would be overwritten again.
  const copy = { ...sendoraBeneficiary?.json(), baseBeneficiaryType, name: undefined, nickname: undefined };
  return new SendoraBeneficiaryRequestV({ type, alreadyExecuted, sendoraBeneficiary: copy });
}

/** To whom the customer can remit: the list, adding, changing, activating, deleting. */
export abstract class SendoraBeneficiaries extends SendoraLookUps {
  readonly #apiV2 = inject(SendoraV2PrivateApi);
  readonly #commonApi = inject(BeneficiariesPrivateApi);

  /**
   * The holder is given as a function, so the state is looked up when the road needs it and not
   * while the class is being built.
   */
  readonly #saving = new TransactionRoad<SendoraBeneficiaryRequest>({
    holder: () => this.sendoraBeneficiariesByIdResponse,
    create: (body) => this.api.postBeneficiaries({ body }),
    read: (id) => this.api.getBeneficiariesById({ params: { id } }),
    change: (id, body) => this.api.patchBeneficiariesById({ params: { id }, body }),
    sends: 'state',
  });
  /**
   * Takes the same record class as `#saving`, but converts it with `deletionOf` for the creation.
   * A change sends a fresh record with just the new state, so the beneficiary's data isn't
   * repeated.
   */
  readonly #deleting = new TransactionRoad<SendoraBeneficiaryRequest>({
    holder: () => this.postSendoraBeneficiaryV2Response,
    create: (record) => this.#apiV2.postBeneficiaries({ body: deletionOf(record) }),
    read: (id) => this.#apiV2.getBeneficiariesById({ params: { id } }),
    change: (id, { state }) =>
      this.#apiV2.patchBeneficiariesById({ params: { id }, body: new SendoraBeneficiaryRequest({ state, alreadyExecuted: false }) }),
  });
  readonly #deletingByIndex = new TransactionRoad<BeneficiaryListOperationRequest>({
    holder: () => this.beneficaryDeleteResponse,
    create: (body) => this.#commonApi.postDelete({ body }),
    read: (id) => this.#commonApi.getDeleteById({ params: { id } }),
    // The change builds the whole record again from `selectedBeneficiaryV2`, so the selection has
    // to stay the same between creating the deletion and confirming it.
    change: (id, { state }) => this.#commonApi.patchDeleteById({ params: { id }, body: this.#deletionByIndex(state) }),
  });

  readonly postActivationCallBack = this.passes(SendoraApiCustom, (api) => api.postBeneficiariesActivationCallback);

  /**
   * The holder keeps the whole list, and the filter runs on what it emits. With '1' in status 'A'
   * and '2' in status 'I', subscribers get only '1'. The records of the V2 list spell the status
   * 'ACTIVE' instead.
   */
  get activeSendoraBeneficiaries(): Observable<SendoraBeneficiary[]> {
    return this.sendoraBeneficiariesResponse.valueNotNull$.pipe(map((list) => list.filter(({ status }) => status === 'A')));
  }

  loadSendoraBeneficiaries(force = false, extraDetails = true): void {
    // The failure is translated before the holder sees it: "nobody registered" arrives there as an
    // empty list, which replaces an older one, and other failures are thrown on unchanged.
    const list = this.api
      .getBeneficiaries({ query: { getExtraDetails: String(extraDetails) } })
      .pipe(catchError((failure: unknown) => (isNoBeneficiaryRegistered(failure) ? of([]) : throwError(() => failure))));
    this.load('sendoraBeneficiariesResponse', list, { once: !force });
  }

  /** The same people, as the records that all kinds of beneficiaries share. */
  loadSendoraBeneficiariesV2(force = false, activeOnly = false): void {
    this.load('sendoraBeneficiariesResponseV2', this.getBeneficiariesByType('SENDORA', activeOnly), { once: !force });
  }

  getBeneficiariesByType(type: BeneficiaryListType, activeOnly = false, cacheable?: boolean): Observable<Beneficiary[]> {
    // An earlier error is cleared as soon as the method is called, not when the result is
    // subscribed to, and whatever `type` is asked for.
    this.sendoraBeneficiariesResponseV2.clearError();
    // `cacheable` enters the query only when the caller gave it: false is sent, undefined leaves
    // the key out. The filter on the status happens here, after the answer, and isn't part of the
    // request.
    return this.#commonApi
      .getBeneficiariesPrivateByType({ params: { type }, query: { ...(cacheable !== undefined && { cacheable }) } })
      .pipe(map((list) => list.filter(({ status }) => !activeOnly || status === 'ACTIVE')));
  }

  /** Before the form opens for somebody new. */
  beginBeneficiaryAdd(): void {
    this.beneficiaryEditMode = false;
    // Null marks a form without a beneficiary. `postSendoraBeneficiary` turns it into undefined
    // for the record.
    this.selectedBeneficiary = null;
  }

  /** Before the form opens for `selectedBeneficiary`. */
  beginBeneficiaryEdit(): void {
    this.beneficiaryEditMode = true;
    // No copy is made here, so the form should put a new object into `selectedBeneficiary` and not
    // alter this one; otherwise there is nothing to go back to.
    this.beneficiaryBeforeEdit = this.selectedBeneficiary;
  }

  /** Entries that weren't confirmed are forgotten, and the next form doesn't overwrite the beneficiary of this one. */
  endBeneficiaryForm(): void {
    // This has to run before the next line empties `beneficiaryBeforeEdit`. After an edit of X
    // that produced Y, the selection is X again; after an addition it is undefined, as nothing was
    // put aside.
    this.selectedBeneficiary = this.beneficiaryBeforeEdit;
    this.beneficiaryBeforeEdit = undefined;
    this.beneficiaryEditMode = false;
    this.beneficiaryEditFromConfirmInAddMode = false;
  }

  /** Adds or changes `selectedBeneficiary`. */
  postSendoraBeneficiary(isEdit = false): Observable<SendoraBeneficiaryRequest> {
    const type = isEdit ? SENDORA_BENEFICIARY_MODIFY : SENDORA_BENEFICIARY_ADD;
    const sendoraBeneficiary = this.selectedBeneficiary ?? undefined;
    return this.#saving.create(new SendoraBeneficiaryRequest({ alreadyExecuted: false, type, sendoraBeneficiary }));
  }

  loadSendoraBeneficiariesById(id: string): Observable<SendoraBeneficiaryRequest> {
    // Empty answers are dropped before `tap`, so they can't replace `currentTransaction`. The
    // caller may then see the stream complete without a value.
    return this.#saving.read(id).pipe(
      filter(Boolean),
      tap((transaction) => (this.currentTransaction = transaction)),
    );
  }

  patchTransactionSendoraBeneficiary(id: string | undefined, state: string): Observable<SendoraBeneficiaryRequest> {
    // The road takes the new state and a record; here the record carries nothing but the id.
    return this.#saving.change(state, new SendoraBeneficiaryRequest({ id }));
  }

  getBeneficiariesPdfById(id: string): Observable<Blob> {
    return this.request('sendoraBeneficiariesPdfByIdResponse', this.api.getBeneficiariesPdfById({ params: { id } }));
  }

  /** Creates the deletion of `selectedBeneficiaryV2`. The bank sends its code with that. */
  postSendoraBeneficiaryV2(): Observable<SendoraBeneficiaryRequest> {
    // Set `selectedBeneficiaryV2` first: it is read now, not when the result is subscribed to.
    const sendoraBeneficiary = this.selectedBeneficiaryV2;
    return this.#deleting.create(
      new SendoraBeneficiaryRequest({ alreadyExecuted: false, type: SENDORA_BENEFICIARY_DELETE, sendoraBeneficiary }),
    );
  }

  getSendoraBeneficiaryByIdV2(): Observable<SendoraBeneficiaryRequest> {
    // No id is passed, unlike in `loadSendoraBeneficiariesById`, so this belongs after
    // `postSendoraBeneficiaryV2`.
    return this.#deleting.read().pipe(filter(Boolean));
  }

  patchSendoraBeneficiaryV2ById(state: string): Observable<SendoraBeneficiaryRequest> {
    return this.#deleting.change(state);
  }

  /** Deletes `selectedBeneficiaryV2` through the operation that all kinds of beneficiaries share. */
  postDeleteSendoraBeneficiary(): Observable<BeneficiaryListOperationRequest> {
    return this.#deletingByIndex.create(this.#deletionByIndex());
  }

  patchDeleteSendoraBeneficiary(state: string): Observable<BeneficiaryListOperationRequest> {
    return this.#deletingByIndex.change(state);
  }

  #deletionByIndex(state?: string): BeneficiaryListOperationRequest {
    // The shared operation names people by number and takes a list, so a `recipientId` of '7'
    // becomes [7]. A selection is required, as `Number(undefined)` is NaN. On creation `state`
    // stays undefined.
    const indexBeneficiaries = [Number(this.selectedBeneficiaryV2?.recipientId)];
    return new BeneficiaryListOperationRequest({
      alreadyExecuted: false,
      beneficiaryType: 'SENDORA',
      type: 'DELETE_BENEFICIARY',
      indexBeneficiaries,
      state,
    });
  }
}
