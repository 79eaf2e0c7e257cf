import { Component, inject, input } from '@angular/core';
import { FlowFacade } from '@framework/flows/flow-facade';
import type { TextKey } from '@framework/i18n/text-key';
import { StepPageComponent } from '@shared/page/step-page';
import { AccountUpdateNicknameComponent } from '../account-update-nickname';

/** The customer names the account whose history is on show. */
@Component({
  selector: 'ravo-nickname-step',
  imports: [AccountUpdateNicknameComponent, StepPageComponent],
  template: `
    <ravo-step-page [title]="heading()">
      <ravo-account-update-nickname (backEvent)="activeFlow.sendEvent({ name: 'back' })" />
    </ravo-step-page>
  `,
})
export class NicknameStepComponent {
  readonly heading = input.required<TextKey>();

  protected readonly activeFlow = inject(FlowFacade);
}
