import { Component } from '@angular/core';

/** Icons side by side. */
@Component({
  selector: 'ravo-icons-wrapper',
  template: '<ng-content />',
  styles: ':host { display: flex; justify-content: space-evenly; gap: var(--zui-space-4); }',
})
export class IconsWrapperComponent {}
