/*
 * Renders a group of the menu recursively: entries with children become nested groups, the others
 * plain items. A closed group shows its own row, and that only while the level around it is
 * active. Pressing the row puts the group on the service's stack, which makes it the active level
 * and so hides the rows of its parent.
 */
import { Component, computed, DestroyRef, forwardRef, inject, input, untracked, ViewEncapsulation } from '@angular/core';
import { ZuiSideMenuItemComponent } from './side-menu-item';
import { SIDE_MENU_LEVEL } from './side-menu-level';
import { ZuiSideMenuLinkComponent } from './side-menu-link';
import { type ZuiSideMenuEntry, ZuiSideMenuService } from './side-menu.service';

/** A row that opens a level of entries in place of the ones around it. */
@Component({
  selector: 'zui-side-menu-group',
  imports: [ZuiSideMenuItemComponent, ZuiSideMenuLinkComponent],
  template: `
    @for (entry of children(); track $index) {
      @if (entry.children?.length) {
        <zui-side-menu-group [title]="entry.title" [icon]="entry.icon" [imgSrc]="entry.imgSrc" [children]="entry.children" />
      } @else if (isActive()) {
        <zui-side-menu-item [title]="entry.title" [icon]="entry.icon" [imgSrc]="entry.imgSrc" />
      }
    }
    @if (isOpen()) {
      <ng-content />
    } @else if (parent.isActive()) {
      <button type="button" class="zui-side-menu__link" (click)="menu.addGroupToStack(this)">
        <zui-side-menu-link [title]="title()" [icon]="icon()" [imgSrc]="imgSrc()" [groupIcon]="groupIcon()" />
      </button>
    }
  `,
  encapsulation: ViewEncapsulation.None,
  providers: [{ provide: SIDE_MENU_LEVEL, useExisting: forwardRef(() => ZuiSideMenuGroupComponent) }],
})
export class ZuiSideMenuGroupComponent {
  readonly title = input<string>();
  readonly icon = input<string | null>();
  readonly imgSrc = input<string | null>();
  /**
   * The template tracks entries by index, so a new array updates the nested groups in place, and
   * an open one stays open while its position still holds a group.
   */
  readonly children = input<readonly ZuiSideMenuEntry[]>();
  readonly groupIcon = input<string | null>('chevronRight');

  protected readonly menu = inject(ZuiSideMenuService);
  /**
   * This component provides the same token for the entries in it, so without `skipSelf` it would
   * find itself instead of the level around it.
   */
  protected readonly parent = inject(SIDE_MENU_LEVEL, { skipSelf: true });

  /** Its entries are shown. */
  readonly isActive = computed(() => this.menu.activeGroup() === this);
  /** It is active, or a group in it is open. */
  protected readonly isOpen = computed(() => this.menu.groupStack().includes(this));

  constructor() {
    // Closing also drops the groups opened inside this one. `untracked` keeps the signal write out
    // of a reactive context in which the destruction may run.
    inject(DestroyRef).onDestroy(() => untracked(() => this.menu.close(this)));
  }
}
