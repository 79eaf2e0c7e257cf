import { Component, effect, inject, input, untracked } from '@angular/core';
import { toSignal } from '@angular/core/rxjs-interop';
import { CreditCardsFacade } from '@domains/cards/facades/credit-cards-facade';
import { type PrintedName, type PrintedNameChoice } from '@domains/cards/facades/credit-cards-state';
import { type EmbossedNameResponse } from '@domains/cards/models/card-applications';
import { TranslateService } from '@framework/i18n/translate-service';
import { ZuiRadioToggleFieldComponent } from '@kit/forms/choice/radio-toggle-field';
import { ZuiSelectModel } from '@kit/forms/model/select-model';
import { ZuiTextFieldModel } from '@kit/forms/model/text-models';
import { ZuiTextFieldComponent } from '@kit/forms/text/text-field';
import { NotLoadedComponent } from '@shared/page/not-loaded';
import { Notices } from '@shared/page/notices';

const FORMS = { NONE: 'embossedName', INITIAL: 'embossedNameWithInitial', FULL: 'embossedNameWithMiddleName' } as const;

export const printedName = (names: EmbossedNameResponse | null | undefined, form: PrintedName): string => names?.[FORMS[form]] ?? '';

export const printedNameField = (form: PrintedName = 'NONE') => new ZuiSelectModel<PrintedNameChoice, PrintedName>({ defaultValue: form });

/** The name as it will stand on the card, and the forms of it that fit there. */
@Component({
  selector: 'ravo-printed-name',
  imports: [NotLoadedComponent, ZuiRadioToggleFieldComponent, ZuiTextFieldComponent],
  template: `
    <zui-text-field class="zui-form-field--read-only zui-form-field--ltr" [model]="namePrintedOnCard" />
    <zui-radio-toggle-field type="compact" [groupName]="namePrintedOnCard.label" [model]="embossed()" />
    <ravo-not-loaded [of]="source" />
  `,
  styles: ':host { display: block; } zui-radio-toggle-field { margin-block-start: var(--zui-space-2); }',
})
export class PrintedNameComponent {
  readonly embossed = input.required<ReturnType<typeof printedNameField>>();
  /** Each application has texts of its own. */
  readonly texts = input.required<'private.credit_cards.apply_prepaid_card' | 'private.credit_cards.apply_track_card'>();

  readonly #cards = inject(CreditCardsFacade);
  protected readonly source = this.#cards.embossedNameResponse;
  protected readonly namePrintedOnCard = new ZuiTextFieldModel({ disabled: true });

  constructor() {
    const cards = this.#cards;
    const texts = inject(TranslateService);
    const notices = inject(Notices);
    const names = toSignal(cards.embossedNameResponse.value$);
    let hasWarned = false;

    effect(() => {
      const field = this.embossed();
      const noMiddleName = texts.instant(`${this.texts()}.no_middle_name`);
      if (!names()) return;
      untracked(() => {
        field.setData(cards.embossedData.map(({ text, value }) => ({ value, text: text || noMiddleName })));
        if (!cards.embossedData.some(({ value }) => value === field.value)) field.value = 'NONE';
        if (cards.embossedNameTooLong && !hasWarned) notices.danger({ description: `${this.texts()}.warning_names` });
        hasWarned = cards.embossedNameTooLong;
      });
    });
    effect(() => {
      const label = texts.instant(`${this.texts()}.name_printed_on_card`);
      const value = printedName(names(), this.embossed().value);
      untracked(() => Object.assign(this.namePrintedOnCard, { label, value }));
    });
  }
}
