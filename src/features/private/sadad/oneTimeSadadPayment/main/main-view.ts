/*
 * Asks for biller and subscriber number and looks up the bill. The logos and the form share one
 * list of billers, and a tapped logo fills in the form. On proceeding, the checked values are
 * posted, the bill in the answer is kept in the facade, and the flow moves on to paying it. Coming
 * back, the form starts from that bill.
 */
import { Component, inject, type Signal } from '@angular/core';
import { toSignal } from '@angular/core/rxjs-interop';
import { BillsFacade } from '@domains/bills/facades/bills-facade';
import { SadadFacade } from '@domains/bills/facades/sadad-facade';
import { type BillerBasic } from '@domains/bills/models/bill-payments';
import { BillDetail } from '@domains/bills/models/registered-bill';
import { FlowFacade } from '@framework/flows/flow-facade';
import { TranslatePipe } from '@framework/i18n/translate.pipe';
import { ZuiFormComponent } from '@kit/forms/frame/form';
import { ZuiNamedByDirective } from '@kit/forms/frame/named-by';
import { ZuiTextFieldComponent } from '@kit/forms/text/text-field';
import { ZuiButtonComponent } from '@kit/foundation/button/button';
import { SelectComponent } from '@shared/fields/select/select';
import { Notices } from '@shared/page/notices';
import { PageFootComponent } from '@shared/page/page-foot';
import { StepPageComponent } from '@shared/page/step-page';
import { tap } from 'rxjs';
import { BillerLogosComponent } from './biller-logos';
import { OneTimeSadadPaymentMainForm } from './main-form';

/** Whose bill it is. The biller then says what is due. */
@Component({
  selector: 'ravo-one-time-sadad-payment-main-view',
  imports: [
    BillerLogosComponent,
    PageFootComponent,
    SelectComponent,
    StepPageComponent,
    TranslatePipe,
    ZuiButtonComponent,
    ZuiFormComponent,
    ZuiNamedByDirective,
    ZuiTextFieldComponent,
  ],
  template: `
    <ravo-step-page title="private.sadad.one_time_sadad_payment.title" stepTitle="private.sadad.one_time_sadad_payment.unregistered_bills">
      <ravo-biller-logos [billers]="billers()" (chosen)="form.choose($event)" />
      <zui-form (submit)="proceed()">
        <!-- Its label is that of the next one. -->
        <span id="group" hidden>{{ 'private.sadad.payments.biller_group' | translate }}</span>
        <ravo-select zuiNamedBy="group" [model]="form.selectGroupBiller" />
        <ravo-select showSearch [model]="form.selectBiller" />
        <zui-text-field class="zui-form-field--ltr" [model]="form.subscriberNumber" />
        <ravo-page-foot>
          <zui-button id="proceed" type="full" typeStyle="secondary" [text]="'common.proceed' | translate" (execute)="proceed()" />
        </ravo-page-foot>
      </zui-form>
    </ravo-step-page>
  `,
})
export class OneTimeSadadPaymentMainViewComponent {
  readonly #activeFlow = inject(FlowFacade);
  readonly #sadad = inject(SadadFacade);
  readonly #notices = inject(Notices);

  /**
   * Both are assigned in the constructor rather than here, because they depend on the order of the
   * steps there.
   */
  protected readonly billers: Signal<BillerBasic[] | undefined>;
  protected readonly form: OneTimeSadadPaymentMainForm;

  constructor() {
    // Read before the reset, so that the form receives the earlier bill whatever the reset does to
    // the facade.
    const lookedUp = this.#sadad.oneTimeBillDetail;
    this.#sadad.reset();
    inject(BillsFacade).loadBillersOtp();
    // Taken after the reset and the request, and given to both the logos and the form, so that the
    // two work from the same answer.
    const billers = this.#sadad.billersResponse;
    this.billers = toSignal(billers.valueNotNull$);
    // Created in the constructor because the form needs an injection context; its subscriptions
    // end with this component.
    this.form = new OneTimeSadadPaymentMainForm(this.#sadad.getBillersGroups(), billers, lookedUp);
  }

  protected proceed(): void {
    // Submitting the form and pressing the button both arrive here, and neither sends a request
    // while a field is invalid.
    if (!this.form.check()) return;
    // An empty number is left undefined instead of null.
    const body = new BillDetail({ biller: this.form.selectBiller.value, subscription: this.form.subscriberNumber.value ?? undefined });
    // The bill is stored as part of the stream, so it is in place before the event below is sent.
    // A failure shows the refusal but isn't swallowed: tap only watches, and the error travels on
    // to the flow.
    const inquiry = this.#sadad
      .postNewOneTimePayment({ body })
      .pipe(tap({ next: (bill) => (this.#sadad.oneTimeBillDetail = bill), error: (failure) => this.#notices.refusal(failure) }));
    // Passing the stream on, rather than subscribing here, ties the step to the answer: the flow
    // turns to the bill after the lookup, not at the tap.
    this.#activeFlow.sendEventAfter(inquiry, { name: 'payBill' });
  }
}
