/*
 * Draws what an open dropdown offers and answers the keys that the field or the list passes on.
 * Everything derives from the owner's model and choices: `entries` feeds the rows, the entry that
 * is active and the mark. A search goes through `searchText$` to the model, and new entries reset
 * the mark and the open groups. `press` moves the mark, and a choice goes back to the owner, so
 * nothing is stored here but the mark and the expanded paths.
 */
import { NgTemplateOutlet } from '@angular/common';
import {
  afterNextRender,
  Component,
  computed,
  type ElementRef,
  inject,
  InjectionToken,
  Injector,
  linkedSignal,
  type Signal,
  type TemplateRef,
  untracked,
  viewChild,
  ViewEncapsulation,
} from '@angular/core';
import { takeUntilDestroyed } from '@angular/core/rxjs-interop';
import { ZuiIconComponent } from '@kit/foundation/icon/icon';
import { ZuiTextComponent } from '@kit/foundation/text/text';
import { debounceTime, Subject } from 'rxjs';
import { afterThisTurn } from '../frame/form-field-input';
import { type ZuiVirtualScrollConfig } from '../list/selector';
import { ZuiVirtualRowsComponent } from '../list/virtual-rows';
import { type ZuiDropdownModel } from '../model/dropdown-model';
import { dropdownEntries, groupEntries, groupPaths, isGroup, type ZuiDropdownEntry, type ZuiDropdownGroup } from './dropdown-entries';

/** The field that opened the list. */
export interface ZuiDropdownOwner {
  readonly model: Signal<ZuiDropdownModel>;
  readonly choices: Signal<readonly unknown[]>;
  readonly collapsibleGroups: Signal<boolean>;
  /**
   * Without a row height in it, long lists are drawn like short ones.
   */
  readonly virtualScrollConfig: Signal<ZuiVirtualScrollConfig | null | undefined>;
  readonly customDropdownListClass: Signal<string | null | undefined>;
  readonly listItemTemplate: Signal<TemplateRef<unknown> | undefined>;
  readonly previousListTemplate: Signal<TemplateRef<unknown> | undefined>;
  readonly noItemsTemplate: Signal<TemplateRef<unknown> | undefined>;
  readonly afterListTemplate: Signal<TemplateRef<unknown> | undefined>;
  /**
   * Gets the key of the marked entry on Enter, or null for the empty choice.
   */
  choose(value: unknown): void;
  closeDropdown(): void;
  /** The focus goes back to the field. */
  returnFocusToField(): void;
}
/**
 * Whoever opens the list must provide it: the component injects it without a default and can't be
 * created otherwise.
 */
export const ZUI_DROPDOWN_OWNER = new InjectionToken<ZuiDropdownOwner>('dropdown-owner');

/** From this number on only the rows in sight exist, if the screen gives their height. */
const LONG_LIST = 21;

/** What a dropdown opens: a search, if asked for, and the choices, perhaps in groups. Keys of the field come here too. */
@Component({
  selector: 'zui-dropdown-field-list',
  imports: [NgTemplateOutlet, ZuiIconComponent, ZuiTextComponent, ZuiVirtualRowsComponent],
  templateUrl: './dropdown-list.html',
  styleUrl: './dropdown-list.css',
  encapsulation: ViewEncapsulation.None,
  host: { class: 'zui-component zui-dropdown-list', '[class]': 'owner.customDropdownListClass()', '(mousedown)': 'keepFocus($event)' },
})
export class ZuiDropdownFieldListComponent {
  protected readonly owner = inject(ZUI_DROPDOWN_OWNER);
  readonly #injector = inject(Injector);

  protected readonly model = this.owner.model;
  protected readonly entries = computed(() => dropdownEntries(this.model(), this.owner.choices()));
  /**
   * Items are compared by identity. If the model finds no choice, the empty entry is active, but
   * only while the model is empty; otherwise none is.
   */
  protected readonly active = computed(() => {
    const chosen = this.model().findSelected(this.owner.choices());
    return this.entries().find((entry) =>
      chosen === undefined ? entry.item === null && this.model().getIsEmpty() : entry.item === chosen,
    );
  });
  protected readonly searchInput = viewChild<ElementRef<HTMLInputElement>>('search');
  /** Marked by keys: at first what is chosen, nothing after a search. */
  readonly preSelected = linkedSignal<readonly ZuiDropdownEntry[], ZuiDropdownEntry | undefined>({
    source: this.entries,
    // `active` is read untracked, so that a changed choice alone doesn't move a mark set by keys.
    computation: () => (this.searchInput()?.nativeElement.value ? undefined : untracked(this.active)),
  });

