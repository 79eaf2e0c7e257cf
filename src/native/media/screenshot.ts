import { Injectable } from '@angular/core';
import { call, errorFirst, nativeFeature } from '@native/engine/feature';

type Ask = 'URI' | 'save';
const picture = <const M extends Ask, T>(method: M, read: (result: { readonly URI: string; readonly filePath: string }) => T) =>
  call(method, (ok, fail) => [errorFirst(ok, fail), 'png', 50, 'myScreenShot'], {
    answer: (result: Parameters<typeof read>[0], operation) => ({ code: '200', data: read(result), message: 'success', operation }),
  });

/** Pictures of what the app shows. */
@Injectable({ providedIn: 'root' })
export class ScreenshotFeature extends nativeFeature('navigator.screenshot', '', {
  getScreenshotAsBase64: picture('URI', ({ URI }) => ({ base64Image: URI })),
  getScreenshotAndStoreInDisk: picture('save', ({ filePath }) => ({ localRoute: filePath })),
}) {}
