import { NgTemplateOutlet } from '@angular/common';
import { booleanAttribute, Component, contentChild, input, output, TemplateRef } from '@angular/core';
import { TranslatePipe } from '@framework/i18n/translate.pipe';
import { type ZuiTextFieldModel } from '@kit/forms/model/text-models';
import { ZuiTextFieldComponent } from '@kit/forms/text/text-field';
import { ZuiPressDirective } from '@kit/foundation/core/press';
import { ZuiIconComponent } from '@kit/foundation/icon/icon';

/** A text field of a list from which it can be taken away. */
@Component({
  selector: 'ravo-input-text-deletable-field',
  imports: [NgTemplateOutlet, TranslatePipe, ZuiIconComponent, ZuiPressDirective, ZuiTextFieldComponent],
  template: `
    <zui-text-field [model]="model()" [labelType]="labelType()" [type]="type()" [showErrorIcon]="showErrorIcon()">
      @if (labelSuffix(); as template) {
        <ng-template #afterLabel><ng-container [ngTemplateOutlet]="template" /></ng-template>
      }
      @if (deleteButton()) {
        <ng-template #afterInside>
          <!-- Named by itself and the field's label. -->
          <zui-icon
            icon="trash"
            zuiPress
            [id]="model().id + '_delete'"
            [attr.aria-label]="'common.delete' | translate"
            [attr.aria-labelledby]="model().id + '_delete ' + model().id + '_label'"
            (click)="delete($event)"
          />
        </ng-template>
      }
    </zui-text-field>
  `,
  styles: ':host { display: block; }',
})
export class InputTextDeletableFieldComponent {
  readonly model = input.required<ZuiTextFieldModel>();
  readonly labelType = input<ReturnType<ZuiTextFieldComponent['labelType']>>();
  readonly type = input<ReturnType<ZuiTextFieldComponent['type']>>('default');
  readonly showErrorIcon = input(false, { transform: booleanAttribute });
  readonly deleteButton = input(false, { transform: booleanAttribute });

  readonly deleteClicked = output<object>();

  /** After the label, such as the field's place in the list. */
  protected readonly labelSuffix = contentChild('labelSuffix', { read: TemplateRef });

  protected delete(event: Event): void {
    event.stopPropagation();
    this.deleteClicked.emit({});
  }
}
