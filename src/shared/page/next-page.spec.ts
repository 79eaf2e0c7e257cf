import { signal } from '@angular/core';
import { TestBed } from '@angular/core/testing';
import { NextPageComponent } from './next-page';

it('loads the page that is next at that moment, since another one may have come before it is in view', () => {
  let see: (seen: readonly { isIntersecting: boolean }[]) => unknown = () => undefined;
  const observer = { observe: vi.fn(), disconnect: vi.fn() };
  vi.stubGlobal(
    'IntersectionObserver',
    vi.fn(function (callback: typeof see) {
      see = callback;
      return observer;
    }),
  );
  const [second, third] = [vi.fn(), vi.fn()];
  const nextPage = signal<(() => void) | undefined>(second);
  const fixture = TestBed.createComponent(NextPageComponent);
  fixture.componentRef.setInput('of', { nextPage, failure: signal(undefined), settled: signal(true), ask: vi.fn() });
  fixture.detectChanges();

  nextPage.set(third);
  see([{ isIntersecting: true }]);
  nextPage.set(undefined);
  see([{ isIntersecting: true }]);
  expect([second.mock.calls.length, third.mock.calls.length]).toEqual([0, 1]);
});
