/*
 * Supplies two colour rows, each with a title, to an external template.
 */
import { NgTemplateOutlet } from '@angular/common';
import { Component } from '@angular/core';
import { ZuiFormLayoutComponent } from '@kit/foundation/form-layout/form-layout';
import { ZuiTextComponent } from '@kit/foundation/text/text';

@Component({
  selector: 'ravo-app-horizontal-key-value-example',
  imports: [NgTemplateOutlet, ZuiFormLayoutComponent, ZuiTextComponent],
  templateUrl: './horizontal-key-value-example.html',
})
export class HorizontalKeyValueExampleComponent {
  /**
   * The literal types from `as const` let a colour be passed to an input that accepts just certain
   * names; a plain `string` would be refused there.
   */
  protected readonly rows = [
    { title: 'Color Quaternary', color: 'quaternary' },
    { title: 'Color Secondary', color: 'secondary' },
  ] as const;
}
