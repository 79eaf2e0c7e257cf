/*
 * Lays a native file input under the frame and shows the chosen file's name as the field's text. A
 * pick goes through `inputChange` into the model, whose value then drives the text. Errors show
 * after a pick or a cancelled picker, not before.
 */
import { Component, computed, inject, ViewEncapsulation } from '@angular/core';
import { CodePlatformService } from '@framework/core/device/platform';
import { ZuiIconComponent } from '@kit/foundation/icon/icon';
import { provideFormField, ZuiFocusableElementDirective, ZuiFormFieldInputComponent } from '../frame/form-field-input';
import { ZuiFormFieldInputWrapperComponent } from '../frame/input-wrapper';
import { type ZuiFileUploadModel } from '../model/file-upload-model';

/** One file, chosen with the phone's own means. */
@Component({
  selector: 'zui-file-upload-field',
  imports: [ZuiFocusableElementDirective, ZuiFormFieldInputWrapperComponent, ZuiIconComponent],
  template: `
    <zui-form-field-input-wrapper>
      <ng-template #previousInput>
        <input
          focusableElement
          class="zui-form-field__file-upload"
          type="file"
          [id]="model().id"
          [accept]="accept()"
          [disabled]="isDisabled()"
          (click)="open()"
          (cancel)="model().showErrorsInView()"
          (change)="inputChange($event)"
        />
      </ng-template>
      <ng-template #input>
        <span class="zui-form-field__data zui-form-field__button"
          ><bdi>{{ text() }}</bdi></span
        >
      </ng-template>
    </zui-form-field-input-wrapper>

    <ng-template #defaultDecoration>
      <div class="zui-form-field__item">
        <div class="zui-form-field__link"><zui-icon class="zui-form-field__icon" icon="upload" /></div>
      </div>
    </ng-template>
  `,
  styleUrls: ['../list/field-button.css', './file-upload-field.css'],
  encapsulation: ViewEncapsulation.None,
  providers: [provideFormField(() => ZuiFileUploadFieldComponent)],
  host: { class: 'zui-form-field--file-upload' },
})
export class ZuiFileUploadFieldComponent extends ZuiFormFieldInputComponent<ZuiFileUploadModel> {
  readonly #isIos = inject(CodePlatformService).getDeviceOS() === 'iOS';

  /**
   * Takes one type or a list: "image/png" and "application/pdf" become
   * "image/png,application/pdf", and no types give an empty string.
   */
  protected readonly accept = computed(() => [this.model().accept ?? []].flat().join());
  protected readonly text = computed(() => {
    const { value, placeholder } = this.model();
    // A floating label that hasn't moved stands alone, so even the placeholder is held back until
    // the field is focused or filled.
    return !this.isLabelFloating() || this.isFloatingAnimated() ? value?.name || placeholder : '';
  });

  protected override defaultSlot() {
    // The upload icon stands outside the input with encompassed and floating labels, inside with
    // the others. A template from the screen for that slot replaces it.
    return this.isLabelEncompassed() || this.isLabelFloating() ? 'after' : 'afterInside';
  }

  /** Older iOS web views have no `cancel` event, so the errors show soon after the picker opens. */
  protected open(): void {
    // Where the event exists, the `(cancel)` binding in the template does this instead.
    if (this.#isIos && !('oncancel' in document.createElement('input'))) setTimeout(() => this.model().showErrorsInView(), 200);
  }

  protected inputChange(event: Event): void {
    const input = event.target as HTMLInputElement;
    const [file, ...more] = input.files ?? [];
    // Exactly one file is kept; none or several give null. The file is taken out of the list
    // before the input is cleared, which empties that list.
    this.model().value = more.length ? null : (file ?? null);
    // Else the browser wouldn't report it if the same file is picked again.
    input.value = '';
    // Comes after the new value is set, so that the errors belong to it.
    this.model().showErrorsInView();
  }
}
