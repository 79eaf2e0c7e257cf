/*
 * Gives the router no child routes, so there is nothing to fetch.
 */
import { type LoadChildren } from '@angular/router';

export const loadPlayground: LoadChildren = () => [];
