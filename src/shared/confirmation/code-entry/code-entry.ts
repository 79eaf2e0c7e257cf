import { DestroyRef, DOCUMENT, ErrorHandler, inject, signal } from '@angular/core';
import { takeUntilDestroyed } from '@angular/core/rxjs-interop';
import { told } from '@framework/core/state/failures';
import { ZuiPinCodeToggleModel } from '@kit/forms/model/pin-code-models';
import { ZuiValidators } from '@kit/forms/model/validators';
import { SmsReadFeature } from '@native/security/sms-read';
import {
  catchError,
  concatMap,
  debounceTime,
  defer,
  EMPTY,
  exhaustMap,
  filter,
  from,
  type Observable,
  Subject,
  switchMap,
  take,
  tap,
} from 'rxjs';

const CODE_LENGTH = 4;
const SETTLING_TIME = 300;

export interface CodeEntryOptions {
  readonly field: ZuiPinCodeToggleModel;
  /** Asks the server for another code. */
  readonly send: () => Observable<unknown> | Promise<unknown>;
  /** The seconds until there may be another one. */
  readonly wait: () => number | null | undefined;
  /** Asks whether the code is right, and may care whether the phone has read it. The field is closed meanwhile. */
  readonly check: (code: string, isRead: boolean) => Observable<unknown>;
  readonly accepted?: () => void;
  /** Where it answers false the customer types every code. */
  readonly readsSms?: () => boolean;
}

/** The field for a code, as all entries have it. */
export const codeField = (id: string) =>
  new ZuiPinCodeToggleModel({
    id,
    viewPinCodeToggle: false,
    validators: [
      ZuiValidators.required,
      ZuiValidators.onlyNumbers,
      ZuiValidators.minLength(CODE_LENGTH),
      ZuiValidators.maxLength(CODE_LENGTH),
    ],
  });

/**
 * Takes the code of an SMS, typed or read by the phone, and has it checked as soon as it is whole. Who sends and who checks
 * is up to the screen, which makes one as a field and shows it with `ravo-code-entry`.
 */
export class CodeEntry {
  readonly #errors = inject(ErrorHandler);
  readonly #document = inject(DOCUMENT);
  readonly #reader = inject(SmsReadFeature);
  readonly #resends = new Subject<void>();
  readonly #listens = new Subject<void>();
  readonly #retries = signal(0);
  #last: string | undefined;
  #read: string | undefined;
  #hasListenedAgain = false;

  /** How often the customer had to begin anew. Each time the boxes take the focus. */
  readonly retries = this.#retries.asReadonly();

  constructor(readonly options: CodeEntryOptions) {
    const { field, wait, send } = options;
    field.valueChange$
      .pipe(
        // Typed once more, the same digits count: what followed an accepted code may have failed.
        tap((code) => {
          if ((code?.length ?? 0) < CODE_LENGTH) this.#last = undefined;
        }),
        debounceTime(SETTLING_TIME),
        filter((code) => code !== this.#last),
        filter((code) => code?.length === CODE_LENGTH),
        tap((code) => (this.#last = code ?? undefined)),
        concatMap((code) => this.#check(code ?? '')),
        takeUntilDestroyed(),
      )
      .subscribe();

    this.#resends
      .pipe(
        filter(() => !wait()),
        exhaustMap(() => from(send()).pipe(catchError((failure) => told(failure, this.#errors)))),
        takeUntilDestroyed(),
      )
      .subscribe();

    this.#listens
      .pipe(
        switchMap(() => this.#readSms()),
        takeUntilDestroyed(),
      )
      .subscribe((code) => (field.value = this.#read = code));
    inject(DestroyRef).onDestroy(() => this.stopListening());
  }

  /** For the customer, who may have to wait. The phone listens anew either way. */
  resend(): void {
    this.#resends.next();
    this.listen();
  }

  /** Takes the code from the next SMS, where the phone can read it. */
  listen(): void {
    this.stopListening();
    if (this.options.readsSms?.() ?? true) this.#listens.next();
  }

  stopListening(): void {
    if (this.#reader.isSupported())
      this.#reader.stopSmsWatch().subscribe({ error: (error) => console.debug('The SMS watch goes on.', error) });
  }

  #check(code: string): Observable<unknown> {
    const { field, check, accepted } = this.options;
    const reopen = () => (field.disabled = false);
    const isRead = code === this.#read;
    this.#read = undefined;
    return defer(() => {
      // Closes the keyboard.
      (this.#document.activeElement as HTMLElement | null)?.blur();
      field.disabled = true;
      return check(code, isRead);
    }).pipe(
      take(1),
      tap({
        next: () => {
          reopen();
          accepted?.();
        },
        // A logout ends calls without an answer.
        complete: reopen,
      }),
      catchError((failure) => {
        reopen();
        this.retry();
        // It may have been a number in somebody else's SMS. Only one more is read, since a bank that counts refusals locks the customer out.
        if (isRead && !this.#hasListenedAgain) {
          this.#hasListenedAgain = true;
          this.listen();
        }
        return told(failure, this.#errors);
      }),
    );
  }

  /** The code was wrong, or what it was meant for has failed. */
  retry(): void {
    this.clear();
    this.#retries.update((times) => times + 1);
  }

  clear(): void {
    const { field } = this.options;
    field.clear();
    field.hideErrorsInView();
  }

  #readSms(): Observable<string> {
    return this.#reader.startSmsWatch().pipe(
      take(1),
      switchMap(({ data }) => this.#reader.parseSmsToOtp(data.msg, CODE_LENGTH)),
      take(1),
      catchError((error) => {
        console.debug('The code has to be typed.', error);
        return EMPTY;
      }),
    );
  }
}
