import { Component, inject } from '@angular/core';
import { takeUntilDestroyed, toSignal } from '@angular/core/rxjs-interop';
import { CommonFacade } from '@domains/common/facades/common-facade';
import { UserFacade } from '@domains/identity/facades/user-facade';
import { CustomersFacade } from '@domains/settings/facades/customers-facade';
import { KycVerificationSource, YesNoFlag } from '@framework/core/codes/choices';
import { ERROR_FULL_NAME_NOT_FOUND } from '@framework/core/codes/constants';
import { FlowFacade } from '@framework/flows/flow-facade';
import { type FlowEvent } from '@framework/flows/flow-records';
import { TranslatePipe } from '@framework/i18n/translate.pipe';
import { ZuiButtonComponent } from '@kit/foundation/button/button';
import { PageFootComponent } from '@shared/page/page-foot';
import { StepPageComponent } from '@shared/page/step-page';
import { catchError, filter, map, merge, type Observable, of, switchMap, take } from 'rxjs';
import { CustomerRecordComponent } from '../customer-record';
import { type Refusal } from '../errors/general-error-view';

const NO_SUCH_CUSTOMER = 10006;

/** What of a refusal the error pages read. */
const refusalOf = (failure: unknown): Refusal => {
  const { message, nativeCode } = (failure as { readonly json?: Refusal | null } | null)?.json ?? {};
  return { message, nativeCode };
};
const generalError = (failure: unknown): FlowEvent => ({ name: 'generalError', data: refusalOf(failure) });
const customerCareError = (source?: string): FlowEvent => ({ name: 'customerCareError', data: { source } });

/** What the bank knows of the customer, and the checks that come before an update. Their failures have pages of their own. */
@Component({
  selector: 'ravo-settings-my-information-view',
  imports: [CustomerRecordComponent, PageFootComponent, StepPageComponent, TranslatePipe, ZuiButtonComponent],
  template: `
    <ravo-step-page title="private.settings.my_information.update_customer_information">
      @if (record(); as record) {
        <ravo-customer-record [record]="record" />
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
    </ravo-step-page>
  `,
})
export class SettingsMyInformationViewComponent {
  readonly #activeFlow = inject(FlowFacade);
  readonly #customers = inject(CustomersFacade);
  readonly #users = inject(UserFacade);

  protected readonly record = toSignal(this.#customers.kycCustomerDataResponse.value$);

  constructor() {
    const common = inject(CommonFacade);
    this.#customers.loadKycCustomerdata();
    this.#users.loadKycidInformation();
    this.#customers.loadIsUpdatableKYCCustomerData();
    common.loadAdditionalIncomes();
    common.loadFatcaCountries();

    const recordFailed = (failure: unknown) =>
      refusalOf(failure).message === ERROR_FULL_NAME_NOT_FOUND ? customerCareError(KycVerificationSource.ELM) : generalError(failure);
    merge(
      this.#customers.kycCustomerDataResponse.errorNotNull$.pipe(map(recordFailed)),
      this.#users.kycidInformationResponse.errorNotNull$.pipe(map(generalError)),
    )
      .pipe(take(1), takeUntilDestroyed())
      .subscribe((event) => this.#activeFlow.sendEvent(event));
  }

  /** Waits for the ID information, which decides on the steps that follow. */
  protected editInformation(): void {
    const next = this.#users.kycidInformationResponse.valueNotNull$.pipe(
      take(1),
      switchMap(() => this.#customers.validateMobileNumber()),
      filter((answer) => answer === YesNoFlag.YES),
      switchMap(() => this.#validate()),
      catchError(() => of(customerCareError(KycVerificationSource.TAHAQOQ))),
    );
    this.#activeFlow.sendEventAfter(next, (event) => event);
  }

  #validate(): Observable<FlowEvent> {
    return this.#customers.getValidateEKYCInformationData().pipe(
      map(() => ({ name: 'confirm' })),
      catchError((failure) => of(refusalOf(failure).nativeCode === NO_SUCH_CUSTOMER ? customerCareError() : generalError(failure))),
    );
  }
}
