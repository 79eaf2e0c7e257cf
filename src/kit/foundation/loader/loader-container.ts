/*
 * Swaps the projected content for a spinner according to the flag of the nearest provided
 * `ZuiLoaderService`.
 */
import { Component, inject, ViewEncapsulation } from '@angular/core';
import { toSignal } from '@angular/core/rxjs-interop';
import { ZuiIconComponent } from '../icon/icon';
import { ZuiLoaderService } from './loader.service';

/** Shows a spinner in place of its content while something loads. */
@Component({
  selector: 'zui-loader-container',
  imports: [ZuiIconComponent],
  template: `
    <div class="zui-loader">
      @if (isLoading()) {
        <zui-icon class="zui-loader__icon" icon="spinner" />
      } @else {
        <ng-content />
      }
    </div>
  `,
  styleUrl: './loader-container.css',
  encapsulation: ViewEncapsulation.None,
})
export class ZuiLoaderContainerComponent {
  /**
   * `requireSync` holds because the service's stream comes from a `BehaviorSubject`, which
   * delivers its value on subscribing. A stream without a first value would throw here.
   */
  protected readonly isLoading = toSignal(inject(ZuiLoaderService).isLoading$, { requireSync: true });
}
