/*
 * Runs three choice fields together on one small screen, through real clicks on their inputs. Each
 * test calls show() for a fresh screen, presses inputs or writes to the models directly, and then
 * checks what the screen heard or what the page shows. The models belong to the screen, so a test
 * can change them without going through a field.
 */
import { provideHttpClient } from '@angular/common/http';
import { provideHttpClientTesting } from '@angular/common/http/testing';
import { Component, signal } from '@angular/core';
import { TestBed } from '@angular/core/testing';
import { provideObrTranslate } from '@framework/i18n/provide-translate';
import { ZuiRadioFieldComponent } from '../frame/radio-field';
import { ZuiCheckboxModel } from '../model/checkbox-model';
import { ZuiSelectModel } from '../model/select-model';
import { ZuiValidators } from '../model/validators';
import { ZuiCheckboxFieldComponent } from './checkbox-field';
import { ZuiRadioToggleFieldComponent } from './radio-toggle-field';

/**
 * 1 and '1' differ in type alone, so a field that compared values as text would mix them up. The
 * object covers values that aren't primitive.
 */
const choices = [1, '1', { deep: true }].map((value) => ({ value, text: JSON.stringify(value) }));

@Component({
  imports: [ZuiCheckboxFieldComponent, ZuiRadioFieldComponent, ZuiRadioToggleFieldComponent],
  template: `
    <zui-radio-field [model]="reason" (change)="heard.push(reason.value)" />
    <zui-radio-toggle-field [model]="section()" (change)="heard.push(section().value)" />
    <zui-checkbox-field [model]="terms" (change)="heard.push(terms.value)" />
  `,
})
class Screen {
  readonly reason = new ZuiSelectModel({ id: 'f', data: choices, defaultValue: '1', validators: [ZuiValidators.required] });
  readonly section = signal(new ZuiSelectModel({ data: choices, isDisabledGetter: (choice) => choice.value === 1 }));
  readonly terms = new ZuiCheckboxModel({
    label: 'I agree',
    validators: [{ type: 'error', customResourceKey: 'my.text', function: ZuiValidators.requiredTrue }],
  });
  readonly heard: unknown[] = [];
}

describe('Fields to choose', () => {
  function show() {
    const fixture = TestBed.createComponent(Screen);
    fixture.detectChanges();
    const inputs = (selector: string) => [
      ...(fixture.nativeElement as HTMLElement).querySelectorAll<HTMLInputElement>(`${selector} input`),
    ];
    const press = (selector: string, i = 0) => {
      inputs(selector)[i].click();
      fixture.detectChanges();
    };
    return { fixture, screen: fixture.componentInstance, inputs, press };
  }
  beforeEach(() => {
    TestBed.configureTestingModule({ providers: [provideHttpClient(), provideHttpClientTesting(), provideObrTranslate()] });
  });

  it('write the model before the screen hears of it, and tell a number from its text', () => {
    const { screen, inputs, press } = show();
    expect(inputs('zui-radio-field').map(({ id, name, checked }) => [id, name, checked])).toEqual([
      ['f_0', 'f', false],
      ['f_1', 'f', true],
      ['f_2', 'f', false],
    ]);
    press('zui-radio-field', 2);
    // The getter of section disables the choice with the value 1, so this click changes nothing:
    // four presses leave three entries in heard.
    press('zui-radio-toggle-field', 0);
    press('zui-radio-toggle-field', 1);
    press('zui-checkbox-field');
    expect(screen.heard).toEqual([{ deep: true }, '1', true]);
  });

  it('show what the model holds, also when a screen takes a choice back', async () => {
    const { screen, inputs, press, fixture } = show();
    const section = screen.section();
    // Overwrites the model in answer to the press. { deep: false } equals none of the choices, so
    // no input may stay checked, although the browser has ticked one.
    section.valueChange$.subscribe((value) => value === '1' && (section.value = { deep: false }));
    press('zui-radio-toggle-field', 2);
    press('zui-radio-toggle-field', 1);
    expect(inputs('zui-radio-toggle-field').some(({ checked }) => checked)).toBe(false);

    // A request fails at once, before the choice was drawn.
    screen.reason.valueChange$.subscribe((value) => value !== '1' && queueMicrotask(() => (screen.reason.value = '1')));
    // Clicked without press(), which would draw at once. The browser ticks the first input by
    // itself, the microtask puts '1' back, and the field must then move the tick to the second
    // input again.
    inputs('zui-radio-field')[0].click();
    await fixture.whenStable();
    expect(inputs('zui-radio-field').map(({ checked }) => checked)).toEqual([false, true, false]);

    // slice(1) leaves '1' and the object, so the default is now the first of two.
    screen.section.set(new ZuiSelectModel({ data: choices.slice(1), defaultValue: '1' }));
    fixture.detectChanges();
    expect(inputs('zui-radio-toggle-field').map(({ checked }) => checked)).toEqual([true, false]);
  });

  it('slide a marker after a press only', () => {
    const { screen, press, fixture } = show();
    const marker = () => (fixture.nativeElement as HTMLElement).querySelector('.radio-toggle-field__checked.is-animated');
    // Gives the next press a choice to slide from; without one the marker would have no start and
    // no animation.
    screen.section().value = '1';
    fixture.detectChanges();
    expect(marker()).toBeNull();
    press('zui-radio-toggle-field', 2);
    expect(marker()).not.toBeNull();
    // Showing errors changes neither model, value nor language, so the marker stays.
    screen.section().showErrorsInView();
    fixture.detectChanges();
    expect(marker()).not.toBeNull();
    screen.section().value = '1';
    fixture.detectChanges();
    expect(marker()).toBeNull();
  });

  it('say what is wrong, a tick in the words of its own check', () => {
    const { screen, fixture } = show();
    screen.reason.value = null;
    for (const field of [screen.reason, screen.terms]) field.showErrorsInView();
    fixture.detectChanges();
    const errors = [...(fixture.nativeElement as HTMLElement).querySelectorAll('zui-error')].map(({ textContent }) => textContent?.trim());
    // In the order of the template: the empty text is that of the toggle field, which has no
    // validators.
    expect(errors).toEqual(['zui-component.form.error-required', '', 'my.text']);
  });
});
