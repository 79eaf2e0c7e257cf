import { NgTemplateOutlet } from '@angular/common';
import {
  booleanAttribute,
  Component,
  computed,
  contentChild,
  inject,
  input,
  output,
  TemplateRef,
  untracked,
  viewChild,
} from '@angular/core';
import { toObservable, toSignal } from '@angular/core/rxjs-interop';
import { NO_ADDITIONAL_INCOME } from '@framework/core/codes/constants';
import { type KeyDescriptionResponse } from '@framework/core/codes/key-description';
import { type TextKey } from '@framework/i18n/text-key';
import { TranslateService } from '@framework/i18n/translate-service';
import { TranslatePipe } from '@framework/i18n/translate.pipe';
import { ZuiCheckboxFieldComponent } from '@kit/forms/choice/checkbox-field';
import { type ZuiAutocompleteModel } from '@kit/forms/model/autocomplete-model';
import { ZuiCheckboxModel } from '@kit/forms/model/checkbox-model';
import { choicesOf } from '@kit/forms/model/choices';
import { ZuiPressDirective } from '@kit/foundation/core/press';
import { ZuiTextComponent } from '@kit/foundation/text/text';
import { type Observable, of, switchMap } from 'rxjs';
import { ChoiceSheetComponent } from '../choice-sheet/choice-sheet';

type Option = KeyDescriptionResponse;

/** Several of a list, ticked in a sheet. The screen keeps what is chosen, and gets it anew. The option "none" excludes all others. */
@Component({
  selector: 'ravo-multi-select',
  imports: [ChoiceSheetComponent, NgTemplateOutlet, TranslatePipe, ZuiCheckboxFieldComponent, ZuiPressDirective, ZuiTextComponent],
  templateUrl: './multi-select.html',
  styleUrl: './multi-select.css',
})
export class MultiSelectComponent {
  readonly model = input.required<ZuiAutocompleteModel<Option>>();
  readonly selectedItems$ = input<Observable<readonly Option[] | null | undefined>>();
  /** The options are there: only then the field is shown. */
  readonly isLoading = input(false);
  readonly showSearch = input(false, { transform: booleanAttribute });
  readonly headerCenterTitleHub = input<string | null>();
  readonly headerLeftTitleHub = input<TextKey>('common.confirm');
  readonly headerRightTitleHub = input<TextKey>('common.cancel');
  readonly selectedCheckItems = output<readonly Option[]>();

  readonly #texts = inject(TranslateService);
  protected readonly itemSelectedTemplate = contentChild('itemSelectedTemplate', { read: TemplateRef });
  private readonly sheet = viewChild(ChoiceSheetComponent);
  protected readonly options = choicesOf<Option>(this.model);
  readonly #selected = toSignal(toObservable(this.selectedItems$).pipe(switchMap((selected$) => selected$ ?? of([]))));
  protected readonly selectedText = computed(() =>
    (this.#selected() ?? []).map(({ description }) => description ?? '').join(`${this.#texts.instant('common.comma')} `),
  );
  /** Whole numbers among the keys come first, as in every object. */
  protected readonly boxes = computed<Readonly<Record<string, ZuiCheckboxModel>>>(() => {
    const keys = this.options().map(({ key = '' }) => key);
    return untracked(() => Object.fromEntries(keys.map((key) => [key, new ZuiCheckboxModel({ id: key })])));
  });

  protected textOf({ description = '' }: Option): string {
    return this.#texts.find(description) ?? description;
  }

  /** Ticks that were given up are gone with the next opening. */
  protected reset(): void {
    for (const [key, box] of Object.entries(this.boxes())) box.setValueNoEmit(!!this.#selected()?.some((option) => option.key === key));
  }

  protected ticked({ key }: Option): void {
    const excludesOthers = key === NO_ADDITIONAL_INCOME;
    if (excludesOthers && !this.boxes()[key].value) return;
    for (const [other, box] of Object.entries(this.boxes())) {
      if (other !== key && (excludesOthers || other === NO_ADDITIONAL_INCOME)) box.setValueNoEmit(false);
    }
  }

  protected confirm(): void {
    const ticked = Object.keys(this.boxes()).filter((key) => this.boxes()[key].value);
    if (this.options().length) this.#end(ticked.flatMap((key) => this.options().find((option) => option.key === key) ?? []));
  }

  protected cancel(): void {
    this.#end(this.#selected() ?? []);
  }

  #end(selected: readonly Option[]): void {
    this.selectedCheckItems.emit(selected);
    this.sheet()?.close();
  }
}
