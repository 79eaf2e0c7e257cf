/*
 * Builds the fields for the chosen service, refills them from an earlier request, and writes the
 * result back to MoiFacade. Configurations come in through offer(), and a change of mode, biller
 * or service rebuilds the fields. After a rebuild the registered beneficiaries are loaded, and
 * their answer may replace the beneficiary field. The page calls check() before writeRequest(),
 * which leaves the request for the next step on the facade.
 */
import { computed, DestroyRef, ErrorHandler, inject, signal } from '@angular/core';
import { takeUntilDestroyed } from '@angular/core/rxjs-interop';
import { type MoiBeneficiaryType, MoiFacade, type MoiMode } from '@domains/bills/facades/moi-facade';
import { type MOIApplicationConfig, MOIRefund, MOIRequestAPI } from '@domains/bills/models/moi';
import { type BillDetail } from '@domains/bills/models/registered-bill';
import { raise } from '@framework/core/state/failures';
import { ResponseHolder } from '@framework/core/state/holder';
import { TranslateService } from '@framework/i18n/translate-service';
import { ZuiDateService } from '@kit/forms/dates/date.service';
import { ZuiFormModel } from '@kit/forms/model/form-model';
import { ZuiSelectModel } from '@kit/forms/model/select-model';
import { ZuiValidators } from '@kit/forms/model/validators';
import { worded } from '@shared/fields/field-texts';
import { translatedChoices } from '@shared/fields/translated-choices';
import { dashed } from '@shared/text/joined';
import { isEqual } from 'es-toolkit/predicate';
import { merge, type Observable, type Subscription } from 'rxjs';
import { BENEFICIARY_ID, heldRequest, type ServiceRequest } from '../service-request';
import { ServiceChoice } from './service-choice';
import { listField, numberField, sentValue, type ServiceField, serviceFields } from './service-fields';

const MODES: readonly MoiMode[] = ['Payment', 'Refund'];

/** The form of a payment or a refund, made from the bank's configuration. It begins with what the facade holds. */
export class SadadGovernmentPaymentsFormModel extends ZuiFormModel {
  readonly #moi = inject(MoiFacade);
  readonly #dates = inject(ZuiDateService);
  readonly #texts = inject(TranslateService);
  readonly #errors = inject(ErrorHandler);
  /**
   * Beneficiaries are loaded from callbacks, outside the injection context, where
   * takeUntilDestroyed needs this handed to it.
   */
  readonly #destroyRef = inject(DestroyRef);

