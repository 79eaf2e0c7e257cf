import { NgTemplateOutlet } from '@angular/common';
import { booleanAttribute, Component, contentChild, input, model, output, TemplateRef, ViewEncapsulation } from '@angular/core';
import { TranslatePipe } from '@framework/i18n/translate.pipe';
import { ZuiPressDirective } from '@kit/foundation/core/press';
import { ZuiIconComponent } from '@kit/foundation/icon/icon';
import { ZuiSeparatorComponent } from '@kit/foundation/separator/separator';
import { ZuiTextComponent } from '@kit/foundation/text/text';
import { BoxComponent } from '../box/box';

export const GenericWrapperTitleSize = { S: 's', M: 'm', L: 'l', XL: 'xl', XXL: 'xxl' } as const;
export type GenericWrapperTitleSize = (typeof GenericWrapperTitleSize)[keyof typeof GenericWrapperTitleSize];

/** A section with a title, which may fold and may keep more details behind a link. */
@Component({
  selector: 'ravo-generic-wrapper',
  imports: [BoxComponent, NgTemplateOutlet, TranslatePipe, ZuiIconComponent, ZuiPressDirective, ZuiSeparatorComponent, ZuiTextComponent],
  templateUrl: './generic-wrapper.html',
  styleUrl: './generic-wrapper.css',
  encapsulation: ViewEncapsulation.None,
})
export class GenericWrapperComponent {
  readonly header = input(true);
  readonly title = input<string | null>();
  readonly titleMargin = input<'default' | 'horizontal'>('default');
  readonly titleSize = input<GenericWrapperTitleSize>(GenericWrapperTitleSize.M);
  /** A link at the end of the title. */
  readonly action = input<string | null>();
  readonly type = input<ReturnType<BoxComponent['type']>>('card');
  readonly padding = input<ReturnType<BoxComponent['padding']>>('default');
  readonly margin = input<ReturnType<BoxComponent['margin']>>('default');
  readonly icon = input<string | null>();
  readonly collapsible = input(false, { transform: booleanAttribute });
  readonly isCollapsed = model(false);
  readonly showsDetails = model(false);

  readonly actionEvent = output();

  protected readonly detailsTemplate = contentChild('detailsTemplate', { read: TemplateRef });

  /** Tells a link from the same one of other sections. */
  protected named(action: string | null | undefined): string | null {
    return this.title() ? `${action}: ${this.title()}` : null;
  }
}
