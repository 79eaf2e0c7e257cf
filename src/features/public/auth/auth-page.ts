import { Component } from '@angular/core';

/** A page of the sign-in, under the bank's sign. */
@Component({
  selector: 'ravo-auth-page',
  template: '<img src="assets/images/logo/snd-logo.svg" alt="Sendora" /><ng-content />',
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
