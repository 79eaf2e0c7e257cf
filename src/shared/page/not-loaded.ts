import { Component, computed, input } from '@angular/core';
import { type Asked } from '@framework/core/state/holder';
import { TranslatePipe } from '@framework/i18n/translate.pipe';
import { ZuiButtonComponent } from '@kit/foundation/button/button';
import { ZuiTextComponent } from '@kit/foundation/text/text';

/** Stands where something belongs that couldn't be loaded, and asks for it again. Otherwise there is nothing to see. */
@Component({
  selector: 'ravo-not-loaded',
  imports: [TranslatePipe, ZuiButtonComponent, ZuiTextComponent],
  template: `
    @if (failed().length) {
      <zui-text type="line" color="secondary">{{ 'common.not_loaded' | translate }}</zui-text>
      <zui-button type="compact" typeStyle="tertiary" [text]="'common.try_again' | translate" (execute)="askAgain()" />
    }
  `,
  styles: `
    :host {
      display: flex;
      flex-wrap: wrap;
      align-items: center;
      justify-content: space-between;
      gap: var(--zui-space-2) var(--zui-space-4);
    }

    :host(:empty) {
      display: none;
    }
  `,
  host: { role: 'status' },
})
export class NotLoadedComponent {
  /** What belongs here. */
  readonly of = input.required<Asked | readonly Asked[]>();
  readonly failed = computed(() => [this.of()].flat().filter(({ failure }) => failure() !== undefined));

  askAgain(): void {
    for (const asked of this.failed()) asked.ask();
  }
}
