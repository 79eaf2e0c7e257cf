/*
 * Shows the customer's record and runs the checks that must pass before it can be edited. The
 * constructor starts the loads and turns their failures into flow events, while editInformation
 * chains the ID information, the mobile number check and the eKYC validation into one event. Both
 * paths separate a refusal, which leads to an error page, from a failure without an answer, which
 * leaves the customer here.
 */
import { Component, ErrorHandler, inject } from '@angular/core';
import { takeUntilDestroyed, toSignal } from '@angular/core/rxjs-interop';
import { CommonFacade } from '@domains/common/facades/common-facade';
import { UserFacade } from '@domains/identity/facades/user-facade';
import { CustomersFacade } from '@domains/settings/facades/customers-facade';
import { KycVerificationSource, YesNoFlag } from '@framework/core/codes/choices';
import { ERROR_FULL_NAME_NOT_FOUND } from '@framework/core/codes/constants';
import { raise } from '@framework/core/state/failures';
import { saidNothing } from '@framework/core/transactions/outcome';
import { FlowFacade } from '@framework/flows/flow-facade';
import { type FlowEvent } from '@framework/flows/flow-records';
import { TranslatePipe } from '@framework/i18n/translate.pipe';
import { ZuiButtonComponent } from '@kit/foundation/button/button';
import { NotLoadedComponent } from '@shared/page/not-loaded';
import { PageFootComponent } from '@shared/page/page-foot';
import { StepPageComponent } from '@shared/page/step-page';
import { catchError, map, merge, type Observable, of, switchMap, take, throwError } from 'rxjs';
import { CustomerRecordComponent } from '../customer-record';
import { type Refusal } from '../errors/general-error-view';

const NO_SUCH_CUSTOMER = 10006;

/** What of a refusal the error pages read. */
const refusalOf = (failure: unknown): Refusal => {
  // A failure that is null or has no json gives an object whose two members are undefined, so
  // callers can compare them without a guard. Other members of the json are left behind.
  const { message, nativeCode } = (failure as { readonly json?: Refusal | null } | null)?.json ?? {};
  return { message, nativeCode };
};
const generalError = (failure: unknown): FlowEvent => ({ name: 'generalError', data: refusalOf(failure) });
/** What the bank's refusal leads to. If it hasn't answered, the customer stays and can ask again. */
const answered = (failure: unknown, page: FlowEvent) => (saidNothing(failure) ? throwError(() => failure) : of(page));
/**
 * The source is optional: the call without one in #validate sends data whose source is undefined.
 */
const customerCareError = (source?: string): FlowEvent => ({ name: 'customerCareError', data: { source } });

/** What the bank knows of the customer, and the checks that come before an update. The bank's refusals have pages of their own. */
@Component({
  selector: 'ravo-settings-my-information-view',
  imports: [CustomerRecordComponent, NotLoadedComponent, PageFootComponent, StepPageComponent, TranslatePipe, ZuiButtonComponent],
  template: `
    <ravo-step-page title="private.settings.my_information.update_customer_information">
      <ravo-not-loaded [of]="needed" />
      @if (record(); as record) {
        <ravo-customer-record [record]="record" />
        @if (id.settled() || !id.failure()) {
          <ravo-page-foot>
            <zui-button
              id="updateInformation"
              type="full"
              typeStyle="secondary"
              [text]="'private.settings.my_information.update_information' | translate"
              (execute)="editInformation()"
            />
          </ravo-page-foot>
        }
      }
    </ravo-step-page>
  `,
})
export class SettingsMyInformationViewComponent {
  readonly #activeFlow = inject(FlowFacade);
  readonly #customers = inject(CustomersFacade);
  readonly #errors = inject(ErrorHandler);

  /**
   * Used three times: in needed, for the button, and as the start of editInformation. The button
   * is hidden just while there is a failure and id isn't settled.
   */
  protected readonly id = inject(UserFacade).kycidInformationResponse;
  protected readonly needed = [this.#customers.kycCustomerDataResponse, this.id];
  protected readonly record = toSignal(this.#customers.kycCustomerDataResponse.value$);

  constructor() {
    const common = inject(CommonFacade);
    this.#customers.loadKycCustomerdata();
    inject(UserFacade).loadKycidInformation();
    this.#customers.loadIsUpdatableKYCCustomerData();
    common.loadAdditionalIncomes();
    common.loadFatcaCountries();

    // A missing full name is looked for in failures of the customer record alone. Failures of the
    // ID information go to the general error page whatever their message says.
    const recordFailed = (failure: unknown) =>
      refusalOf(failure).message === ERROR_FULL_NAME_NOT_FOUND ? customerCareError(KycVerificationSource.ELM) : generalError(failure);
    // Each stream picks its page before the merge, so the subscriber needn't know which load
    // failed. takeUntilDestroyed takes the view from the injection context, which is why this
    // stands in the constructor, and a late failure can't send an event for a page that is gone.
    merge(
      this.#customers.kycCustomerDataResponse.errorNotNull$.pipe(map((failure) => ({ failure, page: recordFailed(failure) }))),
      this.id.errorNotNull$.pipe(map((failure) => ({ failure, page: generalError(failure) }))),
    )
      .pipe(takeUntilDestroyed())
      .subscribe(({ failure, page }) => {
        // Without an answer the failure goes to the error handler and no event is sent, so the
        // page stays open.
        if (saidNothing(failure)) raise(failure, this.#errors);
        else this.#activeFlow.sendEvent(page);
      });
  }

  /** Waits for the ID information, which decides on the steps that follow. */
  protected editInformation(): void {
    // take(1) keeps a later change of the ID information from running the checks again. YES leads
    // on to #validate, while another answer or a refusal of the mobile check gives
    // customerCareError with TAHAQOQ. Refusals inside #validate have become events by the time
    // they get here, so of its failures just the unanswered ones reach this catchError, which
    // throws them on.
    const next = this.id.valueNotNull$.pipe(
      take(1),
      switchMap(() => this.#customers.validateMobileNumber()),
      switchMap((answer) => (answer === YesNoFlag.YES ? this.#validate() : of(customerCareError(KycVerificationSource.TAHAQOQ)))),
      catchError((failure) => answered(failure, customerCareError(KycVerificationSource.TAHAQOQ))),
    );
    // The chain already yields finished events, so the mapping passes them through unchanged.
    this.#activeFlow.sendEventAfter(next, (event) => event);
  }

  /**
   * Success counts by itself: the answer's content is dropped and 'confirm' opens the personal
   * information step. A refusal with nativeCode 10006 goes to customer care without a source, and
   * other refusals go to the general error page with their message and code.
   */
  #validate(): Observable<FlowEvent> {
    return this.#customers.getValidateEKYCInformationData().pipe(
      map(() => ({ name: 'confirm' })),
      catchError((failure) =>
        answered(failure, refusalOf(failure).nativeCode === NO_SUCH_CUSTOMER ? customerCareError() : generalError(failure)),
      ),
    );
  }
}
