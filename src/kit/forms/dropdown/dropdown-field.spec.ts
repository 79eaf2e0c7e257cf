/*
 * Drives the dropdown field as a user would, by taps, keys and search, inside a form on a small
 * screen component. One helper builds the screen, attaches it to the document and returns
 * functions that act on the field and read the list. These wait for the fixture to settle after
 * each step, so the order of the steps in a test matters.
 */
import { provideHttpClient } from '@angular/common/http';
import { provideHttpClientTesting } from '@angular/common/http/testing';
import { Component, signal } from '@angular/core';
import { TestBed } from '@angular/core/testing';
import { provideObrTranslate } from '@framework/i18n/provide-translate';
import { ZuiFormComponent } from '../frame/form';
import { ZuiDropdownModel } from '../model/dropdown-model';
import { ZuiDropdownFieldComponent } from './dropdown-field';

/**
 * The values are records, so a default value written anew can be found only by its content. The
 * mixed case of the texts serves the test of typed letters.
 */
const fruit = ['apple pie', 'Avocado', 'banana'].map((text) => ({ text, value: { name: text } }));

@Component({
  imports: [ZuiDropdownFieldComponent, ZuiFormComponent],
  template: `
    <zui-form (submit)="submits = submits + 1"><zui-dropdown-field [model]="model()" [collapsibleGroups]="folds()" /></zui-form>
  `,
})
class Screen {
  readonly model = signal(new ZuiDropdownModel());
  readonly folds = signal(false);
  /**
   * Shows whether a key pressed in the dropdown also submits the form around it.
   */
  submits = 0;
}

