import {
  createFlexibleConnectedPositionStrategy,
  createGlobalPositionStrategy,
  createOverlayRef,
  createRepositionScrollStrategy,
  type OverlayConfig,
  type OverlayRef,
} from '@angular/cdk/overlay';
import { ComponentPortal, type ComponentType } from '@angular/cdk/portal';
import { type ComponentRef, DOCUMENT, inject, Injectable, Injector, type StaticProvider } from '@angular/core';
import { NavigationEnd, Router } from '@angular/router';
import { CodeLanguageService } from '@framework/i18n/language';
import { type Observable } from 'rxjs';

/** What lies above what. Within a level the one opened last. */
const levels = ['dialog', 'loader', 'top', 'toast'] as const;
export type ZuiOverlayLevel = (typeof levels)[number];

/** A dialog with this `customOverlayClass` lies above all else but toasts, which may have to tell why it stays. */
export const ZUI_OVERLAY_TOP = 'zui-overlay--top';

export interface ZuiOverlayOptions extends Pick<
  OverlayConfig,
  'width' | 'height' | 'minWidth' | 'maxHeight' | 'hasBackdrop' | 'backdropClass' | 'positionStrategy'
> {
  readonly panelClass?: string | readonly (string | undefined)[];
  /** Stands at this element: below it or, without room, above it. Otherwise it stands on the whole page. */
  readonly anchor?: Element;
  /** A dialog takes the focus and keeps it; nothing under it can be reached until it closes. */
  readonly isDialog?: boolean;
  /** Names the dialog to a screen reader. Otherwise its content has an element with the overlay's `titleId`. */
  readonly label?: string | null;
  readonly closeOnNavigation?: boolean;
  readonly level?: ZuiOverlayLevel;
}

/** One thing that lies above the page, from its opening to its closing. */
export class ZuiOverlay {
  /**
   * How the customer closes it: by Escape, the phone's back key or a tap on the backdrop.
   * Without it only the program closes it.
   */
  dismiss?: () => void;

  /** The id to put on the element that names the dialog to a screen reader. */
  readonly titleId: string;

  /** Delivers once, when it is gone. */
  readonly closed$: Observable<void>;

  /** Higher ones lie above lower ones. */
  readonly rank: number;

  constructor(
    readonly overlayRef: OverlayRef,
    readonly options: ZuiOverlayOptions,
  ) {
    this.titleId = `${overlayRef.overlayElement.id}-title`;
    this.closed$ = overlayRef.detachments();
    this.rank = levels.indexOf(options.level ?? 'dialog');
  }

  attach<T>(component: ComponentType<T>, providers: StaticProvider[] = [], parent?: Injector): ComponentRef<T> {
    const injector = Injector.create({ providers: [{ provide: ZuiOverlay, useValue: this }, ...providers], parent });
    return this.overlayRef.attach(new ComponentPortal(component, null, injector));
  }

  /** Removes it at once. */
  close(): void {
    this.overlayRef.dispose();
  }

  isVisible(): boolean {
    return !!this.overlayRef.overlayElement;
  }
}

/** Everything that lies above the page opens here: sheets, dialogs, pickers, lists, toasts and banners. */
@Injectable({ providedIn: 'root' })
export class ZuiOverlayService {
  readonly #injector = inject(Injector);
  readonly #document = inject(DOCUMENT);
  readonly #language = inject(CodeLanguageService);
  /** Open overlays, the topmost last. */
  #open: readonly ZuiOverlay[] = [];

