/*
 * Lays a mobile header over the outlet of the onboarding pages. The header's title and type come
 * from the shared header service and become signals for the template, so a change made there by
 * other code shows here.
 */
import { Component, inject } from '@angular/core';
import { toSignal } from '@angular/core/rxjs-interop';
import { FlowOutlet } from '@framework/flows/flow-outlet';
import { ZuiHeaderType } from '@kit/foundation/mobile-header/header-type';
import { ZuiHeaderService } from '@kit/foundation/mobile-header/header.service';
import { ZuiMobileHeaderComponent } from '@kit/foundation/mobile-header/mobile-header';
import { ZuiShellContainerComponent } from '@kit/foundation/shell-container/shell-container';

/** The frame of the pages on which a newcomer opens an account. */
@Component({
  imports: [FlowOutlet, ZuiMobileHeaderComponent, ZuiShellContainerComponent],
  template: `
    <zui-shell-container class="zui-shell-container--private">
      <ng-template #zuiShellHeaderTemplate>
        <zui-mobile-header id="onboardingHeader" [title]="title()" [type]="type()" />
      </ng-template>
      <flow-outlet namedBy="zui-header-title zui-step-title zui-step-number" />
    </zui-shell-container>
  `,
  styleUrl: '../shell.css',
})
export class OnboardingShellComponent {
  readonly #header = inject(ZuiHeaderService);
  /**
   * Undefined until the service has given a first value.
   */
  protected readonly title = toSignal(this.#header.title$);
  protected readonly type = toSignal(this.#header.type$);

  constructor() {
    // Sets just the starting type; the title is left to others, and a later setType takes this
    // one's place.
    this.#header.setType(ZuiHeaderType.Transparent);
  }
}
