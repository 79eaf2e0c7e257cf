import { inject, Injectable } from '@angular/core';
import { BehaviorSubject, first, type Observable, Subscription } from 'rxjs';
import { type ZuiOverlay, ZuiOverlayService } from '../overlay/overlay';
import { ZuiLoaderBackdropComponent } from './loader-backdrop';

/** Covers the screen while operations run. Whoever provides it shares it with the buttons and containers below. */
@Injectable()
export class ZuiLoaderService {
  readonly #overlays = inject(ZuiOverlayService);
  readonly #isLoading = new BehaviorSubject(false);
  /** The same subscription may wait more than once. */
  readonly #awaited: Subscription[] = [];
  #overlay?: ZuiOverlay;

  readonly isLoading$ = this.#isLoading.asObservable();

  waitFor(subscription: Subscription): void {
    if (!(subscription instanceof Subscription)) throw new Error(`${typeof subscription} isn't subscription type`);
    this.#awaited.push(subscription);
    this.#refresh();
    subscription.add(() => {
      this.#awaited.splice(this.#awaited.indexOf(subscription), 1);
      this.#refresh();
    });
  }

  /** Waits until the stream says for the first time that nothing loads any more. */
  waitForIsLoading(isLoading$: Observable<unknown>): void {
    this.waitFor(isLoading$.pipe(first((isLoading) => !isLoading, false)).subscribe());
  }

  #refresh(): void {
    const isLoading = this.#awaited.length > 0;
    if (!isLoading) {
      this.#overlay?.close();
      this.#overlay = undefined;
    } else if (!this.#overlay) {
      this.#overlay = this.#overlays.create({ level: 'loader', hasBackdrop: true, backdropClass: 'zui-loader__backDrop' });
      this.#overlay.attach(ZuiLoaderBackdropComponent);
    }
    this.#isLoading.next(isLoading);
  }
}
