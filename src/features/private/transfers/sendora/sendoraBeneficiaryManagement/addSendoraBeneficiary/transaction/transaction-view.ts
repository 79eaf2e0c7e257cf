/*
 * Builds the form page of a beneficiary on one base class, to which two thin subclasses hand
 * either the plain form model or the MoneyGram one. The form model holds the fields, and the
 * editor gets that model with the stored beneficiary, if there is one to load. The editor's
 * look-ups decide the order of the rows and whether a warning shows. On proceeding, the
 * beneficiary that the editor yields is put in the facade and posted, and the flow then gets
 * `confirm`. The facade is the state shared with the rest of the flow: edit mode, selected
 * beneficiary and created transaction.
 */
import { Component, computed, DestroyRef, effect, inject, untracked } from '@angular/core';
import { SendoraFacade } from '@domains/sendora/facades/sendora-facade';
import { type SendoraBeneficiary } from '@domains/sendora/models/sendora';
import { FlowFacade } from '@framework/flows/flow-facade';
import { TranslateService } from '@framework/i18n/translate-service';
import { TranslatePipe } from '@framework/i18n/translate.pipe';
import { ZuiFormComponent } from '@kit/forms/frame/form';
import { ZuiAutocompleteModel } from '@kit/forms/model/autocomplete-model';
import { type ZuiFieldModel } from '@kit/forms/model/field-model';
import { ZuiTextFieldModel } from '@kit/forms/model/text-models';
import { ZuiDatepickerFieldComponent } from '@kit/forms/pickers/date-field';
import { ZuiTextFieldComponent } from '@kit/forms/text/text-field';
import { ZuiButtonComponent } from '@kit/foundation/button/button';
import { ZuiNotificationLevel } from '@kit/foundation/notification/notification-config';
import { ZuiTextComponent } from '@kit/foundation/text/text';
import { TextViewerComponent } from '@shared/display/text-viewer';
import { TitleComponent } from '@shared/display/title';
import { SelectComponent } from '@shared/fields/select/select';
import { BackdropNotificationService } from '@shared/page/backdrop-notification/backdrop-notification-service';
import { NotLoadedComponent } from '@shared/page/not-loaded';
import { PageFootComponent } from '@shared/page/page-foot';
import { StepPageComponent } from '@shared/page/step-page';
import { defer, tap } from 'rxjs';
import { formTitle, key } from '../../beneficiary-texts';
import { BeneficiaryEditor } from './beneficiary-editor';
import { type FieldName, isPersonal, SendoraBeneficiaryFormModel, SendoraBeneficiaryMgFormModel } from './form-models';

/** For a MoneyGram deposit or courier these are dynamic fields, and move down among the other dynamic fields. */
const MOVED: readonly (readonly [name: FieldName, before: FieldName])[] = [
  ['bank', 'bankName'],
  ['branch', 'bankId'],
  ['branchName', 'bankId'],
];

const LEFT_TO_RIGHT: readonly FieldName[] = ['accountNumber', 'bankCodeText', 'email', 'mobile', 'phone'];

/** The form of a new or a stored beneficiary. Its fields come and go with the customer's choices. */
abstract class BeneficiaryFormView {
  readonly #activeFlow = inject(FlowFacade);
  readonly #sendora = inject(SendoraFacade);

