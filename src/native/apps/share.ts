/*
 * Maps sharing requests to the positional arguments of the social sharing plug-in. The general
 * call passes the options object whole, while mail and WhatsApp take it apart into separate
 * arguments. The order in those lists is the contract, and `null` holds the place of an argument
 * that isn't used, so that the callbacks stay in position.
 */
import { Injectable } from '@angular/core';
import { recordOf } from '@native/engine/answers';
import { call, nativeFeature } from '@native/engine/feature';

export interface ShareOptions {
  readonly message?: string;
  /** Addresses of files. */
  readonly files?: readonly string[];
}
export interface ShareResult {
  readonly completed: boolean;
  /** The app that was chosen. */
  readonly app: string;
}
/**
 * Fields that are left out reach the plug-in as `undefined` in their own position, so the later
 * ones don't move up.
 */
export interface Mail extends ShareOptions {
  readonly subject?: string;
  readonly to?: readonly string[];
  readonly cc?: readonly string[];
  readonly bcc?: readonly string[];
}

/** Hands texts and files to other apps. */
@Injectable({ providedIn: 'root' })
export class ShareFeature extends nativeFeature('plugins.socialsharing', '[SHARE FEATURE]', {
  share: call('shareWithOptions', (ok, fail, options: ShareOptions) => [options, ok, fail], {
    answer: recordOf<ShareResult | undefined>(),
    log: {
      started: 'SHARING WITH OPTIONS',
      // The plug-in may succeed without a result; `?.` then logs "undefined" twice instead of
      // throwing inside a success.
      done: (result) => `Share completed? ${result?.completed}, shared to app: ${result?.app}`,
      failed: 'Sharing failed with message:',
    },
  }),
  shareViaEmail: call(
    'shareViaEmail',
    (ok, fail, { message, subject, to, cc, bcc, files }: Mail) => [message, subject, to, cc, bcc, files, ok, fail],
    { log: { started: 'SHARING VIA EMAIL', done: 'ShareViaEmail completed', failed: 'ShareViaEmail failed with message:' } },
  ),
  shareViaWhatsapp: call('shareViaWhatsApp', (ok, fail, { message, files }: ShareOptions) => [message, files, null, ok, fail], {
    operation: 'shareViaWhatsapp',
    log: { started: 'SHARING VIA Whatsapp', done: 'ShareViaWhatsapp completed', failed: 'ShareViaWhatsapp failed with message:' },
  }),
  canShareVia: call('canShareVia', (ok, fail, via: string) => [via, null, null, null, null, ok, fail], {
    log: { started: 'CAN SHARE VIA', done: (answer, via: string) => `Can Share Via ${via}: ${String(answer)}`, failed: 'Can Share Via:' },
  }),
}) {
  /**
   * Goes through `share`, so its answer, log lines and failures are the same.
   */
  shareText(message: string) {
    return this.share({ message });
  }
}
