/*
 * Checks that injectLate looks the service up in the root injector, not in the one it was called
 * in.
 */
import { createEnvironmentInjector, EnvironmentInjector, Injectable, runInInjectionContext } from '@angular/core';
import { TestBed } from '@angular/core/testing';
import { injectLate } from './late-code';

@Injectable({ providedIn: 'root' })
class Service {}

it('gives a late service also when the page that asked has been left meanwhile', async () => {
  const page = createEnvironmentInjector([], TestBed.inject(EnvironmentInjector));
  const service = runInInjectionContext(page, () => injectLate(() => Promise.resolve(Service)))();
  // The load is still pending here, so a lookup through the page's injector would fail.
  page.destroy();
  expect(await service).toBe(TestBed.inject(Service));
});
