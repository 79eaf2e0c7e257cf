/*
 * Draws one form with a text field, two passwords and a number range, and checks what appears
 * around the inputs: errors, spinner, hint ticks, the focus class, submission by Enter, and the
 * end of subscriptions. Each test calls show for a fresh screen with a fresh model, then acts on
 * the models or on the inputs, and awaits settle before it reads what was redrawn. The two
 * subjects are shared by all tests, unlike the form.
 */
import { provideHttpClient } from '@angular/common/http';
import { provideHttpClientTesting } from '@angular/common/http/testing';
import { Component } from '@angular/core';
import { TestBed } from '@angular/core/testing';
import { provideObrTranslate } from '@framework/i18n/provide-translate';
import { Subject, take } from 'rxjs';
import { ZuiNumberRangeFieldComponent } from '../amount/number-field';
import { ZuiFormModel } from '../model/form-model';
import { ZuiNumberRangeModel } from '../model/number-models';
import { ZuiPasswordFieldModel, ZuiTextFieldModel } from '../model/text-models';
import { ZuiValidators } from '../model/validators';
import { ZuiPasswordFieldComponent } from '../text/password-field';
import { ZuiTextFieldComponent } from '../text/text-field';
import { ZuiFormComponent } from './form';

/**
 * Never emits. The last test only asks whether anyone still listens to it.
 */
const label$ = new Subject<string>();
/**
 * A plain Subject keeps no answer for later: next reaches only a check that is already waiting, so
 * a test has to start the check first.
 */
const serverAnswers = new Subject<null>();

class Registration extends ZuiFormModel {
  /**
   * The subject behind the last validator never completes, so take(1) is what ends a check after
   * its first answer.
   */
  readonly name = new ZuiTextFieldModel({
    label: label$,
    validators: [
      ZuiValidators.minLength(3),
      ZuiValidators.alphaNumeric,
      { name: 'isFree', isAsyncValidator: true, validatorFn: () => serverAnswers.pipe(take(1)) },
    ],
  });
  readonly password = new ZuiPasswordFieldModel();
  readonly again = new ZuiPasswordFieldModel();
  /**
   * Only the second half gets a label, which makes the frame fill up the first one.
   */
  readonly range = new ZuiNumberRangeModel({ labelTo: 'Most' });
  constructor() {
    super();
    // Field initialisers run right after super, so both names have their models by now. Two empty
    // passwords are equal, which fulfils the hint from the start.
    this.init([{ type: 'success', function: ZuiValidators.groupEquals('password', 'again'), displayOnFields: ['again'] }]);
  }
}

@Component({
  imports: [ZuiFormComponent, ZuiNumberRangeFieldComponent, ZuiPasswordFieldComponent, ZuiTextFieldComponent],
  template: `
    <zui-form (submit)="submits = submits + 1">
      <zui-text-field [model]="form.name"><ng-template #afterInside>slot</ng-template></zui-text-field>
      <zui-password-field [model]="form.password" />
      <zui-password-field [model]="form.again" />
      <zui-number-range-field [model]="form.range" />
      <button type="button">Cancel</button>
    </zui-form>
  `,
})
class Screen {
  readonly form = new Registration();
  submits = 0;
}

