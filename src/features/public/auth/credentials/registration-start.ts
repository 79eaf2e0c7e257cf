/*
 * Asks by ID number which way of registering is open to a person and moves the flow there. The
 * number is put in the facade, the request is posted, and the answered step is checked before it
 * is mapped to an event name. Three outcomes are kept apart: a step with a page, the known step
 * that has none and brings a notice, and an unknown step, which counts as a failure.
 */
import { Component, inject } from '@angular/core';
import { RegisterFacade } from '@domains/identity/facades/register-facade';
import { RegisterCheckIdRequest } from '@domains/identity/models/register';
import { unexpected } from '@framework/core/state/failures';
import { FlowFacade } from '@framework/flows/flow-facade';
import { TranslatePipe } from '@framework/i18n/translate.pipe';
import { ZuiNotificationLevel } from '@kit/foundation/notification/notification-config';
import { ZuiTextComponent } from '@kit/foundation/text/text';
import { defer, tap } from 'rxjs';
import { AuthNotices } from '../auth-notices';
import { IdentifyFormModel, IdEntryComponent } from './id-entry';
import { JourneyLinesComponent } from './journey-lines';
import { JourneyPageComponent } from './journey-page';

/**
 * NotRegistered is the one value without an entry in the table below; confirm deals with it by
 * itself.
 */
export const RegistrationStep = { OpenCif: 1, NotRegistered: 2, Atm: 3, Ivr: 4, CardOrAutoLease: 5, AlreadyRegistered: 6 } as const;

const NEXT: Readonly<Partial<Record<number, string>>> = {
  [RegistrationStep.OpenCif]: 'registrationOpenCif',
  [RegistrationStep.Atm]: 'registrationAtmIvr',
  [RegistrationStep.Ivr]: 'registrationAtmIvr',
  [RegistrationStep.CardOrAutoLease]: 'registrationCardautolease',
  [RegistrationStep.AlreadyRegistered]: 'registered',
};

/** By the ID number the bank says how this person can register. */
@Component({
  selector: 'ravo-auth-registration-view',
  imports: [IdEntryComponent, JourneyLinesComponent, JourneyPageComponent, TranslatePipe, ZuiTextComponent],
  template: `
    <ravo-journey-page
      action="common.confirm"
      [ids]="['authRegisterConfirm', 'authRegisterCancel']"
      [isReady]="form.identify.getValid()"
      (proceed)="confirm()"
      (cancel)="activeFlow.sendEvent({ name: 'back' })"
    >
      <zui-text role="heading" aria-level="2" weight="bold">{{ 'public.auth.get_started' | translate }}</zui-text>
      <zui-text>{{ 'public.auth.identify_start_registration' | translate }}.</zui-text>
      <ravo-id-entry [form]="form" />
      <ravo-journey-lines [documents]="['LOGIN', 'FATCA']" />
    </ravo-journey-page>
  `,
})
export class RegistrationViewComponent {
  readonly #facade = inject(RegisterFacade);
  readonly #notices = inject(AuthNotices);
  protected readonly activeFlow = inject(FlowFacade);
  protected readonly form = new IdentifyFormModel('register-identify');

  protected confirm(): void {
    if (!this.form.check()) return;
    // Deferred, so that storing the number and building the request both happen when
    // sendEventAfter subscribes.
    const checked = defer(() => {
      // Set before the call, unlike in recovery, so the number stays in the facade even when the
      // call fails.
      this.#facade.idNumber = this.form.request.id;
      return this.#facade.postId({ body: new RegisterCheckIdRequest(this.form.request) });
    }).pipe(
      tap(({ step = 0 }) => {
        // A missing step counts as 0, and 0 or 7 is thrown as unexpected, whereas 2 passes. The
        // error handler stands after this check, so it loads the reference for a step thrown here
        // as well as for a failed call.
        if (!NEXT[step] && step !== RegistrationStep.NotRegistered) throw unexpected();
      }),
      tap({ error: () => this.#facade.loadReference() }),
    );
    // For step 4 this gives 'registrationAtmIvr'. The only step that gets past the check without a
    // name is 2, so the notice below is meant for that one; undefined then leaves the flow where
    // it is.
    this.activeFlow.sendEventAfter(checked, ({ step = 0 }) => {
      if (NEXT[step]) return { name: NEXT[step] };
      this.#notices.refuse('public.auth.error_not_registrable', ZuiNotificationLevel.Normal);
      return undefined;
    });
  }
}
