import { slidesAfterDrag } from './carousel-geometry';

/** Distance and velocity count to the right, as the finger moves. */
it.each([
  ['springs back below the sensitivity', -14, -0.1, 0],
  ['goes on from the sensitivity on', -15, -0.1, 1],
  ['goes back', 15, 0.1, -1],
  ['follows a flick, however short', 2, 1.2, -1],
  ['follows a flick against the way already gone', -40, 1.2, -1],
])('%s, mirrored in Arabic', (_, distance, velocity, slides) => {
  expect(slidesAfterDrag(distance, velocity, 15, false)).toBe(slides);
  expect(slidesAfterDrag(-distance, -velocity, 15, true)).toBe(slides);
});
