import { Component, input, output, viewChild } from '@angular/core';
import { type TextKey } from '@framework/i18n/text-key';
import { TranslatePipe } from '@framework/i18n/translate.pipe';
import { ZuiFormComponent } from '@kit/forms/frame/form';
import { ZuiButtonComponent } from '@kit/foundation/button/button';
import { ZuiPanelComponent } from '@kit/foundation/panel/panel';
import { AuthPageComponent } from '../auth-page';

/** A form in a panel, with its main button and Cancel. Content marked `above` or `below` stands outside of the panel. */
@Component({
  selector: 'ravo-journey-page',
  imports: [AuthPageComponent, TranslatePipe, ZuiButtonComponent, ZuiFormComponent, ZuiPanelComponent],
  template: `
    <ravo-auth-page (back)="cancel.emit()">
      <ng-content select="[above]" />
      <zui-panel [header]="false">
        <zui-form (submit)="submitted()"><ng-content /></zui-form>
      </zui-panel>
      <ng-content select="[below]" />
      @if (action(); as action) {
        <zui-button
          #main
          type="full"
          typeStyle="primary"
          [id]="ids()[0]"
          [text]="action | translate"
          [disabled]="!isReady()"
          (execute)="proceed.emit()"
        />
      }
      <zui-button
        deliberate
        type="full"
        typeStyle="tertiary"
        [id]="ids()[1]"
        [text]="'common.cancel' | translate"
        (execute)="cancel.emit()"
      />
    </ravo-auth-page>
  `,
})
export class JourneyPageComponent {
  /** The text of the main button; null for none. */
  readonly action = input<TextKey | null>('common.proceed');
  readonly isReady = input(true);
  readonly ids = input<readonly [proceed: string, cancel: string]>(['proceed', 'cancel']);

  readonly proceed = output();
  readonly cancel = output();

  private readonly main = viewChild<ZuiButtonComponent>('main');

  /** Enter in a field. */
  protected submitted(): void {
    if (!this.action()) return;
    this.proceed.emit();
    this.main()?.showStarted();
  }
}
