import { booleanAttribute, Component, input, output, ViewEncapsulation } from '@angular/core';

/** Enter, in whatever field, submits; the browser's own submission is held back. On a button it presses that one only. */
@Component({
  selector: 'zui-form',
  template: `
    <form class="zui-form__form" [attr.novalidate]="noValidate() ? '' : null" (keydown)="keydown($event)" (submit)="submitNatively($event)">
      <ng-content />
    </form>
  `,
  encapsulation: ViewEncapsulation.None,
  host: { class: 'zui-component zui-form' },
})
export class ZuiFormComponent {
  readonly noValidate = input(true, { transform: booleanAttribute });
  readonly preventSubmit = input(true, { transform: booleanAttribute });

  readonly submit = output();

  protected keydown(event: KeyboardEvent): void {
    const isOfButton = event.defaultPrevented || !!(event.target as Element).closest('button, a');
    if (event.key?.toLowerCase() === 'enter' && !isOfButton) this.submit.emit();
  }

  protected submitNatively(event: Event): void {
    if (this.preventSubmit()) event.preventDefault();
    // The DOM event has the output's name: the screen's handler would run twice.
    event.stopPropagation();
  }
}
