import { Component, input } from '@angular/core';
import { ZuiPressDirective } from '@kit/foundation/core/press';
import { ZuiIconComponent } from '@kit/foundation/icon/icon';
import { BoxComponent } from '@shared/display/box/box';

/** A row of a menu. Several in a row stand in one card. */
@Component({
  selector: 'ravo-menu-item',
  imports: [BoxComponent, ZuiIconComponent],
  hostDirectives: [ZuiPressDirective],
  template: `
    <ravo-box type="card" padding="horizontal">
      @if (icon()) {
        <zui-icon fillBg="var(--zui-brand-color-primary-1)" [icon]="icon()" />
      }
      <span class="text">{{ text() }}</span>
      <zui-icon class="chevron" icon="chevronRight" />
    </ravo-box>
  `,
  styleUrl: './menu-item.css',
})
export class MenuItemComponent {
  /** In the customer's language. */
  readonly text = input<string | null>();
  readonly icon = input<string | null>();
}
