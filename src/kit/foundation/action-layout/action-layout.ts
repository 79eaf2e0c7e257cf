/*
 * Lays out up to four projected templates, each in a container whose class names its place. The
 * content queries feed `containers`, which the template loops over, so a template that appears or
 * disappears adds or removes its container.
 */
import { NgTemplateOutlet } from '@angular/common';
import { Component, computed, contentChild, input, type TemplateRef, ViewEncapsulation } from '@angular/core';
import { classesFor, type OneOf } from '../core/class-names';

/**
 * Each key is also the name of an input below; the inner keys are the values that the input
 * accepts beside 'default'.
 */
const CLASSES = {
  type: { formLayout: 'zui-action-layout--form-layout' },
  layoutStyle: { noPadding: 'zui-action-layout--no-padding' },
} as const;

/** A row of actions; they are templates named left-, center-, right- and fullActionTemplate. */
@Component({
  selector: 'zui-action-layout',
  imports: [NgTemplateOutlet],
  template: `
    @for (container of containers(); track container.place) {
      <div class="zui-action-layout__container zui-action-layout__container--{{ container.place }}">
        <ng-container [ngTemplateOutlet]="container.template" />
      </div>
    }
  `,
  styleUrl: './action-layout.css',
  encapsulation: ViewEncapsulation.None,
  host: { class: 'zui-component zui-action-layout', '[class]': 'classes()' },
})
export class ZuiActionLayoutComponent {
  readonly type = input<OneOf<typeof CLASSES.type>>('default');
  readonly layoutStyle = input<OneOf<typeof CLASSES.layoutStyle>>('default');

  private readonly left = contentChild<TemplateRef<unknown>>('leftActionTemplate');
  private readonly center = contentChild<TemplateRef<unknown>>('centerActionTemplate');
  private readonly right = contentChild<TemplateRef<unknown>>('rightActionTemplate');
  private readonly full = contentChild<TemplateRef<unknown>>('fullActionTemplate');

  protected readonly classes = computed(() => classesFor(CLASSES, this));
  /**
   * Places without a template yield an empty array, which `flatMap` drops, so no empty container
   * is drawn. The order of this object is the order on screen: with only right and left given,
   * left still comes first.
   */
  protected readonly containers = computed(() =>
    Object.entries({ left: this.left(), center: this.center(), right: this.right(), full: this.full() }).flatMap(([place, template]) =>
      template ? [{ place, template }] : [],
    ),
  );
}
