/*
 * Draws a card with an optional icon, title and call to action that reports clicks on its whole
 * surface, and a list element that holds such cards. Parts without content are left out of the
 * DOM.
 */
import { booleanAttribute, Component, input, output, ViewEncapsulation } from '@angular/core';
import { ZuiPressDirective } from '../core/press';
import { ZuiIconComponent } from '../icon/icon';

/**
 * `title` is an input here, but written as a plain attribute it would also stay on the host and
 * show the browser's tooltip; binding the attribute to null removes it.
 */
@Component({
  selector: 'zui-card-button',
  imports: [ZuiIconComponent],
  hostDirectives: [ZuiPressDirective],
  template: `
    @if (icon()) {
      <div class="zui-card-button__icon"><zui-icon [icon]="icon()" /></div>
    }
    @if (title()) {
      <div class="zui-card-button__title">{{ title() }}</div>
    }
    @if (callToActionText()) {
      <div class="zui-card-button__cta">{{ callToActionText() }}</div>
    }
  `,
  styleUrl: './card-button.css',
  encapsulation: ViewEncapsulation.None,
  host: {
    class: 'zui-card-button',
    '[class.zui-card-button--clickable]': 'clickable()',
    '[attr.title]': 'null',
    '(click)': 'action.emit()',
  },
})
export class ZuiCardButtonComponent {
  readonly icon = input<string | null>();
  readonly title = input<string | null>();
  readonly callToActionText = input<string | null>();
  /** Only a matter of looks: taps are reported either way. */
  readonly clickable = input(true, { transform: booleanAttribute });

  /**
   * Emitted for clicks that reach the host, so a click on the icon or a text inside counts too.
   */
  readonly action = output();
}

/** Lays its cards out two to a row. */
@Component({
  selector: 'zui-card-button-list',
  template: '<ng-content />',
  encapsulation: ViewEncapsulation.None,
  host: { class: 'zui-card-button-list' },
})
export class ZuiCardButtonListComponent {}
