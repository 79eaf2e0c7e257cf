/*
 * Keeps the side menu's open state in a BehaviorSubject, so late subscribers get the current value
 * at once.
 */
import { Injectable } from '@angular/core';
import { BehaviorSubject } from 'rxjs';

/** Whether the side menu is open. */
@Injectable({ providedIn: 'root' })
export class MenuService {
  readonly isOpened$ = new BehaviorSubject(false);

  open(): void {
    this.isOpened$.next(true);
  }

  close(): void {
    this.isOpened$.next(false);
  }
}
