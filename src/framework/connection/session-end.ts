import { Injectable } from '@angular/core';
import { Subject } from 'rxjs';

/** Emits when a customer's session is over: nothing that was asked for in it may reach the next one. */
@Injectable({ providedIn: 'root' })
export class SessionEnd extends Subject<void> {}
