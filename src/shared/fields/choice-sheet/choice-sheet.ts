import { NgTemplateOutlet } from '@angular/common';
import {
  booleanAttribute,
  Component,
  computed,
  contentChild,
  effect,
  inject,
  input,
  output,
  TemplateRef,
  untracked,
  viewChild,
} from '@angular/core';
import { type TextKey } from '@framework/i18n/text-key';
import { translate } from '@framework/i18n/translate-service';
import { TranslatePipe } from '@framework/i18n/translate.pipe';
import { ZuiAutocompleteSelectFieldComponent } from '@kit/forms/list/select-field';
import { ZuiAutocompleteSelectFieldSelectorComponent, type ZuiVirtualScrollConfig } from '@kit/forms/list/selector';
import { ZuiAutocompleteModel } from '@kit/forms/model/autocomplete-model';
import { ZuiPressDirective } from '@kit/foundation/core/press';
import { kitText } from '@kit/foundation/core/texts';
import { type ZuiHubRef } from '@kit/foundation/hub/hub-ref';
import { ZuiHubService } from '@kit/foundation/hub/hub.service';
import { ZuiIconComponent } from '@kit/foundation/icon/icon';
import { ZuiTextComponent } from '@kit/foundation/text/text';
import { NotLoadedComponent } from '@shared/page/not-loaded';

/**
 * A field that opens a sheet with choices. Which ones are on show, and what a choice does, is up to the component around it,
 * which gives the templates `#chosen` for the field, `#row` for the list and perhaps `#header` in place of the sheet's title.
 */
@Component({
  selector: 'ravo-choice-sheet',
  imports: [
    NgTemplateOutlet,
    NotLoadedComponent,
    TranslatePipe,
    ZuiAutocompleteSelectFieldComponent,
    ZuiAutocompleteSelectFieldSelectorComponent,
    ZuiIconComponent,
    ZuiPressDirective,
    ZuiTextComponent,
  ],
  templateUrl: './choice-sheet.html',
  styleUrl: './choice-sheet.css',
})
export class ChoiceSheetComponent<T> {
  readonly model = input.required<ZuiAutocompleteModel<T>>();
  /** The choices on show. */
  readonly level = input.required<readonly T[]>();
  /** The one that the field shows. */
  readonly shown = input<T>();
  readonly sheetTitle = input<string | null>();
  readonly canGoBack = input(false, { transform: booleanAttribute });
  readonly showSearch = input(false, { transform: booleanAttribute });
  readonly searchPlaceholder = input<TextKey | null>();
  /** What the list does differently from the field's model. */
  readonly list = input<ConstructorParameters<typeof ZuiAutocompleteModel<T>>[0]>();
  /** The value whose row has the mark, if not the field's. */
  readonly marked = input<unknown>();
  readonly virtualScrollConfig = input<ZuiVirtualScrollConfig | null>();
  readonly hasControls = input(false, { transform: booleanAttribute });

  readonly opened = output();
  readonly titlePress = output();
  readonly picked = output<T>();

  readonly #hubs = inject(ZuiHubService);
  protected readonly title = computed(() => this.sheetTitle() || this.model().label);
  readonly #backWords = kitText('zui-component.side-menu.label-back');
  readonly #clearWords = translate('common.clear_choice');
  /** A press goes up from a group; from the top it empties the field. */
  protected readonly titleName = computed(() => `${this.canGoBack() ? this.#backWords() : this.#clearWords()}: ${this.title()}`);
  protected readonly chosen = contentChild.required('chosen', { read: TemplateRef });
  protected readonly row = contentChild.required('row', { read: TemplateRef });
  protected readonly ownHeader = contentChild('header', { read: TemplateRef });
  protected readonly notLoaded = viewChild.required(NotLoadedComponent);
  protected readonly isLoading = computed(() => [this.model().source ?? []].flat().some(({ settled }) => !settled()));
  private readonly header = viewChild.required('sheetHeader', { read: TemplateRef });
  private readonly choices = viewChild.required('choices', { read: TemplateRef });
  #hub?: ZuiHubRef;

  /** The list writes into a model of its own: a tap may mean something else than the field's value. */
  protected readonly listModel = computed(() => {
    const model = this.model();
    const [data, list] = [this.level(), this.list()];
    return untracked(() => {
      const { id, label, placeholder, searchBy, valueGetter, textGetter, groupGetter } = model;
      return new ZuiAutocompleteModel<T>({ id, label, placeholder, searchBy, valueGetter, textGetter, groupGetter, data, ...list });
    });
  });

  constructor() {
    effect(() => {
      const [list, marked] = [this.listModel(), this.marked() ?? this.model().value];
      untracked(() => list.setValueNoEmit(marked));
    });
  }

  open(): void {
    if (this.#hub) return;
    this.notLoaded().askAgain();
    this.opened.emit();
    // The header has more than a title, and changes with the group on show.
    const label = this.model().label || this.sheetTitle();
    this.#hub = this.#hubs.open(this.choices(), { label, headerTemplate: this.header(), top: 50 });
    this.#hub.closeHub$.subscribe(() => (this.#hub = undefined));
  }

  close(): void {
    this.#hub?.closeHubWithAnimation();
  }
}