describe('A field in its frame', () => {
  beforeEach(() => TestBed.configureTestingModule({ providers: [provideHttpClient(), provideHttpClientTesting(), provideObrTranslate()] }));

  async function show() {
    const fixture = TestBed.createComponent(Screen);
    await fixture.whenStable();
    // Focus works only for an element within the document, and the tests below call focus and
    // blur.
    const page = document.body.appendChild(fixture.nativeElement as HTMLElement);
    const { form } = fixture.componentInstance;
    const texts = (selector: string) => [...page.querySelectorAll(selector)].map(({ textContent }) => textContent.trim());
    // The timer lets promise callbacks that are already queued run first; whenStable then waits
    // for the drawing that they caused.
    const settle = () => new Promise((resolve) => setTimeout(resolve)).then(() => fixture.whenStable());
    return { fixture, page, form, texts, settle };
  }

  it('shows its errors once it was left, those of the screen at once, and a spinner while the server checks', async () => {
    const { page, form, texts, settle } = await show();
    const input = page.querySelector('input')!;
    form.name.customErrors = 'Taken';
    // One character breaks minLength(3), yet only the screen's own error shows, as the input
    // hasn't been left.
    form.name.value = 'a';
    await settle();
    expect(texts('zui-form-field-error zui-text')).toEqual(['Taken']);
    // The focus has to come first: blur does nothing on an element that doesn't have it.
    input.focus();
    input.blur();
    await settle();
    expect(texts('zui-form-field-error zui-text')).toEqual(['zui-component.form.error-minlength', 'Taken']);

    form.name.value = 'abc';
    await settle();
    // Three letters pass both validators that answer at once, so only the server's check is open.
    // Until it answers, the spinner is there and the slot's content isn't.
    expect([page.querySelectorAll('zui-loading').length, texts('.zui-form-field__navigation').includes('slot')]).toEqual([1, false]);
    serverAnswers.next(null);
    await settle();
    expect([page.querySelectorAll('zui-loading').length, texts('.zui-form-field__navigation').includes('slot')]).toEqual([0, true]);
  });

  it('shows the text of each pattern that fails', async () => {
    const { form, texts, settle } = await show();
    const pattern = (text: string, key: string) =>
      ({ type: 'error', function: ZuiValidators.pattern(text), customResourceKey: key }) as const;
    // This also replaces the validator that asks the server, so no answer is needed here.
    form.name.validators = [pattern('[0-9]*', 'digits'), pattern('.{3}', 'three')];
    form.name.showErrorsInView();
    const seen = [];
    // The pattern has to match the whole value; otherwise '[0-9]*' would accept 'abc' by matching
    // nothing. So 'abc' fails the first only, '12' the second only, and 'a' both.
    for (const value of ['abc', '12', 'a']) {
      form.name.value = value;
      await settle();
      seen.push(texts('zui-form-field-error zui-text').join());
    }
    expect(seen).toEqual(['digits', 'three', 'digits,three']);
  });

  it('ticks a hint that looks at several fields, before it is touched', async () => {
    const { page, form, settle } = await show();
    // One number for each hint: [1] is a hint with its icon, [0] a hint without, and [] would mean
    // that there is no hint at all.
    const ticks = () =>
      [...page.querySelectorAll('.zui-form-field__success--unvalidated')].map((each) => each.querySelectorAll('zui-icon').length);
    expect(ticks()).toEqual([1]);
    form.password.value = 'x';
    await settle();
    expect(ticks()).toEqual([0]);
  });

  it('with two inputs keeps them level, and the focus from one to the other', async () => {
    const { page, settle } = await show();
    const field = page.querySelector('zui-number-range-field')!;
    // The first label in the page belongs to the half without a text of its own, hence the filler.
    expect([field.className.includes('hasEmptyLabel'), field.querySelector('label')?.textContent.trim()]).toEqual([true, 'Empty']);
    const seen: boolean[] = [];
    const [from, to] = field.querySelectorAll('input');
    // The second step takes the focus out of one input and into the other, which mustn't count as
    // leaving the field. Only the third step leaves it.
    for (const step of [() => from.focus(), () => to.focus(), () => to.blur()]) {
      step();
      await settle();
      seen.push(field.classList.contains('isFocused'));
    }
    expect(seen).toEqual([true, true, false]);
  });

  it('submits its form by Enter, which a button keeps for itself', async () => {
    const { fixture, page } = await show();
    for (const selector of ['input', 'button', '.zui-press']) {
      // The event has to bubble to reach the form's listener. One made by a script triggers no
      // submission by the browser, so the count comes from that listener alone: three presses, of
      // which only the one on the input counts.
      page.querySelector(selector)!.dispatchEvent(new KeyboardEvent('keydown', { key: 'Enter', bubbles: true, cancelable: true }));
    }
    expect(fixture.componentInstance.submits).toBe(1);
  });

  it('ends with the component that made it', async () => {
    const { fixture } = await show();
    // Without this check the last one would also pass if nobody had ever subscribed.
    expect(label$.observed).toBe(true);
    fixture.destroy();
    expect(label$.observed).toBe(false);
  });
});
