/*
 * Renders a tab control from a list of plain descriptions and checks which panel is shown as the
 * list changes and as tabs are clicked or reached by arrow key. The screen passes the states in
 * and logs the changes that the tabs report, so both the visible result and the order of events
 * can be compared.
 */
import { Component, signal } from '@angular/core';
import { TestBed } from '@angular/core/testing';
import { ZuiTabControlComponent } from './tab-control';
import { ZuiTabItemComponent } from './tab-item';

interface Tab {
  readonly active?: boolean;
  readonly disabled?: boolean;
}

@Component({
  imports: [ZuiTabControlComponent, ZuiTabItemComponent],
  template: `
    <zui-tab-control>
      @for (tab of tabs(); track $index) {
        <zui-tab-item
          [label]="'' + $index"
          [isActive]="!!tab.active"
          [disabled]="!!tab.disabled"
          (isActiveChange)="changes.push([$index, $event])"
        >
          {{ $index }}
        </zui-tab-item>
      }
    </zui-tab-control>
  `,
})
class Screen {
  readonly tabs = signal<readonly Tab[]>([]);
  /**
   * Pairs of tab index and new state, in the order in which they were reported.
   */
  readonly changes: [number, boolean][] = [];
}

const [plain, active, disabled] = [{}, { active: true }, { disabled: true }];

describe('zui-tab-control', () => {
  async function show(tabs: readonly Tab[]) {
    const fixture = TestBed.createComponent(Screen);
    // The loop tracks by index, so a new list keeps the tab components, and a binding writes to a
    // tab only where its value differs from the one before.
    const change = (next: readonly Tab[]) => {
      fixture.componentInstance.tabs.set(next);
      return fixture.whenStable();
    };
    await change(tabs);
    const page: HTMLElement = fixture.nativeElement;
    return {
      change,
      page,
      changes: fixture.componentInstance.changes,
      // Returns a list, so that two panels at once, or none, would show up too.
      shown: () => [...page.querySelectorAll('[role=tabpanel]')].map((panel) => panel.textContent.trim()),
    };
  }

  // The columns are the name, the tabs at first, the tabs afterwards and the panels expected. In
  // the row with `[active, plain, active]` tab 0 is already the control's current one, so of the
  // two active tabs it picks tab 2.
  it.each<[string, readonly Tab[], readonly Tab[], string[]]>([
    ['the first without a choice', [plain, plain], [plain, plain], ['0']],
    ['the first enabled one', [disabled, plain, plain], [disabled, plain, plain], ['1']],
    ['the first of two', [plain, active, active], [plain, active, active], ['1']],
    ['the one that has just become so', [active, plain, plain], [active, plain, active], ['2']],
    ['another when the active one gets disabled', [plain, active], [plain, { ...active, ...disabled }], ['0']],
    ['none when all are disabled', [plain], [disabled], []],
  ])('activates %s', async (_, before, after, expected) => {
    const { change, shown } = await show(before);
    await change(after);
    expect(shown()).toEqual(expected);
  });

  it('goes by tap and by arrow keys, past disabled tabs', async () => {
    const { page, shown, changes } = await show([plain, disabled, plain]);
    const headers = page.querySelectorAll<HTMLElement>('[role=tab]');
    headers[1].click();
    expect(shown()).toEqual(['0']);
    // The enabled tabs are 0 and 2, so one step to the right goes from position 0 to 1 in that
    // shorter list, which is tab 2. The focus moves with it.
    headers[0].dispatchEvent(new KeyboardEvent('keydown', { key: 'ArrowRight' }));
    TestBed.tick();
    expect([shown(), document.activeElement === headers[2]]).toEqual([['2'], true]);
    // The changes are logged as soon as `isActive` is set, so the check needs no render in
    // between. Tab 1 was inactive before and adds no entry.
    headers[0].click();
    // The tab that is left speaks first, whatever their order.
    expect(changes.slice(-2)).toEqual([
      [2, false],
      [0, true],
    ]);
  });
});
