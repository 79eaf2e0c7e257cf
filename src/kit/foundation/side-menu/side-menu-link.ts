/*
 * Lays out the inside of a row for plain items and groups alike. It brings no button of its own,
 * so whoever uses it supplies the clickable element around it.
 */
import { Component, input, ViewEncapsulation } from '@angular/core';
import { ZuiIconComponent } from '../icon/icon';

/** What a row of the menu shows: icon or image, title, and the marker of a group. */
@Component({
  selector: 'zui-side-menu-link',
  imports: [ZuiIconComponent],
  template: `
    @if (icon() || imgSrc()) {
      <span class="zui-side-menu__icon">
        @if (icon(); as icon) {
          <zui-icon [icon]="icon" />
        }
        @if (imgSrc(); as imgSrc) {
          <img class="zui-side-menu__img" alt="" [src]="imgSrc" />
        }
      </span>
    }
    <span class="zui-side-menu__title">{{ title() }}</span>
    @if (groupIcon(); as icon) {
      <zui-icon class="zui-side-menu__group-icon" [icon]="icon" />
    }
  `,
  encapsulation: ViewEncapsulation.None,
})
export class ZuiSideMenuLinkComponent {
  /**
   * Has to be bound but may be undefined, because the title is optional in the rows that pass it
   * on.
   */
  readonly title = input.required<string | undefined>();
  /**
   * With `imgSrc` set too, both are shown, the icon first.
   */
  readonly icon = input<string | null>();
  readonly imgSrc = input<string | null>();
  readonly groupIcon = input<string | null>();
}
