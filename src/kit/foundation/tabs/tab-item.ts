import { booleanAttribute, Component, input, model, ViewEncapsulation } from '@angular/core';

/** A tab inside a `zui-tab-control`, which shows its label and decides whether it is active. */
@Component({
  selector: 'zui-tab-item',
  template: `
    @if (isActive()) {
      <div class="zui-tab-item" role="tabpanel" [attr.aria-label]="label()"><ng-content /></div>
    }
  `,
  encapsulation: ViewEncapsulation.None,
})
export class ZuiTabItemComponent {
  readonly label = input<string>();
  readonly icon = input<string | null>();
  readonly isActive = model(false);
  readonly disabled = input(false, { transform: booleanAttribute });
  /** The id of the tab's header. */
  readonly headerId = input<string>();
}
