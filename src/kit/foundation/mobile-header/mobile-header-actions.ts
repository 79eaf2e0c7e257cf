/*
 * Moves what a screen writes inside an action element into a slot of the mobile header. The base
 * class builds a selector from the header's id and the subclass's anchor, and the shared template
 * hands it to the portal together with the content.
 */
import { Component, computed, Directive, input } from '@angular/core';
import { ZuiPortalComponent } from '../portal/portal';

@Directive()
abstract class HeaderAction {
  /** The id of the header; without it the action goes to the header that has none. */
  readonly headerId = input<string | null>();

  /**
   * With the id "main", the left action gets `zui-mobile-header#main #left-action`; without one,
   * `zui-mobile-header:not([id]) #left-action`. The computation is lazy, which matters because
   * subclasses set `anchor` only after this field exists.
   */
  protected readonly slot = computed(() => `zui-mobile-header${this.headerId() ? `#${this.headerId()}` : ':not([id])'} ${this.anchor}`);

  protected abstract readonly anchor: string;
}

const template = '<zui-portal [selector]="slot()"><ng-content /></zui-portal>';

@Component({ selector: 'zui-mobile-header-left-action', imports: [ZuiPortalComponent], template })
export class ZuiMobileHeaderLeftActionComponent extends HeaderAction {
  protected override readonly anchor = '#left-action';
}

@Component({ selector: 'zui-mobile-header-center-action', imports: [ZuiPortalComponent], template })
export class ZuiMobileHeaderCenterActionComponent extends HeaderAction {
  protected override readonly anchor = '#center-action';
}

@Component({ selector: 'zui-mobile-header-right-action', imports: [ZuiPortalComponent], template })
export class ZuiMobileHeaderRightActionComponent extends HeaderAction {
  protected override readonly anchor = '#right-action';
}
