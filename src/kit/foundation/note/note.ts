import { NgTemplateOutlet } from '@angular/common';
import {
  booleanAttribute,
  Component,
  computed,
  contentChild,
  input,
  model,
  output,
  type TemplateRef,
  ViewEncapsulation,
} from '@angular/core';
import { classesFor, type OneOf, prefixed } from '../core/class-names';
import { ZuiPressDirective } from '../core/press';
import { kitText } from '../core/texts';
import { ZuiIconComponent } from '../icon/icon';

const CLASSES = {
  type: prefixed('', ['hasSuccess', 'hasError', 'hasDisclaimer', 'hasInfo', 'hasWarning']),
  noteStyle: prefixed('zui-note--', ['default', 'primary', 'secondary']),
} as const;

/**
 * A message in the page. It stays until the screen removes it.
 * Templates: `customDataTemplate` in place of title and description, `additionalData` for a part that unfolds.
 */
@Component({
  selector: 'zui-note',
  imports: [NgTemplateOutlet, ZuiIconComponent, ZuiPressDirective],
  templateUrl: './note.html',
  styleUrl: './note.css',
  encapsulation: ViewEncapsulation.None,
  host: {
    class: 'zui-component zui-note',
    '[class]': 'classes()',
    '[attr.title]': 'null',
    // Errors that appear are read out at once.
    '[attr.role]': "type() === 'hasError' ? 'alert' : null",
  },
})
export class ZuiNoteComponent {
  readonly type = input<OneOf<typeof CLASSES.type>>();
  readonly noteStyle = input<OneOf<typeof CLASSES.noteStyle>>('default');
  readonly title = input<string | null>();
  readonly description = input<string | null>();
  /** The description may hold markup; what isn't safe in it is left out. */
  readonly isHtml = input(false, { transform: booleanAttribute });
  readonly icon = input<string | null>();
  readonly backgroundIcon = input<string | null>();
  readonly hasClose = input(false, { transform: booleanAttribute });
  readonly isCustomNote = input(false, { transform: booleanAttribute });
  readonly collapsed = model(true);

  readonly close = output();

  protected readonly customData = contentChild<TemplateRef<unknown>>('customDataTemplate');
  protected readonly additionalData = contentChild<TemplateRef<unknown>>('additionalData');
  protected readonly classes = computed(() => classesFor(CLASSES, this));
  protected readonly labelClose = kitText('zui-component.label-close');
}
