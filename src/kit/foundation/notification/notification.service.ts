/*
 * Shows toasts and keeps the list of them. The public calls, one for each type, end in one private
 * step, which builds the toast's data from message, call options and config, opens the container
 * overlay if none stands, and emits a new list. The container component gets that list as a
 * stream, along with a callback that takes a toast out of it. All toasts share one container and
 * one list. When the overlay closes, for whatever reason, both are reset, so the next toast opens
 * a new container; taking out the last toast leaves the container open.
 */
import { createGlobalPositionStrategy } from '@angular/cdk/overlay';
import { inject, Injectable, Injector } from '@angular/core';
import { BehaviorSubject } from 'rxjs';
import { type ZuiOverlay, ZuiOverlayService } from '../overlay/overlay';
import {
  notificationDefaults,
  ZUI_NOTIFICATION_CONFIG,
  type ZuiNotificationContainerData,
  type ZuiNotificationData,
  ZuiNotificationHorizontalPosition,
  ZuiNotificationLevel,
  type ZuiNotificationMessage,
  type ZuiNotificationOptions,
  ZuiNotificationType,
  ZuiNotificationVerticalPosition,
} from './notification-config';
import { ZuiNotificationContainerComponent } from './notification-container';

/**
 * Important must stay listed although it has no time: the lookup asks whether the level is a key
 * here, and a missing one would get Trivial's 4 seconds.
 */
const fadeDurations: Partial<Record<string, number>> = {
  [ZuiNotificationLevel.Important]: undefined,
  [ZuiNotificationLevel.Long]: 10_000,
  [ZuiNotificationLevel.Normal]: 7_000,
  [ZuiNotificationLevel.Trivial]: 4_000,
};

const logos: Record<ZuiNotificationType, string> = {
  [ZuiNotificationType.Info]: 'infoCircle',
  [ZuiNotificationType.Success]: 'checkCircle',
  [ZuiNotificationType.Disclaimer]: 'exclamationTriangle',
  [ZuiNotificationType.Danger]: 'bell',
};

/** The place on the screen where all toasts stand. */
export class ZuiNotificationContainerRef {
  constructor(readonly overlay: ZuiOverlay) {}

  /** Removes it with all its toasts. */
  close(): void {
    // This also empties the service's list, through the subscription made when the container was
    // opened.
    this.overlay.close();
  }

  isVisible(): boolean {
    return this.overlay.isVisible();
  }

  getPosition(): DOMRect {
    return this.overlay.overlayRef.overlayElement.getBoundingClientRect();
  }
}

/** Toasts. Texts come translated from the caller. */
@Injectable({ providedIn: 'root' })
export class ZuiNotificationService {
  readonly #overlays = inject(ZuiOverlayService);
  readonly #injector = inject(Injector);
  /**
   * Merged once, when the service is created. The helper is a const below the class, which works
   * because the field is filled only at injection, after the module has run.
   */
  protected readonly config: Required<ZuiNotificationOptions> = withDefaults(inject(ZUI_NOTIFICATION_CONFIG, { optional: true }));

  readonly #notifications = new BehaviorSubject<readonly ZuiNotificationData[]>([]);
  /** The toasts on the screen, the newest last. */
  readonly notifications$ = this.#notifications.asObservable();
  /** Those of them that the customer sees. */
  protected readonly shown$ = this.notifications$;
  #container?: ZuiNotificationContainerRef;
  /**
   * Only counts up, so an id is not used twice, and removal can go by id alone.
   */
  #nextId = 0;

  info(message: ZuiNotificationMessage, options?: ZuiNotificationOptions): ZuiNotificationContainerRef {
    return this.#show(ZuiNotificationType.Info, message, options);
  }

  success(message: ZuiNotificationMessage, options?: ZuiNotificationOptions): ZuiNotificationContainerRef {
    return this.#show(ZuiNotificationType.Success, message, options);
  }

  disclaimer(message: ZuiNotificationMessage, options?: ZuiNotificationOptions): ZuiNotificationContainerRef {
    return this.#show(ZuiNotificationType.Disclaimer, message, options);
  }

  danger(message: ZuiNotificationMessage, options?: ZuiNotificationOptions): ZuiNotificationContainerRef {
    return this.#show(ZuiNotificationType.Danger, message, options);
  }

  hideAllNotifications(): void {
    // Does nothing when no container is open. The list empties itself as the overlay closes.
    this.#container?.close();
  }

