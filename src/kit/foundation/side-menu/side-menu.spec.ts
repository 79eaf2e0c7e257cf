/*
 * Presses the menu's buttons by their text and reads back the visible rows and the level classes
 * of the host. A single run goes down two levels, swaps the entries while the inner one is open,
 * goes back up, and finally takes the open group away.
 */
import { Component, signal } from '@angular/core';
import { TestBed } from '@angular/core/testing';
import { provideObrTranslate } from '@framework/i18n/provide-translate';
import { ZuiSideMenuComponent } from './side-menu';
import { type ZuiSideMenuEntry } from './side-menu.service';

/**
 * The mark alters every title, so new entries can be told from the ones they replace. `Home` has
 * an empty list and `Own` has none, so both forms of an entry without children occur.
 */
const entries = (mark = ''): ZuiSideMenuEntry[] => [
  { title: `Home${mark}`, children: [] },
  {
    title: `Transfers${mark}`,
    children: [{ title: `Own${mark}` }, { title: `Local${mark}`, children: [{ title: `Instant${mark}` }] }],
  },
];

@Component({
  imports: [ZuiSideMenuComponent],
  template: '<zui-side-menu [menuItems]="entries()"><ng-template #zuiSideMenuFooter>footer</ng-template></zui-side-menu>',
})
class Screen {
  readonly entries = signal(entries());
}

it('opens groups as levels of their own, which stay when the entries come anew', async () => {
  TestBed.configureTestingModule({ providers: [provideObrTranslate()] });
  const fixture = TestBed.createComponent(Screen);
  const menu: HTMLElement = fixture.nativeElement;
  await fixture.whenStable();
  // Looks only inside the box of entries, so the back button is not counted as a row.
  const shown = () => [...menu.querySelectorAll('.zui-side-menu__menu-items-box button')].map((entry) => entry.textContent.trim());
  const hasClass = (name: string) => menu.querySelector('zui-side-menu')!.classList.contains(`zui-side-menu--is-${name}`);
  const press = async (text: string) => {
    [...menu.querySelectorAll('button')].find((button) => button.textContent.includes(text))!.click();
    await fixture.whenStable();
  };

  expect([shown(), hasClass('close-submenu')]).toEqual([['Home', 'Transfers'], true]);
  await press('Transfers');
  expect([shown(), menu.textContent.includes('footer')]).toEqual([['Own', 'Local'], false]);
  await press('Local');
  // The stack holds the group components, not the entries, so new objects of the same shape leave
  // `Transfers` and `Local` open and only change their titles.
  fixture.componentInstance.entries.set(entries('!'));
  await fixture.whenStable();
  expect([shown(), hasClass('open-submenu-n2')]).toEqual([['Instant!'], true]);
  await press('back');
  expect(shown()).toEqual(['Own!', 'Local!']);

  // Only `Home` is left, so `Transfers` is destroyed while open, and its destroy hook takes it off
  // the stack.
  fixture.componentInstance.entries.set(entries().slice(0, 1));
  await fixture.whenStable();
  expect([shown(), hasClass('close-submenu')]).toEqual([['Home'], true]);
});
