import { Component } from '@angular/core';

/** Icons side by side. */
@Component({
  selector: 'ravo-icons-wrapper',
  template: '<ng-content />',
  styles: ':host { display: flex; justify-content: space-evenly; }',
})
export class IconsWrapperComponent {}
