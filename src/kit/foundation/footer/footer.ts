/*
 * Collects up to three templates from the footer's content by their reference names and renders
 * each in an item of its own. The order is left, center, right, wherever the templates stand in
 * the markup.
 */
import { NgTemplateOutlet } from '@angular/common';
import { Component, computed, contentChild, type TemplateRef, ViewEncapsulation } from '@angular/core';

/** The bar at the foot of the page; its items are templates named left-, center- and rightFooterTemplate. */
@Component({
  selector: 'zui-footer',
  imports: [NgTemplateOutlet],
  template: `
    <footer class="zui-footer">
      <div class="zui-footer__claim">
        <div class="zui-footer__content">
          @for (item of items(); track item) {
            <div class="zui-footer__item"><ng-container [ngTemplateOutlet]="item" /></div>
          }
        </div>
      </div>
    </footer>
  `,
  styleUrl: './footer.css',
  encapsulation: ViewEncapsulation.None,
})
export class ZuiFooterComponent {
  private readonly left = contentChild<TemplateRef<unknown>>('leftFooterTemplate');
  private readonly center = contentChild<TemplateRef<unknown>>('centerFooterTemplate');
  private readonly right = contentChild<TemplateRef<unknown>>('rightFooterTemplate');

  /**
   * A query without a match gives undefined and is dropped, so no empty item is rendered: with
   * left and right alone, the right one becomes the second item.
   */
  protected readonly items = computed(() => [this.left(), this.center(), this.right()].filter((item) => !!item));
}
