import { inject } from '@angular/core';
import { type RegisterUserResponse } from '@domains/common/models/register-user-response';
import { IVR_CONFIRMED, RegisterFacade } from '@domains/identity/facades/register-facade';
import { FlowFacade } from '@framework/flows/flow-facade';
import { CallBack } from '@shared/confirmation/call-back/call-back';
import { map, of, switchMap, tap } from 'rxjs';
import { Journey } from './journey';

interface Outcomes {
  readonly nameTaken: () => void;
  readonly commitFailed?: (failure: unknown) => void;
}

/** The call that ends a journey: once it is confirmed, the new credentials are committed and the summary follows. */
export function confirmingCall({ nameTaken, commitFailed }: Outcomes): CallBack<RegisterUserResponse> {
  const journey = inject(Journey);
  const facade = inject(RegisterFacade);
  const activeFlow = inject(FlowFacade);
  const commit = (call: RegisterUserResponse) =>
    journey.commit(call).pipe(
      tap({ next: (isDone) => (isDone ? activeFlow.sendEvent({ name: journey.steps.summary }) : nameTaken()), error: commitFailed }),
      map(() => call),
    );
  return new CallBack({
    order: () => facade.generateIvr({ body: journey.callRequest() }),
    // The commit is part of the question, so that no press can come between the two.
    ask: (ordered) =>
      facade
        .inquireIvr({ body: journey.callRequest(ordered?.ivrUniqueId) })
        .pipe(switchMap((call) => (call.ivrStatus === IVR_CONFIRMED ? commit(call) : of(call)))),
    confirmed: () => undefined,
  });
}
