/*
 * Frames a step: heading, introductory lines, the projected form sections and a foot with the
 * proceed button. Submitting the form and pressing the button both end in `press()`, which emits
 * `proceed` unless the step is barred. The page itself neither checks nor stores what was entered;
 * that is left to the parent that listens.
 */
import { Component, input, output } from '@angular/core';
import { type TextKey } from '@framework/i18n/text-key';
import { TranslatePipe } from '@framework/i18n/translate.pipe';
import { ZuiFormComponent } from '@kit/forms/frame/form';
import { ZuiButtonComponent } from '@kit/foundation/button/button';
import { ZuiTextComponent } from '@kit/foundation/text/text';
import { PageFootComponent } from '@shared/page/page-foot';
import { OnboardingPageComponent } from '../onboarding-page';

/** A step with a form, whose sections come as content. */
@Component({
  selector: 'ravo-onboarding-form-page',
  imports: [OnboardingPageComponent, PageFootComponent, TranslatePipe, ZuiButtonComponent, ZuiFormComponent, ZuiTextComponent],
  template: `
    <ravo-onboarding-page referenceAs="hasWarning" [heading]="heading()">
      <div>
        @for (line of intro(); track line) {
          <zui-text fontSize="s" color="quaternary">{{ line | translate }}</zui-text>
        }
      </div>
      <zui-form (submit)="press(); foot.submitted()"
        ><div class="sections zui-form-field--read-only"><ng-content /></div
      ></zui-form>
      <ravo-page-foot #foot>
        <zui-button
          id="proceed"
          type="full"
          typeStyle="secondary"
          [text]="action() | translate"
          [disabled]="isBarred()"
          (execute)="press()"
        />
      </ravo-page-foot>
    </ravo-onboarding-page>
  `,
  styles: '.sections { display: grid; grid-template-columns: minmax(0, 1fr); gap: var(--zui-space-4); }',
})
export class FormPageComponent {
  readonly heading = input.required<TextKey>();
  /**
   * A step that passes its own lines replaces both of these. The keys must differ from each other,
   * as the template tracks the lines by them.
   */
  readonly intro = input<readonly TextKey[]>(['common.dear_customer', 'public.onboarding.note']);
  readonly action = input<TextKey>('common.proceed');
  readonly isBarred = input(false);
  readonly proceed = output();

  protected press(): void {
    // Needed beside the disabled button, because the form's submit comes here without passing
    // through the button.
    if (!this.isBarred()) this.proceed.emit();
  }
}
