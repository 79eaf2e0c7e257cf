import { type TemplateRef } from '@angular/core';

export enum ZuiHubDirection {
  topToBottom = 'topToBottom',
  bottomToTop = 'bottomToTop',
}

/** Per cent of the page's height as a number or numeric text, pixels as "200px", or "auto" for the content's own height. */
export type ZuiHubLength = number | string;

export interface ZuiHubConfig {
  /** Names the hub to a screen reader. Without it the header does, or else the whole content. */
  label?: string | null;
  /** Stands in place of the drag bar. */
  headerTemplate?: TemplateRef<unknown>;
  footerTemplate?: TemplateRef<unknown>;
  /** How far below the top of the screen the hub begins. 0 counts as not given. */
  top?: ZuiHubLength;
  /** Used without `top`. */
  height?: ZuiHubLength;
  /** Limits of "auto", as fractions of the page's height. */
  minHeight?: number;
  maxHeight?: number;
  /** Pixels below the opened position where a dragged hub comes to rest. It begins at the smallest. */
  anchorPoints?: readonly number[];
  /** Can be dragged within limits, never away. */
  pinned?: boolean;
  /** Pixels that a drag must exceed to close the hub. */
  dragSensibility?: number;
  /** Neither a drag nor a tap on the backdrop closes it. */
  disableClose?: boolean;
  transitionTimeStart?: number;
  transitionTimeClose?: number;
  /** "iOS" turns the page behind the hub into a card. */
  type?: string;
  direction?: ZuiHubDirection;
  disableBackdrop?: boolean;
  /** Taps beside the hub reach the page. */
  interactiveBackdrop?: boolean;
  customOverlayClass?: string;
  customHubClass?: string;
  /** Only false keeps the hub open when a navigation ends. */
  closeOnNavigation?: boolean;
}

export interface ZuiHubData {
  readonly config?: ZuiHubConfig;
  readonly template: TemplateRef<unknown>;
}
