/*
 * Exercises the form and field models directly, without rendering a component. Each test builds
 * its own form or fields, and only the constants `hint` and `pair` are shared. Values are written
 * through the models, or touched on the underlying controls, and then read back in two ways:
 * getters give the state at that moment, while streams give what was announced. Several
 * expectations rest on the difference between the two. A form has to run `init` once its fields
 * exist, and again after one of them is replaced.
 */
import { computed, signal } from '@angular/core';
import { TestBed } from '@angular/core/testing';
import { Subject } from 'rxjs';
import { ZuiCheckboxModel } from './checkbox-model';
import { ZuiFormModel } from './form-model';
import { ZuiNumberModel, ZuiNumberRangeModel } from './number-models';
import { ZuiSelectModel } from './select-model';
import { ZuiPasswordFieldModel, ZuiTextFieldModel } from './text-models';
import { type ZuiValidatorRecord } from './validator-record';
import { ZuiValidators } from './validators';

/**
 * Fails while the value has no digit. Being of type 'success', it is reported by
 * `getErrorsTypeSuccess` and left out by `getErrorsTypeError`.
 */
const hint: ZuiValidatorRecord = {
  type: 'success',
  function: { name: 'includeNumbers', validatorFn: ({ value }) => (/\d/.test(value) ? null : { includeNumbers: true }) },
};
const pair = ZuiValidators.groupEquals('password', 'again');

class PasswordForm extends ZuiFormModel {
  readonly password = new ZuiPasswordFieldModel({ validators: [ZuiValidators.required, ZuiValidators.minLength(3), hint] });
  readonly again = new ZuiPasswordFieldModel({ validators: [ZuiValidators.required] });
  constructor() {
    super();
    // Field initialisers of a subclass run only after `super()` returns, so the base constructor
    // could not have seen these two fields.
    this.init([pair]);
  }
}

