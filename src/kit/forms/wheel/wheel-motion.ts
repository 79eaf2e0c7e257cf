/** Entries per second. */
const topSpeed = 30;
/** Entries per second, each second. */
const deceleration = 8;

/** Fast at first, then ever slower. */
export const easeOutQuart = (progress: number) => 1 - (1 - progress) ** 4;

/** How far a wheel runs on when it is let go, in entries, and for how many seconds. */
export function runOut(velocity: number): { distance: number; seconds: number } {
  const speed = Math.min(Math.abs(velocity), topSpeed);
  return { distance: (Math.sign(velocity) * speed ** 2) / (2 * deceleration), seconds: speed / deceleration };
}

/** Seconds that a wheel takes when the program turns it by so many entries. */
export const turnTime = (distance: number) => Math.sqrt(Math.abs(distance) / deceleration);

/** The entry at a position of a wheel without end. */
export const wrap = (position: number, length: number) => ((position % length) + length) % length;
