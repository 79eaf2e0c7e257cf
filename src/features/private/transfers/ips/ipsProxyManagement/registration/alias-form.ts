/*
 * Keeps the text fields for mobile numbers and email addresses in step with the alias rows of the
 * facade. Rows the facade already has become fields on construction, and later additions and
 * removals reach the facade at once. Typed text is different: it stays in the field models until
 * `writeRows` copies it into the rows, so that call must come before the rows are sent.
 */
import { DestroyRef, inject, signal } from '@angular/core';
import { takeUntilDestroyed } from '@angular/core/rxjs-interop';
import { IpsProxyManagementFacade } from '@domains/transfers/facades/ips-proxy-management-facade';
import { type IPSProxyAliasFormElement } from '@domains/transfers/models/ips-alias-row';
import { type TextKey } from '@framework/i18n/text-key';
import { TranslateService } from '@framework/i18n/translate-service';
import { ZuiFormModel } from '@kit/forms/model/form-model';
import { ZuiSelectModel } from '@kit/forms/model/select-model';
import { ZuiTextFieldModel } from '@kit/forms/model/text-models';
import { translatedChoices } from '@shared/fields/translated-choices';
import { IDENTIFIERS } from '@shared/transfers/identifiers';

export type TypedAlias = 'MOBILE' | 'EMAIL';

export interface AliasField {
  /**
   * The facade's own object, not a copy: `writeRows` changes it in place and `remove` finds its
   * field by identity.
   */
  readonly row: IPSProxyAliasFormElement;
  readonly model: ZuiTextFieldModel;
}

/**
 * The order within each pair matters, since `#add` takes label and placeholder by position.
 */
const TEXTS: Readonly<Record<TypedAlias, readonly [label: TextKey, placeholder: TextKey]>> = {
  MOBILE: [
    'private.transfers.ips.ips_proxy_management.mobile_number',
    'private.transfers.ips.ips_proxy_management.mobile_number_placeholder',
  ],
  EMAIL: [
    'private.transfers.ips.ips_proxy_management.email_address',
    'private.transfers.ips.ips_proxy_management.email_address_placeholder',
  ],
};

/** A switch for the ID number, and a field for each of the facade's other rows. */
export class IpsProxyAliasForm extends ZuiFormModel {
  readonly #aliases = inject(IpsProxyManagementFacade);
  readonly #texts = inject(TranslateService);
  /** Kept here, because the facade no longer lists a stored alias once it is emptied, and its field has to stay. */
  readonly #fields = signal<readonly AliasField[]>([]);

  readonly idNumberRadioField = new ZuiSelectModel<{ readonly value: string }, string>({
    data: translatedChoices(this.#texts, [
      ['enabled', 'private.transfers.ips.ips_proxy_management.id_number_enabled'],
      ['disabled', 'private.transfers.ips.ips_proxy_management.id_number_disabled'],
    ]),
    defaultValue: this.#aliases.formAccountIdNumber ? 'enabled' : 'disabled',
  });

  constructor() {
    super();
    this.init();
    // Handing over the row keeps the default parameter from asking the facade for a new one.
    for (const row of this.#aliases.formAccountPhones) this.addPhone(row);
    for (const row of this.#aliases.formAccountEmails) this.addEmail(row);
    // The ID number switch reaches the facade on each change, without waiting for `writeRows`.
    // `takeUntilDestroyed()` without an argument needs an injection context, so the form has to be
    // created in one.
    this.idNumberRadioField.valueChange$.pipe(takeUntilDestroyed()).subscribe((value) => this.#aliases.toggleIdNumber(value === 'enabled'));
    inject(DestroyRef).onDestroy(() => this.dispose());
  }

  fieldsOf(type: TypedAlias): readonly AliasField[] {
    return this.#fields().filter(({ row }) => row.aliasType === type);
  }

  isFull(type: TypedAlias): boolean {
    // Counts the fields on the page rather than the facade's rows: with a maximum of 3, the third
    // field makes the type full.
    return this.fieldsOf(type).length >= this.#aliases.getMaxOfAlias(type);
  }

  /** Without a row the facade makes one, unless the limit is reached. */
  addPhone(row = this.#aliases.addPhone()): ZuiTextFieldModel | undefined {
    // An undefined row, as when the limit is reached, ends here without adding a field.
    return row && this.#add('MOBILE', row);
  }

  addEmail(row = this.#aliases.addEmail()): ZuiTextFieldModel | undefined {
    return row && this.#add('EMAIL', row);
  }

  remove({ row }: AliasField): void {
    // The control goes by the name under which `#add` registered it; afterwards the field leaves
    // the page and the facade drops the row.
    this.removeControl([row.controlName]);
    this.#fields.update((fields) => fields.filter((other) => other.row !== row));
    this.#aliases.deleteAlias(row);
  }

  writeRows(): void {
    // Overwrites whatever value the row had, also with an emptied one.
    for (const { row, model } of this.#fields()) row.aliasValue = model.value;
  }

  #add(type: TypedAlias, row: IPSProxyAliasFormElement): ZuiTextFieldModel {
    const [label, placeholder] = TEXTS[type].map((key) => this.#texts.stream(key));
    const model = new ZuiTextFieldModel({ label, placeholder, defaultValue: row.aliasValue, validators: IDENTIFIERS[type].checks });
    // `controlName` is the key in the form, so two rows must not share one.
    this.addControl({ [row.controlName]: model });
    // A new array is set instead of pushing to the old one, as the signal would not notify its
    // readers of a change in place.
    this.#fields.update((fields) => [...fields, { row, model }]);
    return model;
  }
}
