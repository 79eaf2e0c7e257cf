/** How far a finger or the mouse has moved since it went down. */
export interface ZuiDrag {
  /** Pixels to the right. */
  readonly x: number;
  /** Pixels down. */
  readonly y: number;
  /** Pixels per millisecond along the axis. */
  readonly velocity: number;
}

export interface ZuiDragListener {
  /** The line that the gesture follows; moves across it are left to the page, which may scroll. */
  readonly axis: 'x' | 'y';
  /** False for a press that belongs to something else. */
  readonly accepts?: (event: PointerEvent) => boolean;
  readonly press?: () => void;
  readonly move?: (drag: ZuiDrag) => void;
  /** The press is over, also when the phone took the pointer away. Without a drag it was a tap or a move of the page. */
  readonly release: (drag?: ZuiDrag) => void;
}

/** From here on a moving finger has a direction. */
const decisionDistance = 5;
const velocityInterval = 25;
const swipe = { distance: 10, velocity: 0.3 };

/** Fast and long enough to count as a swipe. */
export function isSwipe({ x, velocity }: ZuiDrag): boolean {
  return Math.abs(x) >= swipe.distance && Math.abs(velocity) >= swipe.velocity && x * velocity > 0;
}

/** Letting go of the mouse after a drag is no click on what lies under it. */
function swallowClick(document: Document): void {
  const swallow = (click: Event) => click.stopPropagation();
  document.addEventListener('click', swallow, { capture: true, once: true });
  setTimeout(() => document.removeEventListener('click', swallow, { capture: true }));
}

/** Follows drags that begin on the element, until the returned function is called. */
export function listenToDrags(element: HTMLElement, listener: ZuiDragListener): () => void {
  const { axis } = listener;
  const document = element.ownerDocument;
  let press: AbortController | undefined;
  element.style.touchAction = axis === 'x' ? 'pan-y' : 'pan-x';

  const start = (down: PointerEvent) => {
    if (press || !down.isPrimary || down.button !== 0) return;
    const accepted = listener.accepts?.(down) ?? true;
    let state: 'undecided' | 'ours' | 'left' = accepted ? 'undecided' : 'left';
    let sample = { time: down.timeStamp, distance: 0 };
    let drag: ZuiDrag = { x: 0, y: 0, velocity: 0 };

    const follow = (event: PointerEvent) => {
      const x = event.clientX - down.clientX;
      const y = event.clientY - down.clientY;
      const [along, across] = axis === 'x' ? [x, y] : [y, x];
      if (state === 'undecided' && Math.hypot(x, y) >= decisionDistance) {
        state = Math.abs(along) > Math.abs(across) ? 'ours' : 'left';
      }
      // The event's time, not the clock's: a busy page handles events late.
      const time = event.timeStamp;
      const elapsed = time - sample.time;
      const isDue = elapsed > velocityInterval;
      drag = { x, y, velocity: isDue ? (along - sample.distance) / elapsed : drag.velocity };
      if (isDue) sample = { time, distance: along };
    };
    const finish = (event: PointerEvent) => {
      if (event.pointerId !== down.pointerId) return;
      // A cancelled pointer carries no position.
      if (event.type === 'pointerup') follow(event);
      press?.abort();
      press = undefined;
      if (state === 'ours') swallowClick(document);
      listener.release(state === 'ours' ? drag : undefined);
    };

    press = new AbortController();
    const options = { signal: press.signal };
    document.addEventListener(
      'pointermove',
      (event) => {
        if (event.pointerId !== down.pointerId) return;
        follow(event);
        if (state === 'ours') listener.move?.(drag);
      },
      options,
    );
    document.addEventListener('pointerup', finish, options);
    document.addEventListener('pointercancel', finish, options);
    listener.press?.();
  };

  element.addEventListener('pointerdown', start);
  return () => {
    element.removeEventListener('pointerdown', start);
    press?.abort();
  };
}
