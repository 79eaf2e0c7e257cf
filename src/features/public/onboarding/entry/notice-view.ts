/*
 * Renders a notice from a table, picked by the step at which the flow stands, with a button for
 * each entry in the notice's list. A press is sorted by the key that the button carries: it opens
 * a page, sends an event to the flow or tries the account opening again. When the view is
 * destroyed, it has the facade reset its OTP state.
 */
import { Component, DestroyRef, inject } from '@angular/core';
import { OnboardingFacade } from '@domains/identity/facades/onboarding-facade';
import { FlowFacade } from '@framework/flows/flow-facade';
import { FlowManager } from '@framework/flows/flow-manager';
import { TranslatePipe } from '@framework/i18n/translate.pipe';
import { ZuiButtonComponent } from '@kit/foundation/button/button';
import { DearNoteComponent } from '@shared/confirmation/dear-note/dear-note';
import { PageFootComponent } from '@shared/page/page-foot';
import { OnboardingPageComponent } from '../onboarding-page';
import { accountOpener } from '../open-account';
import { WebPages } from '../web-pages';
import { BenefitsComponent } from './benefits';
import { type NoticeButton, NOTICES } from './notices';

/** Shows the notice of the flow's present step. */
@Component({
  selector: 'ravo-onboarding-notice-view',
  imports: [BenefitsComponent, DearNoteComponent, OnboardingPageComponent, PageFootComponent, TranslatePipe, ZuiButtonComponent],
  template: `
    <ravo-onboarding-page>
      <ravo-dear-note [note]="{ kind: notice.kind, greeting: 'customer', lines: [notice.message] }" />
      @if (notice.benefits; as texts) {
        <ravo-onboarding-benefits [texts]="texts" />
      }
      <ravo-page-foot>
        @for (button of notice.buttons; track button.id) {
          <zui-button
            type="full"
            typeStyle="secondary"
            [deliberate]="'sends' in button && button.sends === 'finish'"
            [id]="button.id"
            [leftIcon]="button.icon"
            [text]="button.text | translate"
            (execute)="press(button)"
          />
        }
      </ravo-page-foot>
    </ravo-onboarding-page>
  `,
})
export class OnboardingNoticeViewComponent {
  readonly #activeFlow = inject(FlowFacade);
  readonly #pages = inject(WebPages);
  readonly #openAccount = accountOpener();

  /**
   * Read once at construction, so a later change of step doesn't swap the notice in a living
   * instance. A current flow must exist by then, and its step needs an entry in NOTICES; the
   * table's type accepts any string as a key, so the compiler doesn't check this.
   */
  protected readonly notice = NOTICES[inject(FlowManager).getCurrentFlow()!.step];

  constructor() {
    const onboarding = inject(OnboardingFacade);
    inject(DestroyRef).onDestroy(() => onboarding.resetOtp());
  }

  protected press(button: NoticeButton): void {
    // The union has no tag field, so the key that is present narrows it. What is left for the last
    // branch is a button with retriesOpening, whose value isn't read.
    if ('opens' in button) this.#pages.open(button.opens, button.target);
    else if ('sends' in button) this.#activeFlow.sendEvent({ name: button.sends });
    else this.#openAccount({ isRetry: true });
  }
}
