/*
 * Checks when the list reports that its end is in view, with a faked layout in place of real
 * sizes. The screen records the number of rows with each report, and the helpers empty that record
 * as they read it, so a result holds the reports of one step.
 */
import { Component, signal } from '@angular/core';
import { TestBed } from '@angular/core/testing';
import { ZuiListComponent } from './list';

const rowHeight = 50;
const containerHeight = 200;

@Component({
  imports: [ZuiListComponent],
  template: `
    <div class="page">
      <zui-list infiniteScrollContainer=".page" [data]="data()" (scrollCompleted)="ends.push($event.data.length)">
        <ng-template #zuiListItemTemplate let-row>{{ row }}</ng-template>
      </zui-list>
    </div>
  `,
})
class Screen {
  readonly data = signal<number[] | null>(null);
  readonly ends: number[] = [];
}

/** Gives the rows and what scrolls them a place on the screen. */
function layOut(page: HTMLElement): void {
  // Row bottoms move up as the page scrolls: the fourth of 50 pixels ends at 200, or at 100 after
  // scrolling by 100. Any other element gets the bottom of the container.
  const bottomOf = (element: Element) => {
    const row = [...page.querySelectorAll('.zui-list__item')].indexOf(element);
    return row < 0 ? containerHeight : (row + 1) * rowHeight - page.scrollTop;
  };
  vi.spyOn(Element.prototype, 'getBoundingClientRect').mockImplementation(function (this: Element) {
    return { bottom: bottomOf(this) } as DOMRect;
  });
  Object.defineProperty(page, 'clientHeight', { get: () => containerHeight });
  Object.defineProperty(page, 'scrollHeight', { get: () => page.querySelectorAll('.zui-list__item').length * rowHeight });
}

it('reports its end while it is too short to scroll, and then when it is scrolled there', async () => {
  const fixture = TestBed.createComponent(Screen);
  const { data, ends } = fixture.componentInstance;
  const page: HTMLElement = fixture.nativeElement.querySelector('.page');
  layOut(page);
  const show = async (count: number) => {
    data.set(Array.from({ length: count }, (_, i) => i));
    await fixture.whenStable();
    return ends.splice(0);
  };
  const scrollTo = (top: number) => {
    page.scrollTop = top;
    page.dispatchEvent(new Event('scroll'));
    return ends.splice(0);
  };

  // Four rows are exactly 200 pixels high, so their end is still in view; eight need 400 and wait
  // for scrolling.
  expect([await show(0), await show(2), await show(4), await show(8)]).toEqual([[], [2], [4], []]);
  // Scrolled by 200, the eighth row ends at 400 - 200 = 200, the container's edge. A further
  // scroll event there reports again.
  expect([scrollTo(100), scrollTo(200), scrollTo(200)]).toEqual([[], [8], [8]]);
  // The page is still scrolled by 200, but the last of 16 rows now ends at 600, far below the
  // edge.
  expect(await show(16)).toEqual([]);
  // A new search leaves a short list: its next page must come although the end was reached before.
  page.scrollTop = 0;
  expect(await show(3)).toEqual([3]);
  // The spy sits on the prototype shared by all elements, so it must be taken off again.
  vi.restoreAllMocks();
});
