/*
 * Runs the main flow of the cash service: its step tables, and the check that decides whether it
 * opens here or gives way to registration or to a pending request. On start it asks for the
 * customer's registration and pending request together, lets decideStart judge the answers and
 * stores the outcome in the facade. A redirect is only prepared during start and carried out after
 * this flow's main page has appeared.
 */
import { ErrorHandler, inject } from '@angular/core';
import { AtmWithdrawalFacade } from '@domains/accounts/facades/atm-withdrawal-facade';
import { raise } from '@framework/core/state/failures';
import { flow } from '@framework/flows/flow';
import { FLOW_ALLOWED, FLOW_DENIED, type FlowAnswer, type FlowData } from '@framework/flows/flow-records';
import { finish, on, step, stepNamed } from '@framework/flows/flow-table';
import { Back, Forward } from '@framework/flows/flow-transition';
import { AtmWithdrawalFlowNames } from '@shell/navigation/flow-names';
import { toDashboard } from '@shell/navigation/private-flow-service';
import { connectable, finalize, firstValueFrom, map, type Observable, of, ReplaySubject, skip, switchMap, take } from 'rxjs';
import { decideStart, type StartFacts } from './start-decision';

/** A registered customer orders cash, or leaves the service. */
export class AtmWithdrawalFlow extends flow(AtmWithdrawalFlowNames.atmWithdrawal) {
  readonly #cash = inject(AtmWithdrawalFacade);
  readonly #errors = inject(ErrorHandler);

  resets = [this.#cash];

  /**
   * The second argument takes the events that the table doesn't list. The main page sends
   * 'withdrawal' or 'unregisterConfirm', and stepNamed goes forward to the step of that name.
   */
  mainProcess = on({ back: finish() }, stepNamed(Forward));
  withdrawalProcess = on({ back: step('main', Back), details: step('details', Forward) });
  detailsProcess = on({ back: step('withdrawal', Back), confirm: step('confirm', Forward) });
  /**
   * The 'withdrawal' and 'details' events come from the edit links of the confirmation, so the
   * customer returns straight to the step that holds the value. 'cancel' goes all the way to main.
   */
  confirmProcess = on({
    cancel: step('main', Back),
    withdrawal: step('withdrawal', Back),
    details: step('details', Back),
    summary: step('summary', Forward),
  });
  summaryProcess = on({ back: finish(), finish: toDashboard });
  /**
   * An event that isn't listed ends the flow.
   */
  unregisterConfirmProcess = on({ back: step('main', Back), unregisterSummary: step('unregisterSummary', Forward) }, finish());
  /**
   * Shares the table of the other summary, so it has to be declared after it, and a change there
   * applies to both.
   */
  unregisterSummaryProcess = this.summaryProcess;

  override async start({ menuSelected }: FlowData): Promise<FlowAnswer> {
    try {
      // Without the default value, firstValueFrom would reject when the stream completes empty,
      // and that would be reported below as a failure. With it, the result is null and the start
      // is denied.
      const standing = await firstValueFrom(this.#standing(), { defaultValue: null });
      // Calls end without an answer at a logout.
      if (!standing) return FLOW_DENIED;
      // Kept so that the summary can tell the new request from this earlier one by its reference
      // number.
      this.#cash.earlierReference = standing.referenceNumber;
      // For example, a registered customer with status PENDING and no cancellation who comes from
      // the tile gets 'pending'. After a cancellation the same status gives no redirect, and the
      // flag goes down.
      const { redirect, requestCancelled } = decideStart({ ...standing, requestCancelled: this.#cash.requestCancelled, menuSelected });
      this.#cash.requestCancelled = requestCancelled;
      if (redirect) this.#redirectOnceShown(AtmWithdrawalFlowNames[redirect].flowName);
    } catch (failure) {
      // A failed check is reported but doesn't shut the customer out: the flow still opens, on its
      // own pages and without a redirect.
      raise(failure, this.#errors);
    }
    return FLOW_ALLOWED;
  }

  /** Both requests go out at once. The pending request, and its failure, matter only for a registered customer. */
  #standing(): Observable<Pick<StartFacts, 'isRegistered' | 'status'> & { referenceNumber?: string }> {
    // Connecting sends the request before anyone listens. The ReplaySubject keeps its answer, or
    // its failure, for the switchMap below, which may subscribe after it has arrived.
    const pending = connectable(this.#cash.loadPendingRequest(), { connector: () => new ReplaySubject(1), resetOnDisconnect: false });
    const reading = pending.connect();
    const ofRegistered = pending.pipe(
      map(({ status, emergencyCashPendingRequest: request }) => ({
        isRegistered: true,
        status,
        referenceNumber: request?.referenceNumber,
      })),
    );
    // For an unregistered customer ofRegistered is never subscribed, so a failure of the pending
    // request doesn't reach start. The finalize then drops that request if it is still running.
    return this.#cash.loadUserRegistered().pipe(
      switchMap((registered) => (registered === true ? ofRegistered : of({ isRegistered: false }))),
      finalize(() => reading.unsubscribe()),
    );
  }

  /** Any sooner, the change of page would be cancelled and the other flow would replace the dashboard on the stack. */
  #redirectOnceShown(flowName: string): void {
    const manager = this.flowManager;
    // Passes over the first emission and judges just the one after it. If that isn't the main step
    // of this flow, the customer has gone elsewhere and the redirect is dropped.
    manager.currentFlow$.pipe(skip(1), take(1)).subscribe((shown) => {
      if (shown?.flow !== this.name || shown.step !== 'main') return;
      // Nobody awaits this promise, so its rejection has to be caught and reported here.
      manager.initFlow(flowName, {}, { finish: true, extras: { transition: Forward } }).catch((error) => raise(error, this.#errors));
    });
  }
}
