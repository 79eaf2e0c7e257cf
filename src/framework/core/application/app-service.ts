import { DOCUMENT, inject, Injectable } from '@angular/core';
import { BehaviorSubject, filter, Subject } from 'rxjs';

export enum AppStatus {
  INIT,
  RESUMED,
  PAUSED,
}

/** What the whole app shares: whether it is in front, whether it loads, and what the server asked of it. */
@Injectable({ providedIn: 'root' })
export class AppService {
  readonly #document = inject(DOCUMENT);
  readonly #status = new Subject<AppStatus>();
  #mfaCooldown?: number;
  #loginConfig: unknown;

  readonly appStatus$ = this.#status.asObservable();
  readonly onResume$ = this.appStatus$.pipe(filter((status) => status === AppStatus.RESUMED));
  readonly onPause$ = this.appStatus$.pipe(filter((status) => status === AppStatus.PAUSED));
  /** The page is covered by the loader while this is true. */
  readonly loaderSubject$ = new BehaviorSubject(false);
  refreshApplicationRequired = false;
  /** The server may have a new key. Only a request that has something to encrypt waits for it. */
  isKeyInDoubt = false;

  /** Called once, at the start. */
  init(): void {
    const follow = (event: string, status: AppStatus) =>
      // Deferred, because the native container may suspend the web view inside these handlers.
      this.#document.addEventListener(event, () => setTimeout(() => this.#status.next(status)));
    follow('resume', AppStatus.RESUMED);
    follow('pause', AppStatus.PAUSED);
  }

  /** The next request waits until application information, with the server's key, is read anew. */
  forceRefreshApplication(): void {
    this.refreshApplicationRequired = true;
  }

  applicationRefreshed(): void {
    this.refreshApplicationRequired = false;
    this.isKeyInDoubt = false;
  }

  getRefreshApplication(): boolean {
    return this.refreshApplicationRequired;
  }

  /** Milliseconds between two one-time codes. */
  getMFACooldown(): number | undefined {
    return this.#mfaCooldown;
  }

  setMFACooldown(milliseconds: number): void {
    this.#mfaCooldown = milliseconds;
  }

  getLoginConfig(): unknown {
    return this.#loginConfig;
  }

  setLoginConfig(config: unknown): void {
    this.#loginConfig = config;
  }
}
