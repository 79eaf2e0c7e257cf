/*
 * Shows the step that was last given to the root-wide stepper service, so a header created later
 * starts with the current one. While the step is null the template renders nothing. Otherwise the
 * title and description stand beside a progress circle, which receives the share of steps reached
 * and, through the template reference `zuiProgressCircleText`, the numbers for its centre.
 */
import { Component, computed, inject, input, ViewEncapsulation } from '@angular/core';
import { toSignal } from '@angular/core/rxjs-interop';
import { kitText } from '../core/texts';
import { ZuiProgressCircleComponent } from '../progress-circle/progress-circle';
import { ZuiStepperService } from './stepper.service';

/** The header of a journey: the step's title, and a ring with its number. */
@Component({
  selector: 'zui-stepper',
  imports: [ZuiProgressCircleComponent],
  template: `
    @if (step(); as step) {
      <div class="zui-stepper">
        <div class="zui-stepper__item zui-stepper__item-left">
          <span id="zui-step-title" class="zui-stepper__item-title" role="heading" aria-level="2">{{ step.title }}</span>
          <br />
          <span class="zui-stepper__item-description">{{ step.description }}</span>
        </div>
        <div class="zui-stepper__item zui-stepper__item-right">
          <zui-progress-circle type="secondary" [size]="stepperProgressSize()" [progress]="percentage()" [circleStrokeWidth]="0.15">
            <ng-template #zuiProgressCircleText>
              <div id="zui-step-number" class="zui-stepper__step-container">
                <span class="zui-stepper__step-number">{{ step.stepNumber }}</span>&ngsp;
                <span class="zui-stepper__item-right--small">{{ labelOf() }}</span>&ngsp;
                <span class="zui-stepper__step-length">{{ step.stepLength }}</span>
              </div>
            </ng-template>
          </zui-progress-circle>
        </div>
      </div>
    }
  `,
  styleUrl: './stepper.css',
  encapsulation: ViewEncapsulation.None,
})
export class ZuiStepperComponent {
  /** The ring's diameter in rem. */
  readonly stepperProgressSize = input(3.2);

  protected readonly labelOf = kitText('zui-component.stepper.label-of');
  /**
   * `requireSync` relies on the BehaviorSubject in the service, which emits on subscription; with
   * a source that emits later, `toSignal` would throw. In return the signal is never undefined,
   * only null.
   */
  protected readonly step = toSignal(inject(ZuiStepperService).currentStep$, { requireSync: true });
  /**
   * Step 2 of 5 gives 2 / 5 * 100 = 40. Without a step, or with a length of 0, the result is 0
   * instead of a division by zero. A step number above the length gives more than 100, which the
   * circle's own input cuts to 100.
   */
  protected readonly percentage = computed(() => {
    const { stepNumber, stepLength } = this.step() ?? { stepNumber: 0, stepLength: 0 };
    return stepLength > 0 ? (stepNumber / stepLength) * 100 : 0;
  });
}
