/*
 * Waits for a text message and picks a one-time code out of it. `startSmsWatch` joins the two
 * calls of the table: it starts the watch, hands on the message that arrives and then stops the
 * watch. Parsing is a separate step that the caller makes with the message's text.
 */
import { Injectable } from '@angular/core';
import { failure, type Result } from '@native/engine/answers';
import { call, nativeFeature } from '@native/engine/feature';
import type { Observable } from 'rxjs';

const prefix = '[SMS READ FEATURE]';

interface Message {
  readonly msg: string;
}

/** Reads one-time codes from incoming messages. */
@Injectable({ providedIn: 'root' })
export class SmsReadFeature extends nativeFeature('SMSReceive', `${prefix}:`, {
  startWatch: call('startWatch', undefined, {
    answer: (msg: string, operation): Result<Message> => ({ code: '200', data: { msg }, message: 'SMS watch started', operation }),
    stays: true,
    log: {
      started: 'watching started',
      done: 'A SMS has been received, therefore, stopSmsWatch method will be called',
      failed: 'failed to start watching',
    },
  }),
  stopSmsWatch: call('stopWatch', undefined, {
    // What the plug-in answers is ignored, since stopping yields no data.
    answer: (_, operation) => ({ code: '200', data: {}, message: 'SMS watch stopped', operation }),
    stays: true,
    log: { done: 'watching stopped', failed: 'failed to stop watching' },
  }),
}) {
  /** Each message from now on. The phone stops listening after the first. */
  startSmsWatch(): Observable<Result<Message>> {
    return this.observableFactoryService.createObservable((observer) =>
      this.startWatch().subscribe({
        next: (message) => {
          observer.next(message);
          // The message is handed on before the stop, so a failing stop can't hold it back. Such a
          // failure still ends the stream with an error, reported under "startWatch" because that
          // is the operation the caller began.
          this.stopSmsWatch().subscribe({ error: (error) => observer.error(failure(error, 'startWatch')) });
        },
        error: (error) => observer.error(error),
      }),
    );
  }

  /** The first `length` digits in a row. The sender isn't checked. */
  parseSmsToOtp(text: string, length: number): Observable<string> {
    return this.observableFactoryService.createObservable((observer) => {
      // With a length of 6, "ref 4821, code 123456" gives "123456", and a longer run such as
      // "12345678" gives its first six digits. A missing text counts as one without digits and
      // takes the error path.
      const code = new RegExp(`\\d{${length}}`).exec(text ?? '')?.[0];
      if (code) {
        console.debug(`${prefix} Success parsing the SMS to an OTP`);
        observer.next(code);
      } else {
        const error = new Error(`There are no ${length} digits in a row.`);
        console.error(`${prefix} OTP parsing error:`, error);
        observer.error(failure(error, 'parseSmsToOtp'));
      }
    });
  }
}
