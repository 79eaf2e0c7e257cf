import { Component, computed, effect, inject, input } from '@angular/core';
import { outputFromObservable } from '@angular/core/rxjs-interop';
import { FlowFacade } from '@framework/flows/flow-facade';
import { type TextKey } from '@framework/i18n/text-key';
import { TranslateService } from '@framework/i18n/translate-service';
import { ZuiHeaderService } from '@kit/foundation/mobile-header/header.service';
import { ZuiStepperComponent } from '@kit/foundation/stepper/stepper';
import { ZuiStepperService } from '@kit/foundation/stepper/stepper.service';
import { Subject } from 'rxjs';
import { HeaderOptionsComponent } from './header-options';

/**
 * The page of a flow's step: its title, the way back, the side menu, and how far the customer has come.
 *
 *     <ravo-step-page title="private.transfers.kvb.title" stepTitle="private.transfers.kvb.from" [step]="2">
 */
@Component({
  selector: 'ravo-step-page',
  imports: [HeaderOptionsComponent, ZuiStepperComponent],
  template: `
    <ravo-header-options (back)="goBack()" />
    <div class="margin-top-views">
      @if (stepTitle()) {
        <zui-stepper />
      }
      <ng-content />
    </div>
  `,
  // The title is a key, which would show up as a hint.
  host: { '[attr.title]': 'null' },
})
export class StepPageComponent {
  readonly title = input.required<TextKey>();
  /** Confirmations and receipts have none. */
  readonly stepTitle = input<TextKey>();
  /** Some steps write a text that is shared with other screens in a way of their own. */
  readonly stepTitleStyle = input<'colon' | 'capitals'>();
  readonly step = input(1);
  readonly steps = input(3);
  /** Without a listener the flow gets the event `back`. */
  protected readonly back$ = new Subject<void>();
  readonly back = outputFromObservable(this.back$);

  readonly #activeFlow = inject(FlowFacade);

  constructor() {
    const texts = inject(TranslateService);
    const header = inject(ZuiHeaderService);
    const stepper = inject(ZuiStepperService);
    const title = texts.signal(this.title);
    const words = texts.signal(() => this.stepTitle() ?? this.title());
    const stepTitle = computed(
      () => ({ plain: words(), colon: `${words()}:`, capitals: words().toUpperCase() })[this.stepTitleStyle() ?? 'plain'],
    );
    effect(() => header.setTitle(title()));
    effect(() => stepper.nextStep({ title: stepTitle(), description: '', stepNumber: this.step(), stepLength: this.steps() }));
  }

  protected goBack(): void {
    if (this.back$.observed) this.back$.next();
    else this.#activeFlow.sendEvent({ name: 'back' });
  }
}
