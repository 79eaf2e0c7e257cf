import { Component, input } from '@angular/core';

/** A row of a sheet, with a mark that says whether it is chosen. */
@Component({
  selector: 'ravo-choice-row',
  template: `
    <span class="content"><ng-content /></span>
    <span class="mark" [class.isSelected]="isSelected()"></span>
  `,
  styles: `
    :host {
      display: flex;
      align-items: center;
      gap: var(--zui-space-3);
      min-block-size: var(--zui-size-row);
      padding-block: var(--zui-space-2);
    }

    .content {
      flex: 1;
      min-inline-size: 0;
      overflow-wrap: break-word;
    }

    .mark {
      flex: none;
      inline-size: 20px;
      block-size: 20px;
      border: 2px solid var(--zui-neutral-color-tertiary);
      border-radius: 50%;

      &.isSelected {
        border: 6px solid var(--zui-brand-color-primary);
      }
    }
  `,
})
export class ChoiceRowComponent {
  readonly isSelected = input<boolean>();
}
