import { Component, input } from '@angular/core';
import { ZuiAvatarComponent } from '@kit/foundation/avatar/avatar';
import { ZuiIconComponent } from '@kit/foundation/icon/icon';

/** The customer's picture, or what stands for one. */
@Component({
  selector: 'ravo-dashboard-avatar',
  imports: [ZuiAvatarComponent, ZuiIconComponent],
  template: `
    @if (picture(); as picture) {
      <zui-avatar [base64Image]="picture" />
    } @else {
      <zui-icon icon="user" fillBg="var(--zui-brand-color-primary-1)" />
    }
  `,
  styleUrl: './dashboard-avatar.css',
})
export class DashboardAvatarComponent {
  /** Base64 text. */
  readonly picture = input<string | null>();
}
