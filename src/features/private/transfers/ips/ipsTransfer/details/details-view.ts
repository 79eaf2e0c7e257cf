/*
 * Collects the details of an instant transfer in two stages. Once the form yields a bank and a
 * valid amount, an inquiry checks availability and loads the fees, and its answer either opens the
 * second half of the form or produces a note saying why not. Proceeding stores the input, prepares
 * the transfer, posts it and keeps the answer for the confirmation page. The facades carry this
 * state between pages, so the order of writes and requests matters throughout.
 */
import { Component, computed, ErrorHandler, inject } from '@angular/core';
import { takeUntilDestroyed, toSignal } from '@angular/core/rxjs-interop';
import { CommonFacade } from '@domains/common/facades/common-facade';
import { BeneficiariesFacade } from '@domains/transfers/facades/beneficiaries-facade';
import { inquiryOptions, type IpsBankAmount, IpsTransferFacade } from '@domains/transfers/facades/ips-transfer-facade';
import { TransfersFacade } from '@domains/transfers/facades/transfers-facade';
import { type LocalTransferTypeRest } from '@domains/transfers/models/ips-transfer';
import { raise } from '@framework/core/state/failures';
import { type Asked } from '@framework/core/state/holder';
import { Inquiry } from '@framework/core/state/inquiry';
import { FlowFacade } from '@framework/flows/flow-facade';
import { TranslatePipe } from '@framework/i18n/translate.pipe';
import { ZuiFormComponent } from '@kit/forms/frame/form';
import { ZuiTextFieldComponent } from '@kit/forms/text/text-field';
import { ZuiButtonComponent } from '@kit/foundation/button/button';
import { DearNoteComponent, type Note } from '@shared/confirmation/dear-note/dear-note';
import { LookingUpComponent } from '@shared/display/looking-up';
import { SelectHierarchicalComponent } from '@shared/fields/select-hierarchical';
import { SelectComponent } from '@shared/fields/select/select';
import { NotLoadedComponent } from '@shared/page/not-loaded';
import { PageFootComponent } from '@shared/page/page-foot';
import { StepPageComponent } from '@shared/page/step-page';
import { TransferAmountComponent } from '@shared/transfers/transfer-amount';
import { dailyLimit } from '@shared/transfers/transfer-steps';
import { catchError, forkJoin, map, type Observable, of, tap } from 'rxjs';
import { IpsTransferDetailsForm } from './details-form';

const NO_PARTICIPANT: Note = {
  kind: 'hasError',
  icon: 'exclamationTriangle',
  lines: ['private.transfers.ips.ips_transfers.not_ips_participant'],
};
const NOT_ELIGIBLE: Note = { kind: 'hasWarning', lines: ['private.transfers.ips.ips_transfers.amount_not_eligible'] };

/** How much goes to which bank; then, if that can go instantly, to whom and what for. */
@Component({
  selector: 'ravo-ips-transfer-details-view',
  imports: [
    DearNoteComponent,
    LookingUpComponent,
    NotLoadedComponent,
    PageFootComponent,
    SelectComponent,
    SelectHierarchicalComponent,
    StepPageComponent,
    TransferAmountComponent,
    TranslatePipe,
    ZuiButtonComponent,
    ZuiFormComponent,
    ZuiTextFieldComponent,
  ],
  template: `
    <ravo-step-page
      title="private.transfers.ips.ips_transfers.title"
      stepTitle="private.transfers.ips.ips_transfers.details"
      [step]="2"
      [steps]="2"
      (back)="back()"
    >
      @if (note(); as note) {
        <ravo-dear-note role="status" [note]="note" />
      }
      <zui-form (submit)="proceed()">
        <ravo-transfer-amount currencyText="private.transfers.ips.ips_transfers.saudi_currency" [amount]="form.amount" [limit]="limit()" />
        <ravo-select [model]="form.beneficiaryBank" />
        @if (availability.pending()) {
          <ravo-looking-up />
        }
        <ravo-not-loaded [of]="[availability, fee]" />
        @if (isOpen()) {
          <hr />
          <ravo-select [model]="form.inquiryBeneficiary" />
          @for (field of form.payeeFields; track field) {
            <zui-text-field [class.zui-form-field--ltr]="field !== form.beneficiaryName" [model]="field" />
          }
          <ravo-select-hierarchical [model]="form.purpose" />
        }
        <ravo-page-foot>
          <zui-button
            id="proceed"
            type="full"
            typeStyle="secondary"
            [disabled]="!canProceed()"
            [text]="'common.proceed' | translate"
            (execute)="proceed()"
          />
        </ravo-page-foot>
      </zui-form>
    </ravo-step-page>
  `,
  styles: `
    hr {
      margin-block: var(--zui-space-5);
      border: 0;
      border-block-start: 1px solid var(--zui-neutral-color-secondary);
    }
  `,
})
export class IpsTransferDetailsViewComponent {
  readonly #activeFlow = inject(FlowFacade);
  readonly #errors = inject(ErrorHandler);
  readonly #ips = inject(IpsTransferFacade);
  readonly #transfers = inject(TransfersFacade);

