import { Injectable } from '@angular/core';
import { done } from '@native/engine/answers';
import { call, direct, nativeFeature } from '@native/engine/feature';
import { steps } from '@native/engine/log';

/** For which the plug-in calls back. */
const scope = globalThis;
const android = 'This method is not supported in iOS';
/** The plug-in's answer under a name of its own. */
const as =
  <const K extends string>(name: K) =>
  (answer: unknown, operation: string) =>
    ({ [name]: answer, operation }) as { readonly [N in K]: unknown } & { readonly operation: string };

/** The phone's screen for a new mail. */
@Injectable({ providedIn: 'root' })
export class EmailComposerService extends nativeFeature(
  'nativeBridge.plugins.email',
  steps('EMAIL COMPOSER FEATURE'),
  {
    open: call('open', (ok, _fail, options: unknown) => [options, ok, scope], { answer: done() }),
    addAlias: direct('addAlias', (_ok, _fail, alias: string, packageName: string) => [alias, packageName], {
      answer: done(),
      android: 'Feature is not supported in iOS',
    }),
    hasAccount: call('hasAccount', (ok) => [ok, scope], { answer: as('hasAccount') }),
    hasClient: call('hasClient', (ok, _fail, app: string) => [app, ok, scope], { answer: as('hasClient') }),
    getClients: call('getClients', (ok) => [ok, scope], { answer: as('clients'), android }),
    hasPermission: call('hasPermission', (ok, _fail, permission: unknown) => [permission, ok, scope], {
      answer: as('hasPermission'),
      android,
    }),
    requestPermission: call('requestPermission', (ok, _fail, permission: unknown) => [permission, ok, scope], {
      answer: as('hasPermission'),
      android,
    }),
  },
  { catches: true },
) {}