  protected readonly title = formTitle(this.#sendora.beneficiaryEditMode);
  protected readonly heading = key('beneficiary_details');
  /**
   * Set in the constructor, after the field initialisers have run. `rows` may still refer to it,
   * as a computed signal does not run until it is first read.
   */
  protected readonly editor: BeneficiaryEditor;

  /** The fields that can be filled in, and the details that there are to read. */
  protected readonly rows = computed(() => {
    const { fields, generated } = this.form;
    const moved = this.editor.lookUps.isDynamic ? MOVED : [];
    // Each moved name is taken out and put back right before its target. With dynamic look-ups,
    // the keys bank, branch, bankName, bankId become bank, bankName, branch, bankId; branchName is
    // inserted too, but has no field here and so drops out below.
    const names = [...fields.keys()]
      .filter((name) => !moved.some(([which]) => which === name))
      .flatMap((name) => [...moved.filter(([, before]) => before === name).map(([which]) => which), name]);
    const named = (personal: boolean) => names.flatMap((name) => (isPersonal(name) === personal && fields.get(name)) || []);
    // The generated details stand between the payout fields and the personal ones.
    return [...named(false), ...generated.values(), ...named(true)];
  });

  constructor(protected readonly form: SendoraBeneficiaryFormModel) {
    const sendora = this.#sendora;
    // Has to be read before the next line clears the flag. The flag is raised on the way back from
    // the confirm page of an addition, so that the form fills again with what was entered; a fresh
    // addition gets null.
    const hasStored = sendora.beneficiaryEditMode || sendora.beneficiaryEditFromConfirmInAddMode;
    // The flag counts for one form. If it stayed up, the next new addition would start with the
    // previous beneficiary.
    sendora.beneficiaryEditFromConfirmInAddMode = false;
    sendora.addbenFieldsDynamicFieldsResponse.clear();
    this.editor = new BeneficiaryEditor(form, hasStored ? sendora.selectedBeneficiary : null);
    this.#tellWhenUnavailable();
    inject(DestroyRef).onDestroy(() => sendora.resetSendoraBeneficiaryManagementResponses());
  }

  protected readonly isSelection = (field: ZuiFieldModel) => field instanceof ZuiAutocompleteModel;
  protected readonly isText = (field: ZuiFieldModel) => field instanceof ZuiTextFieldModel;
  /**
   * Compares the field objects themselves, as a field model is not asked for its name. A name that
   * the form lacks gives undefined, which matches no field.
   */
  protected readonly isLeftToRight = (field: ZuiFieldModel) => LEFT_TO_RIGHT.some((name) => this.form.fields.get(name) === field);

  protected proceed(): void {
    // Without a beneficiary from the editor nothing is posted and the flow stays on this page.
    const beneficiary = this.editor.take();
    if (beneficiary) this.#activeFlow.sendEventAfter(this.#post(beneficiary), { name: 'confirm' });
  }

  #post(beneficiary: SendoraBeneficiary) {
    const sendora = this.#sendora;
    // Deferred, so that the selection changes and the request is made on subscription, not when
    // the observable is built.
    return defer(() => {
      sendora.selectedBeneficiary = beneficiary;
      return sendora.postSendoraBeneficiary(sendora.beneficiaryEditMode);
    }).pipe(tap((created) => (sendora.currentTransaction = created)));
  }

  #tellWhenUnavailable(): void {
    const banners = inject(BackdropNotificationService);
    const texts = inject(TranslateService);
    // Reads country and delivery type, so it runs with each choice of them.
    effect((onCleanup) => {
      if (!this.editor.lookUps.isUnavailable) return;
      // Untracked, so that signals read while translating or showing the banner do not make the
      // effect run again.
      untracked(() => banners.danger({ title: texts.instant(key('error.countryAndDelivery')), level: ZuiNotificationLevel.Long }));
      // Runs before the effect's next run and when the view is destroyed, so the banner does not
      // outlast the choice that caused it.
      onCleanup(() => banners.hidePassing());
    });
  }
}

/**
 * Shared because both views render the same template and so need the same components and pipe.
 */
const imports = [
  NotLoadedComponent,
  PageFootComponent,
  SelectComponent,
  StepPageComponent,
  TextViewerComponent,
  TitleComponent,
  TranslatePipe,
  ZuiButtonComponent,
  ZuiDatepickerFieldComponent,
  ZuiFormComponent,
  ZuiTextComponent,
  ZuiTextFieldComponent,
];

@Component({ selector: 'ravo-bdfv-add-sendora-beneficiary-transaction-view', imports, templateUrl: './transaction-view.html' })
export class SendoraAddBeneficiaryView extends BeneficiaryFormView {
  constructor() {
    super(new SendoraBeneficiaryFormModel());
  }
}

/** Also knows MoneyGram's deposit and courier, and checks addresses by MoneyGram's rules. */
@Component({ selector: 'ravo-bdfv-add-sendora-beneficiary-moneygram-transaction-view', imports, templateUrl: './transaction-view.html' })
export class SendoraAddBeneficiaryMgView extends BeneficiaryFormView {
  constructor() {
    super(new SendoraBeneficiaryMgFormModel());
  }
}
