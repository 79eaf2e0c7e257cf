import { CdkScrollable } from '@angular/cdk/scrolling';
import { NgTemplateOutlet } from '@angular/common';
import { Component, contentChild, type TemplateRef, ViewEncapsulation } from '@angular/core';

/** Where content goes that stays in sight below the scrolling area: through a portal to `#zui-bottom-cta-area`. */
@Component({
  selector: 'zui-bottom-cta-area-container',
  template: '<div id="zui-bottom-cta-area"></div>',
  host: { class: 'zui-component zui-bottom-cta-area-container' },
})
export class ZuiBottomCtaAreaContainerComponent {}

/** The frame of a page: only what stands between header and footer scrolls. */
@Component({
  selector: 'zui-shell-container',
  imports: [CdkScrollable, NgTemplateOutlet, ZuiBottomCtaAreaContainerComponent],
  template: `
    <ng-container [ngTemplateOutlet]="header() ?? null" />
    <!-- A Tab stop, or a long text without fields couldn't be scrolled by keyboard. -->
    <main class="zui-shell__content" tabindex="0" cdkScrollable><ng-content /></main>
    <div class="zui-shell__bottom-cta-area"><zui-bottom-cta-area-container /></div>
    <ng-container [ngTemplateOutlet]="footer() ?? null" />
  `,
  styleUrl: './shell-container.css',
  encapsulation: ViewEncapsulation.None,
  host: { class: 'zui-component zui-shell-container' },
})
export class ZuiShellContainerComponent {
  protected readonly header = contentChild<TemplateRef<unknown>>('zuiShellHeaderTemplate');
  protected readonly footer = contentChild<TemplateRef<unknown>>('zuiShellFooterTemplate');
}
