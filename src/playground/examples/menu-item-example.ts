/*
 * Shows one menu item whose text and icon can be edited live. The options form writes both strings
 * into the values signal through its two-way binding, and the template reads them back into the
 * item.
 */
import { Component, signal } from '@angular/core';
import { MenuItemComponent } from '@shared/page/menu-item';
import { OptionsFormComponent } from './options-form';

@Component({
  selector: 'ravo-app-ravo-menu-item-example',
  imports: [MenuItemComponent, OptionsFormComponent],
  template: `
    <playground-options [options]="options" [(values)]="values" />
    <!-- Rebuilt for each name: an icon keeps its last drawing when a half-typed name is unknown. -->
    @for (icon of [values().icon]; track icon) {
      <ravo-menu-item [text]="values().text" [icon]="icon"><div>Content</div></ravo-menu-item>
    }
  `,
})
export class MenuItemExampleComponent {
  /**
   * The literal types kept by as const let the names pass as keys of values.
   */
  protected readonly options = [{ name: 'text' }, { name: 'icon', caption: 'icon (Ex: chevronLeft)' }] as const;
  protected readonly values = signal({ text: '', icon: '' });
}
