import { NgTemplateOutlet } from '@angular/common';
import { booleanAttribute, Component, contentChild, input, signal, TemplateRef } from '@angular/core';
import { ZuiPressDirective } from '@kit/foundation/core/press';
import { ZuiIconComponent } from '@kit/foundation/icon/icon';

/**
 * A title that unfolds an example. The example exists only as long as it is open:
 *
 *     <ravo-toggle-content-playground>
 *       <span slot="title">Buttons</span>
 *       <ng-template #toggleContent><ravo-app-buttons-example /></ng-template>
 *     </ravo-toggle-content-playground>
 */
@Component({
  selector: 'ravo-toggle-content-playground',
  imports: [NgTemplateOutlet, ZuiIconComponent, ZuiPressDirective],
  template: `
    @if (showFullScreen()) {
      <zui-icon
        class="back-button-nav back-button-nav--full-screen"
        icon="chevronLeft"
        zuiPress
        aria-label="Back to the page"
        (click)="toggleStateFullScreen()"
      />
    }
    <div class="c-playground-title">
      <div zuiPress [attr.aria-expanded]="showContent()" (click)="toggleStateContent()"><ng-content select="[slot=title]" /></div>
      @if (withFullScreen() && showContent()) {
        <button type="button" (click)="toggleStateFullScreen()">full</button>
      }
    </div>
    @if (showContent()) {
      <div class="c-playground-content c-playground-pages">
        <div [class.zui-playground--fullscreen]="showFullScreen()">
          <ng-container [ngTemplateOutlet]="toggleContent() ?? null" />
        </div>
      </div>
    }
  `,
})
export class ToggleContentPlaygroundComponent {
  readonly withFullScreen = input(false, { transform: booleanAttribute });
  protected readonly toggleContent = contentChild('toggleContent', { read: TemplateRef });
  protected readonly showContent = signal(false);
  protected readonly showFullScreen = signal(false);

  protected toggleStateContent(): void {
    this.showContent.update((isShown) => !isShown);
  }

  protected toggleStateFullScreen(): void {
    this.showFullScreen.update((isShown) => !isShown);
  }
}
