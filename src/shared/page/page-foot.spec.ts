import { heightInView } from './page-foot';

it.each<[string, area: number, actions: number[], ends: number[], inView: number]>([
  ['all of a small foot', 620, [100], [100, 160], 160],
  ['as many whole buttons as there is room for', 620, [64], [64, 120, 176, 232, 288], 232],
  ['the main button, though it is the last of many', 620, [64, 288], [64, 120, 176, 232, 288], 288],
  ['only the code field above an open keyboard', 320, [150], [150, 210, 270], 150],
  ['nothing where it would cover the page', 320, [280], [280, 400], 0],
])('keeps in view %s', (_, area, actions, ends, inView) => {
  expect(heightInView(area, actions, ends)).toBe(inView);
});
