/*
 * Connects screens to pages that the bridge's browser plug-in opens. The in-app way of opening
 * answers with a page object, which the caller keeps and hands back to show, hide or close the
 * page or to listen to it. Listening turns a page's callbacks into a stream. A private subject
 * links the two listener methods: a removal is announced there, and streams for the same page and
 * type end.
 */
import { Injectable } from '@angular/core';
import type { BrowserUrlEvent } from '@framework/core/device/type-guards';
import { fixed, says } from '@native/engine/answers';
import { direct, nativeFeature } from '@native/engine/feature';
import { filter, type Observable, Subject, takeUntil } from 'rxjs';

/** Where a page opens. */
export const InAppBrowserTarget = {
  SELF: '_self',
  /** Handed to the system: the phone's browser, or the dialler for "tel:". */
  SYSTEM: '_system',
  BLANK: '_blank',
} as const;
/**
 * The union of the constant's values, so the plain text '_blank' fits as well as
 * `InAppBrowserTarget.BLANK`.
 */
export type InAppBrowserTarget = (typeof InAppBrowserTarget)[keyof typeof InAppBrowserTarget];

export const InAppBrowserEventType = {
  LOADSTART: 'loadstart',
  LOADSTOP: 'loadstop',
  LOADERROR: 'loaderror',
  EXIT: 'exit',
  BEFORELOAD: 'beforereload',
  MESSAGE: 'message',
} as const;
export type InAppBrowserEventType = (typeof InAppBrowserEventType)[keyof typeof InAppBrowserEventType];

/**
 * Just `type` is certain. The rest is optional because `removeEventListener` emits a bare { type
 * }.
 */
export type BrowserEvent = Pick<BrowserUrlEvent, 'type'> & Partial<BrowserUrlEvent>;
type Listener = (event: BrowserEvent) => void;

/** One opened page. */
export interface BrowserReference {
  show(): void;
  hide(): void;
  close(): void;
  addEventListener(type: InAppBrowserEventType, listener: Listener): void;
  removeEventListener(type: InAppBrowserEventType, listener: Listener): void;
}
export type BrowserOptions = Readonly<Record<string, string | number>>;

const prefix = '[INAPPBROWSER FEATURE]';
/**
 * Builds a command without plug-in arguments: the page the caller passes is picked out by `of` and
 * isn't part of the argument list.
 */
const press = <const M extends string>(method: M, pressed: string) =>
  direct(method, (_ok, _fail, _browser: BrowserReference) => [], {
    of: (browser: BrowserReference) => browser,
    answer: fixed({}),
    log: { done: `inappbrowser ${pressed} successfully`, failed: `${method} inappbrowser failed with error:` },
  });
const log = { done: 'link opened successfully', failed: 'link opening failed with message:' };
/**
 * { location: 'no', hidden: 'yes' } becomes 'location=no,hidden=yes', and absent options give an
 * empty text. Names and values aren't escaped, so a comma within one would read as a separator.
 */
const textOf = (options: BrowserOptions = {}) =>
  Object.entries(options)
    .map(([name, value]) => `${name}=${value}`)
    .join(',');

/** Opens pages inside of the app and tells what becomes of them. */
@Injectable({ providedIn: 'root' })
export class InAppBrowserService extends nativeFeature(
  'nativeBridge.InAppBrowser',
  prefix,
  {
    open: direct(
      'open',
      (_ok, _fail, url: string, target: InAppBrowserTarget, options?: BrowserOptions) => [url, target, textOf(options)],
      { answer: says<BrowserReference>('Link opened successfully'), log },
    ),
    /** In the phone's own browser. */
    openExternalLink: direct('open', (_ok, _fail, url: string) => [url, InAppBrowserTarget.SYSTEM, 'usewkwebview=yes'], {
      answer: fixed(true),
      log,
    }),
    show: press('show', 'shown'),
    hide: press('hide', 'hidden'),
    close: press('close', 'closed'),
  },
  { catches: true },
) {
  readonly #removals = new Subject<{ readonly browser: BrowserReference; readonly type: InAppBrowserEventType }>();

  /** Every event of that type, until the caller unsubscribes. */
  addEventListener(browser: BrowserReference, type: InAppBrowserEventType): Observable<BrowserEvent> {
    console.debug(`${prefix} inappbrowser adding event listener (${type})`);
    const events = this.ask<BrowserEvent>((observer) => {
      // Kept in a constant because adding and removing must hand over the same function.
      const listener: Listener = (event) => observer.next(event);
      browser.addEventListener(type, listener);
      return () => browser.removeEventListener(type, listener);
    });
    // Pages are compared by identity, so a copy of the page object would end nothing. On a match
    // `takeUntil` completes the stream and unsubscribes from `events`.
    return events.pipe(takeUntil(this.#removals.pipe(filter((removal) => removal.browser === browser && removal.type === type))));
  }

  /** Completes every stream of `addEventListener` for this page and type. */
  removeEventListener(browser: BrowserReference, type: InAppBrowserEventType): Observable<BrowserEvent> {
    console.debug(`${prefix} inappbrowser removing event listener (${type})`);
    return this.ask((observer) => {
      // Announced before the answer, so matching streams have already completed when the caller
      // hears of the removal.
      this.#removals.next({ browser, type });
      observer.next({ type });
      observer.complete();
    });
  }
}