describe('A form', () => {
  it('shows an error once its field was touched, and one of the form where the field has none of its own', () => {
    const form = new PasswordForm();
    const { password, again } = form;
    // Follows the field as a template does.
    const shown = computed(() => [password, again].map((field) => Object.keys(field.getErrorsToView() ?? {})));
    expect(shown()).toEqual([[], []]);

    // Touches the control behind the model's back. The model listens to the control's events, so
    // `shown` is computed anew all the same.
    password.control.markAsTouched();
    // The empty password fails both `required` and the hint, but only the former is an error to
    // view. `again` is just as empty and stays silent because nobody has touched it.
    expect(shown()).toEqual([['required'], []]);
    expect(password.getErrorsTypeSuccess()).toEqual({ includeNumbers: true });

    password.value = 'ab';
    expect(shown()).toEqual([['minlength'], []]);
    form.showErrorsInView();
    expect(shown()).toEqual([['minlength'], ['required']]);

    // The hint that fails makes the field invalid without a line among the errors.
    password.value = 'abc';
    again.value = 'abd';
    // 'abc' and 'abd' differ, yet only `again` reports it. The password's failing hint counts as
    // an error of its own, which hides those of the form, and is then filtered out itself, so
    // nothing is left to show.
    expect(shown()).toEqual([[], [pair.name]]);
    expect([password.getValid(), form.getValid()]).toEqual([false, false]);

    password.value = 'abc1';
    again.value = 'abc1';
    expect(shown()).toEqual([[], []]);
    expect(form.getValid()).toBe(true);
  });

  it('publishes values and changes of validity, and counts disabled fields as valid', () => {
    const form = new PasswordForm();
    const [values, validity]: [unknown[], boolean[]] = [[], []];
    form.formValueChange$.subscribe((value) => values.push(value));
    form.isValidForm$.subscribe((isValid) => validity.push(isValid));

    form.setValuesNoEmit({ password: 'abc1', again: 'abc1' });
    // Each stream has given only its starting value, null and false. The silent write reached
    // neither, though `getValid` on the next line already answers true.
    expect([values, validity]).toEqual([[null], [false]]);
    expect(form.getValid()).toBe(true);
    form.again.value = '';
    form.again.disabled = true;
    form.groupValidator = [];
    form.password.value = 'abc2';
    expect(validity).toEqual([false, true, false, true]);
    // Angular leaves a disabled control out of its group's value, so `again` is missing here,
    // while `getValues` below still includes it.
    expect(values.at(-1)).toEqual({ password: 'abc2' });
    expect(form.getValues()).toEqual({ password: 'abc2', again: '' });
  });

  it('takes fields in and out', () => {
    const form = new PasswordForm();
    const label$ = new Subject<string>();
    form.addControl({ code: new ZuiTextFieldModel({ label: label$, defaultValue: 'x' }) });
    const { code } = form as unknown as { code: ZuiTextFieldModel };
    label$.next('Code');
    form.removeControl(['code']);
    // Removing the field ended its subscription to the label, so this second text must not arrive.
    label$.next('Other');
    expect([code.label, 'code' in form.getValues()]).toEqual(['Code', false]);
  });

  it('replaces a field that is added again', () => {
    const form = new ZuiFormModel();
    form.addControl({ code: new ZuiTextFieldModel({ validators: [ZuiValidators.required] }) });
    form.addControl({ code: new ZuiTextFieldModel({ defaultValue: 'new' }) });
    // The first `code` was required and empty. Had its control stayed in the group, the form would
    // be invalid.
    expect([form.getValid(), form.group.value]).toEqual([true, { code: 'new' }]);
  });

  it('checks generated fields of any name beside its own, until others replace them', () => {
    const form = new ZuiFormModel();
    form.addControl({ note: new ZuiTextFieldModel({ defaultValue: 'own' }) });
    const label$ = new Subject<string>();
    // Names chosen to collide: 'group' and 'note' are members of the form, 'constructor' is
    // inherited by every plain object, and 'a.b' reads as a path in Angular's `get`. A plain
    // object would also move '2' and '7' to the front, whereas the order given here must survive.
    const names = ['group', '7', 'note', 'constructor', 'a.b', '2'];
    form.setGenerated(names.map((name) => [name, new ZuiTextFieldModel({ label: label$, validators: [ZuiValidators.required] })]));
    form.init();
    expect([[...form.generated.keys()], form.check(), form.getValues()]).toEqual([names, false, { note: 'own' }]);
    // `check` has also made the errors visible, since no field was touched by hand.
    expect(form.generated.get('group')?.getErrorsToView()).toEqual({ required: true });
    form.generated.forEach((field) => (field.value = 'x'));
    expect(form.isValidForm$.value).toBe(true);

    form.setGenerated([['group', new ZuiTextFieldModel({ validators: [ZuiValidators.required] })]]);
    // The new field is required and empty, hence false. Nobody observes `label$` any more, which
    // proves that the replaced fields were released.
    expect([form.isValidForm$.value, label$.observed]).toEqual([false, false]);
    // A silent write doesn't update the parent's validity, so `check` has to work it out afresh
    // instead of relying on the last announcement.
    form.generated.get('group')?.setValueNoEmit('filled in by the phone');
    expect(form.check()).toBe(true);
    form.generated.get('group')?.clear();
    form.setGenerated([]);
    expect(form.isValidForm$.value).toBe(true);
  });

  it('takes another field in the place of one, and the others keep what they hold', () => {
    class ReasonForm extends ZuiFormModel {
      reason = new ZuiSelectModel({ validators: [ZuiValidators.required] });
      readonly note = new ZuiTextFieldModel();
      constructor() {
        super();
        this.init();
      }
    }
    const form = new ReasonForm();
    form.note.value = 'Lost in a taxi';
    form.reason = new ZuiSelectModel({ data: [{ text: 'Lost', value: 'L' }], validators: [ZuiValidators.required] });
    // Assigning the property alone doesn't put the new control into the group; a second `init`
    // does, and leaves the note's value as it was.
    form.init();
    expect(form.getValid()).toBe(false);
    form.reason.value = 'L';
    expect([form.isValidForm$.value, form.formValueChange$.value]).toEqual([true, { reason: 'L', note: 'Lost in a taxi' }]);
  });
});

