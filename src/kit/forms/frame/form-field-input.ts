import {
  booleanAttribute,
  computed,
  contentChild,
  Directive,
  ElementRef,
  forwardRef,
  inject,
  input,
  linkedSignal,
  type Provider,
  signal,
  TemplateRef,
  type Type,
  viewChild,
  viewChildren,
} from '@angular/core';
import { type AbstractControl, type ValidationErrors } from '@angular/forms';
import { type ZuiDescribedFieldModel, type ZuiRangeFieldModel } from '../model/field-model';
import { ZuiFieldBaseComponent } from './field-base';
import { ZUI_FORM_CONFIG, type ZuiLabelType } from './form-config';
import { ZuiNamedByDirective } from './named-by';

/** Marks the elements of a field's view that take the focus and the value: the frame follows them, and names them to a screen reader. */
@Directive({
  selector: '[focusableElement]',
  host: {
    '[class.zui-form-field__data--floating-animated]': 'field.isFloatingAnimated()',
    '[attr.aria-labelledby]': 'nameIds',
    '[attr.aria-describedby]': 'field.detailsId()',
    '[attr.aria-invalid]': 'field.hasError()',
    '[attr.aria-required]': 'field.isRequired()',
    '(focus)': 'isAway || field.onFocus()',
    '(blur)': 'isAway = element === element.ownerDocument.activeElement',
    '(mousedown)': 'pressed()',
    '(click)': 'moveCaretBehindText()',
  },
})
export class ZuiFocusableElementDirective {
  protected readonly field = inject<ZuiFormFieldInputComponent>(ZuiFormFieldInputComponent);
  readonly element = inject<ElementRef<HTMLElement>>(ElementRef).nativeElement;
  #hadFocus = false;
  /** Another app is in front. On the return the browser says `focus` again, though the customer has never left. */
  protected isAway = false;
  readonly #neighbours = inject(ZuiNamedByDirective, { optional: true });

