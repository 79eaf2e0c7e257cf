import { type LoadChildren } from '@angular/router';

/** The shipped build replaces this file, and so holds none of the playground's code. */
export const loadPlayground: LoadChildren = () => import('@playground/playground.routes').then((m) => m.PlaygroundModule);
