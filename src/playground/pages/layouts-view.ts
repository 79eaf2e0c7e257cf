/*
 * Presents two full-page layouts as panels, passing their classes to the shared panels component.
 */
import { Component } from '@angular/core';
import { Page01ExampleComponent } from '../examples/page-01-example';
import { Page02ExampleComponent } from '../examples/page-02-example';
import { type Panel, PlaygroundPanelsComponent } from '../panel/panels';

@Component({
  selector: 'ravo-app-layouts-view',
  imports: [PlaygroundPanelsComponent],
  template: '<playground-panels class="c-playground-content" [panels]="panels" />',
})
export class LayoutsViewComponent {
  /**
   * Both entries set withFullScreen, an option for the panels component that travels with the
   * entry.
   */
  protected readonly panels: readonly Panel[] = [
    { title: '01 : Login Layout', example: Page01ExampleComponent, withFullScreen: true },
    { title: '02: Layout Standard', example: Page02ExampleComponent, withFullScreen: true },
  ];
}
