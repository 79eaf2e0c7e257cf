import { PendingEmergencyCashResponseEnums } from '@domains/accounts/models/emergency-cash';
import { AtmWithdrawalFlowNames } from '@shell/navigation/flow-names';

const { PENDING, NO_EXISTING_REQUEST } = PendingEmergencyCashResponseEnums.Status;

export interface StartFacts {
  readonly isRegistered: boolean;
  /** Of the customer's last cash request. */
  readonly status?: string;
  readonly requestCancelled: boolean;
  /** Only the dashboard's tile names the flow here. */
  readonly menuSelected?: unknown;
}

export interface StartDecision {
  /** The flow that takes the place of this one. */
  readonly redirect?: 'register' | 'pending';
  /** The flag from now on. */
  readonly requestCancelled: boolean;
}

/** Where the service opens. A request that the customer has just cancelled may read as pending once more. */
export function decideStart({ isRegistered, status, requestCancelled, menuSelected }: StartFacts): StartDecision {
  const isPending = status === PENDING && !requestCancelled;
  const target = isRegistered ? (isPending ? 'pending' : undefined) : 'register';
  const usesFlagUp = isRegistered && (status === PENDING || status === NO_EXISTING_REQUEST);
  return {
    redirect: menuSelected === AtmWithdrawalFlowNames.atmWithdrawal.flowName ? target : undefined,
    requestCancelled: requestCancelled && !usesFlagUp,
  };
}
