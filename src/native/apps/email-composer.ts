/*
 * Wraps the mail plug-in, whose methods take their arguments first, then the success callback and
 * then its scope. No failure callback is passed on. Questions about accounts, clients and
 * permissions are answered as a record with a single named property beside the operation, which
 * `as` builds.
 */
import { Injectable } from '@angular/core';
import { done } from '@native/engine/answers';
import { call, direct, nativeFeature } from '@native/engine/feature';
import { steps } from '@native/engine/log';

/**
 * `Answer<'hasAccount'>` has the properties `hasAccount` and `operation`. The value is `unknown`,
 * since the plug-in's answer is handed on unchecked.
 */
type Answer<K extends string> = Readonly<Record<K, unknown>> & { readonly operation: string };
export type EmailAccountAnswer = Answer<'hasAccount'>;
export type EmailClientAnswer = Answer<'hasClient'>;
export type EmailClientsAnswer = Answer<'clients'>;
/**
 * Serves both asking for and requesting a permission, so `requestPermission` answers under
 * `hasPermission` as well.
 */
export type EmailPermissionAnswer = Answer<'hasPermission'>;

/** The plug-in takes a `this` for its callbacks, which don't use it. */
const scope = globalThis;
/**
 * The constant is named like the option it fills, so the calls below can pass it in shorthand;
 * `addAlias` has a text of its own.
 */
const android = 'This method is not supported in iOS';
/** Puts the plug-in's answer under this name. */
const as =
  <A>(name: keyof A) =>
  (answer: unknown, operation: string) =>
    ({ [name]: answer, operation }) as A;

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
    hasAccount: call('hasAccount', (ok) => [ok, scope], { answer: as<EmailAccountAnswer>('hasAccount') }),
    hasClient: call('hasClient', (ok, _fail, app: string) => [app, ok, scope], { answer: as<EmailClientAnswer>('hasClient') }),
    getClients: call('getClients', (ok) => [ok, scope], { answer: as<EmailClientsAnswer>('clients'), android }),
    hasPermission: call('hasPermission', (ok, _fail, permission: unknown) => [permission, ok, scope], {
      answer: as<EmailPermissionAnswer>('hasPermission'),
      android,
    }),
    requestPermission: call('requestPermission', (ok, _fail, permission: unknown) => [permission, ok, scope], {
      answer: as<EmailPermissionAnswer>('hasPermission'),
      android,
    }),
  },
  { catches: true },
) {}
