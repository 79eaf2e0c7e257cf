/*
 * Renders a plain row of the menu as a button, but only while the nearest level around it, a group
 * or the menu itself, is active. It has no click handler: the native click bubbles up through its
 * host element.
 */
import { Component, inject, input, ViewEncapsulation } from '@angular/core';
import { SIDE_MENU_LEVEL } from './side-menu-level';
import { ZuiSideMenuLinkComponent } from './side-menu-link';

/** An entry. The parent listens to its clicks. */
@Component({
  selector: 'zui-side-menu-item',
  imports: [ZuiSideMenuLinkComponent],
  template: `
    @if (parent.isActive()) {
      <button type="button" class="zui-side-menu__link">
        <zui-side-menu-link [title]="title()" [icon]="icon()" [imgSrc]="imgSrc()" />
      </button>
    }
  `,
  encapsulation: ViewEncapsulation.None,
})
export class ZuiSideMenuItemComponent {
  readonly title = input<string>();
  readonly icon = input<string | null>();
  readonly imgSrc = input<string | null>();

  protected readonly parent = inject(SIDE_MENU_LEVEL);
}
