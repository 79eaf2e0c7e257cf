import { Component, DestroyRef, inject, output } from '@angular/core';
import { TranslatePipe } from '@framework/i18n/translate.pipe';
import { ZuiPressDirective } from '@kit/foundation/core/press';
import { kitText } from '@kit/foundation/core/texts';
import { ZuiIconComponent } from '@kit/foundation/icon/icon';
import {
  ZuiMobileHeaderLeftActionComponent,
  ZuiMobileHeaderRightActionComponent,
} from '@kit/foundation/mobile-header/mobile-header-actions';
import { MenuService } from '@shell/navigation/menu-service';

/** The way back and the side menu, in the header of the private pages. */
@Component({
  selector: 'ravo-header-options',
  imports: [TranslatePipe, ZuiIconComponent, ZuiMobileHeaderLeftActionComponent, ZuiMobileHeaderRightActionComponent, ZuiPressDirective],
  template: `
    <zui-mobile-header-left-action headerId="privateHeader">
      <zui-icon icon="chevronLeft" zuiPress [attr.aria-label]="labelBack()" (click)="back.emit()" />
    </zui-mobile-header-left-action>
    <zui-mobile-header-right-action headerId="privateHeader">
      <zui-icon icon="menu" zuiPress [attr.aria-label]="'common.menu' | translate" (click)="menu.open()" />
    </zui-mobile-header-right-action>
  `,
})
export class HeaderOptionsComponent {
  readonly back = output();

  protected readonly menu = inject(MenuService);
  protected readonly labelBack = kitText('zui-component.side-menu.label-back');

  constructor() {
    inject(DestroyRef).onDestroy(() => {
      if (this.menu.isOpened$.value) this.menu.close();
    });
  }
}
