/*
 * Asks the phone's wallet for its passes, adds payment cards to it and tells whether a given card
 * is already there. The table passed to `nativeFeature` describes the plain calls, and the class
 * adds what takes more than one step. Both `checkCardInWallet` and `activateMock` read the passes
 * afresh through `#updatePasses`, which keeps them in `passes`. Adding a card takes two calls:
 * `startAddPaymentPass` delivers certificates and a nonce, and `completeAddPaymentPass` follows
 * with the data for the card.
 */
import { Injectable } from '@angular/core';
import { bare } from '@native/engine/answers';
import { first, call, later, nativeFeature, only } from '@native/engine/feature';
import type { MockAnswers } from '@native/engine/feature-base';
import { catchError, map, type Observable, of, tap } from 'rxjs';

/** Which passes are asked for. */
export const WalletPassType = { ALL: '', BARCODE: 'barcode', PAYMENT: 'payment' } as const;
/**
 * The union of the values: `'' | 'barcode' | 'payment'`.
 */
export type WalletPassType = (typeof WalletPassType)[keyof typeof WalletPassType];

export interface WalletPass {
  readonly localizedName?: string;
  readonly localizedDescription?: string;
  readonly deviceAccountNumberSuffix?: string;
  readonly primaryAccountIdentifier?: string;
  /** The last digits of the card's number. */
  readonly primaryAccountNumberSuffix?: string;
  readonly organizationName?: string;
  readonly relevantDate?: string;
  readonly passURL?: string;
  /** "true" or "false". */
  readonly remotePass?: string;
  readonly deviceName?: string;
  readonly deviceAccountIdentifier?: string;
}
export interface WalletPasses {
  /** On the phone. */
  readonly local?: readonly WalletPass[];
  /** On a watch that belongs to it. */
  readonly remote?: readonly WalletPass[];
}
export interface WalletActivationData {
  readonly certificateSubCA: string;
  readonly certificateLeaf: string;
  readonly nonce: string;
  readonly nonceSignature: string;
}
/**
 * `remote` is undefined when the wallet gave no list for a watch, and `hasRemote` is then false.
 * An empty list gives false for `remote` and true for `hasRemote`.
 */
export interface CardInWalletResult {
  readonly local: boolean;
  readonly remote?: boolean;
  readonly hasRemote: boolean;
}

const words = (operation: string) => ({ done: `${operation} WALLET FEATURE_LOG`, failed: `${operation} ERROR WALLET FEATURE_LOG:` });

@Injectable({ providedIn: 'root' })
export class AppleWalletFeature extends nativeFeature('plugins.Wallet', '', {
  isAvailable: later('available', undefined, { answer: bare<boolean>(), log: { done: 'available WALLET FEATURE_LOG' } }),
  canAddCard: later('canAddCard', only<unknown>, { operation: 'available', answer: bare<unknown>(), log: words('canAddCard') }),
  /** Each set of data with which the bank can encrypt a card for the wallet. */
  startAddPaymentPass: call('startAddPaymentPass', first<unknown>, {
    answer: bare<WalletActivationData>(),
    stays: true,
    log: words('Activation data from Apple'),
  }),
  completeAddPaymentPass: later('completeAddPaymentPass', only<unknown>, {
    answer: bare<unknown>(),
    log: words('Ensures card addition data from Apple'),
  }),
  getPasses: later('getPasses', (_ok, _fail, type: WalletPassType) => [{ type }], {
    answer: bare<WalletPasses>(),
    log: words('getPasses'),
  }),
  hasPairedWatch: later('hasPairedWatch', undefined, { answer: bare<boolean>(), log: words('hasPairedWatch') }),
}) {
  /** As they were last read. */
  passes?: WalletPasses;

  /** Whether the wallet has a card, judged by the last four digits. */
  checkCardInWallet(card: { readonly accountNumber?: string; readonly number?: string }): Observable<CardInWalletResult> {
    // A number ending in 5678 gives `5678`. Without a number `XXXX` is sought, which no suffix
    // made of digits equals.
    const digits = (card.accountNumber ?? card.number ?? 'XXXX').slice(-4);
    // A missing list counts as empty, and a pass without a suffix never matches.
    const has = (passes: readonly WalletPass[] = []) =>
      passes.some(({ primaryAccountNumberSuffix: suffix }) => suffix?.slice(-4) === digits);
    return this.#updatePasses().pipe(
      tap(() => console.debug('WALLET FEATURE: Checking card in wallet')),
      map(({ local, remote }) => ({ local: has(local), remote: remote && has(remote), hasRemote: !!remote })),
    );
  }

  /**
   * The mock has to be in place first, so that `passes` is filled from it. The subscription needs
   * no error handler, as `#updatePasses` turns a failed reading into an empty list.
   */
  override activateMock(answers?: MockAnswers): void {
    super.activateMock(answers);
    console.debug('WALLET FEATURE_LOG: updating state fopr mock');
    this.#updatePasses().subscribe();
  }

  /** A wallet that can't be read counts as empty. */
  #updatePasses(): Observable<WalletPasses> {
    return this.getPasses(WalletPassType.PAYMENT).pipe(
      catchError((error: unknown) => {
        console.debug('updatePasses WALLET FEATURE_LOG: FAILED', error);
        // Has no `remote`, so a failed reading shows up as `hasRemote: false`. It also replaces
        // the passes kept from an earlier reading.
        return of({ local: [] });
      }),
      tap((passes) => (this.passes = passes)),
    );
  }
}
