/*
 * Takes the customer through the code, the bank's call where a password is being set, and a
 * question before a cancel that would drop the call. Two states choose what is shown: asksToCancel
 * comes first, then call.isShown, and the code entry is what remains. A correct code leads
 * straight to the summary or orders the call; from there confirmingCall does the commit and sends
 * the event for the summary.
 */
import { Component, inject, signal } from '@angular/core';
import { RegisterFacade } from '@domains/identity/facades/register-facade';
import { FlowFacade } from '@framework/flows/flow-facade';
import { TranslatePipe } from '@framework/i18n/translate.pipe';
import { ZuiButtonComponent } from '@kit/foundation/button/button';
import { ZuiPanelComponent } from '@kit/foundation/panel/panel';
import { IvrVerificationComponent } from '@shared/confirmation/call-back/ivr-verification';
import { provideIvrVerification } from '@shared/confirmation/call-back/ivr-verification-service';
import { type Observable, switchMap, tap } from 'rxjs';
import { AuthNoteComponent } from '../auth-note';
import { AuthPageComponent } from '../auth-page';
import { AuthMfaComponent, type SecondFactor } from '../mfa/auth-mfa';
import { confirmingCall } from './confirming-call';
import { Journey } from './journey';

/** The code of an SMS and then, for a new password, the bank's call. */
@Component({
  selector: 'ravo-code-page',
  imports: [
    AuthMfaComponent,
    AuthNoteComponent,
    AuthPageComponent,
    IvrVerificationComponent,
    TranslatePipe,
    ZuiButtonComponent,
    ZuiPanelComponent,
  ],
  providers: [provideIvrVerification()],
  template: `
    @if (asksToCancel()) {
      <ravo-auth-note
        heading="public.auth.cancel_proccess_title"
        message="public.auth.cancel_proccess_message"
        (back)="asksToCancel.set(false)"
      >
        <zui-button type="full" typeStyle="tertiary" [text]="'public.auth.take_me_back' | translate" (execute)="asksToCancel.set(false)" />
        <zui-button
          deliberate
          type="full"
          typeStyle="secondary"
          [text]="'public.auth.yes_cancel_process' | translate"
          (execute)="go('cancel')"
        />
      </ravo-auth-note>
    } @else {
      <ravo-auth-page (back)="cancel()">
        @if (call.isShown()) {
          <zui-panel [header]="false">
            <app-ivr-verification [phoneNumber]="call.phoneNumber()" (callMePress)="call.order()" (confirmPress)="call.ask()" />
          </zui-panel>
        } @else {
          <ravo-auth-mfa prelogin [phones]="facade.validationResponse" [doMfa]="doMfa" (cancel)="go('cancel')" />
        }
        <zui-button deliberate type="full" typeStyle="tertiary" id="cancel" [text]="'common.cancel' | translate" (execute)="cancel()" />
      </ravo-auth-page>
    }
  `,
  styles: '#cancel { margin-block-start: var(--zui-space-4); }',
})
export class CodePageComponent {
  /**
   * The journey supplies the step names and says whether a password is set, so the page itself
   * doesn't need to know which journey it serves.
   */
  readonly #journey = inject(Journey);
  readonly #activeFlow = inject(FlowFacade);

  protected readonly facade = inject(RegisterFacade);
  /**
   * While this is true the question replaces the whole page. The call lives in the component and
   * not in the template, so taking the cancel back shows the call again.
   */
  protected readonly asksToCancel = signal(false);
  /**
   * Set up in a field initialiser because confirmingCall injects its services. If the name turns
   * out to be taken at the commit, the customer returns to the details to choose another.
   */
  protected readonly call = confirmingCall({ nameTaken: () => this.go(this.#journey.steps.userDetails) });

  /** A call that can't be ordered empties the field like a wrong code, for another try. */
  protected readonly doMfa = (factor: SecondFactor): Observable<unknown> => {
    // The steps are chained to this check: if it fails, neither the summary nor a call follows,
    // and the error goes on to whoever subscribed.
    const checked = this.#journey.checkCode(factor);
    if (!this.#journey.setsPassword) return checked.pipe(tap(() => this.go(this.#journey.steps.summary)));
    return checked.pipe(
      switchMap(() => this.facade.generateIvr({ body: this.#journey.callRequest() })),
      tap((ordered) => this.call.begin(ordered)),
    );
  };

  protected cancel(): void {
    // Once the call is shown the code has been accepted and a call ordered, so leaving asks first.
    // During the code entry it leaves at once.
    if (this.call.isShown()) this.asksToCancel.set(true);
    else this.go('cancel');
  }

  /**
   * The name is an event and not an address; the rows of the current step decide where it leads.
   * In AuthFlow, cancel on registrationOtp shows login.
   */
  protected go(name: string): void {
    this.#activeFlow.sendEvent({ name });
  }
}
