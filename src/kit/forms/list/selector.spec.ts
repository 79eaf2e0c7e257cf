/*
 * Puts a select field and its list on one page, bound to the same model, and checks that what is
 * chosen in one shows in the other, which rows a search leaves, and what happens with late choices
 * or a disabled field. The model is a signal outside the host: show fills it before the component
 * is made, and a test may swap it later. Both parts are drawn all the time, so nothing has to be
 * opened.
 */
import { Component, signal } from '@angular/core';
import { TestBed } from '@angular/core/testing';
import { provideObrTranslate } from '@framework/i18n/provide-translate';
import { Subject } from 'rxjs';
import { ZuiAutocompleteModel } from '../model/autocomplete-model';
import { ZuiAutocompleteSelectFieldComponent } from './select-field';
import { ZuiAutocompleteSelectFieldSelectorComponent } from './selector';

interface City {
  /**
   * An object, so a new { id: 2 } is identical to none of the cities and is found only by its
   * content.
   */
  readonly value: { readonly id: number };
  /**
   * The last city has none: its row reads 'none', and a search by text passes over it.
   */
  readonly text?: string;
  readonly region: string;
}
const cities: readonly City[] = [
  { value: { id: 0 }, text: 'Riyadh', region: 'Centre' },
  { value: { id: 1 }, text: 'Jeddah', region: 'West' },
  { value: { id: 2 }, text: 'Buraidah', region: 'Centre' },
  { value: { id: 3 }, region: 'West' },
];
const model = signal(new ZuiAutocompleteModel<City>());

@Component({
  imports: [ZuiAutocompleteSelectFieldComponent, ZuiAutocompleteSelectFieldSelectorComponent],
  template: `
    <zui-autocomplete-select-field [model]="model()" (clicked)="clicks = clicks + 1">
      <ng-template #zuiAutocompleteSelectedItem let-city>{{ city.text }}</ng-template>
    </zui-autocomplete-select-field>
    <zui-autocomplete-select-field-selector [model]="model()" (selected)="chosen = $event">
      <ng-template #zuiAutocompleteItem let-city>{{ city?.text ?? 'none' }}</ng-template>
      <ng-template #zuiNoMatchTemplate>no match</ng-template>
    </zui-autocomplete-select-field-selector>
  `,
})
class Host {
  readonly model = model;
  clicks = 0;
  chosen: unknown;
}

async function show(params: ConstructorParameters<typeof ZuiAutocompleteModel<City>>[0]) {
  // The test's own params come last and so win over these defaults.
  model.set(new ZuiAutocompleteModel<City>({ emptyText: 'Please select', searchBy: 'text', data: cities, ...params }));
  const fixture = TestBed.createComponent(Host);
  await fixture.whenStable();
  const page: HTMLElement = fixture.nativeElement;
  const settle = () => fixture.whenStable();
  return {
    host: fixture.componentInstance,
    field: page.querySelector<HTMLElement>('[role=combobox]')!,
    // Options and headings come in the order of the page, not of the selector, so the result shows
    // which heading stands above which rows.
    rows: () => [...page.querySelectorAll('[role=option], [role=presentation]')].map((row) => row.textContent.trim()),
    text: () => page.textContent,
    settle,
    search: (text: string) => {
      const input = page.querySelector('input')!;
      // Setting the value by script fires no event, so the field learns of it only through the
      // next line.
      input.value = text;
      input.dispatchEvent(new Event('input'));
      return settle();
    },
    choose: (name: string) => {
      [...page.querySelectorAll<HTMLElement>('[role=option]')].find((row) => row.textContent.includes(name))!.click();
      return settle();
    },
  };
}

describe('select field and its list', () => {
  beforeEach(() => TestBed.configureTestingModule({ providers: [provideObrTranslate()] }));

  it('choose from the list, by content and not by identity', async () => {
    const { host, field, choose, settle } = await show({ nullable: true });
    expect(field.textContent).toContain('Please select');
    await choose('Jeddah');
    // The model holds the resolved value, while selected hands out the whole city.
    expect([model().value, host.chosen, field.textContent.trim()]).toEqual([{ id: 1 }, cities[1], 'Jeddah']);
    model().value = { id: 2 };
    await settle();
    expect(field.textContent.trim()).toBe('Buraidah');
    // The empty row and the city without a text both read 'none'. The first one found is clicked,
    // and the null shows that it was the empty row.
    await choose('none');
    expect([model().value, host.chosen]).toEqual([null, null]);
  });

  it('search by a member of the choices, each group below its heading', async () => {
    const { rows, search, text } = await show({ groupGetter: (city: City) => city.region });
    // Groups stand in the order in which their first city appears, so Buraidah moves up to Riyadh.
    expect(rows()).toEqual(['Centre', 'Riyadh', 'Buraidah', 'West', 'Jeddah', 'none']);
    // Trimmed and in lower case this is 'dah', which both Buraidah and Jeddah contain.
    await search('DAH ');
    expect(rows()).toEqual(['Centre', 'Buraidah', 'West', 'Jeddah']);
    await search('x');
    expect(text()).toContain('no match');
    // Without a groupGetter there are no headings, so the four rows are the four cities.
    model.set(new ZuiAutocompleteModel<City>({ data: cities }));
    await search('');
    expect(rows()).toHaveLength(4);
  });

  it('wait for choices that come late, and don’t open while disabled', async () => {
    const data = new Subject<readonly City[]>();
    const { host, field, settle, text } = await show({ data, defaultValue: { id: 0 }, disabled: true });
    // Choices that haven't come yet aren't the same as a search without a result.
    expect(text()).not.toContain('no match');
    data.next(cities);
    await settle();
    expect(field.textContent.trim()).toBe('Riyadh');
    // This click is ignored and the one after enabling counts, hence 1. No settle is needed
    // between them, as the state is read at the moment of the click.
    field.click();
    model().disabled = false;
    field.click();
    expect(host.clicks).toBe(1);
  });
});
