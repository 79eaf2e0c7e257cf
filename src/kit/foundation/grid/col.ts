/*
 * Turns the inputs of a column into host classes for its size, alignment, order and span per
 * breakpoint. Inputs left undefined add no class.
 */
import { computed, Directive, input } from '@angular/core';
import { classFor, prefixed } from '../core/class-names';

const sizes = prefixed('zui-col-', ['small', 'medium', 'large', 'full', 'custom', 'auto', 'content']);
const alignments = prefixed('align-self-', ['stretch', 'baseline', 'end', 'center', 'start', 'auto']);

type Span = number | string | null | undefined;
/**
 * Text gives its leading integer; null, undefined and empty text give NaN, which stands for "not
 * set" below. Numbers pass unrounded.
 */
const wholeNumber = (value: Span) => (typeof value === 'number' ? value : parseInt(value ?? '', 10));

/** A column of a `zui-row`. */
@Directive({ selector: '[zuiCol]', host: { class: 'zui-col', '[class]': 'classes()' } })
export class ZuiColDirective {
  /**
   * The bare attribute gives an empty string, not undefined, and so falls back to zui-col-small.
   */
  readonly zuiCol = input<string>();
  /** Of 12 columns: at every width, and from each breakpoint up. */
  readonly zuiColXs = input<Span>();
  readonly zuiColMd = input<Span>();
  readonly zuiColLg = input<Span>();
  readonly zuiColXl = input<Span>();
  readonly zuiColAlignVertical = input<string>();
  readonly zuiColOrder = input<Span>();

  protected readonly classes = computed(() => {
    const spans = { xs: this.zuiColXs(), md: this.zuiColMd(), lg: this.zuiColLg(), xl: this.zuiColXl() };
    const order = wholeNumber(this.zuiColOrder());
    const alignment = this.zuiColAlignVertical();
    // The xs span has no infix in its second class: zuiColXs 12 with zuiColMd '6' gives
    // "zui-col-xs col-12 zui-col-md col-md-6". A span of 0 is kept, since only NaN is filtered
    // out.
    return [
      this.zuiCol() === undefined ? '' : classFor(sizes, this.zuiCol(), sizes.small),
      alignment === undefined ? '' : classFor(alignments, alignment, alignments.auto),
      Number.isNaN(order) ? '' : `order-${order}`,
      ...Object.entries(spans)
        .map(([breakpoint, span]) => [breakpoint, wholeNumber(span)] as const)
        .filter(([, span]) => !Number.isNaN(span))
        .map(([breakpoint, span]) => `zui-col-${breakpoint} col-${breakpoint === 'xs' ? '' : `${breakpoint}-`}${span}`),
    ].join(' ');
  });
}
