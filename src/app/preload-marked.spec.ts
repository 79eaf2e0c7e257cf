/*
 * Runs a marked route whose loader fails, and expects the stream to complete without an error.
 */
import { throwError } from 'rxjs';
import { PreloadMarked } from './preload-marked';

it('tells no customer that something couldn’t be fetched in advance', () => {
  vi.useFakeTimers();
  vi.spyOn(console, 'debug').mockReturnValue();
  const [error, complete] = [vi.fn(), vi.fn()];
  new PreloadMarked().preload({ data: { preload: true } }, () => throwError(() => 'offline')).subscribe({ error, complete });
  // The loader is called only once the head start has passed.
  vi.runAllTimers();
  expect([error.mock.calls.length, complete.mock.calls.length]).toEqual([0, 1]);
  vi.useRealTimers();
  vi.restoreAllMocks();
});
