import { computed, Injectable, signal } from '@angular/core';

/** An entry of the menu. With `children` it is a group, which opens as a level of its own. */
export interface ZuiSideMenuEntry {
  readonly title: string;
  readonly icon?: string;
  readonly imgSrc?: string;
  readonly children?: readonly ZuiSideMenuEntry[];
}

/** What the menu shows of a group that is open. */
export interface ZuiSideMenuOpenGroup {
  readonly title: () => string | undefined;
  readonly icon: () => string | null | undefined;
}

/** The open groups of one side menu. */
@Injectable()
export class ZuiSideMenuService {
  readonly #groupStack = signal<readonly ZuiSideMenuOpenGroup[]>([]);
  /** Outermost first. */
  readonly groupStack = this.#groupStack.asReadonly();
  /** The group whose entries are shown; none at the root. */
  readonly activeGroup = computed(() => this.#groupStack().at(-1));

  addGroupToStack(group: ZuiSideMenuOpenGroup): void {
    this.#groupStack.update((groups) => [...groups, group]);
  }

  back(): void {
    this.#groupStack.update((groups) => groups.slice(0, -1));
  }

  /** A group that is no longer there leaves no empty level behind. */
  close(group: ZuiSideMenuOpenGroup): void {
    this.#groupStack.update((groups) => (groups.includes(group) ? groups.slice(0, groups.indexOf(group)) : groups));
  }
}
