import { Injectable } from '@angular/core';
import { takeUntilDestroyed } from '@angular/core/rxjs-interop';
import { injectLate, lateCode } from '@framework/core/util/late-code';
import { BehaviorSubject, distinctUntilChanged, EMPTY, first, from, Observable, Subscription, switchMap } from 'rxjs';
import { type ZuiOverlayService } from '../overlay/overlay';
import { ZuiLoaderBackdropComponent } from './loader-backdrop';

/** Covers the screen while operations run. The component that provides it shares it with the buttons and containers below. */
@Injectable()
export class ZuiLoaderService {
  readonly #isLoading = new BehaviorSubject(false);
  /** The same subscription may wait more than once. */
  readonly #awaited: Subscription[] = [];

  readonly isLoading$ = this.#isLoading.asObservable();

  constructor() {
    // Every button knows this service, and the first page has buttons but no overlays.
    const overlays = injectLate(() => lateCode(() => import('../overlay/overlay').then((m) => m.ZuiOverlayService)));
    this.isLoading$
      .pipe(
        distinctUntilChanged(),
        switchMap((isLoading) => (isLoading ? from(overlays()).pipe(switchMap(cover)) : EMPTY)),
        takeUntilDestroyed(),
      )
      .subscribe();
  }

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
    this.#isLoading.next(this.#awaited.length > 0);
  }
}

const cover = (overlays: ZuiOverlayService) =>
  new Observable<never>(() => {
    const overlay = overlays.create({ level: 'loader', hasBackdrop: true, backdropClass: 'zui-loader__backDrop' });
    overlay.attach(ZuiLoaderBackdropComponent);
    return () => overlay.close();
  });
