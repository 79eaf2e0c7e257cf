/*
 * Opens a modal with a question and two buttons as soon as the component has been rendered. Both
 * parts are templates of the component's own view, handed to the modal service. A button passes
 * its event name to `answer`, which ties that event to the removal of the stored token, and the
 * parent hears through `closeModal` that the modal has gone.
 */
import { afterNextRender, Component, inject, output, type TemplateRef, viewChild } from '@angular/core';
import { UserFingerprintDataService } from '@domains/identity/facades/user-fingerprint-data';
import { FlowFacade } from '@framework/flows/flow-facade';
import { TranslatePipe } from '@framework/i18n/translate.pipe';
import { ZuiButtonComponent } from '@kit/foundation/button/button';
import { ZuiModalSize } from '@kit/foundation/modal/modal-config';
import { type ZuiModalRef } from '@kit/foundation/modal/modal-ref';
import { ZuiModalService } from '@kit/foundation/modal/modal.service';
import { take, tap } from 'rxjs';

/** Asks a customer whose fingerprint login the bank has switched off. Either answer gives up the phone's old token. */
@Component({
  selector: 'ravo-reactivate-fingerprint-modal',
  imports: [TranslatePipe, ZuiButtonComponent],
  template: `
    <ng-template #question>{{ 'public.auth.fingerprint_deactivated_reactivate' | translate }}</ng-template>
    <ng-template #answers>
      <zui-button
        type="full"
        typeStyle="secondary"
        id="reactivate_fingerprint"
        [text]="'common.yes' | translate"
        (execute)="answer('registrationFingerprintTerms')"
      />
      <zui-button
        type="full"
        typeStyle="tertiary"
        id="no_reactivate_fingerprint"
        [text]="'common.no' | translate"
        (execute)="answer('mfa')"
      />
    </ng-template>
  `,
})
export class ReactivateFingerprintModalComponent {
  readonly closeModal = output();

  readonly #activeFlow = inject(FlowFacade);
  readonly #users = inject(UserFingerprintDataService);
  private readonly question = viewChild.required<TemplateRef<unknown>>('question');
  private readonly answers = viewChild.required<TemplateRef<unknown>>('answers');
  #modal?: ZuiModalRef;

  constructor() {
    const modals = inject(ZuiModalService);
    // The required view queries have no result while the constructor runs, and reading them then
    // would throw. After the first render both templates can be read.
    afterNextRender(() => {
      this.#modal = modals.open({
        template: this.question(),
        footerTemplateRef: this.answers(),
        size: ZuiModalSize.size900,
        showHeader: false,
      });
      this.#modal.closeModal$.pipe(take(1)).subscribe(() => this.closeModal.emit());
      // Recorded at the opening and not at the answer, so a modal that is closed without an answer
      // is noted as well.
      this.#users.setUserFingerprintPopup(true).subscribe();
    });
  }

  /**
   * The `tap` runs on an emitted value, so a removal that fails without one leaves the modal open.
   */
  protected answer(name: 'registrationFingerprintTerms' | 'mfa'): void {
    const forgotten = this.#users.removeUserFingerprintToken().pipe(tap(() => this.#modal?.closeModalWithAnimation()));
    this.#activeFlow.sendEventAfter(forgotten, { name });
  }
}
