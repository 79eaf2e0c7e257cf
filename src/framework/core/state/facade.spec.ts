import { ErrorHandler, Injectable } from '@angular/core';
import { TestBed } from '@angular/core/testing';
import { SessionEnd } from '@framework/connection/session-end';
import { CodeLanguageService } from '@framework/i18n/language';
import { defer, of, Subject, throwError } from 'rxjs';
import { facade, type LoadOptions } from './facade';
import { CodeGetResponse } from './holder';
import { PagedList, type Page } from './paged-list';

class ThingState {
  things = new CodeGetResponse<string>();
  chosen: string | undefined = undefined;
}

@Injectable({ providedIn: 'root' })
class ThingFacade extends facade('ThingFacade', ThingState) {
  /** The answer to each request that was sent. */
  readonly sent: Subject<string>[] = [];
  readonly #call = defer(() => {
    this.sent.push(new Subject());
    return this.sent.at(-1)!;
  });

  loadThings(options?: LoadOptions<string>) {
    this.load('things', this.#call, options);
  }
  askThings() {
    return this.request('things', this.#call);
  }
}

describe('a facade', () => {
  const handleError = vi.fn();
  let things: ThingFacade;
  const seen = () => things.state.things.value;
  const errors = () => {
    const list: unknown[] = [];
    things.state.things.error$.subscribe((error) => list.push(error)).unsubscribe();
    return list;
  };

  beforeEach(() => {
    vi.useFakeTimers();
    handleError.mockReset();
    TestBed.configureTestingModule({ providers: [{ provide: ErrorHandler, useValue: { handleError } }] });
    things = TestBed.inject(ThingFacade);
  });
  afterEach(() => vi.useRealTimers());

  it('keeps the newest answer when calls overlap, and answers each caller its own', () => {
    const answers: string[] = [];
    things.askThings().subscribe((answer) => answers.push(`first ${answer}`));
    things.askThings().subscribe((answer) => answers.push(`second ${answer}`));
    things.sent[1].next('new');
    things.sent[0].next('old');
    expect(answers).toEqual(['second new', 'first old']);
    expect(seen()).toBe('new');

    things.loadThings();
    things.loadThings();
    things.sent[2].next('older');
    expect(seen()).toBe('new');
    things.sent[3].error('refused');
    expect(errors()).toEqual(['refused']);
  });

  it.each([
    [undefined, ['refused'], 1],
    ['stored', ['refused'], 0],
    ['raised', [], 1],
  ] as const)('has a failure that is %s', (failure, stored, raised) => {
    things.state.things.set('kept');
    things.loadThings({ failure });
    things.sent[0].error('refused');
    expect(errors()).toEqual(stored);
    expect(handleError).not.toHaveBeenCalled();
    vi.runAllTimers();
    expect(handleError).toHaveBeenCalledTimes(raised);
    expect(seen()).toBe('kept');
  });

  it('asks once, if told so, until the value is gone or the language changes', () => {
    things.loadThings({ once: true });
    things.sent[0].next('');
    things.loadThings({ once: true });
    expect(things.sent).toHaveLength(1);
    things.reset();
    things.loadThings({ once: true });
    expect(things.sent).toHaveLength(2);
    things.sent[1].next('English');
    TestBed.inject(CodeLanguageService).currentLanguageCode = 'ar';
    things.loadThings({ once: true });
    things.sent[2].next('Arabic');
    things.loadThings({ once: true });
    expect(things.sent).toHaveLength(3);
  });

  it('keeps what was chosen in its state', () => {
    things.chosen = 'one';
    expect([things.state.chosen, things.chosen]).toEqual(['one', 'one']);
    things.reset();
    expect(things.chosen).toBeUndefined();
  });

  it('stores a late answer in the state that a reset made, and forgets everything at a logout', () => {
    const old = things.state.things;
    things.loadThings();
    things.reset();
    things.sent[0].next('late');
    expect([old.value, seen()]).toEqual([undefined, 'late']);
    TestBed.inject(SessionEnd).next();
    expect(seen()).toBeUndefined();
  });
});

describe('PagedList', () => {
  it('asks for one page at a time and answers the whole list', () => {
    const second = new Subject<Page<number>>();
    const next = vi.fn(() => second);
    const list = new PagedList({ items: [1, 2], pagination: { next } }, (n) => n * 10);
    const answers: unknown[] = [];
    list.next().subscribe((items) => answers.push(items));
    list.next().subscribe({ next: () => answers.push('twice'), complete: () => answers.push('nothing') });
    expect(next).toHaveBeenCalledTimes(1);

    second.next({ items: [3], pagination: {} });
    second.complete();
    expect(answers).toEqual(['nothing', [10, 20, 30]]);
    expect(list.haveMorePages).toBe(false);
  });

  it('can be asked again at once after a failure', () => {
    const pages = [throwError(() => 'cut off'), of<Page<number>>({ items: [2], pagination: {} })];
    const list = new PagedList({ items: [1], pagination: { next: () => pages.shift()! } });
    const answers: unknown[] = [];
    list.next().subscribe({ error: () => list.next().subscribe((items) => answers.push(items)) });
    expect(answers).toEqual([[1, 2]]);
  });
});
