/*
 * Shows the chosen item in a form field and opens a list in an overlay to choose another. Clicks
 * and the space key switch the list, and other keys are handed to it while it is open. The list
 * gets this component as its owner and works through it. One signal holds the open overlay with
 * its list, and whether the field is open, active or has a marked row follows from it.
 */
import { NgTemplateOutlet } from '@angular/common';
import {
  booleanAttribute,
  Component,
  type ComponentRef,
  computed,
  contentChild,
  DestroyRef,
  ElementRef,
  inject,
  Injector,
  input,
  linkedSignal,
  signal,
  TemplateRef,
  ViewEncapsulation,
} from '@angular/core';
import { classFor, prefixed } from '@kit/foundation/core/class-names';
import { ZuiIconComponent } from '@kit/foundation/icon/icon';
import { type ZuiOverlay, ZuiOverlayService } from '@kit/foundation/overlay/overlay';
import { provideFormField, ZuiFocusableElementDirective, ZuiFormFieldInputComponent } from '../frame/form-field-input';
import { ZuiFormFieldInputWrapperComponent } from '../frame/input-wrapper';
import { type ZuiVirtualScrollConfig } from '../list/selector';
import { choicesOf, holdOnlyShown } from '../model/choices';
import { type ZuiDropdownModel } from '../model/dropdown-model';
import { ZUI_DROPDOWN_OWNER, ZuiDropdownFieldListComponent, type ZuiDropdownOwner } from './dropdown-list';

const CONTEXTS = prefixed('zui-dropdown-field--', ['private', 'public']);

/** One choice from a list that opens at the field. */
@Component({
  selector: 'zui-dropdown-field',
  imports: [NgTemplateOutlet, ZuiFocusableElementDirective, ZuiFormFieldInputWrapperComponent, ZuiIconComponent],
  templateUrl: './dropdown-field.html',
  styleUrl: '../list/field-button.css',
  encapsulation: ViewEncapsulation.None,
  providers: [provideFormField(() => ZuiDropdownFieldComponent)],
  host: {
    class: 'zui-form-field--dropdown zui-dropdown-field',
    '[class]': 'contextClass()',
    '[class.isOpen]': 'isOpen()',
    '(click)': 'press()',
  },
})
export class ZuiDropdownFieldComponent extends ZuiFormFieldInputComponent<ZuiDropdownModel> implements ZuiDropdownOwner {
  readonly #element = inject<ElementRef<HTMLElement>>(ElementRef).nativeElement;
  readonly #overlays = inject(ZuiOverlayService);
  readonly #injector = inject(Injector);

  readonly context = input<'private' | 'public'>('private');
  readonly customDropdownListClass = input<string | null>();
  readonly collapsibleGroups = input(false, { transform: booleanAttribute });
  readonly virtualScrollConfig = input<ZuiVirtualScrollConfig | null>();

  /** Draws the chosen one in the field, and a row of the list. */
  protected readonly selectedItemTemplate = contentChild('selectedItemTemplate', { read: TemplateRef });
  readonly listItemTemplate = contentChild('listItemTemplate', { read: TemplateRef });
  // Above the choices, in their place if there are none, below them.
  readonly previousListTemplate = contentChild('previousListTemplate', { read: TemplateRef });
  readonly noItemsTemplate = contentChild('noItemsTemplate', { read: TemplateRef });
  readonly afterListTemplate = contentChild('afterListTemplate', { read: TemplateRef });