  /** Those that would soon close by themselves. */
  hidePassing(): void {
    // Removing puts a new array in place and leaves the one being walked untouched, so no toast is
    // skipped. Toasts without a fade time stay.
    for (const notification of this.#notifications.value) if (notification.fadeDuration) this.remove(notification);
  }

  remove({ id }: ZuiNotificationData): void {
    this.#notifications.next(this.#notifications.value.filter((other) => other.id !== id));
  }

  protected closesByItself({ isAlwaysOpen }: ZuiNotificationMessage): boolean {
    return !isAlwaysOpen;
  }

  protected kept(notifications: readonly ZuiNotificationData[]): readonly ZuiNotificationData[] {
    // Counts from the end, so the oldest go first: with a limit of 2, A, B, C becomes B, C.
    return notifications.slice(-this.config.limit);
  }

  #show(type: ZuiNotificationType, message: ZuiNotificationMessage, options: ZuiNotificationOptions = {}): ZuiNotificationContainerRef {
    const { level = ZuiNotificationLevel.Trivial, title, description, isHTML, additionalInfo, customNotificationClass } = message;
    // Call options win over the config, for this toast only. The time comes from the level: Normal
    // gives 7000, an unknown level such as "loud" 4000 as Trivial does, Important none. A message
    // that is always open has none whatever its level.
    const notification: ZuiNotificationData = {
      id: this.#nextId++,
      type,
      ...{ title, description, isHTML, additionalInfo, customNotificationClass },
      isClosable: typeof message.isClosable === 'boolean' ? message.isClosable : true,
      isAlwaysOpen: message.isAlwaysOpen ?? false,
      fadeDuration: this.closesByItself(message) ? fadeDurations[level in fadeDurations ? level : ZuiNotificationLevel.Trivial] : undefined,
      logo: message.logo || logos[type],
      swipeToClose: options.swipeToClose ?? this.config.swipeToClose,
      panToClose: options.panToClose ?? this.config.panToClose,
      animations: options.animations ?? this.config.animations,
    };
    // Position and overlay settings in the options count only for the toast that opens the
    // container; later ones join it where it stands.
    const container = (this.#container ??= this.#openContainer(options));
    const others = this.#notifications.value;
    // The container stays between toasts, and the language may have changed since.
    if (!others.length) this.#overlays.turnToLanguage(container.overlay);
    // Emitted after the container exists. The newest goes to the end, and the limit then cuts from
    // the front.
    this.#notifications.next(this.kept([...others, notification]));
    return container;
  }

  #openContainer(options: ZuiNotificationOptions): ZuiNotificationContainerRef {
    const { position, overlaySettings, behavior } = this.config;
    const place = options.position ?? position;
    const overlay = this.#overlays.create({
      level: 'toast',
      minWidth: options.overlaySettings?.minWidth ?? overlaySettings.minWidth,
      positionStrategy: this.#position(place, options.overlaySettings?.bottomMargin ?? overlaySettings.bottomMargin ?? '0px'),
    });
    const { classList } = overlay.overlayRef.hostElement;
    classList.add('zui-notifications__overlay-wrapper');
    classList.toggle('zui-notifications__overlay-wrapper--top', place.vertical === ZuiNotificationVerticalPosition.Top);
    // Without this reset the next toast would be handed the closed container and never be seen.
    overlay.closed$.subscribe(() => {
      this.#container = undefined;
      this.#notifications.next([]);
    });
    // The component gets just the stream and a way to remove, not the service itself. The arrow
    // function keeps `this` bound to the service.
    overlay.attach(ZuiNotificationContainerComponent).setInput('data', {
      service: { notifications$: this.shown$, remove: (notification) => this.remove(notification) },
      behavior,
    } satisfies ZuiNotificationContainerData);
    return new ZuiNotificationContainerRef(overlay);
  }

  #position({ horizontal, vertical }: NonNullable<ZuiNotificationOptions['position']>, bottomMargin: string) {
    // Whatever is neither Center nor Left goes to the right, and whatever is not Top to the
    // bottom. The bottom margin has no effect on toasts at the top.
    const strategy = createGlobalPositionStrategy(this.#injector);
    if (horizontal === ZuiNotificationHorizontalPosition.Center) strategy.centerHorizontally();
    else if (horizontal === ZuiNotificationHorizontalPosition.Left) strategy.left('0px');
    else strategy.right('0px');
    return vertical === ZuiNotificationVerticalPosition.Top ? strategy.top('0px') : strategy.bottom(bottomMargin);
  }
}

/**
 * The overlay settings are merged on their own, because a plain spread replaces the nested object
 * whole: a config with only minWidth would lose the default bottomMargin. Spreading null or
 * undefined adds nothing.
 */
const withDefaults = (config?: ZuiNotificationOptions | null) => ({
  ...notificationDefaults,
  ...config,
  overlaySettings: { ...notificationDefaults.overlaySettings, ...config?.overlaySettings },
});
