/*
 * Shows an open modal and finishes its closing. `closeModalWithAnimation` on the ref sets
 * `isClosing`, which switches the host's class and its animation time from `fadeIn` to `fadeOut`.
 * The render effect then waits for the motion to end and calls `close`, which removes the overlay.
 */
import { NgTemplateOutlet } from '@angular/common';
import { afterRenderEffect, Component, computed, type ElementRef, inject, input, viewChild, ViewEncapsulation } from '@angular/core';
import { motionEnd } from '../core/motion';
import { kitText } from '../core/texts';
import { ZuiIconComponent } from '../icon/icon';
import { ZuiModalCloseIconPosition, type ZuiModalSettings, ZuiModalSize } from './modal-config';
import { ZuiModalRef } from './modal-ref';

/** The dialog itself. `ZuiModalService` opens it. */
@Component({
  selector: 'zui-modal',
  imports: [NgTemplateOutlet, ZuiIconComponent],
  templateUrl: './modal.html',
  styleUrl: './modal.css',
  encapsulation: ViewEncapsulation.None,
  host: {
    class: 'zui-modal',
    '[class]': 'config().customModalClass',
    '[class.zui-modal--alt]': 'config().iconClosePosition === position.Left',
    '[class.zui-modal--full-size]': 'config().size === fullSize',
    '[class.zui-modal--scroll-content]': 'config().hasScrollModalContent',
    '[class.zui-modal--closing]': 'ref.isClosing()',
    '[style.--zui-modal-time.ms]': 'ref.isClosing() ? config().animations.fadeOut : config().animations.fadeIn',
  },
})
export class ZuiModalComponent {
  /**
   * Required, so the service has to set it right after attaching, before the first change
   * detection reads it.
   */
  readonly config = input.required<ZuiModalSettings>();

  protected readonly ref = inject(ZuiModalRef);
  protected readonly labelClose = kitText('zui-component.label-close');
  protected readonly position = ZuiModalCloseIconPosition;
  protected readonly fullSize = ZuiModalSize.sizeFullView;
  /**
   * Hiding the header hides the title too, whichever way it was given.
   */
  protected readonly hasTitle = computed(() => {
    const { showHeader, title, titleTemplateRef } = this.config();
    return showHeader && !!(title || titleTemplateRef);
  });

  private readonly container = viewChild.required<ElementRef<HTMLElement>>('container');

  constructor() {
    // Runs after rendering, when the closing class is already on the host; asked earlier,
    // `motionEnd` could miss the animation that this class starts.
    afterRenderEffect(() => {
      if (this.ref.isClosing()) void motionEnd(this.container().nativeElement).then(() => this.ref.close());
    });
  }
}
