/*
 * Lists each check it is given, whether it holds or not, unlike the error lines, which show only
 * failures. `validationMessages` joins the checks with the present errors by function name and
 * works out text, state and icon for the template.
 */
import { Component, computed, inject, input, ViewEncapsulation } from '@angular/core';
import { type ValidationErrors } from '@angular/forms';
import { type TextKey } from '@framework/i18n/text-key';
import { TranslateService } from '@framework/i18n/translate-service';
import { ZuiIconComponent } from '@kit/foundation/icon/icon';
import { ZuiTextComponent } from '@kit/foundation/text/text';
import { type ZuiValidatorRecord } from '../model/validator-record';

/** What the value must be like, with a tick at whatever holds. */
@Component({
  selector: 'zui-form-field-success',
  imports: [ZuiIconComponent, ZuiTextComponent],
  template: `
    @for (message of validationMessages(); track $index) {
      <zui-text type="line" [class.zui-form-field__success]="message.validated">
        @if (message.showIcon) {
          <zui-icon class="zui-form-field-success__icon" [icon]="icon()" />
        }
        <span class="zui-form-field-success__text">{{ message.text }}</span>
      </zui-text>
    }
  `,
  encapsulation: ViewEncapsulation.None,
  host: { class: 'zui-component zui-form-field--text zui-form-field__success--unvalidated' },
})
export class ZuiFormFieldSuccessComponent {
  readonly #texts = inject(TranslateService);

  readonly validationList = input<readonly ZuiValidatorRecord[]>([]);
  /** Those that don't hold. */
  readonly validationErrors = input<ValidationErrors | null>();
  readonly iconVisibility = input<'onlySuccess' | 'always' | 'never'>('onlySuccess');
  readonly icon = input('check');

  /**
   * With `onlySuccess` the icon comes and goes with the state; `always` and `never` ignore it.
   */
  readonly validationMessages = computed(() =>
    this.validationList().map((record) => {
      const { name } = record.function;
      // The mere presence of the name counts, not its value. With checks `a` and `b` and the
      // errors `{ b: false }`, `a` holds and `b` doesn't. Without errors all hold.
      const validated = !Object.hasOwn(this.validationErrors() ?? {}, name);
      const key = record.customResourceKey || `zui-component.form.success-${name}`;
      // The text receives the whole record as `value`, not an error's value.
      return {
        text: this.#texts.instant(key as TextKey, { value: record }),
        validated,
        showIcon: this.iconVisibility() === 'always' || (this.iconVisibility() === 'onlySuccess' && validated),
      };
    }),
  );
}