  protected readonly contextClass = computed(() => classFor(CONTEXTS, this.context()));
  readonly choices = choicesOf(this.model);
  /**
   * Keeps the last item that was found when a new list lacks it: with banana chosen and the list
   * searched down to 'apple pie', banana stays. It can be older than the model's value, so the
   * selected item is still looked up by that value.
   */
  readonly #lastChosen = linkedSignal<unknown, unknown>({
    source: () => this.model().findSelected(this.choices()),
    computation: (found, before) => found ?? before?.value,
  });
  /** A search for something else takes the chosen one out of the list, but not out of the field. */
  readonly #showable = computed(() =>
    this.model().searchable && this.#lastChosen() !== undefined ? [...this.choices(), this.#lastChosen()] : this.choices(),
  );
  protected readonly selectedItem = computed(() => this.model().findSelected(this.#showable()));

  /**
   * Overlay and list are set and cleared together, so neither is ever read without the other.
   */
  readonly #open = signal<{ overlay: ZuiOverlay; list: ComponentRef<ZuiDropdownFieldListComponent> } | undefined>(undefined);
  readonly isOpen = computed(() => !!this.#open());
  protected readonly preSelectedId = computed(() => this.#open()?.list.instance.preSelected()?.id);

  constructor() {
    super();
    // A value is judged only once the choices have arrived and no search is running; before that,
    // a missing item says nothing about the value. The last chosen item of a searchable list
    // counts as present.
    holdOnlyShown(
      this.model,
      () => this.choices.arrived() && !this.model().isSearching(),
      (value) => this.model().findSelected(this.#showable(), value) !== undefined,
    );
    // The overlay lies outside this element and would otherwise outlive the field.
    inject(DestroyRef).onDestroy(() => this.#open()?.overlay.close());
  }

  openDropdown(): void {
    // Opening twice would lose hold of the first overlay, as the signal has room for one.
    if (this.isDisabled() || this.isOpen()) return;
    // The list takes its place and width from this element, which depends on where the label
    // stands. The template must contain the one asked for.
    const anchor = this.#element.querySelector(this.isLabelEncompassed() ? '.zui-form-field__content' : '.zui-form-field__field')!;
    const overlay = this.#overlays.create({ anchor, width: anchor.getBoundingClientRect().width, closeOnNavigation: true });
    // Focus goes back first, while the list still exists, so it isn't lost with the removed
    // elements.
    overlay.dismiss = () => {
      this.returnFocusToField();
      this.closeDropdown();
    };
    const list = overlay.attach(ZuiDropdownFieldListComponent, [{ provide: ZUI_DROPDOWN_OWNER, useValue: this }], this.#injector);
    this.#open.set({ overlay, list });
    // The only place that clears the signal, so it also holds when the overlay closes by itself,
    // such as on navigation.
    overlay.closed$.subscribe(() => this.#open.set(undefined));
    // A press on the field closes it too, but that is the field's own business.
    overlay.overlayRef.outsidePointerEvents().subscribe(({ target }) => this.#element.contains(target as Node) || this.closeDropdown());
  }

  /**
   * May be called when nothing is open; then only the errors are brought into view.
   */
  closeDropdown(): void {
    this.#open()?.overlay.close();
    this.model().showErrorsInView();
  }

  choose(value: unknown): void {
    // Written before closing, because closing shows the errors and these should be those of the
    // new value.
    this.model().value = value;
    this.closeDropdown();
  }

  returnFocusToField(): void {
    this.focusableElements()[0]?.element.focus();
  }

  protected press(): void {
    if (this.isDisabled()) return;
    // Comes before the switch, because a searchable list moves focus on to its input when it
    // opens.
    this.returnFocusToField();
    this.#switchDropdown();
  }

  protected keydown(event: KeyboardEvent): void {
    // With a closed list other keys do nothing here and keep their usual effect.
    if (event.key !== ' ') return this.#open()?.list.instance.press(event);
    // Keeps the space from scrolling the page.
    event.preventDefault();
    this.#switchDropdown();
  }

  protected leave(): void {
    // With an open list, focus may only have moved into its search input, so the errors wait until
    // the list closes.
    if (!this.isOpen()) this.model().showErrorsInView();
  }

  protected override defaultSlot() {
    return this.isLabelEncompassed() ? 'after' : this.isLabelFloating() || this.isLabelRow() ? undefined : 'afterInside';
  }

  /**
   * Stays active while the list is open, even when focus has left the field for the list.
   */
  protected override isActive(): boolean {
    return super.isActive() || this.isOpen();
  }

  #switchDropdown(): void {
    if (this.isOpen()) this.closeDropdown();
    else this.openDropdown();
  }
}
