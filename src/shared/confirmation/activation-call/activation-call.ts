import { computed, DestroyRef, ErrorHandler, inject, signal } from '@angular/core';
import { takeUntilDestroyed } from '@angular/core/rxjs-interop';
import { countdown } from '@framework/core/state/countdown';
import { raise } from '@framework/core/state/failures';
import { type TextKey } from '@framework/i18n/text-key';
import { TranslateService } from '@framework/i18n/translate-service';
import { AddBdoTostringsPipe } from '@shared/text/add-bdo-to-strings';
import { defer, type Observable, type Subscription, switchMap, take, tap } from 'rxjs';

interface CallAnswer {
  readonly mobileNumber?: string;
  /** Seconds before there may be another call. */
  readonly reloadCallTime?: number;
}

export interface ActivationCallOptions {
  readonly request: () => Observable<CallAnswer>;
  /** Takes `phoneNumber` and `seconds`. */
  readonly text: TextKey;
  /** Doesn't wait for the customer to ask. */
  readonly atOnce?: true;
  /** The first number shown is one less. */
  readonly startsBelow?: true;
  /** The text is still there when the time is over. */
  readonly textStays?: true;
}

/** The bank calls the customer to activate a new beneficiary. `ravo-activation-call` shows it. */
export const activationCall = (options: ActivationCallOptions): ActivationCall => new ActivationCall(options);

export class ActivationCall {
  readonly #errors = inject(ErrorHandler);
  readonly #destroyRef = inject(DestroyRef);
  readonly #texts = inject(TranslateService);
  readonly #bdo = inject(AddBdoTostringsPipe);
  readonly #phoneNumber = signal<string | undefined>(undefined);
  readonly #seconds = signal(0);
  #underWay?: Subscription;

  readonly isWaiting = computed(() => this.#seconds() > 0);
  readonly text = computed(() => {
    const phoneNumber = this.#phoneNumber();
    if (!phoneNumber || !(this.isWaiting() || this.options.textStays)) return '';
    return this.#bdo.transform(this.#texts.instant(this.options.text, { phoneNumber, seconds: this.#seconds() }), phoneNumber);
  });

  constructor(private readonly options: ActivationCallOptions) {
    if (options.atOnce) this.order();
  }

  order(): void {
    if (this.isWaiting() || (this.#underWay && !this.#underWay.closed)) return;
    this.#underWay = defer(this.options.request)
      .pipe(
        take(1),
        tap(({ mobileNumber }) => this.#phoneNumber.set(mobileNumber)),
        switchMap(({ reloadCallTime = 0 }) => countdown(Math.max(0, reloadCallTime - (this.options.startsBelow ? 1 : 0)))),
        takeUntilDestroyed(this.#destroyRef),
      )
      .subscribe({ next: (left) => this.#seconds.set(left), error: (failure) => raise(failure, this.#errors) });
  }
}
