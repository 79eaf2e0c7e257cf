/*
 * Shows a cog that opens the API test configuration in a modal. The click hands the component's
 * own template to open, which keeps the reference of the new modal. The configuration inside that
 * template emits close, and the kept reference then dismisses the modal.
 */
import { Component, inject, type TemplateRef } from '@angular/core';
import { ZuiPressDirective } from '@kit/foundation/core/press';
import { ZuiIconComponent } from '@kit/foundation/icon/icon';
import { type ZuiModalRef } from '@kit/foundation/modal/modal-ref';
import { ZuiModalService } from '@kit/foundation/modal/modal.service';
import { ApiTestConfigurationComponent } from '@shell/developer-panel/api-test-configuration';

/** Opens the panel for testers. */
@Component({
  selector: 'ravo-developer-cog',
  imports: [ApiTestConfigurationComponent, ZuiIconComponent, ZuiPressDirective],
  template: `
    <zui-icon icon="cog" zuiPress aria-label="API config" (click)="open(panel)" />
    <ng-template #panel><ravo-api-test-configuration (close)="close()" /></ng-template>
  `,
  styles: 'zui-icon { font-size: var(--zui-size-icon); color: var(--zui-link); }',
})
export class DeveloperCogComponent {
  readonly #modals = inject(ZuiModalService);
  /**
   * Undefined until the cog is first clicked, hence the optional call in close. Each opening
   * replaces it.
   */
  #modal?: ZuiModalRef;

  protected open(template: TemplateRef<unknown>): void {
    this.#modal = this.#modals.open({ title: 'API config', template, hasScrollModalContent: true });
  }

  protected close(): void {
    this.#modal?.closeModalWithAnimation();
  }
}
