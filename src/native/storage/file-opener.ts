/*
 * Hands a file's URL and type to the phone's file opener. Unlike plug-ins that take two separate
 * callbacks, this one gets them together in an object as its third argument.
 */
import { Injectable } from '@angular/core';
import { fixed } from '@native/engine/answers';
import { call, nativeFeature } from '@native/engine/feature';

export interface FileOpenRequest {
  readonly nativeUrl: string;
  readonly mimeType: string;
}

/** Shows a file in the phone's viewer for its type. */
@Injectable({ providedIn: 'root' })
export class FileOpenerFeature extends nativeFeature('nativeBridge.plugins.fileOpener2', '[FILE OPENER FEATURE]', {
  openFile: call('open', (success, error, { nativeUrl, mimeType }: FileOpenRequest) => [nativeUrl, mimeType, { success, error }], {
    answer: fixed(true),
    log: { started: 'calling to open a file..', failed: 'file not open, reason:' },
  }),
}) {}
