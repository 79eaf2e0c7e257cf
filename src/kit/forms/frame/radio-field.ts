import { NgTemplateOutlet } from '@angular/common';
import {
  afterNextRender,
  Component,
  computed,
  contentChild,
  type ElementRef,
  inject,
  Injector,
  input,
  TemplateRef,
  viewChildren,
  ViewEncapsulation,
} from '@angular/core';
import { choicesOf } from '../model/choices';
import { type ZuiSelectModel } from '../model/select-model';
import { ZuiErrorComponent } from './error';
import { ZuiItemBaseComponent } from './field-base';
import { ZuiLabelComponent } from './label';

/** Choices one below the other, of which one holds. */
@Component({
  selector: 'zui-radio-field',
  imports: [NgTemplateOutlet, ZuiErrorComponent, ZuiLabelComponent],
  templateUrl: './radio-field.html',
  styleUrl: './radio-field.css',
  encapsulation: ViewEncapsulation.None,
  host: { class: 'zui-component zui-radio-field' },
})
export class ZuiRadioFieldComponent extends ZuiItemBaseComponent<ZuiSelectModel> {
  readonly #injector = inject(Injector);

  /** Before the text of a choice, and in its place. Both get the choice. */
  protected readonly iconOutTemplate = contentChild('iconOutTemplate', { read: TemplateRef });
  protected readonly labelTemplate = contentChild('labelTemplate', { read: TemplateRef });

  /** What is chosen here, for who can't see the page around it. A label says it too; without either it is the page's title. */
  readonly groupName = input<string | null>();
  protected readonly name = computed(() => this.model().label || this.groupName());

  protected readonly choices = choicesOf(this.model);
  protected readonly inputs = viewChildren<ElementRef<HTMLInputElement>>('radio');

  isChecked(choice: unknown): boolean {
    const model = this.model();
    return model.value === model.resolveValue(choice);
  }

  resolveIsDisabledItem(choice: unknown): boolean {
    return this.isDisabled() || this.model().resolveIsDisabled(choice);
  }

  protected changeSelectedItem(choice: unknown): void {
    const model = this.model();
    model.value = model.resolveValue(choice);
    // The browser has marked the choice already, but a screen may have taken it back, or may do so before it is drawn.
    this.#mark();
    afterNextRender(() => this.#mark(), { injector: this.#injector });
  }

  #mark(): void {
    this.inputs().forEach(({ nativeElement }, i) => (nativeElement.checked = this.isChecked(this.choices()[i])));
  }
}
