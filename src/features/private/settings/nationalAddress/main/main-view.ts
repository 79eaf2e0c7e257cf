/*
 * Shows the address on record and lets the customer ask for an update. The loaded value becomes
 * the address signal, the boxes are computed from it, and the Update button turns it into a
 * request body. The answer to that request is kept in a signal, which decides which button the
 * foot shows, and it also decides whether the flow moves on to the confirm page or stays here.
 */
import { Component, computed, inject, signal } from '@angular/core';
import { toSignal } from '@angular/core/rxjs-interop';
import { SettingsFacade } from '@domains/settings/facades/settings-facade';
import { NationalAddress, type NationalAddressODS } from '@domains/settings/models/user-settings';
import { FlowFacade } from '@framework/flows/flow-facade';
import { TranslatePipe } from '@framework/i18n/translate.pipe';
import { ZuiButtonComponent } from '@kit/foundation/button/button';
import { DearNoteComponent } from '@shared/confirmation/dear-note/dear-note';
import { RecordBoxesComponent } from '@shared/confirmation/record-boxes/record-boxes';
import { NotLoadedComponent } from '@shared/page/not-loaded';
import { Notices } from '@shared/page/notices';
import { PageFootComponent } from '@shared/page/page-foot';
import { StepPageComponent } from '@shared/page/step-page';
import { addressBoxes } from '../address-boxes';

/** The address on record. Update asks the post for the one that it has. */
@Component({
  selector: 'ravo-settings-national-address-main-view',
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
    <ravo-step-page title="private.settings.national_address.national_address">
      <ravo-dear-note [note]="{ kind: 'hasWarning', lines: ['private.settings.national_address.message_info'] }" />
      <ravo-not-loaded [of]="source" />
      @if (address(); as address) {
        <ravo-record-boxes [boxes]="boxes()" />
        <ravo-page-foot>
          @if (answer()?.unregisteredAccount) {
            <zui-button
              deliberate
              id="settingsFinishNationalAdress"
              type="full"
              typeStyle="secondary"
              [text]="'common.finish' | translate"
              (execute)="leave()"
            />
          } @else {
            <zui-button
              id="settingsUpdateNationalAdress"
              type="full"
              typeStyle="secondary"
              [text]="'private.settings.national_address.update' | translate"
              [disabled]="answer()?.maxAttempts"
              (execute)="updateNationalAddress(address)"
            />
          }
        </ravo-page-foot>
      }
    </ravo-step-page>
  `,
})
export class SettingsNationalAddressMainViewComponent {
  readonly #activeFlow = inject(FlowFacade);
  readonly #settings = inject(SettingsFacade);
  readonly #notices = inject(Notices);

  /**
   * The load is called once, as the page is built. The same source feeds the address signal and
   * the not-loaded block of the template.
   */
  protected readonly source = this.#settings.loadNationalAddressOds();
  /**
   * Undefined until the source gives a value, and until then the template shows neither boxes nor
   * buttons.
   */
  protected readonly address = toSignal(this.source.value$);
  protected readonly boxes = computed(() => addressBoxes(this.address()));
  /**
   * Undefined before the first answer, which leaves Update enabled. An unregisteredAccount puts
   * Finish in its place, and maxAttempts keeps Update but disables it.
   */
  protected readonly answer = signal<NationalAddress | undefined>(undefined);

  protected updateNationalAddress(address: NationalAddressODS): void {
    // The two fields after the spread replace what the address has. Placed before it, they would
    // be overwritten by the address's own values.
    const body = new NationalAddress({ ...address.json(), districtId: undefined, alreadyExecuted: false });
    this.#activeFlow.sendEventAfter(this.#settings.postNationalAddress({ body }), (answer) => {
      // Set for every answer, before the decision below, so that the foot is right when the page
      // stays.
      this.answer.set(answer);
      const { unregisteredAccount, maxAttempts } = answer;
      // The answer's own message is shown as plain text. Without one, or with an empty one, the
      // title is a translation key.
      if (unregisteredAccount)
        this.#notices.danger({ title: unregisteredAccount.message ? { text: unregisteredAccount.message } : 'common.error' });
      // Both cases can hold in one answer. Then both notices are given, and the template shows
      // Finish, because it tests unregisteredAccount first.
      if (maxAttempts) this.#notices.info({ title: 'private.settings.national_address.max_attempts' });
      // Undefined sends no event and the page stays. Only an answer with neither obstacle goes on
      // to confirm.
      return unregisteredAccount || maxAttempts ? undefined : { name: 'confirm' };
    });
  }

  protected leave(): void {
    // The main step knows the events back and confirm only, and its back ends the flow.
    this.#activeFlow.sendEvent({ name: 'back' });
  }
}
