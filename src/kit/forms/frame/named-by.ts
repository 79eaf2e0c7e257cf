import { Directive, input } from '@angular/core';

/**
 * Tells fields of the same name apart for who can't see where they stand: `<div [zuiNamedBy]="title.id">`. The names of the
 * fields inside go on with what stands in the element with that id.
 */
@Directive({ selector: '[zuiNamedBy]' })
export class ZuiNamedByDirective {
  readonly zuiNamedBy = input.required<string>();
}
