import { inject, InjectionToken, Injector, type ProviderToken } from '@angular/core';
import { defer, firstValueFrom, retry } from 'rxjs';

/** Fetches code that the first page does without, however bad the connection is. */
export const lateCode = <T>(load: () => Promise<T>): Promise<T> => firstValueFrom(defer(load).pipe(retry({ delay: 2000 })));

/** A page's own injector is destroyed with the page, which may be left before the code has arrived. */
const ROOT_INJECTOR = new InjectionToken('ROOT_INJECTOR', { providedIn: 'root', factory: () => inject(Injector) });

/** A root service whose code comes after the first page. Unlike `injectAsync` it fetches again after a failure. */
export function injectLate<T>(load: () => Promise<ProviderToken<T>>): () => Promise<T> {
  const injector = inject(ROOT_INJECTOR);
  return async () => injector.get(await load());
}
