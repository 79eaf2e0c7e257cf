import { Component, input } from '@angular/core';
import { BoxComponent } from './box/box';

/** A row with up to four lines and something at its end. Each child says where it goes: `<zui-text slot="main-content">`. */
@Component({
  selector: 'ravo-generic-item',
  imports: [BoxComponent],
  template: `
    <ravo-box [type]="type()" [padding]="padding()" [margin]="margin()">
      <div class="row">
        <div class="lines">
          <div><ng-content select="[slot=main-content]" /></div>
          <div><ng-content select="[slot=secondary-content]" /></div>
          <div><ng-content select="[slot=tertiary-content]" /></div>
          <div><ng-content select="[slot=quaternary-content]" /></div>
        </div>
        <div class="end"><ng-content select="[slot=right-content]" /></div>
      </div>
    </ravo-box>
  `,
  styleUrl: './generic-item.css',
})
export class GenericItemComponent {
  readonly type = input<ReturnType<BoxComponent['type']>>('default');
  readonly padding = input<ReturnType<BoxComponent['padding']>>('default');
  readonly margin = input<ReturnType<BoxComponent['margin']>>('default');
}
