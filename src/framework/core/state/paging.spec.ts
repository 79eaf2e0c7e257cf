import { ErrorHandler } from '@angular/core';
import { TestBed } from '@angular/core/testing';
import { Subject } from 'rxjs';
import { facade, type PageOptions } from './facade';
import { CodeGetResponse } from './holder';
import { byNumber } from './paged-list';

class State {
  rows = new CodeGetResponse<string[]>();
}

class Messages extends facade('Messages', State) {
  readonly asked: string[] = [];
  readonly #calls: Subject<{ items: string[]; pagination: { next?: boolean } }>[] = [];

  search(text: string, options?: PageOptions<string>) {
    const ask = (page: number) => {
      this.asked.push(`${text}${page}`);
      this.#calls.push(new Subject());
      return this.#calls.at(-1)!;
    };
    this.loadFirstPage('rows', byNumber(ask), { failure: 'stored', ...options });
  }
  more = () => this.loadNextPage('rows');
  empty = () => this.clearPages('rows');

  /** The page's one row is named as its request. */
  answer(request: string, next = true, items = [request]) {
    const call = this.#calls[this.asked.lastIndexOf(request)];
    call.next({ items, pagination: { next } });
    call.complete();
  }
  fail(request: string) {
    this.#calls[this.asked.lastIndexOf(request)].error('cut off');
  }
}

describe('paging by number', () => {
  let list: Messages;
  beforeEach(() => {
    TestBed.configureTestingModule({ providers: [{ provide: ErrorHandler, useValue: {} }] });
    list = TestBed.runInInjectionContext(() => new Messages());
  });

  it('asks for one page at a time, for a failed one again, and for none after the last', () => {
    list.search('a', { parse: (row) => `${row}!` });
    list.more();
    list.answer('a0');
    list.more();
    list.more();
    list.fail('a1');
    list.more();
    list.answer('a1', false);
    list.more();
    expect(list.asked).toEqual(['a0', 'a1', 'a1']);
    expect(list.rows.value).toEqual(['a0!', 'a1!']);
  });

  it('ends with a page without rows, also if that names a next one', () => {
    list.search('a');
    list.answer('a0');
    list.more();
    list.answer('a1', true, []);
    list.more();
    expect([list.asked, list.rows.value, list.rows.nextPage()]).toEqual([['a0', 'a1'], ['a0'], undefined]);
  });

  it.each<[string, () => void]>([
    ['a new search', () => list.search('b')],
    ['a reset', () => list.reset()],
    ['emptying', () => list.empty()],
  ])('%s drops the page under way', (_, end) => {
    list.search('a');
    list.answer('a0');
    list.more();
    end();
    list.answer('a1');
    list.more();
    expect([list.rows.value, list.asked.includes('a2')]).toEqual([undefined, false]);
  });

  it('goes on with the rows that a failed search left, without bringing a deleted one back', () => {
    list.search('a');
    list.answer('a0');
    list.more();
    list.search('b', { clear: 'error' });
    list.answer('a1');
    list.fail('b0');
    expect(list.rows.value).toEqual(['a0']);
    list.more();
    list.rows.set([]);
    list.answer('a1');
    expect(list.rows.value).toEqual(['a1']);
  });
});
