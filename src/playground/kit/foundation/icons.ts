/*
 * Shows the icons of the app and of the kit with their names underneath, and one icon on a
 * coloured ground. The lists are read from the name objects themselves, so an added name turns up
 * without a change here.
 */
import { Component } from '@angular/core';
import { IconName } from '@domains/common/models/icon-name';
import { ZuiIconComponent } from '@kit/foundation/icon/icon';
import { ZuiIconName, ZuiIllustrationName } from '@kit/foundation/icon/icon-names';

/**
 * `--size` is set on the list and inherited by its icons, where it becomes the font size. This
 * lets one rule serve both the 24px and the 56px sets.
 */
@Component({
  imports: [ZuiIconComponent],
  template: `
    <h2 class="p-title">On a ground</h2>
    <zui-icon icon="user" fillBg="var(--zui-brand-color-primary-1)" style="font-size: 18px; color: var(--zui-brand-color-primary)" />
    @for (set of sets; track set.title) {
      <h2 class="p-title">{{ set.title }}</h2>
      <ul class="icon-samples" [style.--size]="set.size">
        @for (name of set.names; track name) {
          <li><zui-icon [icon]="name" />{{ name }}</li>
        }
      </ul>
    }
  `,
  styles: `
    .icon-samples {
      display: grid;
      grid-template-columns: repeat(auto-fill, minmax(76px, 1fr));
      gap: var(--zui-space-3) var(--zui-space-1);

      li {
        display: flex;
        flex-direction: column;
        align-items: center;
        gap: var(--zui-space-1);
        font-size: var(--zui-font-size-xxx-small);
        line-height: var(--zui-line-height-xxx-small);
        overflow-wrap: anywhere;
        text-align: center;
      }

      zui-icon {
        color: var(--zui-brand-color-primary);
        font-size: var(--size);
      }
    }
  `,
})
export class IconSamples {
  /**
   * The app's set takes the values of its object, the kit's two sets take the keys, because those
   * are the strings passed to `icon`.
   */
  protected readonly sets = [
    { title: 'Of the app', names: Object.values(IconName), size: '24px' },
    { title: 'Of the kit', names: Object.keys(ZuiIconName), size: '24px' },
    { title: 'Illustrations', names: Object.keys(ZuiIllustrationName), size: '56px' },
  ];
}
