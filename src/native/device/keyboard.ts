import { Injectable } from '@angular/core';
import { fixed, given } from '@native/engine/answers';
import { direct, nativeFeature, only } from '@native/engine/feature';
import { fromEvent, map, type Observable, share } from 'rxjs';

type KeyboardEventName = 'keyboardWillShow' | 'keyboardWillHide' | 'keyboardDidShow' | 'keyboardDidHide';

/** The keyboard on the screen. It reports success without waiting for the phone. */
@Injectable({ providedIn: 'root' })
export class KeyboardService extends nativeFeature(
  'window.Keyboard',
  '[KEYBOARD FEATURE]',
  {
    hide: direct('hide', undefined, { answer: fixed({}) }),
    show: direct('show', undefined, { answer: fixed({}) }),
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

  /** One listener for all who follow. */
  #events(name: KeyboardEventName): Observable<void> {
    return fromEvent(this.window, name).pipe(
      map(() => undefined),
      share(),
    );
  }
}
