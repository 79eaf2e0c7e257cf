import { signal } from '@angular/core';
import { TestBed } from '@angular/core/testing';
import { model, text } from '@framework/models/model';
import { type Observable, Subject } from 'rxjs';
import { Inquiry, type InquiryOptions, whenSettled } from './inquiry';

function make<Q = string>(options: Partial<InquiryOptions<Q, string>> = {}) {
  const question = signal<Q | null>(null);
  const asked: Q[] = [];
  const calls: Subject<string>[] = [];
  const failed = vi.fn();
  const request = (each: Q) => {
    asked.push(each);
    calls.push(new Subject());
    return calls.at(-1)!;
  };
  const inquiry = TestBed.runInInjectionContext(() => new Inquiry<Q, string>({ question, request, failed, ...options }));
  const change = (next: Q | null) => {
    question.set(next);
    TestBed.tick();
  };
  return { inquiry, question, change, asked, calls, failed };
}

function heard(stream: Observable<unknown>) {
  const events: unknown[] = [];
  stream.subscribe({ next: (value) => events.push(value), complete: () => events.push('end') });
  return events;
}

describe('Inquiry', () => {
  it('forgets the answer with its question, and drops late answers and failures', () => {
    const answered = vi.fn();
    const { inquiry, question, change, asked, calls, failed } = make({ answered });
    change('daily');
    calls[0].next('1 SAR');
    expect(inquiry.answer()).toBe('1 SAR');
    question.set('weekly');
    expect(inquiry.answer(), 'before any effect has run').toBeUndefined();
    TestBed.tick();
    question.set('monthly');
    calls[1].next('2 SAR');
    TestBed.tick();
    question.set(null);
    calls[2].error('cut off');
    TestBed.tick();
    expect([asked, inquiry.answer(), inquiry.settled()]).toEqual([['daily', 'weekly', 'monthly'], undefined, true]);
    expect([answered.mock.calls, failed.mock.calls]).toEqual([[['1 SAR', 'daily']], []]);
  });

  it('compares questions by content, records too', () => {
    class Bank extends model('InquiryBank', { code: text }) {}
    const { change, asked } = make<{ bank: Bank }>();
    for (const code of ['A', 'A', 'B']) change({ bank: new Bank({ code }) });
    expect(asked.map(({ bank }) => bank.code)).toEqual(['A', 'B']);
  });

  it('lets Proceed wait for the request under way, and ask again after a failure', () => {
    const { inquiry, change, asked, calls, failed } = make({ onDemand: true });
    change('SA1');
    expect(asked).toEqual([]);
    inquiry.ask();
    const first = heard(inquiry.whenAnswered());
    calls[0].error('cut off');
    expect([first, inquiry.failure(), failed.mock.calls.length]).toEqual([['end'], 'cut off', 1]);

    const second = heard(inquiry.whenAnswered());
    calls[1].next('bank');
    expect([second, heard(inquiry.whenAnswered()), asked.length]).toEqual([['bank', 'end'], ['bank', 'end'], 2]);
  });

  it('ends a waiting Proceed when the question changes', () => {
    const { inquiry, change, calls } = make();
    change('10');
    const press = heard(inquiry.whenAnswered());
    change('1000');
    calls[1].next('fee');
    expect([press, calls[0].observed]).toEqual([['end'], false]);
  });

  it('asks again after an answer that isn’t final', () => {
    const { inquiry, change, asked, calls } = make({ isFinal: (answer) => answer !== 'none' });
    change('SA1');
    calls[0].next('none');
    inquiry.ask();
    expect(asked).toEqual(['SA1', 'SA1']);
  });

  it('waits for a chain, in which an answer brings the next question', () => {
    const banks = make();
    const branches = make({ question: () => banks.inquiry.answer() });
    banks.change('Egypt');
    const refused = heard(whenSettled(banks.inquiry, branches.inquiry));
    banks.calls[0].next('bank');
    branches.calls[0].error('cut off');
    const accepted = heard(whenSettled(banks.inquiry, branches.inquiry));
    branches.calls[1].next('branch');
    expect([refused, accepted]).toEqual([['end'], [undefined, 'end']]);
  });
});
