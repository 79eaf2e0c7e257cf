import { TitleCasePipe } from './title-case';

it.each([
  ['ACTIVE', 'Active'],
  ['not yet ACTIVE', 'Not Yet Active'],
  ["o'neill-al sa'ud (élan)", "O'neill-al Sa'ud (Élan)"],
  ['حساب نشط', 'حساب نشط'],
  [undefined, undefined],
])('%j becomes %j', (text, result) => expect(new TitleCasePipe().transform(text)).toBe(result));
