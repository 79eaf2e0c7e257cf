import { type ZuiHubConfig, ZuiHubDirection, type ZuiHubLength } from './hub-config';

const defaultMargin = 0.3;
const iosMargin = 0.06;
/** A pinned hub that is dragged down keeps a tenth of itself on the screen. */
const pinnedShare = 0.9;

export const isTopToBottom = (config: ZuiHubConfig) => config.direction === ZuiHubDirection.topToBottom;

/** Pixels between the edge that the hub comes from and the opened hub. */
export function hubMargin(config: ZuiHubConfig, pageHeight: number, naturalHeight: () => number): number {
  const { top, height } = config;
  if (config.type === 'iOS') return pageHeight * iosMargin;
  if (top && !isTopToBottom(config)) {
    return top === 'auto' ? autoMargin(config, pageHeight, naturalHeight()) : pixels(top, pageHeight);
  }
  if (height) return height === 'auto' ? autoMargin(config, pageHeight, naturalHeight()) : pageHeight - pixels(height, pageHeight);
  return pageHeight * defaultMargin;
}

function pixels(length: ZuiHubLength, pageHeight: number): number {
  const text = String(length);
  const value = text.includes('px') ? parseFloat(text) : (pageHeight * Number(text)) / 100;
  if (Number.isNaN(value)) throw new Error('Not implemented.');
  return value;
}

function autoMargin({ minHeight, maxHeight }: ZuiHubConfig, pageHeight: number, height: number): number {
  if (!height) return 0;
  if (minHeight && height < pageHeight * minHeight) return pageHeight * (1 - minHeight);
  if (maxHeight && height > pageHeight * maxHeight) return pageHeight * (1 - maxHeight);
  return Math.max(pageHeight - height, 0);
}

export interface HubPlace {
  /** Pixels below the opened position, before the drag. */
  readonly y: number;
  readonly anchorPoint: number;
  readonly pageHeight: number;
  readonly hubHeight: number;
}

/** Where a hub comes to rest after a drag by `distance` pixels downwards, or that it closes. */
export function afterDrag(config: ZuiHubConfig, place: HubPlace, distance: number): number | 'closed' {
  const { y, anchorPoint } = place;
  if (anchorPoint) return closest(config.anchorPoints ?? [], y + distance);
  if (config.pinned) return withinPage(y + distance, place);
  return isAway(config, distance) ? 'closed' : y;
}

/** The same when the program moves it to `y`. Anchor points play no part. */
export function afterMove(config: ZuiHubConfig, place: HubPlace, y: number): number | 'closed' {
  if (config.pinned) return withinPage(y, place);
  return isAway(config, y) ? 'closed' : y;
}

const isAway = (config: ZuiHubConfig, distance: number) => (isTopToBottom(config) ? -distance : distance) > (config.dragSensibility || 0);

const withinPage = (y: number, { pageHeight, hubHeight }: HubPlace) =>
  Math.min(Math.max(y, hubHeight - pageHeight), hubHeight * pinnedShare);

const closest = (points: readonly number[], y: number) =>
  points.reduce((best, point) => {
    const nearer = Math.abs(point - y) - Math.abs(best - y);
    return nearer < 0 || (nearer === 0 && point < best) ? point : best;
  });
