/*
 * Shows a plain mobile header and then the secondary one over a day and a night picture. The
 * action elements stand beside their header in the markup, not inside it, and name it through
 * `headerId`. Those ids must therefore match exactly and differ between the headers on the page.
 * The two picture variants come from `grounds`, which supplies the id, the background class and
 * the colour class of the content.
 */
import { Component } from '@angular/core';
import { ZuiAvatarComponent } from '@kit/foundation/avatar/avatar';
import { ZuiIconComponent } from '@kit/foundation/icon/icon';
import { ZuiHeaderType } from '@kit/foundation/mobile-header/header-type';
import { ZuiMobileHeaderComponent } from '@kit/foundation/mobile-header/mobile-header';
import { ZuiMobileHeaderActionsModule } from '@kit/foundation/mobile-header/mobile-header-actions.module';
import { ZuiTextComponent } from '@kit/foundation/text/text';
import { samplePicture } from './sample-picture';

/**
 * The attribute selector gives height and picture size to any class containing `__bg-`, so a
 * further ground needs that in its name. Its `background` shorthand also resets the image, and
 * both kinds of selector weigh the same, so the rules with the pictures must come after it. The
 * picture is drawn 228px high from the top; a box at the minimum of 120px shows its upper 120px.
 */
@Component({
  selector: 'ravo-ips-header-example',
  imports: [ZuiAvatarComponent, ZuiIconComponent, ZuiMobileHeaderActionsModule, ZuiMobileHeaderComponent, ZuiTextComponent],
  template: `
    <div class="ravo-ips-header-example">
      <h2 class="p-title">Primary</h2>
      <zui-mobile-header id="privateHeader" title="Lorem Ipsum" />
      <zui-mobile-header-left-action headerId="privateHeader"><zui-icon icon="chevronLeft" /></zui-mobile-header-left-action>
      <zui-mobile-header-right-action headerId="privateHeader"><zui-icon icon="bars" /></zui-mobile-header-right-action>

      <h2 class="p-title">Secondary (Dashboard)</h2>
      @for (ground of grounds; track ground.id) {
        <p class="p-state">{{ ground.name }}</p>
        <div [class]="ground.style"><zui-mobile-header [id]="ground.id" [type]="type" /></div>
        <zui-mobile-header-left-action [headerId]="ground.id">
          <zui-icon class="dashboard-header-icon" icon="switchOff" [class]="ground.color" />
        </zui-mobile-header-left-action>
        <zui-mobile-header-center-action [headerId]="ground.id">
          <zui-avatar class="zui-headline__avatar" [base64Image]="base64Image" />
          <zui-text class="dashboard-header-title" type="h3" [class]="ground.color">Lorem Ipsum</zui-text>
        </zui-mobile-header-center-action>
        <zui-mobile-header-right-action [headerId]="ground.id">
          <zui-icon class="dashboard-header-icon" icon="menu" [class]="ground.color" />
        </zui-mobile-header-right-action>
      }
    </div>
  `,
  styles: `
    [class*='__bg-'] {
      min-block-size: 120px;
      background: top / 100% 228px no-repeat;
    }
    .ravo-ips-header-example__bg-day {
      background-image: url('../../assets/images/day-image.jpg');
    }
    .ravo-ips-header-example__bg-night {
      background-image: url('../../assets/images/night-image.jpg');
    }
  `,
})
export class IpsHeaderExampleComponent {
  /**
   * Kept as a field since the template cannot reach the imported enum by itself.
   */
  protected readonly type = ZuiHeaderType.Secondary;
  protected readonly base64Image = samplePicture;
  /**
   * `id` is both the track key and the link between a header and its three actions. Black content
   * goes on the day picture and white on the night one.
   */
  protected readonly grounds = [
    { name: 'Background Day', style: 'ravo-ips-header-example__bg-day', id: 'privateHeader--secondary', color: 'black' },
    { name: 'Background Night', style: 'ravo-ips-header-example__bg-night', id: 'privateHeader--secondary2', color: 'white' },
  ];
}
