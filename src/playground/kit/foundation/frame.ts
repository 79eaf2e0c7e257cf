/*
 * Supplies the data for samples of the page frame: headers, a greeting in two moods and menu
 * entries. The class holds only constant lists, which the markup in `frame.html` reads; there are
 * no handlers and no state that changes. Its members are protected, which leaves them open to the
 * template and closed to other classes.
 */
import { Component } from '@angular/core';
import { ZuiAvatarComponent } from '@kit/foundation/avatar/avatar';
import { ZuiButtonComponent } from '@kit/foundation/button/button';
import { ZuiCardButtonComponent, ZuiCardButtonListComponent } from '@kit/foundation/button/card-button';
import { ZuiContextualLinkComponent } from '@kit/foundation/contextual-link/contextual-link';
import { ZuiPressDirective } from '@kit/foundation/core/press';
import { ZuiFooterComponent } from '@kit/foundation/footer/footer';
import { ZuiIconComponent } from '@kit/foundation/icon/icon';
import { ZuiHeaderType } from '@kit/foundation/mobile-header/header-type';
import { ZuiMobileHeaderComponent } from '@kit/foundation/mobile-header/mobile-header';
import { ZuiMobileHeaderActionsModule } from '@kit/foundation/mobile-header/mobile-header-actions.module';
import { ZuiPanelComponent } from '@kit/foundation/panel/panel';
import { ZuiPortalComponent } from '@kit/foundation/portal/portal';
import { ZuiShellContainerComponent } from '@kit/foundation/shell-container/shell-container';
import { ZuiTextComponent } from '@kit/foundation/text/text';
import { SayPipe } from '../say';

/**
 * Angular resolves the elements in `frame.html` against `imports`, so a kit component used there
 * has to be listed here as well.
 */
@Component({
  imports: [
    SayPipe,
    ZuiAvatarComponent,
    ZuiButtonComponent,
    ZuiCardButtonComponent,
    ZuiCardButtonListComponent,
    ZuiContextualLinkComponent,
    ZuiFooterComponent,
    ZuiIconComponent,
    ZuiMobileHeaderActionsModule,
    ZuiMobileHeaderComponent,
    ZuiPanelComponent,
    ZuiPortalComponent,
    ZuiPressDirective,
    ZuiShellContainerComponent,
    ZuiTextComponent,
  ],
  templateUrl: './frame.html',
  styles: '.frame-sample { block-size: 480px; }',
})
export class FrameSamples {
  /**
   * Pairs an id with a header type. The ids differ from those in `homes` too, so the two lists can
   * be used side by side.
   */
  protected readonly types = [
    { id: 'whiteHeader', type: ZuiHeaderType.White },
    { id: 'transparentHeader', type: ZuiHeaderType.Transparent },
  ];
  /**
   * Greeting, colour and classes belong together per entry. The day entry adds no class, while the
   * night entry pairs white with the afternoon class.
   */
  protected readonly homes = [
    { id: 'dayHeader', greeting: 'Good morning, Sara|صباح الخير، سارة', color: 'black', classes: '' },
    { id: 'nightHeader', greeting: 'Good evening, Sara|مساء الخير، سارة', color: 'white', classes: 'zui-shell-container--home-afternoon' },
  ];
  protected readonly entries = [
    { icon: 'menuHome2', text: 'Home|الرئيسية' },
    { icon: 'transfers', text: 'Transfers|التحويلات' },
    { icon: 'menuBills', text: 'Bills|الفواتير' },
  ];
}
