/*
 * Shows the carousel in four configurations over the same four slides. Only the first one reports
 * back: its slide event writes a signal, and the heading above it reads that signal.
 */
import { Component, signal } from '@angular/core';
import { ZuiCarouselComponent } from '@kit/foundation/carousel/carousel';
import { ZuiCarouselItemDirective } from '@kit/foundation/carousel/carousel-item';
import { SayPipe } from '../say';

@Component({
  imports: [SayPipe, ZuiCarouselComponent, ZuiCarouselItemDirective],
  template: `
    <h2 class="p-title">Dots, slide {{ selected() + 1 }}</h2>
    <zui-carousel (selectedSlideEvent)="selected.set($event)">
      @for (account of accounts; track account) {
        <div *zuiCarouselItem class="slide">{{ 'Account|حساب' | say }} {{ account }}</div>
      }
    </zui-carousel>
    <h2 class="p-title">Neighbours peek in</h2>
    <zui-carousel [preview]="true">
      @for (account of accounts; track account) {
        <div *zuiCarouselItem class="slide">{{ 'Account|حساب' | say }} {{ account }}</div>
      }
    </zui-carousel>
    <h2 class="p-title">Arrows, two at a time</h2>
    <zui-carousel controlsType="sideControls" gutterSlide="8px" forceCustomSlideAlign="-8px" [itemsToShow]="2">
      @for (account of accounts; track account) {
        <div *zuiCarouselItem class="slide">{{ account }}</div>
      }
    </zui-carousel>
    <h2 class="p-title">By itself, arrows and dots</h2>
    <zui-carousel controlsType="sideControlsAndPagination" [autoPlay]="true" [autoPlayTimer]="3000">
      @for (account of accounts; track account) {
        <div *zuiCarouselItem class="slide">{{ account }}</div>
      }
    </zui-carousel>
  `,
  styles: `
    .slide {
      display: grid;
      place-items: center;
      block-size: 90px;
      border-radius: var(--zui-radius-secondary);
      background: var(--zui-basic-color-primary);
      box-shadow: var(--zui-shadow-card);
    }
  `,
})
export class CarouselSamples {
  /**
   * Zero-based position in the first carousel. The heading adds one, so an event value of 2 reads
   * "slide 3", and before any event it reads "slide 1".
   */
  protected readonly selected = signal(0);
  /**
   * Each number is both the text of a slide and its track key in the loops, so the values must
   * stay distinct. All four carousels read this one array.
   */
  protected readonly accounts = [1, 2, 3, 4];
}
