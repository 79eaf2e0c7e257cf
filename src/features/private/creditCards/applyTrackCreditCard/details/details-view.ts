import { Component, computed, ErrorHandler, inject, signal } from '@angular/core';
import { CreditCardsFacade } from '@domains/cards/facades/credit-cards-facade';
import { raise, unexpected } from '@framework/core/state/failures';
import { FlowFacade } from '@framework/flows/flow-facade';
import { TranslatePipe } from '@framework/i18n/translate.pipe';
import { ZuiCheckboxFieldComponent } from '@kit/forms/choice/checkbox-field';
import { ZuiRadioToggleFieldComponent } from '@kit/forms/choice/radio-toggle-field';
import { ZuiFormComponent } from '@kit/forms/frame/form';
import { ZuiRadioFieldComponent } from '@kit/forms/frame/radio-field';
import { ZuiTextFieldComponent } from '@kit/forms/text/text-field';
import { ZuiButtonComponent } from '@kit/foundation/button/button';
import { SystemBrowserFeature } from '@native/apps/system-browser';
import { PrintedNameComponent } from '@shared/cards/printed-name';
import { DearNoteComponent, type Note } from '@shared/confirmation/dear-note/dear-note';
import { TermsAndConditionsComponent } from '@shared/confirmation/terms-and-conditions';
import { BoxComponent } from '@shared/display/box/box';
import { TitleComponent } from '@shared/display/title';
import { SelectComponent } from '@shared/fields/select/select';
import { Notices } from '@shared/page/notices';
import { NotLoadedComponent } from '@shared/page/not-loaded';
import { PageFootComponent } from '@shared/page/page-foot';
import { StepPageComponent } from '@shared/page/step-page';
import { defer } from 'rxjs';
import { ProductTileComponent } from '../product-tile';
import { CcApplyTrackCardDetailsFormModel } from './details-form';

/** The bank's word for a refusal, which it may translate. */
const DECLINED = 'Declined';

/** The application. The bank decides at once; a refusal offers the prepaid card in its place. */
@Component({
  selector: 'ravo-cc-apply-track-card-details-view',
  imports: [
    BoxComponent,
    DearNoteComponent,
    NotLoadedComponent,
    PageFootComponent,
    PrintedNameComponent,
    ProductTileComponent,
    SelectComponent,
    StepPageComponent,
    TermsAndConditionsComponent,
    TitleComponent,
    TranslatePipe,
    ZuiButtonComponent,
    ZuiCheckboxFieldComponent,
    ZuiFormComponent,
    ZuiRadioFieldComponent,
    ZuiRadioToggleFieldComponent,
    ZuiTextFieldComponent,
  ],
  templateUrl: './details-view.html',
  styles:
    'ravo-terms-and-conditions { display: inline; clip-path: none; font-size: inherit; line-height: inherit; color: inherit; text-align: start; }',
})
export class CcApplyTrackCardDetailsViewComponent {
  readonly #cards = inject(CreditCardsFacade);
  readonly #browser = inject(SystemBrowserFeature);
  readonly #errors = inject(ErrorHandler);
  readonly #notices = inject(Notices);

  protected readonly activeFlow = inject(FlowFacade);
  protected readonly product = this.#cards.imageCard;
  protected readonly form = new CcApplyTrackCardDetailsFormModel();
  protected readonly paymentMethods = this.#cards.paymentMethodsResponse;
  protected readonly isDeclined = signal(false);
  protected readonly note = computed((): Note => {
    const choice = this.form.deliveryMethod.value === 'KIOSK' ? 'kiosk' : 'mail';
    return { kind: 'hasWarning', lines: [`private.credit_cards.apply_track_card.select_${choice}`] };
  });

  constructor() {
    this.#cards.getSIMAHForApplyCreditCard();
  }

  /** The line ticks the box, its link doesn't. */
  protected tapTerms({ target }: Event): void {
    const box = this.form.termsAndConditions;
    if (target instanceof Element && !target.closest('[role=link]')) box.value = !box.value;
  }

  protected openTerms(): void {
    const address = this.#cards.termsConditionsVersionSIMAHResponse.value?.localizedUrl;
    if (address) return void this.#browser.open(address).subscribe({ error: (failure) => raise(failure, this.#errors) });
    // The next tap may find it.
    this.#cards.getSIMAHForApplyCreditCard();
    raise(unexpected(), this.#errors);
  }

  protected proceed(): void {
    if (!this.form.check()) return;
    const decided = defer(() => this.#cards.postApplications(this.form.submit()));
    this.activeFlow.sendEventAfter(decided, ({ creditCardCreateApplication: decision }) => {
      const { statusDescription, approvedLimitMv } = decision?.applicationInformation ?? {};
      const reason = decision?.rejectErrorInformation?.find(({ description }) => description)?.description;
      if (statusDescription !== DECLINED && (!reason || approvedLimitMv?.value)) return { name: 'confirm' };
      this.#notices.danger({
        title: 'private.transfers.local.error',
        description: reason ? { text: reason } : 'common.error_message_unexpected',
      });
      this.isDeclined.set(true);
      return undefined;
    });
  }
}
