/*
 * Gathers the less common form fields on one page, each under a title and the tag name of the
 * component shown. The deletable text field and the select are driven by the form declared here.
 * The hierarchical selector, date range, month picker and time picker are examples of their own,
 * placed by their tags. The file input and the text viewers take fixed attributes and need no
 * model in this form. Deleting is only logged.
 */
import { Component } from '@angular/core';
import { ZuiAutocompleteModel } from '@kit/forms/model/autocomplete-model';
import { ZuiFormModel } from '@kit/forms/model/form-model';
import { ZuiTextFieldModel } from '@kit/forms/model/text-models';
import { ZuiAvatarComponent } from '@kit/foundation/avatar/avatar';
import { TextViewerComponent } from '@shared/display/text-viewer';
import { FileInputAsyncComponent } from '@shared/fields/file-input/file-input-async';
import { InputTextDeletableFieldComponent } from '@shared/fields/input-text-deletable-field';
import { SelectComponent } from '@shared/fields/select/select';
import { DatePickerRangeCustomValidatorsExampleComponent } from './date-picker-range-example';
import { HierarchicalSelectorExampleComponent } from './hierarchical-selector-example';
import { MonthPickerExampleComponent } from './month-picker-example';
import { samplePicture } from './sample-picture';
import { TimePickerExampleComponent } from './time-picker-example';

/**
 * Each key becomes an option with a derived description: '2' gives `{ key: '2', description:
 * 'Option 2' }`. The list sits at module level, so all instances of the form share it and must not
 * change it.
 */
const SELECT_EXAMPLE_OPTIONS = ['1', '2', '3'].map((key) => ({ key, description: `Option ${key}` }));

/**
 * Holds the models for just the two fields that the template binds directly. A field that is added
 * to the template with a `[model]` needs its model here, unless it comes as a separate example
 * component with its own form.
 */
class FormFieldsExampleForm extends ZuiFormModel {
  readonly inputTextDeletableField = new ZuiTextFieldModel({
    label: 'Label',
    placeholder: 'Placeholder',
    defaultValue: 'Default Value',
  });
  /**
   * The two getters tell the model how to read an option, as the list has no fixed shape that the
   * kit would know.
   */
  readonly inputSelectField = new ZuiAutocompleteModel({
    data: SELECT_EXAMPLE_OPTIONS,
    // The key is what the field holds as its value: choosing 'Option 2' yields '2', not the whole
    // option.
    valueGetter: ({ key }) => key,
    // The description is the text for the same option, so it can be reworded without changing the
    // value.
    textGetter: ({ description }) => description,
    emptyText: 'Empty Text',
    placeholder: 'Placeholder',
    label: 'Label',
  });
}

@Component({
  selector: 'ravo-app-form-fields-example-view',
  imports: [
    DatePickerRangeCustomValidatorsExampleComponent,
    FileInputAsyncComponent,
    HierarchicalSelectorExampleComponent,
    InputTextDeletableFieldComponent,
    MonthPickerExampleComponent,
    SelectComponent,
    TextViewerComponent,
    TimePickerExampleComponent,
    ZuiAvatarComponent,
  ],
  template: `
    <h2 class="p-title">Text Field - Deletable</h2>
    <p class="p-tag">ravo-input-text-deletable-field</p>
    <ravo-input-text-deletable-field
      labelType="default"
      deleteButton
      [model]="form.inputTextDeletableField"
      (deleteClicked)="onDeleteClicked()"
    />

    <h2 class="p-title">Select Field (Autocomplete Field)</h2>
    <p class="p-tag">ravo-select</p>
    <ravo-select [model]="form.inputSelectField" />

    <h2 class="p-title">File-upload-field Async (File Upload Field)</h2>
    <p class="p-tag">ravo-file-input-async</p>
    <ravo-file-input-async accept="image/*" canUpload internalId="avatar" label="Avatar">
      <zui-avatar class="zui-headline__avatar" [base64Image]="base64Image" />
    </ravo-file-input-async>

    <h2 class="p-title">Text viewer Field</h2>
    <p class="p-tag">ravo-text-viewer</p>
    <ravo-text-viewer class="text-viewer-mb0" label="Label" value="Value" boldValue />

    <h2 class="p-title">Text viewer Field with "text-viewer-reference-number" class</h2>
    <p class="p-tag">ravo-text-viewer</p>
    <ravo-text-viewer class="text-viewer-reference-number" label="Label reference number" value="Value reference number" />

    <h2 class="p-title">Hierarchical Selector Field</h2>
    <p class="p-tag">ravo-app-hierarchical-selector-component-example-view</p>
    <ravo-app-hierarchical-selector-component-example-view />

    <h2 class="p-title">Datepicker Range Field with custom validators</h2>
    <p class="p-tag">ravo-app-date-picker-range-custom-validators-example-view</p>
    <ravo-app-date-picker-range-custom-validators-example-view />

    <h2 class="p-title">Monthpicker Field</h2>
    <p class="p-tag">ravo-app-month-picker-example-view</p>
    <ravo-app-month-picker-example-view />

    <h2 class="p-title">Timepicker Field</h2>
    <p class="p-tag">ravo-app-time-picker-example-view</p>
    <ravo-app-time-picker-example-view />
  `,
})
export class FormFieldsExampleComponent {
  /**
   * Copied into a field because a template can read members of its component but not imported
   * constants.
   */
  protected readonly base64Image = samplePicture;
  /**
   * Created with the component, so text typed into the fields is lost once the component is
   * destroyed and made anew.
   */
  protected readonly form = new FormFieldsExampleForm();

  /**
   * Answers the delete button of the text field. It leaves the model alone, so nothing here clears
   * the field.
   */
  protected onDeleteClicked(): void {
    console.debug('Delete clicked');
  }
}
