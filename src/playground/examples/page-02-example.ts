/*
 * Fills a private page shell with eight identical placeholder rows. They are tracked by index,
 * since only their number matters and the loop variable is unused.
 */
import { Component } from '@angular/core';
import { ZuiShellContainerComponent } from '@kit/foundation/shell-container/shell-container';

@Component({
  selector: 'ravo-app-page-02-example',
  imports: [ZuiShellContainerComponent],
  template: `
    <zui-shell-container class="zui-shell-container--private">
      <div class="margin-top-views">
        @for (_ of [1, 2, 3, 4, 5, 6, 7, 8]; track $index) {
          <div>ELEMENT</div>
        }
      </div>
    </zui-shell-container>
  `,
})
export class Page02ExampleComponent {}
