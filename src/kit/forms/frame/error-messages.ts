/*
 * Turns a field's validation errors into translated lines, followed by the screen's own errors as
 * they are. The subclasses only draw `errorMessages`, which follows its three inputs.
 */
import { computed, Directive, inject, input, type Signal } from '@angular/core';
import { type ValidationErrors } from '@angular/forms';
import { DefaultLocalesService } from '@framework/i18n/default-locales';
import { type TextKey } from '@framework/i18n/text-key';
import { TranslateService } from '@framework/i18n/translate-service';
import { type ZuiValidatorRecord } from '../model/validator-record';
import { ZUI_FORM_ERROR_TEXTS } from './form-error-texts';

/** The errors of a field as texts in the present language. */
@Directive()
export abstract class ZuiErrorMessages {
  readonly #texts = inject(TranslateService);

  /** Where a check may name its own text. */
  readonly validationList = input<readonly ZuiValidatorRecord[] | null>();
  readonly validationErrors = input<ValidationErrors | null>();
  readonly customErrors = input<string | readonly string[] | null>();

  readonly errorMessages: Signal<readonly string[]> = computed(() => [
    ...Object.entries(this.validationErrors() ?? {}).flatMap(([name, value]) => {
      // An error without a key adds no line, since `flatMap` drops the empty list.
      const key = this.#textKey(name, value);
      return key ? this.#texts.instant(key as TextKey, { value }) : [];
    }),
    ...[this.customErrors() || []].flat(),
  ]);

  constructor() {
    inject(DefaultLocalesService).setDefaultLocales(ZUI_FORM_ERROR_TEXTS);
  }

  #textKey(name: string, value: unknown): string | undefined {
    const record = this.validationList()?.find((each) => each.function.name === name);
    // Without a record, the error's name serves unless its value is false, null or undefined: `{
    // required: true }` leads to "zui-component.form.error-required", `{ required: false }` to
    // nothing. With a record the value doesn't matter, and its `customResourceKey` goes before all
    // else.
    const resourceKey = record?.function.resourceKey ?? ((value ?? false) !== false ? name : undefined);
    return record?.customResourceKey || (resourceKey && `zui-component.form.error-${resourceKey}`);
  }
}
