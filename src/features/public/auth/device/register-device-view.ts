/*
 * Walks the customer through making a phone known by a call, as steps within one page. The step
 * signal holds what was asked for, and shown derives from it what can be displayed. Ordering and
 * confirming go out through the common facade, and their results come back through its streams,
 * which the constructor connects after clearing old answers.
 */
import { Component, computed, inject, signal } from '@angular/core';
import { takeUntilDestroyed, toSignal } from '@angular/core/rxjs-interop';
import { CommonFacade } from '@domains/common/facades/common-facade';
import { FlowFacade } from '@framework/flows/flow-facade';
import { TranslatePipe } from '@framework/i18n/translate.pipe';
import { ZuiButtonComponent } from '@kit/foundation/button/button';
import { ZuiPanelComponent } from '@kit/foundation/panel/panel';
import { IvrVerificationComponent } from '@shared/confirmation/call-back/ivr-verification';
import { IvrVerificationService, provideIvrVerification } from '@shared/confirmation/call-back/ivr-verification-service';
import { AuthNoteComponent } from '../auth-note';
import { AuthPageComponent } from '../auth-page';

/** The bank doesn't know the phone. It calls the customer, who makes it known by taking the call. */
@Component({
  selector: 'ravo-auth-mfa-view',
  imports: [AuthPageComponent, AuthNoteComponent, IvrVerificationComponent, TranslatePipe, ZuiButtonComponent, ZuiPanelComponent],
  providers: [provideIvrVerification()],
  templateUrl: './register-device-view.html',
})
export class RegisterDeviceViewComponent {
  readonly #activeFlow = inject(FlowFacade);
  readonly #common = inject(CommonFacade);

  protected readonly step = signal<'not-registered' | 'ivr' | 'cancel' | 'success'>('not-registered');
  /**
   * Undefined until an answer to the order arrives. After goToIvr, step is already 'ivr' while
   * shown still says 'not-registered'; the answer here switches shown to 'ivr', and without one
   * the offer stays.
   */
  protected readonly call;
  /** Until a call is ordered, which may fail, there is only the offer. */
  protected readonly shown = computed(() => (this.step() === 'ivr' && !this.call() ? 'not-registered' : this.step()));

  constructor() {
    const { ivrResponse, generateIvrResponse } = this.#common;
    // They may hold the previous user's call and phone number: no logout lies between two attempts.
    ivrResponse.clear();
    generateIvrResponse.clear();
    // Connected after the clearing, so a leftover answer can't pass for a new call.
    this.call = toSignal(generateIvrResponse.valueNotNull$);

    const times = inject(IvrVerificationService);
    // The times arrive with the facade's data and are handed on under the names that the
    // verification service uses.
    this.#common.ivrData$
      .pipe(takeUntilDestroyed())
      .subscribe(({ callMeFreezeTime: callMeTime, confirmCallFreezeTime: confirmTime }) => times.setTimes({ callMeTime, confirmTime }));
    // Success is set here, when the facade reports it, and not in confirmIvr, which merely sends
    // the request.
    this.#common.ivrIsconfirmed$.pipe(takeUntilDestroyed()).subscribe(() => this.step.set('success'));
  }

  protected goToIvr(): void {
    this.callMe();
    this.step.set('ivr');
  }

  /**
   * Orders a call without touching the step, so it can also serve to order another one.
   */
  protected callMe(): void {
    this.#common.generateIvrUuid();
  }

  protected confirmIvr(): void {
    this.#common.confirmIvrUuid();
  }

  /**
   * Stays on the page and changes the step; goBack is what leaves.
   */
  protected goToCancel(): void {
    this.step.set('cancel');
  }

  protected goBack(): void {
    this.#activeFlow.sendEvent({ name: 'back' });
  }
}
