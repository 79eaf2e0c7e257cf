import { Component, effect, inject, input, model, output } from '@angular/core';
import { type TextKey } from '@framework/i18n/text-key';
import { TranslateService } from '@framework/i18n/translate-service';
import { ZuiCheckboxFieldComponent } from '@kit/forms/choice/checkbox-field';
import { ZuiCheckboxModel } from '@kit/forms/model/checkbox-model';
import { BoxComponent } from '@shared/display/box/box';

/** A card with one statement to tick or, as long as it is disabled, to read. */
@Component({
  selector: 'ravo-square-checkbox',
  imports: [BoxComponent, ZuiCheckboxFieldComponent],
  template: `<ravo-box type="card" padding="horizontal"><zui-checkbox-field [model]="tick" (change)="changed()" /></ravo-box>`,
  styles: ':host { --zui-opacity-disabled: 1; display: block; }',
})
export class SquareCheckboxComponent {
  readonly checked = model(false);
  readonly disabledCheckbox = input(true);
  readonly label = input<TextKey | null>();

  readonly cardChecked = output<boolean>();

  protected readonly tick = new ZuiCheckboxModel();

  constructor() {
    const texts = inject(TranslateService);
    effect(() => {
      const label = this.label();
      this.tick.label = label ? texts.instant(label) : '';
      this.tick.value = this.checked();
      this.tick.disabled = this.disabledCheckbox();
    });
  }

  protected changed(): void {
    this.checked.set(this.tick.value);
    this.cardChecked.emit(this.tick.value);
  }
}
