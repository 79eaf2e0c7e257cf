/*
 * Stores each loaded user for the next login, and the time of the first visit once.
 */
import { inject } from '@angular/core';
import { takeUntilDestroyed } from '@angular/core/rxjs-interop';
import { FIRST_OPENED_AT_KEY } from '@domains/common/models/app-constants';
import { CodeStorageService } from '@framework/core/device/storage';
import { RememberedUserService } from './remembered-user';
import { UserFacade } from './user-facade';

/** For the dashboard: the next login greets this customer by name and skips the welcome page. */
export function rememberVisit(): void {
  // Needs an injection context, such as a constructor, for inject and for takeUntilDestroyed.
  const remembered = inject(RememberedUserService);
  const storage = inject(CodeStorageService);
  inject(UserFacade)
    .userDataResponse.valueNotNull$.pipe(takeUntilDestroyed())
    .subscribe((user) => void remembered.remember(user));
  // Writes only when nothing is stored yet, so later visits keep the first time.
  void storage
    .getItem(FIRST_OPENED_AT_KEY)
    .then((openedAt) => openedAt ?? storage.setItem(FIRST_OPENED_AT_KEY, Date.now()))
    .catch((error: unknown) => console.warn('The first visit can not be stored.', error));
}
