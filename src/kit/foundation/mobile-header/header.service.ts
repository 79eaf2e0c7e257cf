import { Injectable } from '@angular/core';
import { BehaviorSubject } from 'rxjs';
import { ZuiHeaderType } from './header-type';

/** What the header of the page shows. It keeps the last title, logo and type until a screen sets others. */
@Injectable({ providedIn: 'root' })
export class ZuiHeaderService {
  readonly #title = new BehaviorSubject<string | null>(null);
  readonly #logo = new BehaviorSubject<string | null>(null);
  readonly #type = new BehaviorSubject(ZuiHeaderType.Default);

  readonly title$ = this.#title.asObservable();
  readonly logo$ = this.#logo.asObservable();
  readonly type$ = this.#type.asObservable();

  /** In the language of the customer. */
  setTitle(title: string): void {
    this.#title.next(title);
  }

  /** An icon, shown where there is no title. */
  setLogo(logo: string): void {
    this.#logo.next(logo);
  }

  setType(type: ZuiHeaderType): void {
    this.#type.next(type);
  }

  clearTitle(): void {
    this.#title.next(null);
  }

  clearLogo(): void {
    this.#logo.next(null);
  }
}
