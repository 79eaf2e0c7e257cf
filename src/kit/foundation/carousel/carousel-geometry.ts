export interface CarouselGeometry {
  readonly slides: number;
  readonly itemsToShow: number;
  /** Per cent of the carousel's width. */
  readonly slideSize: number;
}

/** Per cent of the row's width. */
const gapOf = ({ slides, slideSize }: CarouselGeometry) => (100 - slideSize) / slides;
export const slideWidth = (geometry: CarouselGeometry) => 100 / geometry.slides - 1.5 * gapOf(geometry);
export const slideSpacing = (geometry: CarouselGeometry) => Math.max(gapOf(geometry) / 2, 0);
export const rowOffset = (geometry: CarouselGeometry, slide: number) => slideWidth(geometry) * slide - 0.5 * gapOf(geometry);

export const lastSlide = ({ slides, itemsToShow }: CarouselGeometry) => Math.max(slides - itemsToShow, 0);

/** Pixels per millisecond. */
const flick = 1;

/**
 * By how many slides a gesture moves on: 1, 0 or -1. The distance is a percentage of the window's width, both it and
 * the velocity count to the right.
 */
export function slidesAfterDrag(distance: number, velocity: number, sensitivity: number, isRtl: boolean): number {
  const forward = isRtl ? 1 : -1;
  if (Math.abs(velocity) > flick) return Math.sign(velocity) * forward;
  return Math.abs(distance) >= sensitivity ? Math.sign(distance) * forward : 0;
}
