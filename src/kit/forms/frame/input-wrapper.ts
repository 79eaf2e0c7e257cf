/*
 * Gathers what the frame around an input needs. The component has no inputs of its own: it injects
 * the field around it and reads that field's model, while the field's view hands over the actual
 * inputs as templates. From the model it makes one half, or two for a range.
 */
import { NgTemplateOutlet } from '@angular/common';
import { Component, computed, contentChild, inject, TemplateRef, ViewEncapsulation } from '@angular/core';
import { DefaultLocalesService } from '@framework/i18n/default-locales';
import { TranslatePipe } from '@framework/i18n/translate.pipe';
import { ZuiLoadingComponent } from '@kit/foundation/loading/loading';
import { ZuiRangeFieldModel } from '../model/field-model';
import { ZuiFormFieldErrorComponent } from './form-field-error';
import { ZuiFormFieldInputComponent, ZuiFormFieldRangeInputComponent } from './form-field-input';
import { ZuiFormFieldSuccessComponent } from './form-field-success';

export const ZUI_FRAME_TEXTS = { 'zui-component.form-field-input-wrapper.label-to': 'To' };

/**
 * Adds the keys above to the known texts by declaration merging. The member needs a name that no
 * other file uses for a different type, or the merge fails to compile.
 */
declare module '@framework/i18n/text-key' {
  interface KnownTexts {
    formFieldFrame: keyof typeof ZUI_FRAME_TEXTS;
  }
}

/** Everything around the input of a field: label, decorations, errors and hints. The field's view puts the input into it. */
@Component({
  selector: 'zui-form-field-input-wrapper',
  imports: [NgTemplateOutlet, TranslatePipe, ZuiFormFieldErrorComponent, ZuiFormFieldSuccessComponent, ZuiLoadingComponent],
  templateUrl: './input-wrapper.html',
  styleUrl: './input-wrapper.css',
  encapsulation: ViewEncapsulation.None,
  host: { class: 'zui-component zui-form-field-input-wrapper' },
})
export class ZuiFormFieldInputWrapperComponent {
  /**
   * The field provides itself under this token. Outside such a field the wrapper can't be created.
   */
  protected readonly field = inject<ZuiFormFieldInputComponent>(ZuiFormFieldInputComponent);

  /**
   * Each of these is undefined as long as the field's view has no template of that name.
   */
  protected readonly input = contentChild('input', { read: TemplateRef });
  protected readonly inputTo = contentChild('inputTo', { read: TemplateRef });
  protected readonly previousInput = contentChild('previousInput', { read: TemplateRef });

  /** What stands for a label or description that only the other half has, to keep both inputs on one line. */
  readonly #filler = (own: string, other: string) => own || (other && 'Empty');

  /**
   * Any field that isn't a range gives false, without being asked.
   */
  protected readonly showTo = computed(() => this.field instanceof ZuiFormFieldRangeInputComponent && this.field.showTo());
  /**
   * With an empty label and the labelTo 'Most', the halves get 'Empty' and 'Most'. If both are
   * empty they stay so, and no line is kept free.
   */
  protected readonly halves = computed(() => {
    const model = this.field.model();
    const { id, label, description } = model;
    if (!(model instanceof ZuiRangeFieldModel)) return [{ isTo: false, id, label, description }];
    const { idTo, labelTo, descriptionTo } = model;
    return [
      { isTo: false, id, label: this.#filler(label, labelTo), description: this.#filler(description, descriptionTo) },
      { isTo: true, id: idTo, label: this.#filler(labelTo, label), description: this.#filler(descriptionTo, description) },
    ];
  });

  constructor() {
    // Runs for each wrapper that is created, so the same texts are handed over many times.
    inject(DefaultLocalesService).setDefaultLocales(ZUI_FRAME_TEXTS);
  }
}
