/** Waits until nothing moves on the element any more: at once where times are 0 or the phone asks for reduced motion. */
export async function motionEnd(element: Element): Promise<void> {
  await Promise.allSettled(element.getAnimations?.().map((animation) => animation.finished) ?? []);
}

/** For what the program moves itself, frame by frame. */
export const prefersReducedMotion = () => !!globalThis.matchMedia?.('(prefers-reduced-motion: reduce)').matches;
