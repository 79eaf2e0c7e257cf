/*
 * Lays out a list row by projecting its parts into fixed slots. The directives add the style
 * classes to the left-hand elements, whose tag names the row's template selects; they hold no
 * logic of their own.
 */
import { booleanAttribute, Component, Directive, input, ViewEncapsulation } from '@angular/core';

@Directive({
  selector: 'zui-list-item-left-icon',
  host: { class: 'zui-list-item__content zui-list-item__content-icon zui-list-item__content-icon--left' },
})
export class ZuiListItemLeftIconDirective {}

@Directive({
  selector: 'zui-list-item-left-content',
  host: { class: 'zui-list-item__content zui-list-item__content-content zui-list-item__content-content--left' },
})
export class ZuiListItemLeftContentDirective {}

/** A row: icon, content, and the same at its end, in this order whatever the order in the screen. */
@Component({
  selector: 'zui-list-item',
  template: `
    <ng-content select="zui-list-item-left-icon" />
    <ng-content select="zui-list-item-left-content" />
    <ng-content select="zui-list-item-right-content" />
    <ng-content select="zui-list-item-right-icon" />
  `,
  styleUrl: './list-item.css',
  encapsulation: ViewEncapsulation.None,
  host: { class: 'zui-component zui-list-item', '[class.is-disabled]': 'isDisabled()' },
})
export class ZuiListItemComponent {
  /**
   * The transform lets the bare attribute `isDisabled` count as true, and the text "false" as
   * false. It sets a class and does not itself block clicks.
   */
  readonly isDisabled = input(false, { transform: booleanAttribute });
}
