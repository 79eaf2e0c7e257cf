import { Component, inject, input } from '@angular/core';
import { FlowFacade } from '@framework/flows/flow-facade';
import { type TextKey } from '@framework/i18n/text-key';
import { TranslatePipe } from '@framework/i18n/translate.pipe';
import { ZuiFormComponent } from '@kit/forms/frame/form';
import { type ZuiTextFieldModel } from '@kit/forms/model/text-models';
import { ZuiTextFieldComponent } from '@kit/forms/text/text-field';
import { ZuiButtonComponent } from '@kit/foundation/button/button';
import { TitleComponent } from '@shared/display/title';
import { PageFootComponent } from '@shared/page/page-foot';
import { StepPageComponent } from '@shared/page/step-page';
import { type Observable } from 'rxjs';

export interface Renaming {
  readonly title: TextKey;
  readonly heading: TextKey;
  readonly name: ZuiTextFieldModel;
  /** Once it is answered the flow hears `confirm`. */
  readonly save: (nickname: string) => Observable<unknown>;
  readonly saveButton: { readonly id: string; readonly text: TextKey; readonly isOffWhileInvalid?: true };
  readonly cancelButton: { readonly id: string; readonly event: string };
}

/** The page on which a bill or a government beneficiary gets another name. */
@Component({
  selector: 'ravo-rename',
  imports: [
    PageFootComponent,
    StepPageComponent,
    TitleComponent,
    TranslatePipe,
    ZuiButtonComponent,
    ZuiFormComponent,
    ZuiTextFieldComponent,
  ],
  template: `
    @let it = of();
    <ravo-step-page [title]="it.title">
      <ravo-title>{{ it.heading | translate }}</ravo-title>
      <zui-form (submit)="save()">
        <zui-text-field labelType="default" [model]="it.name" (input)="it.name.showErrorsInView()" />
        <ravo-page-foot>
          <zui-button
            type="full"
            typeStyle="secondary"
            [id]="it.saveButton.id"
            [text]="it.saveButton.text | translate"
            [disabled]="it.saveButton.isOffWhileInvalid && !it.name.getValid()"
            (execute)="save()"
          />
          <zui-button
            deliberate
            type="full"
            typeStyle="tertiary"
            [id]="it.cancelButton.id"
            [text]="'common.cancel' | translate"
            (execute)="activeFlow.sendEvent({ name: it.cancelButton.event })"
          />
        </ravo-page-foot>
      </zui-form>
    </ravo-step-page>
  `,
})
export class RenameComponent {
  readonly of = input.required<Renaming>();

  protected readonly activeFlow = inject(FlowFacade);

  protected save(): void {
    const { name, save } = this.of();
    name.showErrorsInView();
    if (name.getValid()) this.activeFlow.sendEventAfter(save(name.value ?? ''), { name: 'confirm' });
  }
}
