/*
 * Maps icon names to addresses, downloads the SVG text on demand and hands out clones of the
 * parsed drawing. The map sits in a subject and is replaced as a whole at each registration, so
 * open subscriptions look their icon up again. A drawing is cached in its map entry, while running
 * downloads are shared by address. The constructor registers the kit's icons, then the app's,
 * keeps that state for a later reset and finally starts the preloading.
 */
import { HttpClient } from '@angular/common/http';
import { inject, Injectable, InjectionToken, SecurityContext } from '@angular/core';
import { DomSanitizer, type SafeResourceUrl } from '@angular/platform-browser';
import { BehaviorSubject, catchError, defer, EMPTY, finalize, map, type Observable, of, share, switchMap, throwError } from 'rxjs';
import { ZuiIconName, ZuiIllustrationName } from './icon-names';

export interface ZuiIconRecord {
  readonly name: string;
  readonly url: string;
}

export interface ZuiIconPreloadConfig {
  /**
   * Takes precedence over `preloadIcons`: if set, the list is not consulted.
   */
  readonly preloadAll?: boolean;
  readonly preloadIcons?: readonly string[];
}

/** Icons of the app; one that bears the name of a kit icon replaces it. */
export const ZUI_DEFAULT_ICONS = new InjectionToken<readonly ZuiIconRecord[]>('default-icons');
export const ZUI_ICON_PRELOAD_CONFIG = new InjectionToken<ZuiIconPreloadConfig>('preload-config');

/**
 * An entry is shared by the maps that contain it, so a drawing cached through one map is found
 * through the others.
 */
interface IconEntry {
  readonly url: SafeResourceUrl;
  svgElementCached?: SVGElement;
}

/** Knows the file of every icon, loads it when it is first shown and hands out copies of the drawing. */
@Injectable({ providedIn: 'root' })
export class ZuiIconRegistry {
  readonly #http = inject(HttpClient);
  readonly #sanitizer = inject(DomSanitizer);
  readonly #defaultIcons = inject(ZUI_DEFAULT_ICONS, { optional: true });

  readonly #svgIconConfigs = new BehaviorSubject<ReadonlyMap<string, IconEntry>>(new Map());
  readonly #initialSvgIconConfigs: ReadonlyMap<string, IconEntry>;
  readonly #inProgressUrlFetches = new Map<string, Observable<string>>();

  constructor() {
    const files = Object.entries({ ...ZuiIconName, ...ZuiIllustrationName });
    this.registerIcons(files.map(([name, file]) => ({ name, url: `assets/obr-icons/${file}.svg` })));
    // Must follow the kit's icons, because the later entry wins under the same name.
    this.registerIcons(this.#defaultIcons ?? []);
    // Keeping the reference is enough, since registration builds a new map and leaves this one
    // unchanged.
    this.#initialSvgIconConfigs = this.#svgIconConfigs.value;

    const preload = inject(ZUI_ICON_PRELOAD_CONFIG, { optional: true });
    if (preload) this.#preload(preload);
  }

  registerIcons(icons: readonly ZuiIconRecord[]): void {
    // The bypass accepts the address without any check, so callers must not pass on addresses from
    // user input.
    this.#add(icons.map(({ name, url }) => [name, this.#sanitizer.bypassSecurityTrustResourceUrl(url)]));
  }

  /**
   * Expects a value that the sanitizer has marked as a resource URL. A plain string is accepted
   * here but fails when the icon is loaded.
   */
  addSvgIcon(name: string, url: SafeResourceUrl): void {
    this.#add([[name, url]]);
  }

  /** A copy of the drawing, and another one whenever icons are registered. */
  getSvgIcon(name: string): Observable<SVGElement> {
    // The stream stays open after a drawing, so subscribers have to unsubscribe. An error ends it:
    // an icon registered under the missing name later reaches new subscribers only.
    return this.#svgIconConfigs.pipe(
      switchMap((entries) => {
        const entry = entries.get(name);
        if (!entry) return throwError(() => new Error(`Unable to find icon with the name "${name}"`));
        if (entry.svgElementCached) return of(entry.svgElementCached);
        // Subscribers that shared a download each get its text; `??=` lets the first parse it and
        // the rest reuse the result. If parsing throws, nothing is cached and the next use loads
        // again.
        return this.#fetch(entry.url).pipe(map((text) => (entry.svgElementCached ??= toSvg(text))));
      }),
      map((svg) => svg.cloneNode(true) as SVGElement),
    );
  }

