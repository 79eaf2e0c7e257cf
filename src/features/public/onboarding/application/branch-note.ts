/*
 * Shows the reason its parent gives, with a link under it that opens the branch locator through
 * the pages service, whatever the reason is.
 */
import { Component, inject, input } from '@angular/core';
import { type TextKey } from '@framework/i18n/text-key';
import { TranslatePipe } from '@framework/i18n/translate.pipe';
import { ZuiPressDirective } from '@kit/foundation/core/press';
import { ZuiNoteComponent } from '@kit/foundation/note/note';
import { ZuiTextComponent } from '@kit/foundation/text/text';
import { InAppBrowserTarget } from '@native/apps/in-app-browser';
import { CENTRE_LOCATOR, WebPages } from '../web-pages';

/** Says what takes a visit to a branch, and helps to find one. */
@Component({
  selector: 'ravo-branch-note',
  imports: [TranslatePipe, ZuiNoteComponent, ZuiPressDirective, ZuiTextComponent],
  template: `
    <zui-note type="hasInfo" icon="infoCircle" [description]="reason() | translate" />
    <zui-text type="link" fontSize="s" zuiPress role="link" (click)="locate()">{{
      'public.onboarding.occupation_details.branch_locator' | translate
    }}</zui-text>
  `,
  styles: ':host { display: grid; gap: var(--zui-space-3); } zui-text { justify-self: center; }',
})
export class BranchNoteComponent {
  /**
   * A key, not finished text, since the template puts it through the translate pipe; a parent that
   * leaves it out doesn't compile.
   */
  readonly reason = input.required<TextKey>();
  readonly #pages = inject(WebPages);

  protected locate(): void {
    // Page and target are fixed here, so each note opens the locator in the same way.
    this.#pages.open(CENTRE_LOCATOR, InAppBrowserTarget.BLANK);
  }
}
