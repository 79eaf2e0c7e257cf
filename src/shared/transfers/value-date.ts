import { Component, input } from '@angular/core';
import { ZuiRadioToggleFieldComponent } from '@kit/forms/choice/radio-toggle-field';
import { DearNoteComponent, type Note } from '@shared/confirmation/dear-note/dear-note';
import { LookingUpComponent } from '@shared/display/looking-up';
import { type valueDateField } from './transfer-fields';

/** The days on which the money can go, each with its fee, or the word that none is left. */
@Component({
  selector: 'ravo-value-date',
  imports: [DearNoteComponent, LookingUpComponent, ZuiRadioToggleFieldComponent],
  template: `
    @if (isTooLate()) {
      <ravo-dear-note role="status" [note]="tooLate" />
    } @else {
      <zui-radio-toggle-field type="compact" [model]="model()" />
    }
    @if (pending()) {
      <ravo-looking-up />
    }
  `,
  styles: `
    :host {
      position: relative;
      display: block;
      margin-block-start: var(--zui-space-4);
    }

    ravo-looking-up {
      position: absolute;
      inset-block-start: 0;
      inset-inline-end: 0;
    }
  `,
  host: { class: 'zui-component' },
})
export class ValueDateComponent {
  readonly model = input.required<ReturnType<typeof valueDateField>>();
  /** Whether none is left. */
  readonly isTooLate = input.required<boolean>();
  /** Whether the days are still asked for. */
  readonly pending = input(false);

  protected readonly tooLate: Note = { kind: 'hasWarning', lines: ['private.transfers.international.not_today'] };
}
