import { Component, inject } from '@angular/core';
import { FlowOutlet } from '@framework/flows/flow-outlet';
import { ZuiHeaderType } from '@kit/foundation/mobile-header/header-type';
import { ZuiHeaderService } from '@kit/foundation/mobile-header/header.service';
import { ZuiShellContainerComponent } from '@kit/foundation/shell-container/shell-container';

/** The bare frame of the sign-in pages. */
@Component({
  selector: 'ravo-public',
  imports: [FlowOutlet, ZuiShellContainerComponent],
  template: '<zui-shell-container class="zui-shell-container--public"><flow-outlet /></zui-shell-container>',
  styleUrl: '../shell.css',
})
export class PublicShellComponent {
  constructor() {
    inject(ZuiHeaderService).setType(ZuiHeaderType.Transparent);
  }
}
