/*
 * Declares two cleaning calls to the phone's directory plug-in. Both take one argument of
 * unchecked type and share one fixed success text, so the message doesn't tell what was cleaned.
 */
import { Injectable } from '@angular/core';
import { fixed } from '@native/engine/answers';
import { call, first, nativeFeature } from '@native/engine/feature';
import { actions } from '@native/engine/log';

const cleaned = { answer: fixed('action done successfully') };

/** Cleans folders and files in the app's internal storage. */
@Injectable({ providedIn: 'root' })
export class AppDirectoriesService extends nativeFeature('window.AppDirectories', actions('[APP DIRECTORIES FEATURE]'), {
  cleanInternalDataDirectory: call('cleanInternalDataDirectory', first<unknown>, cleaned),
  cleanInternalDataFile: call('cleanInternalDataFile', first<unknown>, cleaned),
}) {}
