import { inject, Injectable, TemplateRef } from '@angular/core';
import { ZuiOverlayService } from '../overlay/overlay';
import { ZuiHubComponent } from './hub';
import { type ZuiHubConfig } from './hub-config';
import { ZuiHubRef } from './hub-ref';

/** Opens sheets that slide in from the bottom, or from the top. */
@Injectable({ providedIn: 'root' })
export class ZuiHubService {
  readonly #overlays = inject(ZuiOverlayService);
  /** How many hubs of the type "iOS" are open. Each new hub takes it as its id. */
  #hubId = 0;

  open(template: TemplateRef<unknown>, config: ZuiHubConfig = {}): ZuiHubRef {
    if (!(template instanceof TemplateRef)) throw new Error('Invalid parameters');

    const hasBackdrop = !config.disableBackdrop && !config.interactiveBackdrop;
    const overlay = this.#overlays.create({
      width: '100%',
      height: '100%',
      hasBackdrop,
      backdropClass: ['zui-hub__overlay-back-drop', ...(config.customOverlayClass?.split(' ') ?? [])],
      panelClass: config.interactiveBackdrop ? 'zui-hub__overlay-panel-interactive' : undefined,
      isDialog: !config.interactiveBackdrop,
      label: config.label,
      closeOnNavigation: config.closeOnNavigation !== false,
    });
    const ref = new ZuiHubRef(this.#hubId, overlay);
    // The back key closes what a tap beside it or a drag would close.
    const canBeDraggedAway = !config.pinned && !config.anchorPoints?.length;
    if (!config.disableClose && (hasBackdrop || canBeDraggedAway)) overlay.dismiss = () => ref.closeHubWithAnimation();
    overlay.attach(ZuiHubComponent, [{ provide: ZuiHubRef, useValue: ref }]).setInput('data', { config, template });

    if (config.type === 'iOS') {
      this.#hubId++;
      ref.closeHub$.subscribe(() => this.#hubId--);
    }
    return ref;
  }
}
