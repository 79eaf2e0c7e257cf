import { Component, ViewEncapsulation } from '@angular/core';

/** A small spinner, as fields show it while they ask whether a value is right. */
@Component({
  selector: 'zui-loading',
  template: `
    <svg class="zui-loading__svg" viewBox="0 0 50 50" aria-hidden="true">
      <circle class="zui-loading__shape" cx="25" cy="25" r="20" />
    </svg>
  `,
  styleUrl: './loading.css',
  encapsulation: ViewEncapsulation.None,
  host: { class: 'zui-component zui-loading' },
})
export class ZuiLoadingComponent {}
