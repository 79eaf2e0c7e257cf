/*
 * Removes data from the app's own directories through `window.AppDirectories`, either a directory
 * or a file. Both calls take one argument and share the same fixed answer, so the plug-in's own
 * result is not handed on.
 */
import { Injectable } from '@angular/core';
import { fixed } from './engine/answers';
import { call, first, nativeFeature } from './engine/feature';
import { actions } from './engine/log';

const cleaned = { answer: fixed('action done successfully') };

/** Cleans the app's own part of the phone's memory. */
@Injectable({ providedIn: 'root' })
export class AppDirectoriesService extends nativeFeature('window.AppDirectories', actions('[APP DIRECTORIES FEATURE]'), {
  cleanInternalDataDirectory: call('cleanInternalDataDirectory', first<unknown>, cleaned),
  cleanInternalDataFile: call('cleanInternalDataFile', first<unknown>, cleaned),
}) {}
