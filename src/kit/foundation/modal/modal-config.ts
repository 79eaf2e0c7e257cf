/*
 * Holds the options of a modal, their defaults and the token for app-wide settings.
 * `ZuiModalService` merges the three levels into `ZuiModalSettings`, which the dialog then reads.
 */
import { InjectionToken, type TemplateRef } from '@angular/core';

export enum ZuiModalCloseIconPosition {
  Left = 'Left',
  Right = 'Right',
  Hidden = 'Hidden',
}

/** The share of the screen's width: "100" is 10 %. */
export enum ZuiModalSize {
  size100 = '100',
  size200 = '200',
  size300 = '300',
  size400 = '400',
  size500 = '500',
  size600 = '600',
  size700 = '700',
  size800 = '800',
  size900 = '900',
  sizeFullView = 'full',
  sizeDefault = 'default',
}

/** Milliseconds. */
export interface ZuiFadeTimes {
  fadeIn: number;
  fadeOut: number;
}

export interface ZuiModalConfig {
  template?: TemplateRef<unknown>;
  title?: string;
  /** Stands in place of `title`. */
  titleTemplateRef?: TemplateRef<unknown>;
  /** Between the title and the close icon. */
  actionsTemplateRef?: TemplateRef<unknown>;
  footerTemplateRef?: TemplateRef<unknown>;
  iconClosePosition?: ZuiModalCloseIconPosition;
  size?: ZuiModalSize;
  closeOnBackdropClicked?: boolean;
  hasScrollModalContent?: boolean;
  animations?: ZuiFadeTimes;
  showHeader?: boolean;
  /** `ZUI_OVERLAY_TOP` puts the modal above all else but toasts. */
  customOverlayClass?: string;
  customModalClass?: string;
}

/**
 * `satisfies` checks the values but keeps the exact set of keys, from which `ZuiModalSettings`
 * takes what is required. An option added here becomes required there too.
 */
export const modalDefaults = {
  iconClosePosition: ZuiModalCloseIconPosition.Left,
  size: ZuiModalSize.sizeFullView,
  closeOnBackdropClicked: false,
  hasScrollModalContent: false,
  animations: { fadeIn: 250, fadeOut: 250 },
  showHeader: true,
} satisfies ZuiModalConfig;

/**
 * Options with a default can be read without a check; the others, such as `title`, stay optional.
 */
export type ZuiModalSettings = ZuiModalConfig & Required<Pick<ZuiModalConfig, keyof typeof modalDefaults>>;

/**
 * May hold undefined, since `forRoot` can be called without a configuration.
 */
export const ZUI_MODAL_CONFIG = new InjectionToken<ZuiModalConfig | undefined>('modal-config');
