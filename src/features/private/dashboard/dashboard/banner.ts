/*
 * Loads the banners when it is created and shows the current one, whose tap starts the flow that
 * belongs to its key. While there is no banner, nothing is drawn.
 */
import { Component, effect, inject, signal } from '@angular/core';
import { toSignal } from '@angular/core/rxjs-interop';
import { BannersFacade } from '@domains/common/facades/banners-facade';
import { FlowManager } from '@framework/flows/flow-manager';
import { Forward } from '@framework/flows/flow-transition';
import { ZuiPressDirective } from '@kit/foundation/core/press';
import { startFlowByName } from '@shell/navigation/start-flow-by-name';
import { flowOfBanner } from './banner-flow';

const USUAL_PICTURE = 'assets/images/bank-image.jpg';

/** What the bank wants the customer to see today. */
@Component({
  selector: 'ravo-banner',
  imports: [ZuiPressDirective],
  template: `
    @if (banner(); as banner) {
      <div class="banner" zuiPress (click)="onBannerClick()"><img [src]="picture()" [alt]="banner.name ?? ''" /></div>
    }
  `,
  styleUrl: './banner.css',
})
export class BannerComponent {
  readonly #banners = inject(BannersFacade);
  readonly #flowManager = inject(FlowManager);
  protected readonly banner = toSignal(this.#banners.bannersResponse.value$);
  protected readonly picture = signal(USUAL_PICTURE);

  constructor() {
    this.#banners.loadBanners();
    effect((onCleanup) => {
      const image = this.banner()?.image;
      // A missing or empty image leaves the usual picture in place. Otherwise the bytes get an
      // object URL, which the img element can load.
      const url = image?.size ? URL.createObjectURL(image) : USUAL_PICTURE;
      this.picture.set(url);
      // An object URL keeps its bytes in memory until it is revoked, so the old one goes when
      // another banner comes or the component is destroyed.
      if (image?.size) onCleanup(() => URL.revokeObjectURL(url));
    });
  }

  protected onBannerClick(): void {
    const flow = flowOfBanner(this.banner()?.keyFlow);
    // The key of a person-to-person transfer has no flow, so that tap does nothing.
    if (flow) void startFlowByName(this.#flowManager, flow, {}, { extras: { transition: Forward } });
  }
}
