import { type ErrorHandler } from '@angular/core';

const shown = new WeakSet<object>();

/** Called by a screen that shows a failure itself, so that the customer doesn't get a second notice of it. */
export function markAsShown(failure: unknown): void {
  if (failure instanceof Object) shown.add(failure);
}

export function isShown(failure: unknown): boolean {
  return failure instanceof Object && shown.has(failure);
}

/** Hands a failure that no caller waits for to the application's handler, after the screens had a chance to show it. */
export function raise(failure: unknown, handler: ErrorHandler): void {
  setTimeout(() => handler.handleError(failure));
}
