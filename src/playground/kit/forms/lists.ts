/*
 * Shows four autocomplete fields that share one selector, kept in a single template and opened
 * through the hub service. A click on a field stores its model in `shown` and opens the template;
 * the selector then works on that model, and a selection closes the hub again. The models are
 * built by `field` inside `ListForm`, which the component creates while its own fields are
 * initialised. That timing matters, because `sayText` calls `inject` and fails outside an
 * injection context.
 */
import { Component, inject, type TemplateRef } from '@angular/core';
import { ZuiAutocompleteSelectFieldComponent } from '@kit/forms/list/select-field';
import { ZuiAutocompleteSelectFieldSelectorComponent } from '@kit/forms/list/selector';
import { ZuiAutocompleteModel } from '@kit/forms/model/autocomplete-model';
import { ZuiFormModel } from '@kit/forms/model/form-model';
import { ZuiValidators } from '@kit/forms/model/validators';
import { ZuiHubService } from '@kit/foundation/hub/hub.service';
import { ZuiIconComponent } from '@kit/foundation/icon/icon';
import { ZuiTextComponent } from '@kit/foundation/text/text';
import { SayPipe } from '../say';
import { FormStates } from './form-states';
import { sayText } from './say-text';

/**
 * `region` is optional because only the cities have one; the branches leave it out.
 */
interface Choice {
  readonly value: number;
  readonly text: string;
  readonly region?: string;
}

/**
 * The position in the array becomes the value, so Riyadh is 0, Jeddah 1 and Dammam 2. Reordering
 * the rows changes which city a stored or default value means.
 */
const cities: readonly Choice[] = [
  ['Riyadh', 'Centre'],
  ['Jeddah', 'West'],
  ['Dammam', 'East'],
  ['Mecca', 'West'],
  ['Al Khobar', 'East'],
  ['Medina', 'West'],
  ['Buraidah', 'Centre'],
  ['Jubail, and the industrial area between the port and the motorway', 'East'],
].map(([text, region], value) => ({ value, text, region }));
/**
 * Values run from 0 to 999 while the texts count from 1, so value 0 reads "Branch 1" and value 999
 * "Branch 1000".
 */
const many = Array.from({ length: 1000 }, (_, i): Choice => ({ value: i, text: `Branch ${i + 1}` }));

/**
 * Builds a model from settings the samples share. `more` is spread last, so anything it names
 * replaces the shared setting. Call it only where `inject` works, since `sayText` needs that.
 */
const field = (name: string, data: readonly Choice[], more: ConstructorParameters<typeof ZuiAutocompleteModel<Choice, number>>[0] = {}) =>
  new ZuiAutocompleteModel<Choice, number>({
    label: sayText(name),
    emptyText: sayText('Please select|يرجى الاختيار'),
    placeholder: sayText('Search|بحث'),
    searchBy: 'text',
    data,
    ...more,
  });

class ListForm extends ZuiFormModel {
  readonly city = field('City|المدينة', cities, { validators: [ZuiValidators.required] });
  readonly grouped = field('By region|حسب المنطقة', cities, { groupGetter: (city: Choice) => city.region, nullable: true });
  readonly branch = field('One of a thousand|واحد من ألف', many);
  /**
   * The default 2 is a value of `cities`, the one that belongs to Dammam.
   */
  readonly wheel = field('On a wheel|على عجلة', cities, { type: 'iOS', defaultValue: 2 });

  constructor() {
    super();
    // Called here and not left to the base constructor, because the fields above are assigned only
    // after `super()` has returned.
    this.init();
  }
}

/**
 * Virtual scrolling is switched on by identity, only while `shown` is the branch model; the three
 * city lists pass null. Its 56 pixels are a fixed height per item, so a change to the height of
 * `.choice` has to be weighed against it. The item template also copes with an empty choice, for
 * which it prints "None".
 */
@Component({
  imports: [
    FormStates,
    SayPipe,
    ZuiAutocompleteSelectFieldComponent,
    ZuiAutocompleteSelectFieldSelectorComponent,
    ZuiIconComponent,
    ZuiTextComponent,
  ],
  template: `
    <form-states [form]="form" />
    @for (model of models; track model) {
      <zui-autocomplete-select-field [model]="model" (clicked)="open(list, model)">
        <ng-template #zuiAutocompleteSelectedItem let-choice>{{ choice.text }}</ng-template>
      </zui-autocomplete-select-field>
    }

    <ng-template #list>
      <zui-autocomplete-select-field-selector
        [model]="shown"
        [virtualScrollConfig]="shown === form.branch ? { itemSizeInPx: 56 } : null"
        (selected)="hub?.closeHubWithAnimation()"
      >
        <ng-template #zuiAutocompleteItem let-choice let-isSelected="isSelected">
          <div class="choice">
            {{ choice ? choice.text : ('None|لا شيء' | say) }}
            @if (isSelected) {
              <zui-icon icon="check" />
            }
          </div>
        </ng-template>
        <ng-template #zuiNoMatchTemplate
          ><zui-text>{{ 'No matches found.|لا توجد نتائج' | say }}</zui-text></ng-template
        >
      </zui-autocomplete-select-field-selector>
    </ng-template>
  `,
  styles: `
    .choice {
      display: flex;
      align-items: center;
      justify-content: space-between;
      gap: var(--zui-space-3);
      min-block-size: var(--zui-size-row);
    }
  `,
})
export class ListFieldSamples {
  readonly #hubs = inject(ZuiHubService);
  /**
   * Must stay above `models` and `shown`, which read it as they are initialised.
   */
  protected readonly form = new ListForm();
  protected readonly models = [this.form.city, this.form.grouped, this.form.branch, this.form.wheel];
  protected shown = this.form.city;
  protected hub?: ReturnType<ZuiHubService['open']>;

  protected open(list: TemplateRef<unknown>, model: typeof this.shown): void {
    // Set before the hub opens, so the selector is created with the model of the clicked field and
    // not the previous one.
    this.shown = model;
    this.hub = this.#hubs.open(list, { top: 30 });
  }
}
