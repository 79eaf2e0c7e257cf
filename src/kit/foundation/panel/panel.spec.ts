/*
 * Checks the panel through small host components: where a chevron or a clickable header appears,
 * what a tap on them does, and that nested panels keep their templates apart. Taps go through the
 * real DOM, and the host collects each change the panel emits.
 */
import { provideHttpClient } from '@angular/common/http';
import { Component, signal } from '@angular/core';
import { TestBed } from '@angular/core/testing';
import { ZuiPanelComponent } from './panel';

@Component({
  imports: [ZuiPanelComponent],
  template:
    '<zui-panel title="Terms" [collapsable]="collapsable()" [content]="content()" (collapsedChange)="changes.push($event)">Body</zui-panel>',
})
class Screen {
  readonly collapsable = signal<boolean | 'full'>(false);
  readonly content = signal(true);
  readonly changes: boolean[] = [];
}

// The last two columns say whether the chevron and the clickable header should exist. Without
// content there is neither, even for "full".
it.each([
  { collapsable: false, content: true, chevron: false, header: false },
  { collapsable: true, content: true, chevron: true, header: false },
  { collapsable: 'full', content: true, chevron: true, header: true },
  { collapsable: 'full', content: false, chevron: false, header: false },
] as const)('a panel folds where it may: $collapsable, $content', async ({ collapsable, content, chevron, header }) => {
  TestBed.configureTestingModule({ providers: [provideHttpClient()] });
  const fixture = TestBed.createComponent(Screen);
  const screen = fixture.componentInstance;
  screen.collapsable.set(collapsable);
  screen.content.set(content);
  await fixture.whenStable();
  // A missing part is a valid result, so it gives false instead of failing.
  const tap = async (selector: string) => {
    const part = fixture.nativeElement.querySelector(selector) as HTMLElement | null;
    part?.click();
    await fixture.whenStable();
    return !!part;
  };
  expect(await tap('.zui-panel__chevron zui-icon')).toBe(chevron);
  // The tap on the chevron has folded the panel by now, so the body shows only where there is
  // content and no chevron.
  expect(fixture.nativeElement.textContent.includes('Body')).toBe(content && !chevron);
  expect(await tap('.zui-panel__header__link')).toBe(header);
  // For "full" with content the chevron folds and the header unfolds again, which gives true, then
  // false. For plain true only the first is there.
  expect(screen.changes).toEqual([...(chevron ? [true] : []), ...(header ? [false] : [])]);
});

it('leaves the templates of a panel inside it to that one', async () => {
  @Component({
    imports: [ZuiPanelComponent],
    template: `
      <zui-panel title="Outer">
        <zui-panel title="Inner">
          @if (true) {
            <ng-template #headerTemplate>Mark</ng-template>
          }
        </zui-panel>
      </zui-panel>
    `,
  })
  class Nested {}
  const fixture = TestBed.createComponent(Nested);
  await fixture.whenStable();
  // Two matches would mean that the outer panel took the inner one's template too. None would give
  // null, which fails as well.
  expect(fixture.nativeElement.textContent.match(/Mark/g)).toHaveLength(1);
});
