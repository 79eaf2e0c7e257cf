/*
 * Draws a card with an optional header and keeps whether it is folded. The inputs feed computed
 * values that tell the template if there is a chevron and if the header takes taps; a toggle flips
 * the one folded state. That state is a two-way model, so a parent can set it as well as hear of
 * it, and the host's open and collapsed classes follow it.
 */
import { NgTemplateOutlet } from '@angular/common';
import { booleanAttribute, Component, computed, contentChild, input, model, type TemplateRef, ViewEncapsulation } from '@angular/core';
import { classesFor, type OneOf, prefixed } from '../core/class-names';
import { ZuiPressDirective } from '../core/press';
import { ZuiIconComponent } from '../icon/icon';

/**
 * The key bears the name of the input, as the table and the component are handed over together to
 * work out the classes. The input's type comes from this table too.
 */
const CLASSES = { panelType: prefixed('zui-panel--', ['primary', 'secondary', 'terciary']) } as const;

/**
 * A card with a header that may fold it away.
 * Templates: `headerTemplate`, `headerOutLeftTemplate`, `headerOutRightTemplate`, `noPaddingContent`.
 */
@Component({
  selector: 'zui-panel',
  imports: [NgTemplateOutlet, ZuiIconComponent, ZuiPressDirective],
  templateUrl: './panel.html',
  styleUrl: './panel.css',
  encapsulation: ViewEncapsulation.None,
  host: {
    class: 'zui-component zui-panel',
    '[class]': 'classes()',
    '[class.zui-panel--isOpen]': '!collapsed()',
    '[class.zui-panel--isCollapsed]': 'collapsed()',
    '[attr.title]': 'null',
  },
})
export class ZuiPanelComponent {
  /**
   * The host sets the title attribute to null, or the browser would show it as a tooltip over the
   * whole panel.
   */
  readonly title = input<string | null>();
  /** True: the chevron folds the panel. "full": a tap anywhere on the header does. */
  readonly collapsable = input<boolean | 'full' | '' | null | undefined>(false);
  /**
   * The transform lets a bare attribute count as true and the text "false" as false.
   */
  readonly content = input(true, { transform: booleanAttribute });
  readonly collapseIconAlign = input<'left' | 'right' | (string & {})>('right');
  readonly panelMode = input<'default' | 'clean' | (string & {})>('default');
  readonly panelTitleCenter = input(false, { transform: booleanAttribute });
  readonly required = input(false, { transform: booleanAttribute });
  readonly header = input(true, { transform: booleanAttribute });
  readonly panelType = input<OneOf<typeof CLASSES.panelType>>('primary');
  readonly collapsed = model(false);

  // Those of a panel inside this one are its own.
  protected readonly headerTemplate = contentChild<TemplateRef<unknown>>('headerTemplate', { descendants: false });
  protected readonly headerOutLeft = contentChild<TemplateRef<unknown>>('headerOutLeftTemplate', { descendants: false });
  protected readonly headerOutRight = contentChild<TemplateRef<unknown>>('headerOutRightTemplate', { descendants: false });
  protected readonly noPaddingContent = contentChild<TemplateRef<unknown>>('noPaddingContent', { descendants: false });

  protected readonly classes = computed(() => classesFor(CLASSES, this));
  /**
   * A bare `collapsable` attribute arrives as an empty string, which is falsy and so needs its own
   * check. Null, undefined and false give no chevron.
   */
  protected readonly hasChevron = computed(() => this.content() && (this.collapsable() === '' || !!this.collapsable()));
  protected readonly isHeaderClickable = computed(() => this.content() && this.collapsable() === 'full');

  protected toggle(): void {
    // Writing to the model also emits collapsedChange with the new value: true when the panel
    // folds.
    this.collapsed.update((collapsed) => !collapsed);
  }
}
