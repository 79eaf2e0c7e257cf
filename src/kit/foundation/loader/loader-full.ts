import { booleanAttribute, Component, input, ViewEncapsulation } from '@angular/core';

/** Covers the page with a spinner while `isLoading`. */
@Component({
  selector: 'zui-loader-full',
  templateUrl: './loader-full.html',
  styleUrl: './loader-full.css',
  encapsulation: ViewEncapsulation.None,
  host: { class: 'zui-component zui-loader-full' },
})
export class ZuiLoaderFullComponent {
  readonly type = input<'standard' | 'classic' | (string & {})>('standard');
  readonly isLoading = input(false, { transform: booleanAttribute });

  /** The ring of dots, in the order in which they light up. */
  protected readonly dots = [
    [18, 9],
    [29, 6],
    [41, 9],
    [50, 18],
    [53, 29],
    [50, 41],
    [41, 50],
    [29, 53],
    [18, 50],
    [9, 41],
    [6, 29],
    [9, 18],
  ];
}
