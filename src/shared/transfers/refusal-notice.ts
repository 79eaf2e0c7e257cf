import { ErrorHandler, inject } from '@angular/core';
import { raise } from '@framework/core/state/failures';
import { Notices } from '@shared/page/notices';

/** Tells a failure once: the bank's own words under the title "Error", or else as the application tells any failure. */
export function refusalNotice(): (failure: unknown) => void {
  const notices = inject(Notices);
  const errors = inject(ErrorHandler);
  return (failure) => {
    notices.refusal(failure);
    raise(failure, errors);
  };
}
