import { inject } from '@angular/core';
import { toObservable } from '@angular/core/rxjs-interop';
import { CommonFacade } from '@domains/common/facades/common-facade';
import { type ApplicationValues, OnboardingFacade } from '@domains/identity/facades/onboarding-facade';
import { OnlineAccountOpening } from '@domains/identity/models/online-account-opening';
import { type KeyDescriptionResponse } from '@framework/core/codes/key-description';
import { type CodeGetResponse } from '@framework/core/state/holder';
import { Inquiry } from '@framework/core/state/inquiry';
import { type TextKey } from '@framework/i18n/text-key';
import { TranslateService } from '@framework/i18n/translate-service';
import { ZuiAutocompleteModel } from '@kit/forms/model/autocomplete-model';
import { ZuiFormModel } from '@kit/forms/model/form-model';
import { ZuiTextFieldModel } from '@kit/forms/model/text-models';
import { type ZuiValidator } from '@kit/forms/model/validator-record';
import { ZuiValidators } from '@kit/forms/model/validators';
import { map, merge } from 'rxjs';

type Section<Key> = Key extends `public.onboarding.${infer Name}.placeholder` ? Name : never;
/** A section of the onboarding's texts that has a `label` and a `placeholder`, or one text that serves as both. */
type Caption = Section<TextKey> | { readonly both: TextKey };
type TextName = { [K in keyof ApplicationValues]-?: string extends ApplicationValues[K] ? K : never }[keyof ApplicationValues];

export type List = Inquiry<string, KeyDescriptionResponse[]>;

interface ListOptions {
  /** The choice that the list depends on. There is no list without it. */
  readonly of?: () => string | null | undefined;
  readonly answered?: (list: KeyDescriptionResponse[]) => void;
}

/** A form whose fields have the names of the application's. They begin with what the draft holds, and go back into it. */
export abstract class ApplicationForm extends ZuiFormModel {
  protected readonly onboarding = inject(OnboardingFacade);
  protected readonly common = inject(CommonFacade);
  protected readonly texts = inject(TranslateService);
  protected readonly draft = this.onboarding.onlineAccountOpeningDetailsDraft ?? new OnlineAccountOpening();
  protected readonly retrieved = this.onboarding.onlineAccountOpeningDetailsResponse.value;
  readonly #lists: List[] = [];

  /** Also asks again for the lists that have failed. */
  override check(): boolean {
    for (const list of this.#lists) list.ask();
    return super.check();
  }

  writeDraft(): void {
    this.onboarding.updateDraft({ ...(this.getValues() as ApplicationValues), ...this.derivedValues() });
  }

  /** What the draft gets beside the fields' values, or in their place. */
  protected derivedValues(): ApplicationValues {
    return {};
  }

  protected captions(caption: Caption) {
    const text = (part: string) =>
      this.texts.stream(typeof caption === 'string' ? (`public.onboarding.${caption}.${part}` as TextKey) : caption.both);
    return { label: text('label'), placeholder: text('placeholder') };
  }

  /** Every one is required. */
  protected text(name: TextName, caption: Caption, rules: readonly ZuiValidator[] = [], disabled = false) {
    const validators = [ZuiValidators.required, ...rules];
    return new ZuiTextFieldModel({ id: name, ...this.captions(caption), defaultValue: this.draft[name], validators, disabled });
  }

  protected select(name: TextName, caption: Caption, list: List, { defaultValue = this.draft[name], disabled = false } = {}) {
    const { label, placeholder } = this.captions(caption);
    return new ZuiAutocompleteModel<KeyDescriptionResponse, string | undefined>({
      ...{ id: name, label, placeholder, emptyText: placeholder, defaultValue, disabled },
      source: list,
      data: toObservable(list.answer),
      valueGetter: ({ key }) => key,
      textGetter: ({ description }) => description ?? '',
      searchBy: 'description',
      validators: [ZuiValidators.required],
    });
  }

  /** One of the bank's lists. Only the answer to this form's own request counts, not what the holder had. */
  protected list(
    holder: CodeGetResponse<KeyDescriptionResponse[]>,
    load: (choice: string) => void,
    { of, answered }: ListOptions = {},
  ): List {
    const failure$ = holder.errorNotNull$.pipe(
      map((failure) => {
        throw failure;
      }),
    );
    const list: List = new Inquiry({
      question: of ?? (() => 'all'),
      request: (choice) => {
        holder.clear();
        load(choice);
        return merge(holder.valueNotNull$, failure$);
      },
      answered,
      // The facade has raised it.
      failed: () => undefined,
    });
    this.#lists.push(list);
    return list;
  }
}

/** A number of so many digits. */
export const digits = (least: number, most = least) => [
  ZuiValidators.minLength(least),
  ZuiValidators.maxLength(most),
  ZuiValidators.onlyNumbers,
];

/**
 * A Saudi mobile number, which the bank wants with or without its zero. Phones fill in or paste "+966 50 123 4567",
 * whose last digits would have no room.
 */
export const mobileNumber = (zero: '0' | '', customResourceKey: TextKey): ZuiValidator[] => [
  {
    type: 'error',
    function: {
      ...ZuiValidators.pattern(new RegExp(`^${zero}5`)),
      rewrites: (text) => text.replace(/^(?:(?:00)?9660?|0)(?=5)/, zero),
    },
    customResourceKey,
  },
  ...digits(zero.length + 9),
];
