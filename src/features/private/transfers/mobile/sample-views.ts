/*
 * Draws the three steps after the choice of mobiles: the paying account, the confirmation and the
 * summary. What they show comes from the constants in samples.ts, and the one service they inject
 * is the flow facade, to which the first two send events. No choice is carried from one view to
 * the next.
 */
import { Component, inject } from '@angular/core';
import { FlowFacade } from '@framework/flows/flow-facade';
import { ZuiPressDirective } from '@kit/foundation/core/press';
import { ZuiTextComponent } from '@kit/foundation/text/text';
import { MfaConfirmComponent } from '@shared/confirmation/mfa-confirm';
import { RecordBoxesComponent } from '@shared/confirmation/record-boxes/record-boxes';
import { SummaryComponent } from '@shared/confirmation/summary/summary';
import { GenericItemComponent } from '@shared/display/generic-item';
import { ValueComponent } from '@shared/display/value';
import { PageFootComponent } from '@shared/page/page-foot';
import { StepPageComponent } from '@shared/page/step-page';
import { SAMPLE_ACCOUNTS, SAMPLE_BOXES } from './samples';

/**
 * A click on a card sends confirm without saying which account it was, so the next step looks the
 * same for each of the four.
 */
@Component({
  selector: 'ravo-transfers-mobile-from-view',
  imports: [GenericItemComponent, StepPageComponent, ValueComponent, ZuiPressDirective, ZuiTextComponent],
  template: `
    <ravo-step-page title="private.transfers.mobile.title" stepTitle="private.transfers.mobile.from" [step]="2" [steps]="2">
      @for (sample of mockedAccounts; track sample.id) {
        <ravo-generic-item type="card" zuiPress (click)="activeFlow.sendEvent({ name: 'confirm' })">
          <zui-text slot="main-content" weight="bold">{{ sample.name }}</zui-text>
          <zui-text slot="right-content" fontSize="xs" color="secondary"><ravo-value [text]="sample.account" /></zui-text>
        </ravo-generic-item>
      }
    </ravo-step-page>
  `,
  styles: 'ravo-generic-item { margin-block-start: var(--zui-space-4); }',
})
export class TransfersMobileFromViewComponent {
  /**
   * Protected rather than private with a hash, because the template calls it directly and cannot
   * reach hash names.
   */
  protected readonly activeFlow = inject(FlowFacade);
  protected readonly mockedAccounts = SAMPLE_ACCOUNTS;
}

/**
 * Three outputs end in the same method: a change link passes on the step of its box, such as from
 * or main, the confirm button sends summary, and cancelling sends back, which leads to the from
 * step.
 */
@Component({
  selector: 'ravo-transfers-mobile-confirm-view',
  imports: [MfaConfirmComponent, PageFootComponent, RecordBoxesComponent, StepPageComponent],
  template: `
    <ravo-step-page title="private.transfers.mobile.title">
      <ravo-record-boxes [boxes]="boxes" (edit)="send($event)" />
      <ravo-page-foot><ravo-mfa-confirm (confirm)="send('summary')" (cancel)="send('back')" /></ravo-page-foot>
    </ravo-step-page>
  `,
})
export class TransfersMobileConfirmViewComponent {
  readonly #activeFlow = inject(FlowFacade);

  protected readonly boxes = SAMPLE_BOXES;

  /**
   * The name has to be one that confirmProcess in mobile.routes.ts can handle: back, or the name
   * of a step.
   */
  protected send(name: string): void {
    this.#activeFlow.sendEvent({ name });
  }
}

/**
 * The class on the host is what mobile.spec.ts waits for to know that the walk has reached its
 * end, so it has to stay even though no style here uses it.
 */
@Component({
  selector: 'ravo-transfers-mobile-summary-view',
  imports: [RecordBoxesComponent, SummaryComponent],
  template: `
    <ravo-summary title="private.transfers.mobile.title" [note]="{ lines: ['private.transfers.mobile.summary_success_message'] }">
      <ravo-record-boxes [boxes]="boxes" />
    </ravo-summary>
  `,
  host: { class: 'summary-view' },
})
export class TransfersMobileSummaryViewComponent {
  protected readonly boxes = SAMPLE_BOXES;
}
