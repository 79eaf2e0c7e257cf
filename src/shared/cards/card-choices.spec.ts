import { defaultChoice } from './card-choices';

it.each([
  ['the remembered one', [{ id: 1, primary: true }, { id: 2 }], { id: 2 }, 1],
  ['the primary one, when the remembered one is not offered', [{ id: 1 }, { id: 2, primary: true }], { id: 3 }, 1],
  ['the first one otherwise', [{ id: 1 }, { id: 2 }], null, 0],
])('begins with %s, as it is offered', (_case, offered, remembered, at) => {
  expect(defaultChoice(offered, remembered)).toBe(offered[at]);
});
