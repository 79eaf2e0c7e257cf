/*
 * Stands in for the native in-app browser with a real window of the desktop browser. `open` first
 * consults the configured answers, then opens the window and returns a reference whose methods all
 * work on that window. Each added listener gets a timer of its own, and the reference's map holds
 * the function that stops it.
 */
import { type BrowserEvent, type BrowserReference, InAppBrowserEventType, InAppBrowserService } from '@native/apps/in-app-browser';
import { mockBy, outcomeOf } from './mock';

type Answers = {
  readonly open?: unknown;
  readonly show?: unknown;
  readonly hide?: unknown;
  readonly close?: unknown;
  /** An event with which every page fails. */
  readonly loaderror?: unknown;
};
type Listener = (event: BrowserEvent) => void;

const prefix = '[INAPPBROWSER MOCK]';
const { LOADSTART, LOADERROR, EXIT } = InAppBrowserEventType;
/** How often the page's address is looked at, in milliseconds. */
const INTERVAL = 100;

/** The address, as long as the page is one of this origin. */
function addressOf(page: Window): string | undefined {
  try {
    const { href } = page.location;
    return href === 'about:blank' ? undefined : href;
  } catch {
    // Reading the location of another origin throws.
    return undefined;
  }
}

/** Opens a browser window and polls it for "loadstart" and "exit". */
export const inAppBrowser = mockBy(InAppBrowserService, 'InappbrowserService', (entry: () => Answers | undefined, window) => {
  // Turns a configured failure into an exception. The entry is read at each call, so an answer
  // changed while the app runs counts from the next call on. With `{ close: { resultHasError: true
  // } }`, `close` throws "Generic error" before it reaches the window, which stays open.
  const refuse = (operation: keyof Answers) => {
    const { resultHasError, data } = outcomeOf(entry()?.[operation]);
    if (resultHasError) throw new Error(String(data || 'Generic error'));
  };

  return {
    open(url: string): BrowserReference {
      console.debug(`${prefix} open`);
      refuse('open');
      const page = window.open(url, '_blank');
      if (!page) throw new Error('The browser blocks new windows.');

      const watches = new Map<Listener, () => void>();
      const press = (operation: 'show' | 'hide' | 'close', pressed: string) => () => {
        console.debug(`${prefix} inappbrowser ${pressed} successfully`);
        refuse(operation);
        if (operation === 'close') page.close();
        else if (operation === 'show') page.focus();
      };
      return {
        show: press('show', 'shown'),
        hide: press('hide', 'hidden'),
        close: press('close', 'closed'),
        addEventListener(type, listener) {
          console.debug(`${prefix} inappbrowser adding event listener (${type})`);
          // Kept per listener, so one that is added late still hears of the current address, once.
          // After that only a different address is reported; reloading the same one goes
          // unnoticed.
          let seen: string | undefined;
          const look = () => {
            const address = addressOf(page);
            if (type === LOADSTART && !page.closed && address && address !== seen) listener({ type, url: (seen = address) });
            if (!page.closed) return;
            clearInterval(timer);
            if (type === EXIT) listener({ type });
          };
          const timer = setInterval(look, INTERVAL);
          watches.set(listener, () => clearInterval(timer));
          const error = entry()?.loaderror;
          // The timeout lets `addEventListener` return before the listener runs. Fields of the
          // configured error are spread last, so they win over `type` and `url`.
          if (type === LOADERROR && error) setTimeout(() => listener({ type, url, ...error }));
        },
        removeEventListener(type, listener) {
          console.debug(`${prefix} inappbrowser removing event listener (${type})`);
          watches.get(listener)?.();
          watches.delete(listener);
        },
      };
    },
  };
});