  /**
   * 20 choices give undefined whatever the config says; 21 choices with `itemSizeInPx` 48 give 48.
   */
  protected readonly rowHeight = computed(() =>
    this.owner.choices().length < LONG_LIST ? undefined : this.owner.virtualScrollConfig()?.itemSizeInPx,
  );
  protected readonly rows = computed(() => groupEntries(this.model(), this.entries()));
  protected readonly isGroup = isGroup;
  readonly #expanded = linkedSignal<unknown, readonly string[]>({
    source: this.rows,
    // New rows discard what was opened or closed by hand and open just the groups that lead to the
    // active entry.
    computation: () => groupPaths(this.model(), untracked(this.active)?.item),
  });

  protected readonly searchText$ = new Subject<string>();
  /** The empty choice stands above those that scroll. */
  protected readonly virtualEntries = computed(() => this.entries().slice(Number(this.model().nullable)));
  protected readonly viewport = viewChild(ZuiVirtualRowsComponent);

  constructor() {
    const model = this.model();
    // The screen filters. Each opening begins with everything.
    model.setSearchBy('');
    // Letters typed 100 ms apart cause one search, 300 ms after the last. `takeUntilDestroyed`
    // without an argument works only in an injection context, as here in the constructor.
    this.searchText$.pipe(debounceTime(300), takeUntilDestroyed()).subscribe((text) => model.setSearchBy(text));
    // The search input exists only after rendering. Without a search, the focus stays where it is.
    afterNextRender(() => {
      this.searchInput()?.nativeElement.focus({ preventScroll: true });
      // A long list measures itself first.
      void afterThisTurn().then(() => this.#show(this.preSelected()));
    });
  }

  /** The keys of the list, wherever the focus is. */
  press(event: KeyboardEvent): void {
    const { key } = event;
    if (key === 'ArrowDown' || key === 'ArrowUp') {
      event.preventDefault();
      const entries = this.entries();
      const marked = this.preSelected();
      // With five entries and the mark at index 2, down leads to 3. Beyond either end the lookup
      // gives undefined, which `#mark` ignores, so the mark stays and doesn't wrap around. With
      // nothing marked, both keys begin at the first entry.
      this.#mark(entries[marked ? entries.indexOf(marked) + (key === 'ArrowDown' ? 1 : -1) : 0]);
    } else if (key === 'Enter') {
      // It is meant for the list, not for the form.
      event.stopPropagation();
      event.preventDefault();
      const marked = this.preSelected();
      // Without a mark, Enter means the empty choice where the model is nullable, and nothing
      // elsewhere.
      if (!marked && !this.model().nullable) return;
      this.owner.choose(marked?.key ?? null);
      this.owner.returnFocusToField();
    } else if (key === 'Tab') {
      // Tab leaves the marked entry unchosen. The browser's own handling of the key isn't
      // prevented.
      this.owner.returnFocusToField();
      this.owner.closeDropdown();
    } else if (!this.model().searchable && key.length === 1) {
      // Letters belong to the search where there is one. The length leaves out keys such as
      // "Shift". Each press looks from the top, so "n" finds the first entry like "New York", and
      // the same key again stays there.
      this.#mark(this.entries().find(({ item, text }) => item !== null && startsWith(text, key)));
    }
  }

  protected isExpanded({ path }: ZuiDropdownGroup): boolean {
    return !this.owner.collapsibleGroups() || this.#expanded().includes(path);
  }

  protected toggleCollapsed({ path }: ZuiDropdownGroup): void {
    if (!this.owner.collapsibleGroups()) return;
    // `#mark` may add a path that is already there; the filter removes all its copies, so one tap
    // is enough to collapse.
    this.#expanded.update((expanded) => (expanded.includes(path) ? expanded.filter((each) => each !== path) : [...expanded, path]));
  }

  /** The field's own keys go on working after a tap beside the choices. */
  protected keepFocus(event: Event): void {
    // Preventing `mousedown` keeps the focus from moving. The search input is exempt, or a tap
    // couldn't focus it or place its caret.
    if (event.target !== this.searchInput()?.nativeElement) event.preventDefault();
  }

  #mark(entry: ZuiDropdownEntry | undefined): void {
    if (!entry) return;
    this.preSelected.set(entry);
    // The groups around the entry must open first, or its row might not be there to scroll to.
    this.#expanded.update((expanded) => [...expanded, ...groupPaths(this.model(), entry.item)]);
    // The scrolling waits until the opened groups are drawn. Outside the constructor,
    // `afterNextRender` needs the injector handed to it.
    afterNextRender(() => this.#show(entry), { injector: this.#injector });
  }

  #show(entry: ZuiDropdownEntry | undefined): void {
    if (!entry) return;
    // A virtual row out of sight has no element, so the viewport scrolls by index instead. The
    // index counts the owner's choices, not `entries`, which may begin with the empty choice.
    if (this.rowHeight()) this.viewport()?.scrollToIndex(this.owner.choices().indexOf(entry.item));
    else document.getElementById(entry.id)?.scrollIntoView({ block: 'center' });
  }
}

/** Only the first word counts. */
const startsWith = (text: unknown, key: string) =>
  String(text ?? '')
    .split(' ')[0]
    .toUpperCase()
    .startsWith(key.toUpperCase());
