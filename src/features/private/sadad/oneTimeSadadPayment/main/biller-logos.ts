/*
 * Shows a carousel of billers' logos and emits the biller whose logo is tapped. The list of logos
 * is fetched first, then the pictures, a few at a time, and each finished picture adds one slide.
 * Slides and billers load separately, so a slide holds only an id, and its biller is looked up
 * when needed.
 */
import { Component, inject, input, output, signal } from '@angular/core';
import { toSignal } from '@angular/core/rxjs-interop';
import { SadadFacade } from '@domains/bills/facades/sadad-facade';
import { type BillerBasic, type BillerLogo } from '@domains/bills/models/bill-payments';
import { isSameBiller } from '@domains/bills/models/same-biller';
import { logged } from '@framework/core/state/failures';
import { ZuiCarouselComponent } from '@kit/foundation/carousel/carousel';
import { ZuiCarouselItemDirective } from '@kit/foundation/carousel/carousel-item';
import { dataUrlOf } from '@shell/services/file-reader-service';
import { catchError, filter, map, mergeAll, mergeMap, type Observable, scan, switchMap } from 'rxjs';

/** More would keep the search for the bill waiting: a browser sends few requests at a time. */
const AT_ONCE = 3;

/**
 * A logo that is ready to draw, with its picture as a data URL.
 */
interface Slide {
  readonly billerId: string | undefined;
  readonly picture: string;
}

/** The billers' logos, each as soon as it has arrived. They are a shortcut: one that is missing isn't worth a notice. */
@Component({
  selector: 'ravo-biller-logos',
  imports: [ZuiCarouselComponent, ZuiCarouselItemDirective],
  template: `
    <!-- With each new slide the carousel goes to "startAt", so that follows the customer. -->
    <zui-carousel [itemsToShow]="3" [debounceTiming]="0" [startAt]="place()" (selectedSlideEvent)="place.set($event)">
      @for (slide of slides(); track slide) {
        <button *zuiCarouselItem type="button" (click)="choose(slide)">
          <img draggable="false" [src]="slide.picture" [alt]="billerOf(slide)?.description ?? slide.billerId" />
        </button>
      }
    </zui-carousel>
  `,
  styleUrl: './biller-logos.css',
})
export class BillerLogosComponent {
  readonly billers = input.required<readonly BillerBasic[] | null | undefined>();
  readonly chosen = output<BillerBasic>();

  readonly #sadad = inject(SadadFacade);

  protected readonly place = signal(0);
  /**
   * The inner catchError belongs to a single logo: without it, one failed picture would end the
   * stream for those still to come. Slides stand in order of arrival, and scan builds a new array
   * each time, since a signal ignores the same array changed in place. Logos A and B give [A],
   * then [A, B].
   */
  protected readonly slides = toSignal(
    this.#sadad.getBillerLogos().pipe(
      catchError(logged),
      mergeAll(),
      mergeMap((logo) => this.#slideOf(logo).pipe(catchError(logged)), AT_ONCE),
      scan((slides: Slide[], slide) => [...slides, slide], []),
    ),
  );

  /**
   * Finds nothing while the billers are still loading or if none matches; the template then uses
   * the id as the alternative text.
   */
  protected billerOf({ billerId }: Slide): BillerBasic | undefined {
    return this.billers()?.find(({ id }) => isSameBiller(id, billerId));
  }

  protected choose(slide: Slide): void {
    const biller = this.billerOf(slide);
    // A logo without a known biller can be tapped, but emits nothing.
    if (biller) this.chosen.emit(biller);
  }

  /**
   * An answer without bytes yields no slide, so the carousel has no empty place for it.
   */
  #slideOf({ billerId, serviceGroupId }: BillerLogo): Observable<Slide> {
    return this.#sadad.getLogo({ params: { billerId: String(billerId), serviceGroupId: String(serviceGroupId) } }).pipe(
      filter((bytes) => !!bytes?.size),
      switchMap(dataUrlOf),
      map((picture) => ({ billerId, picture })),
    );
  }
}
