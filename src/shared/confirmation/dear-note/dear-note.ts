import { Component, computed, inject, input } from '@angular/core';
import { CodeLanguageService } from '@framework/i18n/language';
import { TranslateService } from '@framework/i18n/translate-service';
import { ZuiNoteComponent } from '@kit/foundation/note/note';
import { CommonUtilUI, type Greeting } from '../common-util-ui';
import { markupOf, type NoteLine } from './note-lines';

const ICONS = {
  hasSuccess: 'check',
  hasWarning: 'exclamationTriangle',
  hasError: 'times',
  hasInfo: 'infoCircle',
};

export interface Note {
  /** A success, unless it says otherwise. */
  readonly kind?: keyof typeof ICONS;
  /** In place of the kind's own. */
  readonly icon?: string;
  readonly greeting?: Greeting;
  readonly lines: readonly NoteLine[];
}

/**
 * A note that greets the customer:
 *
 *     <ravo-dear-note [note]="{ kind: 'hasWarning', lines: ['…'] }" />
 */
@Component({
  selector: 'ravo-dear-note',
  imports: [ZuiNoteComponent],
  template: '<zui-note isHtml [type]="kind()" [icon]="icon()" [title]="greeting()" [description]="message()" />',
  styles: ':host { display: block; }',
  // What follows keeps its distance as from any note.
  host: { class: 'zui-component' },
})
export class DearNoteComponent {
  readonly note = input.required<Note>();

  readonly #texts = inject(TranslateService);
  readonly #language = inject(CodeLanguageService).current;
  readonly #greetings = inject(CommonUtilUI);

  protected readonly kind = computed(() => this.note().kind ?? 'hasSuccess');
  protected readonly icon = computed(() => this.note().icon ?? ICONS[this.kind()]);
  protected readonly greeting = computed(() => this.#greetings.greet(this.note().greeting));
  protected readonly message = computed(() => markupOf(this.note().lines, this.#texts, this.#language()));
}
