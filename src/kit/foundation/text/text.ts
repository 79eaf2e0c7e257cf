/*
 * Shows text whose look is chosen by inputs and turned into CSS classes on the host element.
 * `CLASSES` is the one table behind both sides: the input types are derived from its groups, and
 * `classes` hands it to `classesFor` together with the component's signals. An input reaches the
 * table through its name, so the name of an input and that of its group have to stay the same.
 * `type` is the exception, since it goes through `shownType` first.
 */
import { NgTemplateOutlet } from '@angular/common';
import { Component, computed, input, ViewEncapsulation } from '@angular/core';
import { classesFor, type OneOf, prefixed } from '../core/class-names';

/**
 * `as const` keeps the literal names; without it they would widen to `string`, and the `type`
 * input would lose its check.
 */
const types = ['paragraph', 'line', 'link', 'label', 'h1', 'h2', 'h3', 'h4', 'h5', 'h6'] as const;

/**
 * The groups written out in full have keys that differ from the end of the class: `m` stands for
 * `zui-text--font-size--body` and `opacity-xs` for `zui-text--opacity--x-small`. `fontFamilyType`
 * and `fontType` share one prefix.
 */
const CLASSES = {
  shownType: prefixed('zui-text--type--', types),
  color: prefixed('zui-text--color--', [
    'primary',
    'secondary',
    'terciary',
    'quaternary',
    'quinary',
    'senary',
    'septenary',
    'octonary',
    'nonary',
  ]),
  fontFamilyType: prefixed('zui-text--font-family--', ['primary', 'secondary']),
  fontType: prefixed('zui-text--font-family--', [
    'primary-regular',
    'primary-light',
    'primary-medium',
    'primary-semi-bold',
    'primary-bold',
    'primary-extra-bold',
    'secondary-regular',
    'secondary-light',
    'secondary-bold',
    'tertiary-regular',
    'tertiary-light',
    'quaternary-regular',
  ]),
  fontSize: {
    xxxs: 'zui-text--font-size--xxx-small',
    xxs: 'zui-text--font-size--xx-small',
    xs: 'zui-text--font-size--x-small',
    s: 'zui-text--font-size--small',
    m: 'zui-text--font-size--body',
    l: 'zui-text--font-size--large',
    xl: 'zui-text--font-size--x-large',
    xxl: 'zui-text--font-size--xx-large',
    xxxl: 'zui-text--font-size--xxx-large',
    h: 'zui-text--font-size--huge',
    xh: 'zui-text--font-size--x-huge',
    xxh: 'zui-text--font-size--xx-huge',
  },
  style: prefixed('zui-text--font-style--', ['italic', 'oblique']),
  align: prefixed('zui-text--text-align--', ['left', 'right', 'center', 'justify']),
  weight: prefixed('zui-text--font-weight--', ['extra-light', 'light', 'normal', 'medium', 'semi-bold', 'bold', 'extra-bold']),
  transform: prefixed('zui-text--text-transform--', ['uppercase', 'lowercase', 'capitalize']),
  letterSpacing: {
    'letterspacing-s': 'zui-text--letter-spacing--small',
    'letterspacing-m': 'zui-text--letter-spacing--medium',
    'letterspacing-l': 'zui-text--letter-spacing--large',
  },
  opacity: {
    'opacity-xs': 'zui-text--opacity--x-small',
    'opacity-s': 'zui-text--opacity--small',
    'opacity-m': 'zui-text--opacity--medium',
    'opacity-l': 'zui-text--opacity--large',
    'opacity-xl': 'zui-text--opacity--x-large',
  },
} as const;

/**
 * Takes the allowed values of an input from its group, so a name added to `CLASSES` is accepted by
 * the input as well.
 */
type Value<Input extends keyof typeof CLASSES> = OneOf<(typeof CLASSES)[Input]>;

@Component({
  selector: 'zui-text',
  imports: [NgTemplateOutlet],
  templateUrl: './text.html',
  styleUrl: './text.css',
  encapsulation: ViewEncapsulation.None,
  host: { class: 'zui-component zui-text', '[class]': 'classes()' },
})
export class ZuiTextComponent {
  readonly type = input<Value<'shownType'>>('paragraph');
  readonly color = input<Value<'color'>>();
  readonly fontFamilyType = input<Value<'fontFamilyType'>>();
  readonly fontType = input<Value<'fontType'>>();
  readonly fontSize = input<Value<'fontSize'>>();
  readonly style = input<Value<'style'>>();
  readonly align = input<Value<'align'>>();
  /** A blank before or after the text, or both. */
  readonly space = input<'none' | 'before' | 'after' | 'both' | (string & {}) | null | undefined>('none');
  /** Only light, normal and bold change anything; `fontType` has the cuts between. */
  readonly weight = input<Value<'weight'>>();
  readonly transform = input<Value<'transform'>>();
  readonly opacity = input<Value<'opacity'>>();
  readonly letterSpacing = input<Value<'letterSpacing'>>();

  /**
   * Leaving `type` out gives `paragraph`, but binding an empty or null value gives `line`, because
   * `||` replaces whatever is falsy.
   */
  protected readonly shownType = computed(() => this.type() || 'line');
  /**
   * The spread copies the instance's own fields, among them the input signals, and not their
   * values. It runs when `classes` is first read, by which time the fields are all assigned.
   */
  protected readonly classes = computed(() => classesFor(CLASSES, { ...this, shownType: this.shownType }));
}
