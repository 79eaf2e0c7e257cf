import { Injectable } from '@angular/core';
import { given, record, type Result } from '@native/engine/answers';
import { direct, nativeFeature, only } from '@native/engine/feature';
import { fromEvent, map, type Observable, share } from 'rxjs';

type KeyboardEventName = 'keyboardWillShow' | 'keyboardWillHide' | 'keyboardDidShow' | 'keyboardDidHide';

/** The keyboard on the screen. It reports success without waiting for the phone. */
@Injectable({ providedIn: 'root' })
export class KeyboardService extends nativeFeature(
  'window.Keyboard',
  '[KEYBOARD FEATURE]',
  {
    setKeyboardStyle: direct('setKeyboardStyle', only<string>, { answer: given<string> }),
    hideFormAccessoryBar: direct('hideFormAccessoryBar', only<boolean>, { answer: given<boolean> }),
  },
  { onlyOnPhones: true },
) {
  readonly #willShow = this.#events('keyboardWillShow');
  readonly #willHide = this.#events('keyboardWillHide');
  readonly #didShow = this.#events('keyboardDidShow');
  readonly #didHide = this.#events('keyboardDidHide');

  onKeyboardWillShow = () => this.#willShow;
  onKeyboardWillHide = () => this.#willHide;
  onKeyboardDidShow = () => this.#didShow;
  onKeyboardDidHide = () => this.#didHide;

  hide() {
    return this.#deferred('hide');
  }

  show() {
    return this.#deferred('show');
  }

  /** Answers at once, and calls the plug-in outside of the current event. */
  #deferred(method: 'hide' | 'show') {
    return this.ask<Result>((observer) => {
      const plugin = this.plugin as Partial<Record<typeof method, () => void>>;
      // Chrome has a `Keyboard` of its own, without these methods.
      if (!plugin[method]) return this.throwFeatureNotSupported(observer);
      setTimeout(() => plugin[method]?.(), 1);
      observer.next(record({}, method));
      observer.complete();
    });
  }

  /** All subscribers share one listener. */
  #events(name: KeyboardEventName): Observable<void> {
    return fromEvent(this.window, name).pipe(
      map(() => undefined),
      share(),
    );
  }
}