describe('A field model', () => {
  it('follows streams, tells what changed and goes back to its beginning', () => {
    const label$ = new Subject<string>();
    const field = new ZuiTextFieldModel({
      id: 'f',
      label: label$,
      description: 'first',
      defaultValue: 'a',
      validators: [ZuiValidators.required],
    });
    const changes: unknown[] = [];
    field.modelChange$.subscribe((change) => changes.push(change));
    label$.next('Name');
    field.description = 'second';
    // `previousValue` is what the constructor was given, not the last value, so for the label it
    // is the stream itself.
    expect(changes).toEqual([
      { label: { previousValue: label$, currentValue: 'Name' } },
      { description: { previousValue: 'first', currentValue: 'second' } },
    ]);

    field.clear();
    field.validators = [];
    expect([field.getIsEmpty(), field.getValid()]).toEqual([true, true]);
    field.resetField();
    // The label keeps 'Name' because a reset skips options that came as streams. The description
    // and the value return to what was passed in, and so do the validators, as the last
    // expectation shows.
    expect([field.label, field.description, field.value]).toEqual(['Name', 'first', 'a']);
    field.clear();
    expect(field.getValid()).toBe(false);
  });

  it('announces what is written, unchanged values too, before the setter returns', () => {
    const field = new ZuiNumberModel({ defaultValue: 5 });
    const values: unknown[] = [];
    field.valueChange$.subscribe((value) => values.push(value));
    field.value = 5;
    field.disabled = true;
    field.setValueNoEmit(6);
    // The first '5' comes from writing the value it already had, the second from disabling, which
    // emits in Angular too. The silent 6 adds nothing. The stream carries the control's text, not
    // the number.
    expect(values).toEqual(['5', '5']);
  });

  it('may be written wherever signals are only read', () => {
    const field = new ZuiTextFieldModel();
    const source = signal('a');
    const copy = TestBed.runInInjectionContext(() => computed(() => (field.value = source())));
    // The order matters: `copy()` runs the computation and with it the write, which Angular would
    // refuse inside `computed` if the setter weren't untracked. Only then is the field read.
    expect([copy(), field.value]).toEqual(['a', 'a']);
  });

  it('of text takes out what its checks forbid, and keeps it from those who follow the value', () => {
    const field = new ZuiTextFieldModel({ validators: [ZuiValidators.alphaNumeric] });
    const values: unknown[] = [];
    field.valueChange$.subscribe((value) => values.push(value));
    for (const value of ['ab!', 'ab', 'ab']) field.value = value;
    // Three writes give one emission: 'ab!' is cleaned to 'ab' before anyone hears of it, and the
    // other two change nothing. Cleaning drops the hyphen but keeps the underscore.
    expect([values, field.clean('ab-c_d'), field.inputType]).toEqual([['ab'], 'abc_d', 'alphaNumeric']);

    // The replaced check takes its cleaning along, and this plain function brings none despite its
    // name, so 'a1' stays whole.
    field.validators = [{ name: 'onlyNumbers', validatorFn: () => null }];
    expect([field.clean('a1'), field.inputType]).toEqual(['a1', 'default']);
  });

  it('of an amount keeps text and reads as a number', () => {
    const field = new ZuiNumberModel({ minNumber: 100 });
    field.value = '1,5';
    expect([field.value, field.control.errors]).toEqual([1.5, { minNumber: 100 }]);
    field.value = 1e-7;
    // JavaScript would write this number as '1e-7'; the control must hold plain decimals.
    expect(field.control.value).toBe('0.0000001');
    field.clear();
    // An empty amount reads as undefined and isn't measured against the minimum of 100.
    expect([field.value, field.getValid()]).toEqual([undefined, true]);
  });

  it('of two amounts compares them once both were left', () => {
    const field = new ZuiNumberRangeModel({ defaultValue: { from: 10, to: 5 } });
    field.control.markAsTouched();
    field.controlFrom.markAsTouched();
    // The group and one end are touched, but an error of the comparison waits until both ends are.
    expect(field.getErrorsToView()).toBeNull();
    field.controlTo.markAsTouched();
    expect(field.getErrorsToView()).toEqual({ toGreaterThanFrom: true });
    // An end that is left out becomes null; the earlier 10 isn't kept.
    field.value = { to: 7 };
    expect(field.value).toEqual({ from: null, to: 7 });
    field.allowEquals = false;
    field.value = { from: 5, to: 5 };
    expect(field.control.errors).toEqual({ toDifferentThanFrom: true });
    field.clear();
    expect(field.value).toBeNull();
  });

  it('of a tick is yes or no; a choice is found by its value', async () => {
    const tick = new ZuiCheckboxModel();
    expect(tick.value).toBe(false);
    tick.value = 'x';
    expect(tick.value).toBe(true);

    const choices = [1, 2].map((value) => ({ value, text: `No. ${value}` }));
    // The default is the text '2' while the choices hold numbers, so the select has to match
    // across the two types. The cast only gets this past the compiler.
    const select = new ZuiSelectModel({ data: choices, defaultValue: '2' as never });
    expect(await select.getSelectedItem()).toBe(choices[1]);
    select.setData(null);
    expect(await select.getSelectedItem()).toBeUndefined();
  });
});
