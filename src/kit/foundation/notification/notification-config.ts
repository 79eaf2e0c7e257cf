import { InjectionToken, type TemplateRef } from '@angular/core';
import { type Observable } from 'rxjs';
import { type ZuiFadeTimes } from '../modal/modal-config';

export enum ZuiNotificationType {
  Success = 'success',
  Disclaimer = 'disclaimer',
  Info = 'info',
  Danger = 'danger',
}

/** How long a toast stays. */
export enum ZuiNotificationLevel {
  /** Until the customer closes it. */
  Important = 'important',
  Long = 'long',
  Normal = 'normal',
  Trivial = 'trivial',
}

export enum ZuiNotificationBehavior {
  NextToEachOther,
  OnTopEachOther,
}

export enum ZuiNotificationHorizontalPosition {
  Left,
  Center,
  Right,
}

export enum ZuiNotificationVerticalPosition {
  Top,
  Bottom,
}

/** What a screen has to say. */
export interface ZuiNotificationMessage {
  title?: string;
  description?: string;
  isHTML?: boolean;
  /** Shown when the customer opens the toast. */
  additionalInfo?: TemplateRef<unknown>;
  isClosable?: boolean;
  /** Never closes by itself, and shows all it has. */
  isAlwaysOpen?: boolean;
  level?: ZuiNotificationLevel;
  /** An icon's name, in place of that of the kind. */
  logo?: string;
  /** "no-overlay" leaves out the dark layer behind a danger toast. */
  customNotificationClass?: string;
}

export interface ZuiNotificationOptions {
  position?: { horizontal: ZuiNotificationHorizontalPosition; vertical: ZuiNotificationVerticalPosition };
  overlaySettings?: { minWidth?: string; bottomMargin?: string };
  /** Read from the configuration only, as is `limit`. */
  behavior?: ZuiNotificationBehavior;
  swipeToClose?: boolean;
  panToClose?: boolean;
  animations?: ZuiFadeTimes;
  /** At most so many toasts; the oldest go. 0 is no limit. */
  limit?: number;
}

/** A toast on the screen. */
export interface ZuiNotificationData extends Pick<
  ZuiNotificationMessage,
  'title' | 'description' | 'isHTML' | 'additionalInfo' | 'customNotificationClass'
> {
  readonly id: number;
  readonly type: ZuiNotificationType;
  readonly isClosable: boolean;
  readonly isAlwaysOpen: boolean;
  /** Milliseconds; without them it never closes by itself. */
  readonly fadeDuration?: number;
  readonly logo: string;
  readonly swipeToClose: boolean;
  readonly panToClose: boolean;
  readonly animations: ZuiFadeTimes;
}

export interface ZuiNotificationContainerData {
  readonly service: {
    readonly notifications$: Observable<readonly ZuiNotificationData[]>;
    remove(notification: ZuiNotificationData): void;
  };
  readonly behavior: ZuiNotificationBehavior;
}

export const notificationDefaults = {
  position: { horizontal: ZuiNotificationHorizontalPosition.Center, vertical: ZuiNotificationVerticalPosition.Top },
  overlaySettings: { minWidth: '100%', bottomMargin: '0px' },
  behavior: ZuiNotificationBehavior.NextToEachOther,
  swipeToClose: false,
  panToClose: false,
  animations: { fadeIn: 0, fadeOut: 0 },
  limit: 0,
} satisfies ZuiNotificationOptions;

export const ZUI_NOTIFICATION_CONFIG = new InjectionToken<ZuiNotificationOptions | undefined>('notification-config');
