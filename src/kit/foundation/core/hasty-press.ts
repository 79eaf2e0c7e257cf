import { afterNextRender, DestroyRef, ElementRef, inject } from '@angular/core';
import { ZuiCssUnits } from './css-units';

/** Milliseconds between two looks, since no event tells when something moves or covers an element. */
const LOOKS = 100;
/** Pixels around the element in which a tap may be meant for it. Browsers too let it hit the nearest button. */
const FINGER = 44;
/** Milliseconds after which an element has stood in sight for so long that no press can be meant for what was there before. */
const SETTLED = 4000;

/**
 * Lets only those presses through that begin after the element has stood in sight, still, for `--zui-time-seen`: an earlier one was
 * meant for what stood there before. It begins the time anew, but for no longer than `SETTLED`. A click without a press, as screen
 * readers make it, counts at once.
 */
export function stopHastyPresses(isOn: () => boolean): void {
  const element = inject<ElementRef<HTMLElement>>(ElementRef).nativeElement;
  const destroyed = inject(DestroyRef);
  afterNextRender(() => {
    if (isOn()) destroyed.onDestroy(watch(element));
  });
}

function watch(element: HTMLElement): () => void {
  let place = element.getBoundingClientRect();
  let standsSince = performance.now();
  let pressedAt = 0;
  /** That of the press under way, if it began on the element or beside it. */
  let isHasty: boolean | undefined;

  const look = () => {
    const box = element.getBoundingClientRect();
    // The end of a page moves its foot by a few pixels.
    const isStill = Math.hypot(box.x - place.x, box.y - place.y) < box.height / 2;
    if (isStill && isInSight(element, box)) return;
    place = box;
    standsSince = performance.now();
  };
  const isTooEarly = (now: number) => now - standsSince < SETTLED && now - Math.max(standsSince, pressedAt) < timeToSee();
  const begin = (event: PointerEvent | KeyboardEvent) => {
    const isKey = event instanceof KeyboardEvent;
    if (isKey && !['Enter', ' '].includes(event.key)) return;
    look();
    const isHeld = isKey && event.repeat;
    const isOwn = element.contains(event.target as Node) || (!isKey && isNear(event, place));
    // A key that is held down clicks again and again, but is one press.
    if (isHeld) isHasty ??= true;
    else isHasty = isOwn ? isTooEarly(performance.now()) : undefined;
    if (isOwn) pressedAt = performance.now();
  };
  /** The finger scrolls. */
  const giveUp = () => {
    isHasty = undefined;
    pressedAt = 0;
  };
  const click = (event: MouseEvent) => {
    // A finger that went down on the page before may tap what is there when it goes up. Only a click without a press has no detail.
    if ((isHasty ?? event.detail > 0) && element.contains(event.target as Node)) {
      event.preventDefault();
      event.stopImmediatePropagation();
      pressedAt = performance.now();
    }
    isHasty = undefined;
  };

  const listeners = new AbortController();
  const options = { capture: true, signal: listeners.signal };
  document.addEventListener('pointerdown', begin, options);
  document.addEventListener('pointercancel', giveUp, options);
  document.addEventListener('keydown', begin, options);
  document.addEventListener('click', click, options);
  // Whatever has changed behind another app is seen only on the return.
  document.addEventListener('visibilitychange', () => (standsSince = performance.now()), options);
  const looks = setInterval(look, LOOKS);
  return () => {
    listeners.abort();
    clearInterval(looks);
  };
}

const timeToSee = () => parseFloat(ZuiCssUnits.getCssRootVariableValue('--zui-time-seen'));

/** Its upper or its lower half can be pressed. */
const isInSight = (element: HTMLElement, { x, y, width, height }: DOMRect) =>
  [0.25, 0.75].some((part) => element.contains(document.elementFromPoint?.(x + width / 2, y + height * part)));

const isNear = ({ clientX, clientY }: PointerEvent, { left, right, top, bottom }: DOMRect) =>
  clientX > left - FINGER && clientX < right + FINGER && clientY > top - FINGER && clientY < bottom + FINGER;
