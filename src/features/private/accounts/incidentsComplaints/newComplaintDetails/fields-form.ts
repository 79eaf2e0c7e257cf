import { type ComplaintValue } from '@domains/settings/facades/complaints-facade';
import { type ComplaintsFields } from '@domains/settings/models/complaints';
import { KeyDescriptionResponse } from '@framework/core/codes/key-description';
import { ZuiFormModel } from '@kit/forms/model/form-model';
import { complaintField, type ComplaintField, type FieldEntry } from './field-kinds';

/** The form that the bank describes for the chosen subject. It begins with the values that were kept, by id. */
export class ComplaintFieldsForm extends ZuiFormModel {
  readonly #fields: readonly (ComplaintField & { readonly key?: string })[];
  readonly fieldList: readonly FieldEntry[];

  constructor(descriptors: readonly ComplaintsFields[] = [], kept: Readonly<Record<string, ComplaintValue>> = {}) {
    super();
    this.#fields = descriptors.map((field) => ({ key: field.attributeName, ...complaintField(field) }));
    this.fieldList = this.#fields.flatMap(({ entries }) => entries);
    this.init();
    this.setGenerated(this.fieldList.map(({ model }) => [model.id, model]));
    for (const [id, model] of this.generated) if (Object.hasOwn(kept, id)) model.value = kept[id];
  }

  /** A form of disabled fields alone doesn't count as valid, but one that the bank has filled in completely can be filed. */
  override check(): boolean {
    return this.isAllControlsDisabled || super.check();
  }

  /** By id, the times included. A time whose date is empty isn't sent, so the next pages must not show it. */
  values(): Record<string, ComplaintValue> {
    const sent = this.#fields.flatMap(({ entries, sends }) => entries.filter(({ type }) => type !== 'time' || sends()));
    return Object.fromEntries(sent.map(({ model }) => [model.id, model.value]));
  }

  /** As they are filed, the read-only ones too. */
  details(): KeyDescriptionResponse[] {
    return this.#fields.map(({ key, sends }) => new KeyDescriptionResponse({ key, description: sends() }));
  }
}
