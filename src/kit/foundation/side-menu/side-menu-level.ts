import { InjectionToken } from '@angular/core';

/** A group or the menu's root, as the entries in it see it. */
export interface SideMenuLevel {
  readonly isActive: () => boolean;
}

export const SIDE_MENU_LEVEL = new InjectionToken<SideMenuLevel>('side-menu-level');
