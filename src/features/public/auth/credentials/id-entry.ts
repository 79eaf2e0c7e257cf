import { Component, inject, input } from '@angular/core';
import { RegisterFacade } from '@domains/identity/facades/register-facade';
import { TranslateService } from '@framework/i18n/translate-service';
import { ZuiFormModel } from '@kit/forms/model/form-model';
import { ZuiTextFieldModel } from '@kit/forms/model/text-models';
import { ZuiTextFieldComponent } from '@kit/forms/text/text-field';
import { ZuiIconComponent } from '@kit/foundation/icon/icon';
import { LOGIN_FIELD_VALIDATORS } from '@shared/fields/validators/login-field-validators';

/** The national ID or Iqama with which a journey begins. Each visit gets an enrolment reference of its own. */
export class IdentifyFormModel extends ZuiFormModel {
  readonly #facade = inject(RegisterFacade);
  readonly identify: ZuiTextFieldModel;

  constructor(id: string, defaultValue?: string | null) {
    super();
    const placeholder = inject(TranslateService).stream('public.auth.national_identify');
    this.identify = new ZuiTextFieldModel({ id, placeholder, defaultValue, ...LOGIN_FIELD_VALIDATORS.iqama });
    this.init();
    this.#facade.loadReference();
  }

  /** What both ID checks send. */
  get request() {
    return { id: this.identify.value ?? '', enrollmentReference: this.#facade.referenceResponse.value?.enrollmentReference };
  }
}

@Component({
  selector: 'ravo-id-entry',
  imports: [ZuiIconComponent, ZuiTextFieldComponent],
  template: `
    <zui-text-field [model]="form().identify">
      <ng-template #previousInside><zui-icon icon="userAlt" /></ng-template>
    </zui-text-field>
  `,
  styles: ':host { display: block; margin-block-start: var(--zui-space-4); }',
})
export class IdEntryComponent {
  readonly form = input.required<IdentifyFormModel>();
}
