import { encryptionTables, nestedModel, travelsEncrypted } from './encrypted-fields';
import { any, boolean, bytes, encrypted, itself, list, map, model, number, record, text } from './model';

class Coin extends model('Coin', { currency: text, value: number }) {}
class Purse extends model('Purse', {
  coin: record(() => Coin),
  coins: list(record(() => Coin)),
  byName: map(record(() => Coin)),
  names: list(text),
  rows: list(list(text)),
  inside: itself,
  secret: encrypted(text),
  open: boolean,
  picture: bytes,
  extra: any,
}) {}

describe('a record', () => {
  it.each([
    ['a number given as text', 'coin', { value: '12.5' }, { currency: null, value: null }],
    ['nested JSON', 'coin', { value: 12.5 }, { currency: null, value: 12.5 }],
    ['a list in place of one record', 'coin', [{ value: 1 }], null],
    ['a list of records', 'coins', [{ value: 0 }], [{ currency: null, value: 0 }]],
    ['a list with one wrong element', 'names', ['a', 1], null],
    ['an empty list', 'names', [], []],
    ['a map of records', 'byName', { a: { currency: '' } }, { a: { currency: '', value: null } }],
    ['a list of lists', 'rows', [['a'], []], [['a'], []]],
    ['a list of lists with a wrong element', 'rows', [['a', 1]], null],
    ['false', 'open', false, false],
    ['null for a text', 'secret', null, null],
    ['anything', 'extra', { a: [null] }, { a: [null] }],
  ])('parses %s', (_, field, given, kept) => {
    expect(new Purse({ [field]: given }).json()[field]).toEqual(kept);
  });

  it('keeps what it had when a value of the wrong kind is written or a second JSON lacks it', () => {
    const coin = new Coin({ currency: 'SAR', value: 1 });
    coin.value = '2' as unknown as number;
    coin.parse({ currency: 'USD', unknown: 1 });
    expect(coin.json()).toEqual({ currency: 'USD', value: 1 });
  });

  it('empties a field only when that is overwritten with nothing', () => {
    const coin = new Coin({ currency: 'SAR', value: 1 });
    coin.parse({ currency: null });
    coin.overwrite({ value: undefined });
    expect(coin.json()).toEqual({ currency: 'SAR', value: null });
  });

  it('holds a record of its own kind by reference, and takes nothing from another kind', () => {
    const purse = new Purse();
    const coin = new Coin({ value: 1 });
    purse.coin = coin;
    expect(purse.coin).toBe(coin);
    purse.coin = purse as unknown as Coin;
    expect(purse.coin.json()).toEqual({ currency: null, value: null });
    purse.inside = new Purse({ names: ['a'] });
    expect(purse.json()['inside']).toMatchObject({ names: ['a'] });
  });

  it('reads bytes with and without a head, and fails on text that is none', async () => {
    const picture = new Purse({ picture: 'data:image/png;base64,aGk=' as unknown as Blob }).picture;
    expect([picture?.type, await picture?.text()]).toEqual(['image/png', 'hi']);
    expect(new Purse({ picture: 'aGk=' as unknown as Blob }).picture?.type).toBe('');
    expect(() => new Purse({ picture: '%' as unknown as Blob })).toThrow();
  });

  it('is equal only to one with the same values', () => {
    expect(new Coin({ value: 1 })).toEqual(new Coin({ value: 1 }));
    expect(new Coin({ value: 1 })).not.toEqual(new Coin({ value: 2 }));
  });
});

it('tells which fields travel encrypted and which record they hold', () => {
  expect(travelsEncrypted('Purse', 'secret')).toBe(true);
  expect(travelsEncrypted('Purse', 'constructor')).toBe(false);
  expect(nestedModel('Purse', 'coins')).toBe('Coin');
  expect(nestedModel('Purse', 'inside')).toBe('Purse');
  expect(nestedModel('Purse', 'extra')).toBeUndefined();
  expect(() => travelsEncrypted('NotLoaded', 'secret')).toThrow('NotLoaded');
  const { MODELS_TO_ENCRYPT_DECRYPT, MODELS_RELATIONS } = encryptionTables();
  expect(MODELS_TO_ENCRYPT_DECRYPT.filter((path) => path.startsWith('Purse.'))).toEqual(['Purse.secret']);
  expect(MODELS_RELATIONS).toMatchObject({ 'Purse.coin': 'Coin', 'Purse.coins': 'Coin', 'Purse.byName': 'Coin', 'Purse.inside': 'Purse' });
  expect(MODELS_RELATIONS).not.toHaveProperty(['Purse.names']);
});
