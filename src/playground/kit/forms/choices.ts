/*
 * Shows radio groups, toggles and checkboxes, with labels and choices that follow the chosen
 * language. A helper turns bilingual strings into a stream of choices, the form builds its models
 * from these, and the template binds them to the fields. One model may feed several fields:
 * delivery is drawn once for each toggle type.
 */
import { Component, inject } from '@angular/core';
import { CodeLanguageService } from '@framework/i18n/language';
import { ZuiNumberFieldComponent } from '@kit/forms/amount/number-field';
import { ZuiCheckboxFieldComponent } from '@kit/forms/choice/checkbox-field';
import { ZuiRadioToggleFieldComponent } from '@kit/forms/choice/radio-toggle-field';
import { ZuiFormComponent } from '@kit/forms/frame/form';
import { ZuiRadioFieldComponent } from '@kit/forms/frame/radio-field';
import { ZuiCheckboxModel } from '@kit/forms/model/checkbox-model';
import { ZuiFormModel } from '@kit/forms/model/form-model';
import { ZuiNumberModel } from '@kit/forms/model/number-models';
import { ZuiSelectModel } from '@kit/forms/model/select-model';
import { ZuiValidators } from '@kit/forms/model/validators';
import { map } from 'rxjs';
import { FormStates } from './form-states';
import { sayText } from './say-text';

/** Choices in both languages: "ID|الهوية", with icons or without. */
function sayChoices(texts: readonly string[], icons: readonly string[] = []) {
  // Calls inject, so it may only run in an injection context, such as the field initialisers of a
  // form that a component creates. The returned stream builds a new list each time the language
  // service emits.
  return inject(CodeLanguageService).change$.pipe(
    map(({ code }) =>
      texts.map((text, i) => {
        // 'Lost|مفقودة' gives 'Lost' and 'مفقودة'. A text without the bar would leave the Arabic
        // half undefined.
        const [english, arabic] = text.split('|');
        // The value is the English half in both languages, so a choice still matches its entry
        // after a switch. Icons are paired by position, and a missing one is undefined.
        return { value: english, text: code === 'ar' ? arabic : english, icon: icons[i] };
      }),
    ),
  );
}
/**
 * Shared by reason, delivery and amount, so a rule added here applies to all three.
 */
const validators = [ZuiValidators.required];

class ChoiceForm extends ZuiFormModel {
  /**
   * The default has to equal the English half exactly, as that is the value of the choice.
   */
  readonly section = new ZuiSelectModel({
    data: sayChoices(['User ID|اسم المستخدم', 'Debit card|بطاقة مدى', 'Credit card|البطاقة الائتمانية']),
    defaultValue: 'User ID',
  });
  readonly reason = new ZuiSelectModel({
    label: sayText('Why do you need a new card?|ما سبب طلب بطاقة جديدة؟'),
    data: sayChoices(['Lost|مفقودة', 'Stolen|مسروقة', 'Damaged, or it can no longer be read by machines|تالفة أو لم تعد تُقرأ في الأجهزة']),
    // Compares the value and not the text, so the same choice is disabled in Arabic too.
    isDisabledGetter: (choice: { value: string }) => choice.value === 'Stolen',
    validators,
  });
  /**
   * The icons follow the order of the texts: home for Home, building for Branch. All four toggles
   * share this model, so a pick in one is the value of the others as well.
   */
  readonly delivery = new ZuiSelectModel({
    label: sayText('Delivery|التوصيل'),
    data: sayChoices(['Home|المنزل', 'Branch|الفرع'], ['home', 'building']),
    validators,
  });
  readonly amount = new ZuiNumberModel({ label: sayText('Amount|المبلغ'), decimals: 2, validators });
  /**
   * Drawn inside the amount field through its afterInside template, yet it is a model of its own,
   * with its own value. Currency codes read the same in both languages, so a fixed list will do.
   */
  readonly currency = new ZuiSelectModel({
    data: [
      { value: 'SAR', text: 'SAR' },
      { value: 'USD', text: 'USD' },
    ],
    defaultValue: 'SAR',
  });
  /**
   * The label stops at 'accept the' because the template puts the link right after it. The
   * validator asks for a tick and not just for a value.
   */
  readonly terms = new ZuiCheckboxModel({
    label: sayText('By ticking this box and pressing Confirm I accept the|بتحديد هذا المربع والضغط على تأكيد فإنني أوافق على'),
    validators: [ZuiValidators.requiredTrue],
  });
  readonly remember = new ZuiCheckboxModel({ label: sayText('Remember me|تذكرني'), defaultValue: true });
  /**
   * Has a text for each position, as it is drawn as a slide switch.
   */
  readonly sms = new ZuiCheckboxModel({ secondaryLabel: sayText('Off|إيقاف'), label: sayText('On|تشغيل') });

  constructor() {
    super();
    // Every model above is in place by now, which would not be so in the base constructor.
    this.init();
  }
}

@Component({
  imports: [
    FormStates,
    ZuiCheckboxFieldComponent,
    ZuiFormComponent,
    ZuiNumberFieldComponent,
    ZuiRadioFieldComponent,
    ZuiRadioToggleFieldComponent,
  ],
  template: `
    <form-states [form]="form" />
    <zui-form>
      <zui-radio-toggle-field type="compact" [model]="form.section" />
      <zui-radio-field [model]="form.reason" />
      @for (type of types; track type) {
        <zui-radio-toggle-field [type]="type" [model]="form.delivery" />
      }
      <zui-number-field [model]="form.amount">
        <ng-template #afterInside><zui-radio-toggle-field type="compact" [model]="form.currency" /></ng-template>
      </zui-number-field>
      <zui-checkbox-field [model]="form.terms">
        <ng-template #after
          ><a href="#/choices">{{ link }}</a></ng-template
        >
      </zui-checkbox-field>
      <zui-checkbox-field [model]="form.remember" />
      <zui-checkbox-field type="slide" [model]="form.sms" />
    </zui-form>
  `,
})
export class ChoiceSamples {
  /**
   * Created in a field initialiser, which gives sayChoices the injection context it needs.
   */
  protected readonly form = new ChoiceForm();
  /**
   * The literal types let each entry pass as the type input of the toggle.
   */
  protected readonly types = ['default', 'button', 'button-compact', 'pill'] as const;
  protected readonly link = 'Terms and Conditions';
}
