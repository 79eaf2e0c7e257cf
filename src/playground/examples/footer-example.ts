/*
 * Draws the same footer twice, once with its links marked active and once without. The outer loop
 * goes over the states and the inner one over the shared items, so both footers hold the same
 * three links. A click passes the item's id to `goToMenu`, which logs it and does not navigate.
 */
import { Component } from '@angular/core';
import { type TextKey } from '@framework/i18n/text-key';
import { TranslatePipe } from '@framework/i18n/translate.pipe';
import { ZuiContextualLinkComponent } from '@kit/foundation/contextual-link/contextual-link';
import { ZuiFooterComponent } from '@kit/foundation/footer/footer';

@Component({
  selector: 'ravo-app-footer-example',
  imports: [TranslatePipe, ZuiContextualLinkComponent, ZuiFooterComponent],
  template: `
    <h2 class="p-title">Default</h2>
    @for (state of states; track state.name) {
      <p class="p-state">{{ state.name }}</p>
      <zui-footer>
        <ng-template #centerFooterTemplate>
          <div class="zui-footer__items">
            @for (item of footerItems; track item.id) {
              <zui-contextual-link
                position="top"
                [class.active]="state.isActive"
                [icon]="item.icon"
                [text]="item.text | translate"
                (click)="goToMenu(item.id)"
              />
            }
          </div>
        </ng-template>
      </zui-footer>
    }
  `,
})
export class FooterExampleComponent {
  /**
   * The flag sets the `active` class on all the links of a footer together, not on a chosen one.
   */
  protected readonly states = [
    { name: 'Active', isActive: true },
    { name: 'Inactive', isActive: false },
  ];
  /** No text of the app has these keys, so they show as they stand. */
  protected readonly footerItems = [
    { id: 'transfers', icon: 'transfer', text: 'Transfers' as TextKey },
    { id: 'home', icon: 'menuHome2', text: 'Home' as TextKey },
    { id: 'myBills', icon: 'menuBills', text: 'My Bills' as TextKey },
  ];

  /**
   * Receives the item's `id`, for example 'myBills', and not the caption 'My Bills'.
   */
  protected goToMenu(id: string): void {
    console.debug('Footer link:', id);
  }
}
