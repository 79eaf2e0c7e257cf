/*
 * Wraps the token plug-in, from activation and PIN changes to the passwords themselves. Requests
 * arrive as objects and are spread into the positional arguments that the plug-in takes, with the
 * callbacks last. Answers become records with a code and a message, and for many calls `refused`
 * shapes the failures from the plug-in's own code and description. Activation goes through
 * `activateToken`, which checks for the plug-in before it uses the table's `activate`.
 */
import { Injectable } from '@angular/core';
import type { NativeOperationResult } from '@framework/core/device/type-guards';
import { done, failure, fixed } from '@native/engine/answers';
import { call, nativeFeature } from '@native/engine/feature';
import { throwError } from 'rxjs';

export interface SoftTokenConfiguration {
  readonly activeTokens: number;
  readonly supportedMethods: Readonly<Record<string, boolean>>;
  readonly tokenUpdate: { readonly isUpdating: boolean; readonly newTokenId: string };
}
/**
 * Flattens the configuration: the two fields of `tokenUpdate` move up to the top level, and
 * `isTokenActive` is derived from the count.
 */
export interface SoftTokenConfigurationResult extends NativeOperationResult, Omit<SoftTokenConfiguration, 'tokenUpdate'> {
  readonly isTokenActive: boolean;
  readonly isUpdating: boolean;
  readonly newTokenId: string;
}
export interface SoftTokenActivationRequest {
  readonly tokenId: string;
  readonly staticVector: string;
  readonly serialNumber: string;
  readonly activationCode: string;
  readonly tokenPin: string;
  readonly verificationMethod: unknown;
}
export interface SoftTokenPinChangeRequest {
  readonly tokenId: string;
  readonly oldPin: string;
  readonly newPin: string;
}
export interface SoftTokenRequest {
  readonly tokenId: string;
  readonly tokenPin: string;
  readonly verificationMethod: unknown;
}

/** What the token's plug-in answers to most calls. */
interface TokenAnswer {
  /** 0 is success. */
  readonly code: number;
  /** A password, a code, or what went wrong. */
  readonly description: string;
}

const prefix = '[SOFT TOKEN FEATURE]';
/**
 * Stands for two cases that callers needn't tell apart: the plug-in isn't there, or it answered an
 * activation with a code other than 0.
 */
const INACTIVE = {
  code: '-4999',
  operation: 'activateToken',
  message: `${prefix} Token plugin is not supported and/or token is deactivated`,
};
/** Passes on the token's own code. */
const refused = (error: unknown, operation: string) => {
  // An error of null or undefined gives a record whose code and message are both undefined,
  // instead of throwing here. The code isn't converted, so a numeric one stays a number, unlike
  // the text codes in this class's other records.
  const { code, description } = (error ?? {}) as Partial<TokenAnswer>;
  return { code, operation, message: description };
};
/**
 * Limits `code` below to the two methods that take the same three arguments and answer with a
 * `description`.
 */
type Asks = 'getResponseOnly' | 'getDerivationCode';
/** Both operations report "getResponseOnly" in their records. */
const code = <const M extends Asks>(method: M, words: string) =>
  call(
    method,
    (ok, fail, { tokenId, tokenPin, verificationMethod }: SoftTokenRequest) => [tokenId, tokenPin, verificationMethod, ok, fail],
    {
      operation: 'getResponseOnly',
      // The password or code is returned in `description` and kept out of `message`, which holds
      // fixed words.
      answer: ({ description }: TokenAnswer, operation) => ({
        code: '200',
        message: `${prefix} success getting ${words}`,
        operation,
        description,
      }),
      failure: refused,
      log: { done: `success getting ${words}`, failed: `error getting ${words}` },
    },
  );

/** The bank's own generator of one-time passwords. */
@Injectable({ providedIn: 'root' })
export class SoftTokenFeature extends nativeFeature('window.plugins.vasco', prefix, {
  getTokenConfiguration: call('getTokenConfiguration', undefined, {
    // With `activeTokens` of 0 the token is inactive, and with 1 or more it is active. The spread
    // of `tokenUpdate` supplies `isUpdating` and `newTokenId`.
    answer: ({ activeTokens, supportedMethods, tokenUpdate }: SoftTokenConfiguration, operation): SoftTokenConfigurationResult => ({
      code: '200',
      message: `${prefix} success loading token`,
      operation,
      isTokenActive: activeTokens > 0,
      ...tokenUpdate,
      activeTokens,
      supportedMethods,
    }),
    // The plug-in's error is dropped here: callers get the same code and text for every cause.
    failure: (_, operation) => ({ code: '500', operation, message: `${prefix} failure loading token` }),
    log: { done: 'success loading token', failed: 'failure loading token' },
  }),
  activate: call(
    'activateToken',
    (ok, fail, request: SoftTokenActivationRequest) => [
      request.tokenId,
      request.staticVector,
      request.serialNumber,
      request.activationCode,
      request.tokenPin,
      request.verificationMethod,
      ok,
      fail,
    ],
    {
      // The plug-in can reach its success callback with a code that means refusal, so the code
      // decides. 0 gives a record, whose code is the number 0 and not "200". Any other value, say
      // 5, throws `INACTIVE` with "-4999".
      answer: ({ code }: TokenAnswer, operation) => {
        if (code !== 0) throw INACTIVE;
        return { code, message: `${prefix} success loading token`, operation };
      },
      failure: refused,
      log: { done: ({ code }) => (code === 0 ? 'success activating token' : ''), failed: 'error activating token' },
    },
  ),
  resetTokenPin: call(
    'resetTokenPin',
    (ok, fail, { tokenId, oldPin, newPin }: SoftTokenPinChangeRequest) => [tokenId, oldPin, newPin, ok, fail],
    {
      // The answer has to be an object, because it is destructured. `value` may be absent and is
      // then passed on as undefined.
      answer: ({ value }: { readonly value?: unknown }, operation) => ({
        code: '200',
        message: `${prefix} success resetting pin`,
        operation,
        value,
      }),
      failure: refused,
      log: { done: 'success resetting pin', failed: 'error resetting pin' },
    },
  ),
  changeAuthMethod: call(
    'changeAuthMethod',
    (ok, fail, { tokenId, tokenPin, verificationMethod }: SoftTokenRequest) => [tokenId, tokenPin, verificationMethod, ok, fail],
    {
      answer: done(),
      failure: refused,
      log: { done: 'success changing authentication method', failed: 'error changing authentication method' },
    },
  ),
  responseOnly: code('getResponseOnly', 'OTP'),
  getDerivationCode: code('getDerivationCode', 'derivation code'),
  deactivateToken: call('deactivateToken', (ok, fail, tokenId: string) => [tokenId, ok, fail], {
    answer: fixed({}),
    // An empty object takes the place of the plug-in's error, so its code and description don't
    // reach the caller.
    failure: (_, operation) => failure({}, operation),
    log: { done: 'success deactivating token', failed: 'error deactivating token' },
  }),
  storageDelete: call('storageDelete', undefined, {
    answer: done(),
    log: { done: 'success deleting storage', failed: 'error deleting storage' },
  }),
}) {
  /**
   * Call this rather than `activate`: without the plug-in it fails with the same `INACTIVE` record
   * as a refused activation. Support is checked when the method is called, but the error arrives
   * on subscription.
   */
  activateToken(request: SoftTokenActivationRequest) {
    return this.isSupported() ? this.activate(request) : throwError(() => INACTIVE);
  }
}
