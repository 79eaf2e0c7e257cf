/*
 * Opens modals: it merges the settings, creates a full-size overlay, ties a `ZuiModalRef` to it
 * and attaches the dialog. The ref adds itself to `modalOpened$` and leaves it when the overlay
 * closes, so nothing here has to remove it.
 */
import { inject, Injectable } from '@angular/core';
import { BehaviorSubject } from 'rxjs';
import { ZuiOverlayService } from '../overlay/overlay';
import { ZuiModalComponent } from './modal';
import { modalDefaults, ZUI_MODAL_CONFIG, ZuiModalCloseIconPosition, type ZuiModalConfig, type ZuiModalSettings } from './modal-config';
import { ZuiModalRef } from './modal-ref';

@Injectable({ providedIn: 'root' })
export class ZuiModalService {
  /** The open modals, in the order of their opening. */
  readonly modalOpened$ = new BehaviorSubject<readonly ZuiModalRef[]>([]);

  readonly #overlays = inject(ZuiOverlayService);
  readonly #config: ZuiModalSettings = { ...modalDefaults, ...inject(ZUI_MODAL_CONFIG, { optional: true }) };

  open(config: ZuiModalConfig): ZuiModalRef {
    // Later spreads win: with "500" from `forRoot` and "300" in this call, the size is "300".
    const settings: ZuiModalSettings = { ...this.#config, ...config };
    const overlay = this.#overlays.create({
      width: '100%',
      height: '100%',
      panelClass: ['zui-modal-panel', settings.customOverlayClass],
      isDialog: true,
    });
    // Has to exist before `attach`, because the dialog injects it.
    const ref = new ZuiModalRef(overlay, this.modalOpened$);
    const hasCloseIcon = settings.showHeader && settings.iconClosePosition !== ZuiModalCloseIconPosition.Hidden;
    // Dismissing goes through the ref, so that the closing animation plays before the overlay is
    // removed.
    if (hasCloseIcon || settings.closeOnBackdropClicked) overlay.dismiss = () => ref.closeModalWithAnimation();
    overlay.attach(ZuiModalComponent, [{ provide: ZuiModalRef, useValue: ref }]).setInput('config', settings);
    return ref;
  }
}
