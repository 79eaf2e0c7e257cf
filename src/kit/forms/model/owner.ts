import { assertInInjectionContext, DestroyRef, inject } from '@angular/core';

function hasOwner(): boolean {
  try {
    assertInInjectionContext(hasOwner);
    return true;
  } catch {
    return false;
  }
}

/** Runs `end` when the component or service ends that makes something right now. Whatever is made outside of one is ended by hand. */
export function whenOwnerEnds(end: () => void): void {
  if (hasOwner()) inject(DestroyRef).onDestroy(end);
}
