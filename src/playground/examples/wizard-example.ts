/*
 * Shows the stepper at step 1 of 4. The template passes it only a progress size; the step itself
 * goes through the shared stepper service, set on creation and reset with null on destruction.
 */
import { Component, DestroyRef, inject } from '@angular/core';
import { ZuiStepperComponent } from '@kit/foundation/stepper/stepper';
import { ZuiStepperService } from '@kit/foundation/stepper/stepper.service';

@Component({
  selector: 'ravo-app-wizard-example',
  imports: [ZuiStepperComponent],
  template: `
    <h2 class="p-title">Default</h2>
    <zui-stepper [stepperProgressSize]="3.925" />
  `,
})
export class WizardExampleComponent {
  constructor() {
    // Kept in a constant because inject works only during construction, while the destroy callback
    // runs much later.
    const stepService = inject(ZuiStepperService);
    stepService.nextStep({ title: 'Lorem Ipsum', description: '', stepNumber: 1, stepLength: 4 });
    // The service is app-wide: the next real step header would show this sample.
    inject(DestroyRef).onDestroy(() => stepService.nextStep(null));
  }
}
