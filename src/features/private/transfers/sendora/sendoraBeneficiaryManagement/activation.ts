/*
 * Sets up the activation call for a beneficiary. The body is built once, and request posts that
 * same body whenever activationCall runs it.
 */
import { inject } from '@angular/core';
import { SendoraFacade } from '@domains/sendora/facades/sendora-facade';
import { ActivationCallbackRequest } from '@domains/sendora/models/sendora';
import { type ActivationCall, activationCall, type ActivationCallOptions } from '@shared/confirmation/activation-call/activation-call';
import { key } from './beneficiary-texts';

/** The bank's call, with which the customer activates this beneficiary. */
export function activation(recipientId: string | undefined, options?: Pick<ActivationCallOptions, 'atOnce'>): ActivationCall {
  // inject needs an injection context, so this function can be called from a component's field,
  // but not from a later click.
  const sendora = inject(SendoraFacade);
  const body = new ActivationCallbackRequest({ autoRequest: true, recipientId, result: true });
  return activationCall({
    ...options,
    request: () => sendora.postActivationCallBack({ body }),
    text: key('add_beneficiary_activation_phone'),
    startsBelow: true,
  });
}
