import type { CodeGetResponse } from '@framework/core/state/holder';
import { type Subscription, timer } from 'rxjs';

/** How long before the end the customer is warned. */
const WARNING_SECONDS = 30;

interface Holders {
  readonly warning: CodeGetResponse<number>;
  readonly logout: CodeGetResponse<number>;
}

/**
 * The whole seconds until the warning, and until a customer who does nothing is signed out. It goes by the clock, so that the
 * time that the app was asleep counts.
 */
export class IdleCountdown {
  /** Milliseconds for which the end waits, and an answer still counts: for a customer who has asked in time to go on. */
  patience = 0;
  #end = 0;
  #ticker?: Subscription;

  constructor(
    private readonly holders: () => Holders,
    private readonly ended: () => void,
  ) {}

  start(seconds: number): void {
    this.#ticker?.unsubscribe();
    this.#end = Date.now() + seconds * 1000;
    this.#show();
    this.#ticker = timer(0, 1000).subscribe(() => this.#show());
  }

  /** Not once the time is over: an answer that comes right after a long sleep must not wake the session. */
  renew(seconds: number): void {
    if (this.#isInTime) this.start(seconds);
  }

  stop(): void {
    this.#ticker?.unsubscribe();
    const { warning, logout } = this.holders();
    warning.set(null);
    logout.set(null);
  }

  get #isInTime(): boolean {
    return Date.now() < this.#end + this.patience;
  }

  #show() {
    const left = Math.floor((this.#end - Date.now()) / 1000);
    const { warning, logout } = this.holders();
    if (left > WARNING_SECONDS) warning.set(left - WARNING_SECONDS);
    else if (warning.value !== 0) warning.set(0);
    logout.set(Math.max(0, left));
    if (this.#isInTime) return;
    this.#end = 0;
    this.#ticker?.unsubscribe();
    this.ended();
  }
}
