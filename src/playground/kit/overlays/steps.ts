/*
 * Shows tab controls, the step header and progress circles. The tabs are independent, but the
 * header and the circles belong together: nextStep advances one counter, sends the matching step
 * to ZuiStepperService, and the circles read the counter directly. The stepper element takes no
 * inputs in this template.
 */
import { Component, inject, signal } from '@angular/core';
import { ZuiButtonComponent } from '@kit/foundation/button/button';
import { ZuiProgressCircleComponent } from '@kit/foundation/progress-circle/progress-circle';
import { ZuiStepperComponent } from '@kit/foundation/stepper/stepper';
import { ZuiStepperService } from '@kit/foundation/stepper/stepper.service';
import { ZuiTabControlComponent } from '@kit/foundation/tabs/tab-control';
import { ZuiTabItemComponent } from '@kit/foundation/tabs/tab-item';
import { SayPipe } from '../say';

@Component({
  imports: [SayPipe, ZuiButtonComponent, ZuiProgressCircleComponent, ZuiStepperComponent, ZuiTabControlComponent, ZuiTabItemComponent],
  template: `
    <h2 class="p-title">Tabs that share the width</h2>
    <zui-tab-control type="public" [isFixed]="false">
      <zui-tab-item [label]="'Login|تسجيل الدخول' | say">{{ 'User name and password|اسم المستخدم وكلمة المرور' | say }}</zui-tab-item>
      <zui-tab-item [label]="'Fast login|دخول سريع' | say">{{ 'Password only|كلمة المرور فقط' | say }}</zui-tab-item>
    </zui-tab-control>
    <h2 class="p-title">Many tabs, one of them out of order</h2>
    <zui-tab-control type="private" style="block-size: 120px">
      @for (tab of tabs; track tab) {
        <zui-tab-item [label]="tab | say" [icon]="$first ? 'home' : null" [disabled]="$index === 2">{{ tab | say }}</zui-tab-item>
      }
    </zui-tab-control>
    <h2 class="p-title">Step header</h2>
    <zui-stepper />
    <zui-button type="compact" [text]="'Next step|الخطوة التالية' | say" (execute)="nextStep()" />
    <h2 class="p-title">Progress</h2>
    <zui-progress-circle [progress]="25 * number()"
      ><ng-template #zuiProgressCircleText
        ><span class="ltr">{{ 25 * number() }} %</span></ng-template
      ></zui-progress-circle
    >
    <zui-progress-circle size="m" type="secondary" [progress]="25 * number()" />
  `,
})
export class StepSamples {
  readonly #steps = inject(ZuiStepperService);
  /**
   * Current step. It is 0 only until the constructor runs, so the template sees 1 to 4 and the
   * circles show 25, 50, 75 or 100.
   */
  protected readonly number = signal(0);
  /**
   * Each text is label, content and track key at once, so it must be unique. By position, the
   * first tab gets the home icon and the one at index 2, Investments, is disabled.
   */
  protected readonly tabs = [
    'All|الكل',
    'Accounts|الحسابات',
    'Investments|الاستثمارات',
    'Cards|البطاقات',
    'Loans and leases|القروض والتأجير',
  ];

  constructor() {
    // Publishes step 1 before the first render, so the circles start at 25 rather than 0.
    this.nextStep();
  }

  protected nextStep(): void {
    // Wraps round: 0 becomes 1, 3 becomes 4, and 4 becomes 1 again. This must run before the call
    // below, which reads the new value. The 4 here, the stepLength and the factor 25 in the
    // template (100 / 4) have to change together.
    this.number.update((number) => (number % 4) + 1);
    this.#steps.nextStep({
      title: 'Income and expenses',
      description: 'As your employer confirms them',
      stepNumber: this.number(),
      stepLength: 4,
    });
  }
}
