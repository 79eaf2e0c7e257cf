import { Component } from '@angular/core';

/**
 * A page of the sign-in, below the logo. It has no header with a way back: the phone's back key sends it the event `back`,
 * which the screen hears if there is a way.
 */
@Component({
  selector: 'ravo-auth-page',
  template: '<h1><img src="assets/images/logo/snd-logo.svg" alt="Sendora" /></h1><ng-content />',
  styles: `
    :host {
      display: block;
    }

    img {
      margin: 0 auto var(--zui-space-5);
    }
  `,
})
export class AuthPageComponent {}
