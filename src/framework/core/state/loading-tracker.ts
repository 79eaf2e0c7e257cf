import { BehaviorSubject, Subscription } from 'rxjs';

/** Busy while one of the subscriptions it waits for is open. */
export class LoadingTracker {
  readonly isLoading$ = new BehaviorSubject(false);
  waitingFor: Subscription[] = [];

  waitFor(subscription: Subscription): void {
    if (!(subscription instanceof Subscription)) throw new Error(`${typeof subscription} isn't subscription type`);
    this.waitingFor.push(subscription);
    this.refreshIsLoading();
    subscription.add(() => this.removeLoading(subscription));
  }

  removeLoading(subscription: Subscription): void {
    this.waitingFor = this.waitingFor.filter((waiting) => waiting !== subscription);
    this.refreshIsLoading();
  }

  refreshIsLoading(): void {
    this.isLoading$.next(this.waitingFor.length > 0);
  }
}
