/*
 * Hands three examples, titled by the tag they demonstrate, to the shared panels component for
 * display.
 */
import { Component } from '@angular/core';
import { BoxExampleComponent } from '../examples/box-example';
import { GenericWrapperExampleComponent } from '../examples/generic-wrapper-example';
import { MenuItemExampleComponent } from '../examples/menu-item-example';
import { type Panel, PlaygroundPanelsComponent } from '../panel/panels';

@Component({
  selector: 'ravo-app-components-playground-view',
  imports: [PlaygroundPanelsComponent],
  template: '<playground-panels class="c-playground-content" [panels]="panels" />',
})
export class ComponentsPlaygroundViewComponent {
  /**
   * The titles are plain text for the panel; the example class decides what is rendered, so the
   * two have to be kept in step by hand.
   */
  protected readonly panels: readonly Panel[] = [
    { title: 'ravo-box', example: BoxExampleComponent },
    { title: 'ravo-generic-wrapper', example: GenericWrapperExampleComponent },
    { title: 'ravo-menu-item', example: MenuItemExampleComponent },
  ];
}
