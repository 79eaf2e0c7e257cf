import { Component, inject, ViewEncapsulation } from '@angular/core';
import { FlowFacade } from '@framework/flows/flow-facade';
import { FlowOutlet } from '@framework/flows/flow-outlet';
import { ZuiPressDirective } from '@kit/foundation/core/press';
import { ZuiIconComponent } from '@kit/foundation/icon/icon';
import { ZuiTextComponent } from '@kit/foundation/text/text';
import { type PlaygroundFlowNames } from '@shell/navigation/public-flow-names';
import { PublicFlowService } from '@shell/navigation/public-flow-service';

type Step = (typeof PlaygroundFlowNames.playground.steps)[number];

/** The entries over the page, and the way back to the login. */
@Component({
  selector: 'ravo-app-playground',
  imports: [FlowOutlet, ZuiIconComponent, ZuiPressDirective, ZuiTextComponent],
  template: `
    <nav class="c-layout">
      @for (page of pages; track page.step) {
        <zui-text class="c-playground-button" zuiPress (click)="show(page.step)">{{ page.name }}</zui-text>
      }
    </nav>
    <flow-outlet />
    <zui-icon class="back-button-nav" icon="chevronLeft" zuiPress aria-label="Back to the login" (click)="login.backToLogin()" />
  `,
  styleUrl: './playground.css',
  encapsulation: ViewEncapsulation.None,
})
export class PlaygroundShellComponent {
  readonly #activeFlow = inject(FlowFacade);
  protected readonly login = inject(PublicFlowService);
  protected readonly pages: readonly { readonly step: Step; readonly name: string }[] = [
    { step: 'componentsHtml', name: 'Components HTML' },
    { step: 'componentsApp', name: 'Components Angular' },
    { step: 'layouts', name: 'Layouts' },
    { step: 'componentsPlayground', name: 'Components playground' },
    { step: 'native', name: 'Native' },
  ];

  protected show(name: Step): void {
    this.#activeFlow.sendEvent({ name });
  }
}
