/*
 * Turns a press into a marker that slides from the old choice to the new one. changeSelectedItem
 * measures the labels, lets the base class change the model, then stores both positions in marker;
 * arrive ends the slide. A value changed in another way resets the marker, and so does a resize of
 * the window, after which the measured pixels may no longer fit.
 */
import { NgTemplateOutlet } from '@angular/common';
import {
  Component,
  computed,
  contentChild,
  type ElementRef,
  inject,
  input,
  linkedSignal,
  TemplateRef,
  viewChildren,
  ViewEncapsulation,
} from '@angular/core';
import { CodeLanguageService } from '@framework/i18n/language';
import { classesFor, prefixed } from '@kit/foundation/core/class-names';
import { ZuiIconComponent } from '@kit/foundation/icon/icon';
import { ZuiErrorComponent } from '../frame/error';
import { ZuiLabelComponent } from '../frame/label';
import { ZuiRadioFieldComponent } from '../frame/radio-field';

const CLASSES = { type: prefixed('zui-radio-toogle-control--', ['compact', 'button', 'button-compact', 'pill']) };

interface Spot {
  readonly left: number;
  readonly width: number;
}
/** What slides from the old choice to the new one after a press. */
interface Marker extends Spot {
  readonly from?: Spot;
  /** Counts the presses. */
  readonly press: number;
}
const AT_REST: Marker = { left: 0, width: 0, press: 0 };

/** Choices side by side, of which one holds. */
@Component({
  selector: 'zui-radio-toggle-field',
  imports: [NgTemplateOutlet, ZuiErrorComponent, ZuiIconComponent, ZuiLabelComponent],
  templateUrl: './radio-toggle-field.html',
  styleUrl: './radio-toggle-field.css',
  encapsulation: ViewEncapsulation.None,
  host: { class: 'zui-component radio-toggle-group', '[class]': 'classes()', '(window:resize)': 'marker.set(AT_REST)' },
})
export class ZuiRadioToggleFieldComponent extends ZuiRadioFieldComponent {
  readonly #language = inject(CodeLanguageService).current;

  readonly type = input<'default' | 'compact' | 'button' | 'button-compact' | 'pill' | 'custom'>('default');

  /** Draws a whole choice of the type "custom". */
  protected readonly itemTemplate = contentChild('itemTemplate', { read: TemplateRef });
  protected readonly classes = computed(() => classesFor(CLASSES, this));
  protected readonly hasIcon = computed(() => this.type().startsWith('button'));

  protected readonly AT_REST = AT_REST;
  protected readonly labels = viewChildren<ElementRef<HTMLElement>>('label');
  /** Placed by a press; hidden when the model, its value or the language changes in another way. */
  protected readonly marker = linkedSignal<readonly unknown[], Marker>({
    source: () => [this.model(), this.model().value, this.#language()],
    // The source is a new array at each run, so its entries are compared one by one. On the first
    // run there is no earlier state, which gives AT_REST.
    computation: (source, before) => (before?.source.every((each, i) => each === source[i]) ? before.value : AT_REST),
  });
  protected readonly isAnimated = computed(() => !!this.marker().from);

  protected override changeSelectedItem(choice: unknown): void {
    // Measured before the value changes, while isChecked still finds the old choice. The position
    // of a label serves as the index of its choice, so both must come in the same order.
    const spots = this.labels().map(({ nativeElement }): Spot => ({ left: nativeElement.offsetLeft, width: nativeElement.offsetWidth }));
    const choices = this.choices();
    const from = spots[choices.findIndex((each) => this.isChecked(each))];
    super.changeSelectedItem(choice);
    if (!this.isChecked(choice)) return;
    // Comes after the change of value, which would otherwise reset the marker. A slide from left
    // 0, width 80 to left 80, width 120 stores the second pair as the position and the first as
    // from. With no earlier choice, findIndex gives -1, from is undefined and nothing is animated.
    this.marker.update(({ press }) => ({ ...spots[choices.indexOf(choice)], from, press: press + 1 }));
  }

  protected arrive(): void {
    // Keeps the marker where it is; without from, isAnimated turns false.
    this.marker.update((marker) => ({ ...marker, from: undefined }));
  }
}