  /** Forgets what was registered since the start. */
  restoreInitialConfigIcons(): void {
    this.#svgIconConfigs.next(new Map(this.#initialSvgIconConfigs));
  }

  #add(icons: readonly (readonly [name: string, url: SafeResourceUrl])[]): void {
    // Re-registering a name creates an entry without a drawing, so the old picture is not shown
    // for the new address.
    this.#svgIconConfigs.next(new Map([...this.#svgIconConfigs.value, ...icons.map(([name, url]) => [name, { url }] as const)]));
  }

  /** Everybody who asks for a file while it loads shares one download. */
  #fetch(safeUrl: SafeResourceUrl): Observable<string> {
    // Deferred so that the lookup happens on subscription, and an error from `#address` reaches
    // the subscriber as an error of the stream.
    return defer(() => {
      const url = this.#address(safeUrl);
      let fetch = this.#inProgressUrlFetches.get(url);
      if (!fetch) {
        // `finalize` stands before `share` to run once for the shared request: when it completes,
        // fails or loses its last subscriber. A failed download is thus not kept for the next
        // caller.
        fetch = this.#http.get(url, { responseType: 'text' }).pipe(
          finalize(() => this.#inProgressUrlFetches.delete(url)),
          share(),
        );
        this.#inProgressUrlFetches.set(url, fetch);
      }
      return fetch;
    });
  }

  #address(safeUrl: SafeResourceUrl | null): string {
    if (safeUrl === null) throw new Error('Cannot fetch icon from URL "null".');
    let url: string | null = null;
    try {
      url = this.#sanitizer.sanitize(SecurityContext.RESOURCE_URL, safeUrl);
    } catch {
      // The sanitizer throws on a plain text; the error below says more.
    }
    if (!url) throw new Error(`The address "${String(safeUrl)}" of an icon was not trusted as a resource URL.`);
    return url;
  }

  #preload({ preloadAll, preloadIcons = [] }: ZuiIconPreloadConfig): void {
    // Covers the app's icons and `ZuiIconName`. Illustrations are left out even with `preloadAll`,
    // unless the app registers one under its name.
    const names = new Set([...(this.#defaultIcons ?? []).map(({ name }) => name), ...Object.keys(ZuiIconName)]);
    for (const name of names) {
      if (!preloadAll && !preloadIcons.includes(name)) continue;
      // The constructor has registered all these names before it calls this method, so the entry
      // exists.
      const entry = this.#svgIconConfigs.value.get(name)!;
      this.#http
        .get(this.#address(entry.url), { responseType: 'text' })
        // An icon that fails here loads when it is first shown.
        .pipe(
          map((text) => (entry.svgElementCached = toSvg(text))),
          catchError(() => EMPTY),
        )
        .subscribe();
    }
  }
}

function toSvg(text: string): SVGElement {
  // The HTML parser also accepts an `<svg>` without a namespace declaration, which an XML parser
  // would not turn into an SVG element. Only the first one in the text is used.
  const svg = new DOMParser().parseFromString(text, 'text/html').querySelector('svg');
  if (!svg) throw new Error('<svg> tag not found');
  // These replace the file's own values, so the drawing fills its host whatever size it was saved
  // with, and screen readers skip it.
  const attributes = {
    fit: '',
    height: '100%',
    width: '100%',
    preserveAspectRatio: 'xMidYMid meet',
    focusable: 'false',
    'aria-hidden': 'true',
  };
  for (const [name, value] of Object.entries(attributes)) svg.setAttribute(name, value);
  return svg;
}
