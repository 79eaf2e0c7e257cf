import { Component, input } from '@angular/core';
import { ZuiRadioToggleFieldComponent } from '@kit/forms/choice/radio-toggle-field';
import { ZuiLabelComponent } from '@kit/forms/frame/label';
import { type ZuiSelectModel } from '@kit/forms/model/select-model';
import { ZuiTextComponent } from '@kit/foundation/text/text';
import { BoxComponent } from '@shared/display/box/box';

/** Something that is only read, to be switched on and off. */
@Component({
  selector: 'ravo-text-radio',
  imports: [BoxComponent, ZuiLabelComponent, ZuiRadioToggleFieldComponent, ZuiTextComponent],
  template: `
    <zui-label [label]="label()" />
    <ravo-box type="card" padding="horizontal">
      <div class="card-push-device--text-radio">
        <zui-text type="line" color="secondary">{{ text() }}</zui-text>
        <zui-radio-toggle-field type="compact" [groupName]="label()" [model]="radioFieldModel()" />
      </div>
    </ravo-box>
  `,
  styles: `
    :host {
      display: block;
    }

    .card-push-device--text-radio {
      display: flex;
      flex-wrap: wrap;
      align-items: center;
      justify-content: space-between;
      gap: var(--zui-space-3);
      min-block-size: var(--zui-size-row);
      padding-block: var(--zui-space-1);

      > * {
        margin: 0;
      }
    }
  `,
})
export class TextRadioComponent {
  readonly radioFieldModel = input.required<ZuiSelectModel>();
  readonly label = input<string | null>();
  readonly text = input<string | null>();
}
