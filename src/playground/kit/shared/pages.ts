/*
 * Shows a step page or a home menu inside the private shell, with a button to switch between them.
 * The title takes a detour: the header is not bound to the page but to the stream of
 * ZuiHeaderService, read here as a signal. For this component and its children, sendEvent of
 * FlowFacade does nothing and UserFacade is an empty object, so events lead nowhere and no user
 * data is available.
 */
import { Component, inject, signal } from '@angular/core';
import { toSignal } from '@angular/core/rxjs-interop';
import { UserFacade } from '@domains/identity/facades/user-facade';
import { FlowFacade } from '@framework/flows/flow-facade';
import { ZuiButtonComponent } from '@kit/foundation/button/button';
import { ZuiHeaderService } from '@kit/foundation/mobile-header/header.service';
import { ZuiMobileHeaderComponent } from '@kit/foundation/mobile-header/mobile-header';
import { ZuiShellContainerComponent } from '@kit/foundation/shell-container/shell-container';
import { HomeMenuComponent } from '@shared/page/home-menu/home-menu';
import { StepPageComponent } from '@shared/page/step-page';
import { IBAN_LETTER_MENU_ITEMS } from '@shell/navigation/menus';
import { SayPipe } from '../say';

/** Pages set the title of the private area's header and fill its corners, so there is one at a time. */
@Component({
  imports: [HomeMenuComponent, SayPipe, StepPageComponent, ZuiButtonComponent, ZuiMobileHeaderComponent, ZuiShellContainerComponent],
  providers: [
    { provide: FlowFacade, useValue: { sendEvent: () => undefined } },
    { provide: UserFacade, useValue: {} },
  ],
  template: `
    <zui-shell-container class="zui-shell-container--private">
      <ng-template #zuiShellHeaderTemplate><zui-mobile-header id="privateHeader" [title]="title()" /></ng-template>
      @if (isMenu()) {
        <ravo-home-menu unfiltered title="private.accounts.iban_letter_certificate.home.iban_letter" [items]="items" />
      } @else {
        <ravo-step-page title="private.transfers.kvb.title" stepTitle="private.transfers.kvb.from" [step]="2">
          {{ 'The content of the step|محتوى الخطوة' | say }}
        </ravo-step-page>
      }
    </zui-shell-container>
    <zui-button type="full" [text]="'The other page|الصفحة الأخرى' | say" (execute)="isMenu.set(!isMenu())" />
  `,
  styles: 'zui-shell-container { block-size: 300px; }',
})
export class PageSamples {
  /**
   * toSignal needs the injection context of this initialiser and ends its subscription when the
   * component is destroyed. Until title$ emits, the value is undefined.
   */
  protected readonly title = toSignal(inject(ZuiHeaderService).title$);
  protected readonly isMenu = signal(false);
  protected readonly items = IBAN_LETTER_MENU_ITEMS;
}
