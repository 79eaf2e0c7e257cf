/*
 * Draws one `ravo-box` whose type, padding and margin are read from the `values` signal. The
 * options form is bound to the same signal in both directions, so a change there reaches the box.
 */
import { Component, signal } from '@angular/core';
import { BoxComponent } from '@shared/display/box/box';
import { boxOptions, boxValues } from './box-options';
import { OptionsFormComponent } from './options-form';

@Component({
  selector: 'ravo-app-ravo-box-example',
  imports: [BoxComponent, OptionsFormComponent],
  template: `
    <playground-options [options]="options" [(values)]="values" />
    <ravo-box [type]="values().type" [padding]="values().padding" [margin]="values().margin"><div>Content</div></ravo-box>
  `,
})
export class BoxExampleComponent {
  protected readonly options = boxOptions;
  protected readonly values = signal(boxValues);
}
