/*
 * Holds the selected theme in a `BehaviorSubject` and mirrors it as a class on the document's root
 * element. The constructor applies the configured default through `setTheme`, so the default has
 * to be both listed and selectable. A change is looked up first, then emitted, then applied, so a
 * refused name alters nothing.
 */
import { DOCUMENT, inject, Injectable, InjectionToken } from '@angular/core';
import { BehaviorSubject } from 'rxjs';

export interface ZuiTheme {
  readonly description: string;
  /** Names the theme and is the class on the document. */
  readonly value: string;
  readonly selectable: boolean;
}

export interface ZuiThemeConfig {
  readonly defaultTheme: string;
  readonly themes: readonly ZuiTheme[];
}

export const ZUI_DEFAULT_THEMES: ZuiThemeConfig = {
  defaultTheme: 'default',
  themes: [{ description: 'default', value: 'default', selectable: true }],
};

/**
 * Has no default value: injecting the service without a provider for this token throws.
 */
export const ZUI_THEMING_CONFIG = new InjectionToken<ZuiThemeConfig>('theming-config');

/** Marks the document with the class of the selected theme, so that a style sheet can set other tokens for it. */
@Injectable({ providedIn: 'root' })
export class ZuiThemeService {
  readonly #config = inject(ZUI_THEMING_CONFIG);
  readonly #root = inject(DOCUMENT).documentElement;
  readonly #available = new BehaviorSubject(this.#config.themes);
  /**
   * Has to stand below `#config`, which `getDefaultTheme` reads while the fields are initialized.
   * An unlisted default throws here, before the constructor's body runs.
   */
  readonly #selected = new BehaviorSubject(this.getDefaultTheme());

  readonly availableThemes$ = this.#available.asObservable();
  readonly selectedTheme$ = this.#selected.asObservable();

  constructor() {
    this.setTheme(this.#config.defaultTheme);
  }

  getDefaultTheme(): ZuiTheme {
    const { defaultTheme, themes } = this.#config;
    const theme = themes.find(({ value }) => value === defaultTheme);
    if (!theme) throw new Error(`Provided default theme "${defaultTheme}" is not available in project`);
    return theme;
  }

  setTheme(value: string): void {
    const theme = this.#available.value.find((other) => other.selectable && other.value === value);
    if (!theme) throw new Error(`Selected theme "${value}" is not available in project`);
    // Read before `next`, which would otherwise make the new theme its own predecessor and leave
    // the old class on the document.
    const previous = this.#selected.value;
    this.#selected.next(theme);
    this.applyTheme(value, previous);
  }

  applyTheme(value: string, previous: ZuiTheme): void {
    // Removing comes first because both can be the same theme, as at the start with `default`; the
    // other order would leave no class.
    this.#root.classList.remove(previous.value);
    this.#root.classList.add(value);
  }
}