  /**
   * Reads the input saved by an earlier `proceed`; field initializers run before the constructor
   * body, which then clears it.
   */
  protected readonly form = new IpsTransferDetailsForm(this.#ips.ipsDetailsAllForm);
  protected readonly limit = dailyLimit('IPS');

  /**
   * The question is read from the form, and an answer refills the identifier choices with those
   * that fit it. An answer with a fee failure is not final, although its availability part can
   * still be used.
   */
  protected readonly availability = new Inquiry({
    question: () => this.form.bankAndAmount,
    request: (bankAndAmount) => this.#check(bankAndAmount),
    answered: ({ type }) => this.form.inquiryBeneficiary.setData(inquiryOptions(type)),
    isFinal: ({ feeFailure }) => !feeFailure,
  });
  /** Comes with the check, and is asked for again with it. */
  protected readonly fee: Asked = {
    failure: computed(() => this.availability.answer()?.feeFailure),
    settled: this.availability.settled,
    // There is no separate request for the fee, so asking again repeats the availability check as
    // well.
    ask: () => this.availability.ask(),
  };

  /**
   * Without an answer there is no note. A bank that is not enabled gives the error, an enabled one
   * without any inquiry option gives the warning, and one with at least one option gives none.
   */
  protected readonly note = computed(() => {
    const answer = this.availability.answer()?.type;
    if (!answer) return undefined;
    if (!answer.ipsEnabled) return NO_PARTICIPANT;
    return inquiryOptions(answer).length ? undefined : NOT_ELIGIBLE;
  });
  /**
   * An answer alone is not enough: a note keeps the second half closed.
   */
  protected readonly isOpen = computed(() => !!this.availability.answer() && !this.note());
  readonly #isValid = toSignal(this.form.isValidForm$);
  /**
   * `#isValid` is undefined until the form first emits, which counts as not valid. A fee failure
   * leaves the fields open but blocks proceeding.
   */
  protected readonly canProceed = computed(() => this.#isValid() && this.isOpen() && !this.fee.failure());

  constructor() {
    const [common, beneficiaries] = [inject(CommonFacade), inject(BeneficiariesFacade)];
    // Saved input is used for one visit only; `proceed` stores it again.
    this.#ips.ipsDetailsAllForm = undefined;
    common.loadPurposes({});
    beneficiaries.getIpsBanks();
    this.form.beneficiaryBank.setData(beneficiaries.ipsBanksResponse);
    // After a failed check, choosing the same bank again is the way to ask again.
    this.form.beneficiaryBank.valueChange$.pipe(takeUntilDestroyed()).subscribe(() => {
      // An emission without a change of value is enough here, unlike in the form's own rules.
      // Without a failure this does nothing.
      if (this.availability.failure()) this.availability.ask();
    });
  }

  protected proceed(): void {
    // `canProceed` is checked again because submitting the form reaches this method without the
    // button, whose disabled state would not stop it.
    if (!this.form.check() || !this.canProceed()) return;
    // Stored before the transfer is prepared, since `prepareForTransaction` takes no argument and
    // depends on what the facade holds. It also lets the form be refilled when the customer
    // returns.
    this.#ips.ipsDetailsAllForm = this.form.getValues();
    this.#transfers.transfer = this.#ips.prepareForTransaction();
    // `tap` puts the bank's answer in place of the prepared transfer before the event goes out,
    // because the confirmation page reads the transfer as soon as it is created.
    this.#activeFlow.sendEventAfter(this.#ips.postTransferPath().pipe(tap((answer) => (this.#transfers.transfer = answer))), {
      name: 'confirm',
    });
  }

  protected back(): void {
    // Drops the bank and amount that `#check` stored, so they do not outlive this visit.
    this.#ips.ipsBankAmountForm = undefined;
    this.#activeFlow.sendEvent({ name: 'back' });
  }

  /** Check and fee go out together, and the answer counts when both have ended. */
  #check(bankAndAmount: IpsBankAmount): Observable<{ readonly type: LocalTransferTypeRest; readonly feeFailure?: unknown }> {
    // Must come first: neither of the two requests below is given the bank and amount as an
    // argument.
    this.#ips.ipsBankAmountForm = bankAndAmount;
    const availability = this.#ips.loadAvailabilityIps();
    // A failed fee request is reported and turned into an ordinary value, with undefined standing
    // for success. Left as an error it would end `forkJoin` and lose the availability answer too.
    const feeFailure = this.#ips.loadFees().pipe(
      map(() => undefined),
      catchError((failure: unknown) => {
        raise(failure, this.#errors);
        return of(failure);
      }),
    );
    // A failed availability check is not caught, so it fails the inquiry as a whole.
    return forkJoin({ type: availability, feeFailure });
  }
}
