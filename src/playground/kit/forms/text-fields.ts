/*
 * Shows text, password and textarea fields bound to one form model, and below them the same kind
 * of text field once per label position. `TextForm` creates the field models first and then passes
 * a rule over two of them to `init`. The label samples have models of their own outside the form,
 * so the state buttons at the top do not reach them. All models take their texts from `sayText`,
 * so they have to be created in an injection context.
 */
import { Component } from '@angular/core';
import { ZuiFormComponent } from '@kit/forms/frame/form';
import { ZuiFormModel } from '@kit/forms/model/form-model';
import { ZuiPasswordFieldModel, ZuiTextareaFieldModel, ZuiTextFieldModel } from '@kit/forms/model/text-models';
import { type ZuiValidatorRecord } from '@kit/forms/model/validator-record';
import { ZuiValidators } from '@kit/forms/model/validators';
import { ZuiPasswordFieldComponent } from '@kit/forms/text/password-field';
import { ZuiTextFieldComponent } from '@kit/forms/text/text-field';
import { ZuiTextareaFieldComponent } from '@kit/forms/text/textarea-field';
import { ZuiIconComponent } from '@kit/foundation/icon/icon';
import { FormStates } from './form-states';
import { sayText } from './say-text';

/**
 * Makes a validator record of type "success" from a pattern. A match returns null; otherwise the
 * error is keyed by `name`. Null and undefined are tested as an empty string, so "abc12" passes
 * `/\d/` but fails `/^.{6}/` with `{ minLength: true }`. Give it patterns without the `g` flag,
 * because `test` would then remember its position between calls.
 */
const hint = (name: string, pattern: RegExp): ZuiValidatorRecord => ({
  type: 'success',
  function: { name, validatorFn: ({ value }) => (pattern.test(String(value ?? '')) ? null : { [name]: true }) },
});

class TextForm extends ZuiFormModel {
  readonly name = new ZuiTextFieldModel({
    label: sayText('Name|الاسم'),
    description: sayText('As on your identity card|كما يظهر في بطاقة الهوية'),
    placeholder: sayText('First and last name|الاسم الأول واسم العائلة'),
    validators: [ZuiValidators.required, ZuiValidators.minLength(3), ZuiValidators.maxLength(30)],
  });
  readonly code = new ZuiTextFieldModel({
    label: sayText('Code|الرمز'),
    validators: [ZuiValidators.onlyNumbers, ZuiValidators.maxLength(6)],
  });
  /**
   * The placeholder is a plain string here, as it reads the same in both languages; the model
   * takes that as well as an observable.
   */
  readonly phone = new ZuiTextFieldModel({
    label: sayText('Phone number|رقم الهاتف'),
    placeholder: '05',
    validators: [ZuiValidators.phoneNumber, ZuiValidators.required],
  });
  /**
   * Has no validators; the shape of the input comes from the mask `99/99` set in the template.
   */
  readonly expiry = new ZuiTextFieldModel({ label: sayText('Expiry date|تاريخ الانتهاء'), placeholder: 'MM/YY' });
  /**
   * `/^.{6}/` has no end anchor, so it asks for six characters or more, not exactly six.
   */
  readonly password = new ZuiPasswordFieldModel({
    label: sayText('New password|كلمة المرور الجديدة'),
    validators: [ZuiValidators.required, hint('minLength', /^.{6}/), hint('includeNumbers', /\d/)],
  });
  readonly again = new ZuiPasswordFieldModel({ label: sayText('Repeat it|كررها'), validators: [ZuiValidators.required] });
  readonly note = new ZuiTextareaFieldModel({
    label: sayText('Note|ملاحظة'),
    validators: [ZuiValidators.required, ZuiValidators.noEmojis],
  });

  constructor() {
    super();
    // The two strings are the property names of the password fields above, so renaming a field
    // means renaming it here too.
    const isSame = ZuiValidators.groupEquals('password', 'again');
    // Comparing two fields takes a rule on the group, since a validator on one control is handed
    // only that control. It has to run after the fields exist, hence after `super()`.
    this.init([{ type: 'error', customResourceKey: 'zui-component.form.error-passwords_doesnt_match', function: isSame }]);
  }
}

@Component({
  imports: [FormStates, ZuiFormComponent, ZuiIconComponent, ZuiPasswordFieldComponent, ZuiTextareaFieldComponent, ZuiTextFieldComponent],
  template: `
    <form-states [form]="form" />
    <zui-form>
      <zui-text-field [model]="form.name" showErrorIcon />
      <zui-text-field class="number--masked" [model]="form.code" replaceArabicNumbers />
      <zui-text-field [model]="form.phone">
        <ng-template #previousInside><zui-icon icon="phone" /></ng-template>
      </zui-text-field>
      <zui-text-field [model]="form.expiry" inputMask="99/99" />
      <zui-password-field [model]="form.password" linkText="Why?" />
      <zui-password-field [model]="form.again" />
      <zui-textarea-field [model]="form.note" />
    </zui-form>

    <h2 class="p-title">Where the label stands</h2>
    @for (type of labelTypes; track type) {
      <zui-text-field [model]="labels[type]" [labelType]="type" />
    }
  `,
})
export class TextFieldSamples {
  protected readonly form = new TextForm();
  /**
   * `as const` keeps the three literals as types, which the `labelType` binding can check. It must
   * stand above `labels`, which maps over it.
   */
  protected readonly labelTypes = ['row', 'floating', 'encompassed'] as const;
  /**
   * One model per label position, keyed by it, so that typing in one sample leaves the others
   * alone. The key "row" holds a field labelled "City (row)"; the Arabic label is the same for all
   * three.
   */
  protected readonly labels = Object.fromEntries(
    this.labelTypes.map((type) => [
      type,
      new ZuiTextFieldModel({
        label: sayText(`City (${type})|المدينة`),
        placeholder: sayText('Riyadh|الرياض'),
        validators: [ZuiValidators.required],
      }),
    ]),
  );
}
