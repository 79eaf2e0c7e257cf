import { Injectable } from '@angular/core';
import { BehaviorSubject } from 'rxjs';

export interface ZuiStep {
  title: string;
  description: string;
  /** Counts from 1. */
  stepNumber: number;
  stepLength: number;
}

/** Each screen of a journey says here which step it is. The last one stays until another is given. */
@Injectable({ providedIn: 'root' })
export class ZuiStepperService {
  readonly #currentStep = new BehaviorSubject<ZuiStep | null>(null);
  readonly currentStep$ = this.#currentStep.asObservable();

  /** Null hides the header of every screen. */
  nextStep(step: ZuiStep | null): void {
    this.#currentStep.next(step);
  }
}
