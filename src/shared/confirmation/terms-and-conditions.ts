import { Component, computed, input, output } from '@angular/core';
import { translate } from '@framework/i18n/translate-service';
import { ZuiPressDirective } from '@kit/foundation/core/press';
import { ZuiTextComponent } from '@kit/foundation/text/text';

/** The texts of the line, in the customer's language. */
export interface TermsLinkConfig {
  readonly nonClickableText?: string | null;
  readonly clickableText?: string | null;
  readonly nonClickableAfterText?: string | null;
}

/** What the customer agrees to by going on, with a link that the screen opens. */
@Component({
  selector: 'ravo-terms-and-conditions',
  imports: [ZuiPressDirective, ZuiTextComponent],
  template: `
    {{ texts().nonClickableText }}
    <zui-text type="link" zuiPress role="link" (click)="linkClicked.emit()">{{ texts().clickableText }}</zui-text>
    {{ texts().nonClickableAfterText }}
  `,
  styles: `
    :host {
      display: block;
      color: var(--zui-text-color-quinary);
      font-size: var(--zui-font-size-x-small);
      line-height: var(--zui-line-height-x-small);
      text-align: center;
      /* The link's area ends here, so that it covers no control nearby. */
      clip-path: inset(-4px);
    }

    zui-text {
      /* Its area lies below the words around it, which may tick a box. */
      isolation: auto;
      margin-inline: var(--zui-space-1);
    }
  `,
})
export class TermsAndConditionsComponent {
  readonly config = input<TermsLinkConfig | null>();
  readonly linkClicked = output();

  readonly #before = translate('components.otp.non_clickable_text');
  readonly #link = translate('components.otp.clickable_text');
  protected readonly texts = computed<TermsLinkConfig>(
    () => this.config() ?? { nonClickableText: this.#before(), clickableText: this.#link() },
  );
}
