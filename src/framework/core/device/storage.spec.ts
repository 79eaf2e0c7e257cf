import { CodeStorageService } from './storage';

describe('CodeStorageService', () => {
  const storage = new CodeStorageService();
  afterEach(() => localStorage.clear());

  it.each(['text', '12', '{"a":1}', { etag: 'x', translations: [{ key: 'a.b', value: 'c' }] }])(
    'answers what was stored: %j',
    async (value) => {
      await storage.setItem('key', value);
      expect(await storage.getItem('key')).toEqual(value);
      await storage.removeItem('key');
      expect(await storage.getItem('key')).toBeNull();
    },
  );

  it('reads a text that somebody else wrote plainly', async () => {
    localStorage.setItem('key', 'no json');
    expect(await storage.getItem('key')).toBe('no json');
  });
});
