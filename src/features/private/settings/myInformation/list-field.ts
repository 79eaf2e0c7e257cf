import { inject, type Signal, signal } from '@angular/core';
import { toSignal } from '@angular/core/rxjs-interop';
import { type KeyDescriptionResponse } from '@framework/core/codes/key-description';
import { type Asked } from '@framework/core/state/holder';
import { TranslateService } from '@framework/i18n/translate-service';
import { type ModelBase } from '@framework/models/model';
import { ZuiAutocompleteModel } from '@kit/forms/model/autocomplete-model';
import { type ZuiFormModel } from '@kit/forms/model/form-model';
import { ZuiValidators } from '@kit/forms/model/validators';
import { type Observable } from 'rxjs';
import { keyOf, type TextName } from './texts';

type Options = readonly KeyDescriptionResponse[];

/** One key of a list, which the bank may still be sending. */
export class ListField extends ZuiAutocompleteModel<KeyDescriptionResponse, string | undefined> {
  readonly options: Signal<Options | null | undefined>;

  constructor(
    label: TextName,
    list: Options | (Asked & { readonly value$: Observable<Options | null> }),
    held: string | undefined,
    emptyText: TextName = 'form_dropdown_placeholder',
  ) {
    const texts = inject(TranslateService);
    super({
      id: label,
      label: texts.stream(keyOf(label)),
      emptyText: texts.stream(keyOf(emptyText)),
      data: list,
      valueGetter: ({ key }) => key,
      textGetter: ({ description }) => description ?? '',
      searchBy: 'description',
      defaultValue: held,
      validators: [ZuiValidators.required],
    });
    this.options = 'value$' in list ? toSignal(list.value$) : signal(list);
  }

  /** Before a form is checked: a key that its list doesn't offer is no answer. One that still waits for its list stays. */
  static dropUnlistedIn(form: ZuiFormModel): void {
    for (const field of Object.values(form)) if (field instanceof ListField && field.options() && !field.chosen) field.value = null;
  }

  get chosen(): KeyDescriptionResponse | undefined {
    return this.findSelected(this.options());
  }

  /** Writes key and description. Until the list is there the record keeps what it has. */
  writeTo<R extends ModelBase>(record: R, key: keyof R, description?: keyof R): void {
    if (!this.options()) return;
    record.overwrite({ [key]: this.chosen?.key, ...(description && { [description]: this.chosen?.description }) } as never);
  }
}
