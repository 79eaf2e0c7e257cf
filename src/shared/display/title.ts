import { Component } from '@angular/core';
import { ZuiTextComponent } from '@kit/foundation/text/text';

/** The title of a section. */
@Component({
  selector: 'ravo-title',
  imports: [ZuiTextComponent],
  template: '<zui-text role="heading" aria-level="2" fontSize="xl" color="quaternary" weight="bold"><ng-content /></zui-text>',
  styleUrl: './title.css',
})
export class TitleComponent {}
