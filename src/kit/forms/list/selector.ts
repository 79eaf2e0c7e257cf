import { NgTemplateOutlet } from '@angular/common';
import {
  type AfterContentInit,
  booleanAttribute,
  Component,
  computed,
  contentChild,
  effect,
  input,
  output,
  signal,
  TemplateRef,
  untracked,
  ViewEncapsulation,
} from '@angular/core';
import { ZuiPressDirective } from '@kit/foundation/core/press';
import { ZuiIconComponent } from '@kit/foundation/icon/icon';
import { ZuiTextComponent } from '@kit/foundation/text/text';
import { type ZuiAutocompleteModel } from '../model/autocomplete-model';
import { choicesOf } from '../model/choices';
import { ZuiTextFieldModel } from '../model/text-models';
import { ZuiTextFieldComponent } from '../text/text-field';
import { ZuiIosSelectorComponent } from '../wheel/wheel';
import { autocompleteFilter, autocompleteIosSelect, groupRows, type ZuiListRow } from './filter';
import { ZuiVirtualRowsComponent } from './virtual-rows';

/** For long lists: only the rows in sight exist, all of this height. */
export interface ZuiVirtualScrollConfig {
  readonly itemSizeInPx: number;
}

const PIECE = 20;

/** The list that a select field chooses from, with a search. Its rows are the screen's. */
@Component({
  selector: 'zui-autocomplete-select-field-selector',
  imports: [
    NgTemplateOutlet,
    ZuiIconComponent,
    ZuiIosSelectorComponent,
    ZuiPressDirective,
    ZuiTextComponent,
    ZuiTextFieldComponent,
    ZuiVirtualRowsComponent,
  ],
  templateUrl: './selector.html',
  styleUrl: './list.css',
  encapsulation: ViewEncapsulation.None,
  host: { class: 'zui-component zui-autocomplete-select-field-selector' },
})
export class ZuiAutocompleteSelectFieldSelectorComponent implements AfterContentInit {
  readonly model = input.required<ZuiAutocompleteModel>();
  readonly showSearch = input(true);
  /** In place of the model's placeholder. */
  readonly inputSearchPlaceholder = input<string | null>();
  readonly virtualScrollConfig = input<ZuiVirtualScrollConfig | null>();

  /** The rows hold controls of their own, which the keyboard leads to. A tap beside them still chooses the row. */
  readonly hasControls = input(false, { transform: booleanAttribute });

  /** Nothing for the empty choice. */
  readonly selected = output<unknown>();
  readonly searched = output<string>();
  readonly blurEvent = output();

  protected readonly itemTemplate = contentChild('zuiAutocompleteItem', { read: TemplateRef });
  protected readonly actionTemplate = contentChild('zuiAutocompleteActionItem', { read: TemplateRef });
  protected readonly noMatchTemplate = contentChild('zuiNoMatchTemplate', { read: TemplateRef });

  /** Another model begins with an empty search. */
  protected readonly search = computed(() => {
    const { id, searchInputPreventInput: preventInput } = this.model();
    return untracked(() => new ZuiTextFieldModel({ id: `${id}SearchInput`, preventInput }));
  });
  protected readonly choices = choicesOf(this.model);
  /** Trimmed, as the field is when it is left: no row may move under the finger that chooses it. */
  readonly #searchText = computed(() => (this.search().value ?? '').trim());
  readonly #found = computed(() => autocompleteFilter(this.choices(), this.#searchText(), this.model().searchBy));

  protected readonly selectedChoice = computed(() => this.model().findSelected(this.choices()));
  protected readonly rows = computed<readonly ZuiListRow<unknown>[]>(() => {
    const { groupGetter } = this.model();
    const hasHeadings = groupGetter && !(this.virtualScrollConfig() && this.#searchText());
    return hasHeadings ? groupRows(this.choices(), this.#found(), groupGetter) : this.#found().map((choice) => ({ choice }));
  });

  /** A long list is drawn piece by piece: the first rows are there at once, and no frame waits for the last. */
  readonly #drawn = signal(PIECE);
  protected readonly drawnRows = computed(() => this.rows().slice(0, this.#drawn()));

  protected readonly entries = computed(() => autocompleteIosSelect(this.#found(), this.model()));
  /** The wheel compares values by identity, the model by content. */
  protected readonly wheelValue = computed(() => {
    const choice = this.selectedChoice();
    return choice === undefined ? null : this.model().resolveValue(choice);
  });

  constructor() {
    effect(() => {
      this.search().placeholder = this.inputSearchPlaceholder() || this.model().placeholder;
    });
    effect((onCleanup) => {
      if (this.virtualScrollConfig() || this.#drawn() >= this.rows().length) return;
      const next = setTimeout(() => this.#drawn.update((drawn) => drawn + PIECE), 20);
      onCleanup(() => clearTimeout(next));
    });
    effect((onCleanup) => {
      const subscription = this.search().valueChange$.subscribe((text) => this.searched.emit(text ?? ''));
      onCleanup(() => subscription.unsubscribe());
    });
  }

  ngAfterContentInit(): void {
    if (!this.itemTemplate()) throw new Error('Content zuiAutocompleteItem is mandatory');
  }

  cleanSearchInput(): void {
    this.search().resetValue();
  }

  protected itemClick(choice: unknown): void {
    const model = this.model();
    model.value = choice === null ? null : model.resolveValue(choice);
    this.selected.emit(choice);
  }

  /** The wheel writes whatever it rests on. */
  protected turned(value: unknown): void {
    this.model().value = value;
  }

  /** From row to row by the arrow keys. */
  protected move(event: Event, step: 1 | -1): void {
    const rows = [...(event.currentTarget as Element).querySelectorAll<HTMLElement>('[role=option]')];
    const next = rows[rows.indexOf(event.target as HTMLElement) + step];
    if (!next) return;
    event.preventDefault();
    next.focus();
  }
}
