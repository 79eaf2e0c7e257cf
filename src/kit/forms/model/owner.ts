import { assertInInjectionContext, DestroyRef, inject } from '@angular/core';

function hasOwner(): boolean {
  try {
    assertInInjectionContext(hasOwner);
    return true;
  } catch {
    return false;
  }
}

/** Runs `end` when the current injection context is destroyed. Outside of one it does nothing, and the caller disposes by hand. */
export function whenOwnerEnds(end: () => void): void {
  if (hasOwner()) inject(DestroyRef).onDestroy(end);
}
