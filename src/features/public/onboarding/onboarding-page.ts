import { Component, effect, inject, input, type OnInit } from '@angular/core';
import { toSignal } from '@angular/core/rxjs-interop';
import { OnboardingFacade } from '@domains/identity/facades/onboarding-facade';
import { FlowFacade } from '@framework/flows/flow-facade';
import { type TextKey } from '@framework/i18n/text-key';
import { translate } from '@framework/i18n/translate-service';
import { TranslatePipe } from '@framework/i18n/translate.pipe';
import { ZuiPressDirective } from '@kit/foundation/core/press';
import { kitText } from '@kit/foundation/core/texts';
import { ZuiIconComponent } from '@kit/foundation/icon/icon';
import { ZuiHeaderService } from '@kit/foundation/mobile-header/header.service';
import {
  ZuiMobileHeaderLeftActionComponent,
  ZuiMobileHeaderRightActionComponent,
} from '@kit/foundation/mobile-header/mobile-header-actions';
import { ZuiNoteComponent } from '@kit/foundation/note/note';

/** The page of a step: its title, back and close, and the enrolment reference. Its foot follows the reference. */
@Component({
  selector: 'ravo-onboarding-page',
  imports: [
    TranslatePipe,
    ZuiIconComponent,
    ZuiMobileHeaderLeftActionComponent,
    ZuiMobileHeaderRightActionComponent,
    ZuiNoteComponent,
    ZuiPressDirective,
  ],
  template: `
    <zui-mobile-header-left-action headerId="onboardingHeader">
      <zui-icon icon="chevronLeft" zuiPress [attr.aria-label]="labelBack()" (click)="activeFlow.sendEvent({ name: 'back' })" />
    </zui-mobile-header-left-action>
    <zui-mobile-header-right-action headerId="onboardingHeader">
      <zui-icon icon="times" zuiPress [attr.aria-label]="labelClose()" (click)="activeFlow.sendEvent({ name: 'finish' })" />
    </zui-mobile-header-right-action>
    <div class="margin-top-views">
      @if (accountMayExist()) {
        <zui-note type="hasError" icon="exclamationTriangle" [description]="'public.onboarding.account_may_exist' | translate" />
      }
      <ng-content />
      @if (referenceAs(); as type) {
        <zui-note
          [type]="type"
          [icon]="type === 'hasInfo' ? 'infoCircle' : 'exclamationTriangle'"
          [description]="'public.onboarding.reference' | translate: { reference: reference()?.enrollmentReference ?? '' }"
        />
      }
      <ng-content select="ravo-page-foot" />
    </div>
  `,
})
export class OnboardingPageComponent implements OnInit {
  readonly heading = input<TextKey>('public.onboarding.register_now');
  /** The kind of the reference's note; null for none. */
  readonly referenceAs = input<'hasInfo' | 'hasWarning' | null>('hasInfo');

  readonly #onboarding = inject(OnboardingFacade);
  protected readonly activeFlow = inject(FlowFacade);
  protected readonly reference = toSignal(this.#onboarding.referenceResponse.value$);
  protected readonly accountMayExist = toSignal(this.#onboarding.accountMayExist.value$);
  protected readonly labelBack = kitText('zui-component.side-menu.label-back');
  protected readonly labelClose = kitText('zui-component.label-close');

  constructor() {
    const header = inject(ZuiHeaderService);
    const heading = translate(this.heading);
    effect(() => header.setTitle(heading()));
  }

  ngOnInit(): void {
    if (this.referenceAs()) this.#onboarding.ensureReferenceLoaded();
  }
}
