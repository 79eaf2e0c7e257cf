import { Component } from '@angular/core';

/** Turns where an answer is going to stand, such as a bank or a fee. */
@Component({
  selector: 'ravo-looking-up',
  template: '',
  styles: `
    :host {
      display: block;
      inline-size: var(--zui-space-4);
      block-size: var(--zui-space-4);
      border: 2px solid var(--zui-brand-color-primary-1);
      border-block-start-color: var(--zui-brand-color-primary);
      border-radius: 50%;
      animation: turn 1s linear infinite;
    }
    @keyframes turn {
      to {
        rotate: 1turn;
      }
    }
  `,
})
export class LookingUpComponent {}
