import { Subject, type Observable } from 'rxjs';
import { type ZuiOverlay } from '../overlay/overlay';

/** The handle of an open hub. */
export class ZuiHubRef {
  /** Delivers once, when the hub is gone. */
  readonly closeHub$: Observable<void>;
  readonly closeHubWithAnimation$ = new Subject<void>();
  readonly refreshPosition$ = new Subject<void>();
  readonly movePosition$ = new Subject<{ x: number; y: number }>();

  constructor(
    readonly id: number,
    readonly overlay: ZuiOverlay,
  ) {
    this.closeHub$ = overlay.closed$;
  }

  get disposed(): boolean {
    return !this.isVisible();
  }

  /** Removes the hub at once. */
  dispose(): void {
    this.overlay.close();
  }

  close(): void {
    this.dispose();
  }

  closeHubWithAnimation(): void {
    this.closeHubWithAnimation$.next();
  }

  /** For content whose height has changed. */
  refreshPosition(): void {
    this.refreshPosition$.next();
  }

  /** Moves a pinned hub to this distance from its opened position. */
  moveHub(distance: { x: number; y: number }): void {
    this.movePosition$.next(distance);
  }

  isVisible(): boolean {
    return this.overlay.isVisible();
  }
}
