/** Waits until nothing moves on the element any more: at once where times are 0 or the phone asks for reduced motion. */
export async function motionEnd(element: Element): Promise<void> {
  await Promise.allSettled(element.getAnimations?.().map((animation) => animation.finished) ?? []);
}
