/*
 * Turns the Absher activation held by the facade into a box of details for the confirmation and
 * the summary. The result is a signal, so a reload also reaches boxes that are already on screen.
 */
import { computed, inject, type Signal } from '@angular/core';
import { toSignal } from '@angular/core/rxjs-interop';
import { AbsherFacade } from '@domains/bills/facades/absher-facade';
import { type RecordBox } from '@shared/confirmation/record-boxes/record-boxes';

/** Of the activation that the facade holds, which is read back while the page stands. */
export function absherBoxes(): Signal<readonly RecordBox<'main'>[]> {
  // Both inject() and toSignal() need an injection context, so call this function while a
  // component is being built. The signal may be undefined at first, hence the optional reads
  // below.
  const activation = toSignal(inject(AbsherFacade).absherActivationTransactionResponse.value$);
  return computed(() => [
    {
      title: 'common.details',
      step: 'main',
      rows: [
        ['private.sadad.absher_activation.input_id_number', activation()?.idNumber],
        ['private.sadad.absher_activation.input_mobile_number', activation()?.mobileNumber],
        ['private.sadad.absher_activation.input_email', activation()?.email],
      ],
    },
  ]);
}