  readonly payOrRefundField = new ZuiSelectModel<unknown, MoiMode>({
    data: translatedChoices(this.#texts, [
      ['Payment', 'private.sadad.government_payments.payments'],
      ['Refund', 'private.sadad.government_payments.refund'],
    ]),
    defaultValue: this.#moi.payOrRefund ?? 'Payment',
  });
  readonly beneficiaryType = new ZuiSelectModel<unknown, MoiBeneficiaryType>({
    ...worded({ label: 'private.sadad.government_payments.beneficiary_type' }),
    data: translatedChoices(this.#texts, [
      ['Registered', 'private.sadad.government_payments.registered'],
      ['Unregistered', 'private.sadad.government_payments.unregistered'],
    ]),
    defaultValue: this.#moi.beneficiaryType ?? 'Registered',
  });

  /**
   * One choice per mode, so switching to refunds and back keeps the biller and service picked for
   * payments.
   */
  readonly #choices = {
    Payment: new ServiceChoice(this.#moi.paymentConfigResponse),
    Refund: new ServiceChoice(this.#moi.refundConfigResponse),
  };
  /** Of the mode on show. */
  readonly choice = computed(() => this.#choices[this.payOrRefundField.value]);
  readonly fieldList = signal<readonly ServiceField[]>([]);
  /** Those registered for the service, which its form offers. */
  readonly beneficiaries = new ResponseHolder<BillDetail[]>();
  /** From the first service with registered beneficiaries on. */
  readonly showRegUnreg = signal(false);

  /** The customer has changed something, which a later configuration must not undo. */
  #isEdited = false;
  #edits?: Subscription;
  #beneficiaries?: Subscription;

  constructor() {
    super();
    this.init();
    // These changes lead to another service or mode, so the fields start afresh, without the held
    // values.
    merge(this.payOrRefundField.valueChange$, ...MODES.map((mode) => this.#choices[mode].changed$))
      .pipe(takeUntilDestroyed())
      .subscribe(() => {
        this.#isEdited = true;
        this.#generateControls({});
      });
    this.beneficiaryType.valueChange$.pipe(takeUntilDestroyed()).subscribe(() => {
      this.#isEdited = true;
      this.#loadBeneficiaries();
    });
  }

  offer(mode: MoiMode, config: MOIApplicationConfig): void {
    const choice = this.#choices[mode];
    // The first configuration of a mode is taken even after an edit, as that mode has nothing to
    // choose from before. A later one is dropped if the customer has changed something or if it
    // says the same.
    if (choice.config && (this.#isEdited || isEqual(choice.config, config))) return;
    // The held request belongs to one mode, so the other begins empty.
    const held = mode === this.#moi.payOrRefund ? heldRequest(this.#moi, mode) : {};
    choice.offer(config, held);
    // The new configuration may no longer have the held service, and the choice then settles on
    // something else. The held values are used just when biller and service both match, so they
    // can't end up in another service's fields.
    const isHeldService = choice.biller?.billerId === held.billerId && choice.service?.serviceCode === held.serviceCode;
    // The mode that isn't on show gets its fields when the customer switches to it.
    if (choice === this.choice()) this.#generateControls(isHeldService ? held : {});
  }

  /** Biller and service of the other mode don't count. */
  override check(): boolean {
    const { billerField, serviceField, service } = this.choice();
    billerField.showErrorsInView();
    serviceField.showErrorsInView();
    // super.check() stands first so that it runs even when no service is chosen.
    return super.check() && !!service;
  }

  writeRequest(): void {
    const sent = this.fieldList().map((field) => ({ name: field.name, value: sentValue(field) }));
    // The beneficiary has a place of its own in the request. From a beneficiary 7 and a note x,
    // the 7 goes into beneficiaryId and params holds just the note.
    const beneficiaryId = sent.find(({ name }) => name === BENEFICIARY_ID)?.value;
    const params = sent.filter(({ name }) => name !== BENEFICIARY_ID);
    const [billerId, serviceCode] = [this.choice().biller?.billerId, this.choice().service?.serviceCode];
    const moi = this.#moi;

    moi.payOrRefund = this.payOrRefundField.value;
    moi.beneficiaryType = this.beneficiaryType.value;
    if (moi.payOrRefund === 'Payment') {
      moi.paymentCalculateFeeRequest = new MOIRequestAPI({ beneficiaryId, billerCode: billerId, serviceCode, params });
      return;
    }
    // Both modes offer the last beneficiary again, and look for it here.
    moi.paymentCalculateFeeRequest.overwrite({ beneficiaryId });
    moi.postRefundRequest = new MOIRefund({
      alreadyExecuted: false,
      type: 'MOI_REFUND',
      beneficiaryId,
      biller: billerId,
      service: serviceCode,
      params,
    });
  }

  #generateControls(held: ServiceRequest): void {
    const { service, config } = this.choice();
    // Without a service there are no fields, and loading the beneficiaries then stops before any
    // request.
    this.#show(serviceFields(service?.parameters ?? [], config?.customTypes ?? [], held, this.#dates));
    this.#loadBeneficiaries();
  }

  #show(fields: readonly ServiceField[]): void {
    this.fieldList.set(fields);
    this.setGenerated(fields.map(({ name, model }) => [name, model]));
    // Fields that have left the form must no longer count as edited, so the old subscription ends
    // before the new one starts.
    this.#edits?.unsubscribe();
    this.#edits = merge(...fields.map(({ model }): Observable<unknown> => model.valueChange$)).subscribe(() => (this.#isEdited = true));
  }

  /** Only the newest answer counts. */
  #loadBeneficiaries(): void {
    // This comes before the early return below, so an answer for the former service can't reach
    // the new fields, even if these have no beneficiary.
    this.#beneficiaries?.unsubscribe();
    this.beneficiaries.begin(() => this.#loadBeneficiaries());
    const { biller, service } = this.choice();
    const field = this.fieldList().find(({ name }) => name === BENEFICIARY_ID);
    if (!field) return;
    // The function is taken off the facade and called by itself, so both have to work without
    // this.
    const load = this.payOrRefundField.value === 'Refund' ? this.#moi.getRefundBeneficiaries : this.#moi.getPaymentBeneficiaries;
    this.#beneficiaries = load({ query: { biller: biller?.billerId, service: service?.serviceCode } })
      .pipe(takeUntilDestroyed(this.#destroyRef))
      .subscribe({
        next: (registered) => {
          if (registered.length) this.showRegUnreg.set(true);
          const fitting = this.#beneficiaryField(field, registered);
          // Just the beneficiary field is exchanged. The other fields keep their models, and with
          // them what was typed while the request ran.
          this.#show(this.fieldList().map((one) => (one === field ? fitting : one)));
        },
        error: (failure) => {
          this.beneficiaries.fail(failure);
          raise(failure, this.#errors);
        },
      });
  }

  /** A list of the registered ones, a number to type, or the field as the service describes it. */
  #beneficiaryField(field: ServiceField, registered: readonly BillDetail[]): ServiceField {
    // The order of the cases matters. A payment with nobody registered keeps its field even if
    // Unregistered is selected. Unregistered comes before the list, so a number can be typed
    // although some are registered. What remains at the end is a refund with nobody registered.
    const heldId = this.#moi.paymentCalculateFeeRequest.beneficiaryId;
    const look = { id: BENEFICIARY_ID, label: field.model.label, validators: [ZuiValidators.required] };
    if (!registered.length && this.payOrRefundField.value === 'Payment') return field;
    if (this.beneficiaryType.value === 'Unregistered') return numberField(look, heldId);
    if (registered.length) {
      const choices = registered.map(({ nickname, subscription }) => ({
        value: subscription,
        text: dashed(nickname, subscription),
      }));
      return listField(look, choices, heldId);
    }
    // The last beneficiary is filled in where nothing was entered yet. It is set without an event,
    // since the field is still being watched and the value would otherwise count as an edit by the
    // customer.
    if ((field.type === 'number' || field.type === 'text') && !sentValue(field)) field.model.setValueNoEmit(heldId);
    return field;
  }
}