describe('zui-dropdown-field', () => {
  beforeEach(() => {
    TestBed.configureTestingModule({ providers: [provideHttpClient(), provideHttpClientTesting(), provideObrTranslate()] });
    // Added only where the DOM of the test environment lacks it.
    Element.prototype.scrollIntoView ??= () => {};
  });

  async function show(params: ConstructorParameters<typeof ZuiDropdownModel>[0], folds = false) {
    const fixture = TestBed.createComponent(Screen);
    // Elements outside the document can't take focus, and the keys below go to the focused one.
    document.body.append(fixture.nativeElement);
    const screen = fixture.componentInstance;
    const model = new ZuiDropdownModel({ data: fruit, emptyText: 'None', ...params });
    screen.model.set(model);
    screen.folds.set(folds);
    await fixture.whenStable();
    const field = (fixture.nativeElement as HTMLElement).querySelector<HTMLElement>('[role=combobox]')!;
    const press = async (...keys: string[]) => {
      for (const key of keys) {
        // Sent to whatever has focus at that moment, be it the field or the search input of the
        // list.
        document.activeElement!.dispatchEvent(new KeyboardEvent('keydown', { key, bubbles: true, cancelable: true }));
        await fixture.whenStable();
      }
    };
    const tap = async (element: Element) => {
      // The whole sequence is sent because a press outside is noticed by pointer events, but the
      // field answers to the click.
      for (const type of ['pointerdown', 'mousedown', 'click']) element.dispatchEvent(new MouseEvent(type, { bubbles: true }));
      await fixture.whenStable();
    };
    // Looks through the whole document, since the list is drawn in an overlay and not within the
    // field.
    const all = (selector: string) => [...document.querySelectorAll(`.zui-dropdown-list ${selector}`)];
    const texts = (selector = '[role=option]') => all(selector).map(({ textContent }) => textContent.trim());
    const open = () => tap(field);
    return { screen, model, field, press, tap, all, texts, open, marked: () => texts('.isPreActive')[0] };
  }

  it('opens, chooses and closes by tap; the list’s own values may be records', async () => {
    const { model, field, tap, all, texts, open } = await show({ defaultValue: { name: 'banana' } });
    expect(field.textContent.trim()).toBe('banana');
    await open();
    // Opening alone does not count as touching; closing does, even without a choice.
    expect([texts(), texts('.isActive'), model.touched]).toEqual([['apple pie', 'Avocado', 'banana'], ['banana'], false]);
    await open();
    expect([texts(), model.touched]).toEqual([[], true]);
    await open();
    await tap(all('[role=option]')[1]);
    expect([model.value, texts(), field.textContent.trim()]).toEqual([{ name: 'Avocado' }, [], 'Avocado']);
    await open();
    await tap(document.body);
    expect(texts()).toEqual([]);
    model.disabled = true;
    await open();
    expect(texts()).toEqual([]);
  });

  it('is worked by keys', async () => {
    const { screen, model, field, press, texts, open, marked } = await show({ nullable: true });
    await open();
    const seen = [];
    // Moves past the last choice stay there, Shift changes nothing, a letter finds a choice
    // regardless of case, and 'p', with which no text begins, leaves the mark alone.
    for (const key of ['ArrowUp', 'ArrowDown', 'b', 'ArrowDown', 'Shift', 'a', 'A', 'p']) {
      await press(key);
      seen.push(marked());
    }
    expect(seen).toEqual(['None', 'apple pie', 'banana', 'banana', 'banana', 'apple pie', 'apple pie', 'apple pie']);
    await press('Enter');
    // Enter chooses, gives focus back to the field and leaves the form unsubmitted.
    expect([model.value, texts(), document.activeElement, screen.submits]).toEqual([{ name: 'apple pie' }, [], field, 0]);
    // A space opens the list. Escape then drops the moved mark, while Enter in the next round
    // takes it: one up from 'apple pie' is the empty choice.
    await press(' ', 'ArrowUp', 'Escape');
    expect([model.value, texts(), document.activeElement]).toEqual([{ name: 'apple pie' }, [], field]);
    await press(' ', 'ArrowUp', 'Enter');
    expect(model.value).toBeNull();
  });

  it('hands the search to the screen, at first an empty one, then after a pause', async () => {
    const { model, field, press, texts, open } = await show({ searchable: true, defaultValue: fruit[2].value });
    const searches: string[] = [];
    // The test plays the screen's part here: it gets the search text and answers with new data.
    model.searchBy$.subscribe((text) => {
      searches.push(text);
      model.setData(fruit.filter((each) => each.text.includes(text)));
    });
    await open();
    expect(texts('.isPreActive')).toEqual(['banana']);
    const input = document.activeElement as HTMLInputElement;
    // Both texts come within one pause, so 'p' is never handed on and the searches are only '' and
    // 'pi'.
    for (const text of ['p', 'pi']) {
      input.value = text;
      input.dispatchEvent(new Event('input'));
    }
    await expect.poll(() => texts()).toEqual(['apple pie']);
    expect(searches).toEqual(['', 'pi']);
    // The marked banana has left the list, so Enter has nothing to choose, and the field keeps its
    // value and text.
    await press('Enter');
    expect([texts(), texts('.isPreActive')]).toEqual([['apple pie'], []]);
    expect([field.textContent.trim(), model.value]).toEqual(['banana', fruit[2].value]);
    await press('ArrowDown', 'Enter');
    expect(model.value).toBe(fruit[0].value);
  });

  it('holds no value that its list lacks', async () => {
    const { model, field } = await show({ defaultValue: { name: 'cherry' } });
    expect([field.textContent.trim(), model.value]).toEqual(['None', null]);
  });

  it('folds groups, except those above what is chosen or marked', async () => {
    // An array nests its headings, here 'Warm' within 'Cake', and an empty text means no group.
    const groupOf: Record<string, string | string[]> = { 'apple pie': ['Cake', 'Warm'], Avocado: '', banana: 'Fruit' };
    const { press, tap, all, texts, open } = await show({ groupGetter: (each) => groupOf[each.text], defaultValue: fruit[0].value }, true);
    await open();
    expect(texts(':is([role=option], .zui-dropdown-field__group-label)')).toEqual(['Cake', 'Warm', 'apple pie', 'Avocado', 'Fruit']);
    // Marking banana unfolds 'Fruit' above it.
    await press('b');
    expect(texts()).toEqual(['apple pie', 'Avocado', 'banana']);
    // A tap on the heading folds the group even though the chosen row lies in it.
    await tap(all('.zui-dropdown-field__group-label')[0]);
    expect(texts()).toEqual(['Avocado', 'banana']);
  });
});