  protected get nameIds(): string | null {
    if (!this.#neighbours) return null;
    // A field without a label is named by its placeholder, or as its view says.
    const label = `${this.element.id}_label`;
    const own = document.getElementById(label) ? label : this.element.id;
    return `${own} ${this.#neighbours.zuiNamedBy()}`;
  }

  protected pressed(): void {
    this.#hadFocus = this.element === this.element.ownerDocument.activeElement;
  }

  /**
   * In an Arabic page, numbers and Latin text stand at the right, so that a tap beside them, where most of the field is, would lead
   * before them. So it is with Arabic text in an English page.
   */
  protected moveCaretBehindText(): void {
    const { value, selectionEnd, ownerDocument } = this.element as HTMLInputElement;
    if (this.#hadFocus || !value || selectionEnd !== 0) return;
    const hasArabic = [ownerDocument.documentElement, this.element].some((each) => getComputedStyle(each).direction === 'rtl');
    if (hasArabic) (this.element as HTMLInputElement).setSelectionRange(value.length, value.length);
  }
}

/**
 * A field in the frame: `<zui-form-field-input-wrapper>` in its view takes from it whatever it draws around the input.
 * A subclass lists `provideFormField(() => ItsClass)` among its providers.
 */
@Directive({
  host: {
    class: 'zui-form-field',
    '[class.hasPrevious]': '!!previousTemplateRef()',
    '[class.hasIcon]': '!!previousInsideTemplateRef()',
    '[class.hasAfter]': '!!afterTemplateRef()',
    '[class.hasNavigation]': '!!afterInsideTemplateRef()',
    '[class.hasAfterLabel]': '!!afterLabelTemplateRef()',
    '[class.hasDetailsTop]': '!!detailsTopTemplateRef()',
    '[class.hasAsyncValidatorsLoadingTemplate]': '!!asyncValidatorsLoadingTemplateRef()',
    '[class.zui-form-field--filled]': 'isLabelEncompassed()',
    '[class.zui-form-field--floating]': 'isLabelFloating()',
    '[class.zui-form-field--row]': 'isLabelRow()',
    '[class.zui-form-field--primary]': "type() === 'primary'",
    '[class.zui-form-field--secondary]': "type() === 'secondary'",
    '[class.isFocused]': 'isFocused()',
    '[class.isEmpty]': 'isEmpty()',
    '(focusin)': 'trackFocus()',
    '(focusout)': 'trackFocus()',
  },
})
export abstract class ZuiFormFieldInputComponent<
  // eslint-disable-next-line @typescript-eslint/no-explicit-any
  Model extends ZuiDescribedFieldModel<any, AbstractControl> = ZuiDescribedFieldModel,
> extends ZuiFieldBaseComponent<Model> {
  protected readonly config = inject(ZUI_FORM_CONFIG, { optional: true });

  readonly labelType = input<ZuiLabelType | '' | null>();
  readonly type = input<'default' | 'primary' | 'secondary' | (string & {}) | null>('default');
  readonly showAsteriskForRequired = input<boolean>(this.config?.showAsteriskForRequired ?? true);
  /** Anything else shows no spinner while the server checks the value. */
  readonly asyncValidatorsLoadingPosition = input('afterInside');
  readonly afterInsideClickable = input(true, { transform: booleanAttribute });
  readonly showErrorIcon = input(false, { transform: booleanAttribute });
  readonly successIconVisibility = input<'onlySuccess' | 'always' | 'never'>('onlySuccess');
  readonly successIcon = input('check');

  // What a screen puts around the input: `<ng-template #afterInside>…</ng-template>` inside the field.
  readonly previousTemplateRef = contentChild('previous', { read: TemplateRef });
  readonly previousInsideTemplateRef = contentChild('previousInside', { read: TemplateRef });
  readonly afterLabelTemplateRef = contentChild('afterLabel', { read: TemplateRef });
  readonly detailsTopTemplateRef = contentChild('detailsTop', { read: TemplateRef });
  readonly asyncValidatorsLoadingTemplateRef = contentChild('asyncValidatorsLoading', { read: TemplateRef });
  protected readonly after = contentChild('after', { read: TemplateRef });
  protected readonly afterInside = contentChild('afterInside', { read: TemplateRef });
  /** The field's own decoration, such as an eye or an arrow, for the slot that `defaultSlot` names. */
  protected readonly defaultDecoration = viewChild('defaultDecoration', { read: TemplateRef });
  readonly afterTemplateRef = computed(() => this.after() ?? (this.defaultSlot() === 'after' ? this.defaultDecoration() : undefined));
  readonly afterInsideTemplateRef = computed(
    () => this.afterInside() ?? (this.defaultSlot() === 'afterInside' ? this.defaultDecoration() : undefined),
  );

  readonly #labelStyle = computed(() => this.labelType() || this.config?.labelType || 'default');
  readonly isLabelEncompassed = computed(() => this.#labelStyle() === 'encompassed');
  readonly isLabelFloating = computed(() => this.#labelStyle() === 'floating');
  readonly isLabelRow = computed(() => this.#labelStyle() === 'row');

  readonly isFocused = signal(false);
  readonly isEmpty = computed(() => this.model().getIsEmpty());
  /** The floating label has made room for the value. */
  readonly isFloatingAnimated = computed(() => this.isLabelFloating() && (this.isActive() || !this.isEmpty()));
  /** Errors and hints stand in the element with this id, for who can't see them. */
  readonly detailsId = computed(() => `${this.model().id}_details`);

  protected readonly focusableElements = viewChildren(ZuiFocusableElementDirective);

  /**
   * Why the field threw away what was typed. It replaces the model's errors, which know only the emptied value, until the
   * value changes. It doesn't make the model invalid.
   */
  readonly refusal = linkedSignal<unknown, ValidationErrors | null>({
    source: computed((): unknown => this.model().value),
    computation: () => null,
  });

  protected override showsError(): boolean {
    return super.showsError() || (!!this.refusal() && !this.isDisabled());
  }

  protected defaultSlot(): 'after' | 'afterInside' | undefined {
    return 'afterInside';
  }

  protected isActive(): boolean {
    return this.isFocused();
  }

  /** Deferred: while the focus moves between two elements of the field, `activeElement` is briefly the body. */
  protected trackFocus(): void {
    setTimeout(() => {
      const isFocused = this.focusableElements().some(({ element }) => element === element.ownerDocument.activeElement);
      if (isFocused !== this.isFocused()) this.setIsFocused(isFocused);
    });
  }

  protected setIsFocused(isFocused: boolean): void {
    this.isFocused.set(isFocused);
  }

  /** Errors show once the customer is through with the field, not while a sheet asks for its value. */
  losesFocus({ relatedTarget }: FocusEvent): void {
    if (!(relatedTarget as Element | null)?.closest('.cdk-overlay-container')) this.model().showErrorsInView();
  }

  async focus(): Promise<void> {
    await afterThisTurn();
    this.focusableElements()[0]?.element.focus();
  }

  async blur(): Promise<void> {
    await afterThisTurn();
    this.focusableElements()[0]?.element.blur();
  }
}

export const afterThisTurn = () => new Promise<void>((resolve) => setTimeout(resolve));

/** Lets the frame in the field's view find the field. */
export const provideFormField = (field: () => Type<unknown>): Provider => ({
  provide: ZuiFormFieldInputComponent,
  useExisting: forwardRef(field),
});

/** A field with two inputs, from and to. */
@Directive({
  host: {
    '[class.hasEmptyLabel]': '!model().label && !!model().labelTo',
    '[class.hasEmptyLabelTo]': '!!model().label && !model().labelTo',
    '[class.hasEmptyDescription]': '!model().description && !!model().descriptionTo',
    '[class.hasEmptyDescriptionTo]': '!!model().description && !model().descriptionTo',
  },
})
export abstract class ZuiFormFieldRangeInputComponent<
  // eslint-disable-next-line @typescript-eslint/no-explicit-any
  Model extends ZuiRangeFieldModel<any, AbstractControl> = ZuiRangeFieldModel,
> extends ZuiFormFieldInputComponent<Model> {
  /** The word "To" between the two. */
  readonly showTo = input(false, { transform: booleanAttribute });
}
