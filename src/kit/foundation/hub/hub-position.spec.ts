/*
 * Checks the arithmetic of hub positions as plain function calls, without a component or a page.
 * The margin tables use a page of 800 pixels and content 300 pixels high. The drag table merges a
 * few changes into one shared place and compares the resting offset, or 'closed'.
 */
import { type ZuiHubConfig, ZuiHubDirection } from './hub-config';
import { afterDrag, afterMove, hubMargin } from './hub-position';

const topToBottom = ZuiHubDirection.topToBottom;

describe('position of a hub', () => {
  it.each<[string, ZuiHubConfig, number]>([
    ['no configuration', {}, 240],
    ['top in per cent', { top: 50 }, 400],
    ['top as numeric text', { top: '25', height: 90 }, 200],
    ['top 0 counts as not given', { top: 0 }, 240],
    ['top in pixels', { top: '80px' }, 80],
    ['height in per cent', { height: 40 }, 480],
    ['height in pixels', { height: '200px' }, 600],
    ['from the top only the height counts', { top: 10, height: '200px', direction: topToBottom }, 600],
    ['height of the content', { height: 'auto' }, 500],
    ['at least', { top: 'auto', minHeight: 0.5 }, 400],
    ['at most', { height: 'auto', maxHeight: 0.25 }, 600],
    ['iOS', { type: 'iOS', top: 50 }, 48],
  ])('%s', (_, config, margin) => {
    // With a natural height of 300, a `minHeight` of 0.5 asks for 400 pixels and leaves a margin
    // of 400, while a `maxHeight` of 0.25 allows 200 and leaves 600.
    expect(hubMargin(config, 800, () => 300)).toBe(margin);
  });

  // `Number` turns these texts into NaN, and a per cent value is expected without its sign, so
  // they end in the error.
  it.each(['50%', '10rem', 'high'])('refuses %s', (height) => {
    expect(() => hubMargin({ height }, 800, () => 300)).toThrow('Not implemented.');
  });

  // A hub of 500 on a page of 800 limits a pinned hub to offsets from 500 - 800 = -300 to 500 *
  // 0.9 = 450.
  const place = { y: 0, anchorPoint: 0, pageHeight: 800, hubHeight: 500 };
  const anchorPoints = [100, 300];
  it.each<[string, ZuiHubConfig, Partial<typeof place>, number, number | 'closed']>([
    ['closes by any drag down', {}, {}, 1, 'closed'],
    ['springs back after a drag up', {}, {}, -60, 0],
    ['springs back below the sensibility', { dragSensibility: 50 }, {}, 40, 0],
    ['closes beyond the sensibility', { dragSensibility: 50 }, {}, 60, 'closed'],
    ['from the top, springs back', { dragSensibility: 50, direction: topToBottom }, {}, -40, 0],
    ['from the top, closes upwards', { dragSensibility: 50, direction: topToBottom }, {}, -60, 'closed'],
    ['snaps to the nearest anchor point', { anchorPoints }, { y: 300, anchorPoint: 300 }, -120, 100],
    ['and to the smaller one on a tie', { anchorPoints }, { y: 300, anchorPoint: 300 }, -100, 100],
    ['and never closes then', { anchorPoints }, { y: 300, anchorPoint: 300 }, 400, 300],
    ['pinned: moves freely', { pinned: true }, { y: 20 }, 100, 120],
    ['pinned: down to a tenth', { pinned: true }, {}, 600, 450],
    ['pinned: up to the top of the screen', { pinned: true }, {}, -600, -300],
  ])('%s', (_, config, before, distance, expected) => {
    expect(afterDrag(config, { ...place, ...before }, distance)).toBe(expected);
  });

  it('moves by the program to any place that does not close it', () => {
    const config = { dragSensibility: 50 };
    // With a sensibility of 50, 60 closes and 40 does not; -30 points away from the edge the hub
    // came from and is kept as it is.
    expect([40, 60, -30].map((y) => afterMove(config, place, y))).toEqual([40, 'closed', -30]);
    expect(afterMove({ pinned: true }, place, 600)).toBe(450);
  });
});
