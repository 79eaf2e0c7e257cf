/*
 * Loads the ID, shows it with the dates on record and lets the customer ask for a renewal if
 * canUpdate allows it. One writable signal holds the ID: the load fills it and the answer to the
 * request replaces it, so the boxes, the note and the button follow both. An answer that allows
 * the renewal moves the flow to confirm; a refusal keeps the customer here with its reason.
 */
import { Component, computed, ErrorHandler, inject, linkedSignal } from '@angular/core';
import { takeUntilDestroyed, toSignal } from '@angular/core/rxjs-interop';
import { SettingsFacade } from '@domains/settings/facades/settings-facade';
import { type KycIdInformation } from '@domains/settings/models/user-settings';
import { raise } from '@framework/core/state/failures';
import { FlowFacade } from '@framework/flows/flow-facade';
import { TranslatePipe } from '@framework/i18n/translate.pipe';
import { ZuiButtonComponent } from '@kit/foundation/button/button';
import { DearNoteComponent, type Note } from '@shared/confirmation/dear-note/dear-note';
import { RecordBoxesComponent } from '@shared/confirmation/record-boxes/record-boxes';
import { NotLoadedComponent } from '@shared/page/not-loaded';
import { PageFootComponent } from '@shared/page/page-foot';
import { StepPageComponent } from '@shared/page/step-page';
import { idBoxes } from '../id-boxes';

/** The ID as the bank knows it, and whether it can be renewed here. */
@Component({
  selector: 'ravo-settings-update-id-expiry-main-view',
  imports: [
    DearNoteComponent,
    NotLoadedComponent,
    PageFootComponent,
    RecordBoxesComponent,
    StepPageComponent,
    TranslatePipe,
    ZuiButtonComponent,
  ],
  template: `
    <ravo-step-page title="private.settings.update_id_expiry.header_title">
      <ravo-not-loaded [of]="loaded" />
      @if (id(); as id) {
        @if (!id.canUpdate) {
          <ravo-dear-note [note]="obstacle()" />
        }
        <ravo-record-boxes [boxes]="boxes()" />
        <ravo-page-foot>
          <zui-button
            id="settingsUpdateIdExpiry"
            type="full"
            typeStyle="secondary"
            [text]="'private.settings.update_id_expiry.update_id_expiry' | translate"
            [disabled]="!id.canUpdate"
            (execute)="update(id)"
          />
        </ravo-page-foot>
      }
    </ravo-step-page>
  `,
})
export class SettingsUpdateIdExpiryMainViewComponent {
  readonly #activeFlow = inject(FlowFacade);
  readonly #settings = inject(SettingsFacade);
  /**
   * Asked for once, then shared by the not-loaded block, the id signal and the error handling in
   * the constructor.
   */
  protected readonly loaded = this.#settings.getKycidInformation();

  /** As loaded, or as the bank answered when it refused the renewal. */
  protected readonly id = linkedSignal(toSignal(this.loaded.value$));
  protected readonly boxes = computed(() => idBoxes(this.id(), 'on record'));
  /**
   * The bank's own message is shown as a warning; without one, the advice to visit the branch is
   * shown as an error. The template asks for this note just when an ID is there and canUpdate is
   * falsy, so the fallback does not flash up during the load.
   */
  protected readonly obstacle = computed((): Note => {
    const text = this.id()?.idExpiryMessage;
    return text
      ? { kind: 'hasWarning', lines: [{ text }] }
      : { kind: 'hasError', lines: ['private.settings.update_id_expiry.visit_the_branch'] };
  });

  constructor() {
    // Fetched here because the callback below may run later, outside the injection context, where
    // inject would throw.
    const errors = inject(ErrorHandler);
    // Without an argument takeUntilDestroyed also needs the injection context, so this belongs in
    // the constructor. It ends the subscription together with the page.
    this.loaded.errorNotNull$.pipe(takeUntilDestroyed()).subscribe((failure) => raise(failure, errors));
  }

  protected update(body: KycIdInformation): void {
    // The callback picks the event from the answer: confirm moves the flow on, undefined leaves
    // the customer on this page.
    this.#activeFlow.sendEventAfter(this.#settings.postAmendUpdateExpiryInfo({ body }), (answer) => {
      // Set before the decision, so a refusal brings its own message and disables the button. A
      // new value from the load would replace it, as a linked signal resets when its source
      // changes.
      this.id.set(answer);
      return answer.canUpdate ? { name: 'confirm' } : undefined;
    });
  }
}