  constructor() {
    inject(Router).events.subscribe((event) => {
      if (event instanceof NavigationEnd) this.#closeWhere((overlay) => !!overlay.options.closeOnNavigation);
    });
    this.#document.addEventListener('keydown', (event) => {
      if (event.key === 'Escape' && !event.defaultPrevented && this.closeTopmost()) event.preventDefault();
    });
  }

  /** An empty overlay in the reading direction of this moment. `attach` shows a component in it. */
  create(options: ZuiOverlayOptions = {}): ZuiOverlay {
    const panelClass = ['zui-overlay', ...[options.panelClass].flat()].flatMap((name) => name?.split(' ') ?? []);
    const level = panelClass.includes(ZUI_OVERLAY_TOP) ? 'top' : (options.level ?? 'dialog');
    const overlayRef = createOverlayRef(this.#injector, {
      ...options,
      panelClass,
      direction: this.#direction,
      positionStrategy: options.positionStrategy ?? this.#position(options.anchor),
      scrollStrategy: options.anchor && createRepositionScrollStrategy(this.#injector),
      // The browser's own top layer knows no order but that of opening.
      usePopover: false,
    });
    const overlay = new ZuiOverlay(overlayRef, { ...options, level });
    overlayRef.attachments().subscribe(() => this.#opened(overlay));
    overlayRef.backdropClick().subscribe(() => overlay.dismiss?.());
    return overlay;
  }

  /** For one that stays open between its contents, as that of the toasts does. */
  turnToLanguage({ overlayRef }: ZuiOverlay): void {
    overlayRef.setDirection(this.#direction);
    overlayRef.updatePosition();
  }

  /**
   * Closes the topmost overlay that the customer may close. True when there was one, or when a dialog that
   * wants an answer lies on top: nothing below it may react then.
   */
  closeTopmost(): boolean {
    const topmost = this.#open.findLast((overlay) => overlay.dismiss ?? overlay.options.isDialog);
    topmost?.dismiss?.();
    return !!topmost;
  }

  closeAll(): void {
    this.#closeWhere(() => true);
  }

  get #direction() {
    return this.#language.currentLanguage.isRtl ? 'rtl' : 'ltr';
  }

  #closeWhere(predicate: (overlay: ZuiOverlay) => boolean): void {
    this.#open.filter(predicate).forEach((overlay) => overlay.close());
  }

  #position(anchor?: Element) {
    if (!anchor) return createGlobalPositionStrategy(this.#injector);
    return createFlexibleConnectedPositionStrategy(this.#injector, anchor)
      .withPush(false)
      .withPositions([
        { originX: 'start', originY: 'bottom', overlayX: 'start', overlayY: 'top' },
        { originX: 'start', originY: 'top', overlayX: 'start', overlayY: 'bottom' },
      ]);
  }

  #opened(overlay: ZuiOverlay): void {
    const { overlayRef, options } = overlay;
    this.#open = [...this.#open, overlay].sort((a, b) => a.rank - b.rank);
    for (const element of [overlayRef.hostElement, overlayRef.backdropElement]) {
      element?.style.setProperty('z-index', `${overlay.rank}`);
    }

    const before = this.#document.activeElement;
    if (options.isDialog) {
      const panel = overlayRef.overlayElement;
      const [name, words] = options.label ? ['aria-label', options.label] : ['aria-labelledby', overlay.titleId];
      const attributes = { role: 'dialog', 'aria-modal': 'true', [name]: words, tabindex: '-1' };
      Object.entries(attributes).forEach(([name, value]) => panel.setAttribute(name, value));
      // The dialog itself, not its first field: that would bring up the keyboard.
      panel.focus({ preventScroll: true });
    }
    this.#shieldWhatLiesBelow();

    overlay.closed$.subscribe(() => {
      this.#open = this.#open.filter((other) => other !== overlay);
      this.#shieldWhatLiesBelow();
      const { activeElement, body } = this.#document;
      const focusIsLost = !activeElement || activeElement === body;
      if (focusIsLost && before instanceof HTMLElement) before.focus({ preventScroll: true });
    });
  }

  /** Neither Tab nor a screen reader reaches what lies under the topmost dialog. */
  #shieldWhatLiesBelow(): void {
    const dialog = this.#open.findLastIndex(({ options }) => options.isDialog);
    this.#open.forEach(({ overlayRef }, i) => overlayRef.hostElement.toggleAttribute('inert', i < dialog));
    for (const element of this.#document.body.children) {
      // Toasts are read out through the CDK's announcer, also while a dialog is open.
      if (!element.matches('.cdk-overlay-container, .cdk-live-announcer-element, script, style'))
        element.toggleAttribute('inert', dialog >= 0);
    }
  }
}
