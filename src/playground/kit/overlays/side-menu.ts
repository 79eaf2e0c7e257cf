/*
 * Shows the side menu with a nested tree of entries in two languages and counts how often it is
 * swiped away. The tree is computed from the current language, so a switch of language hands the
 * menu a new array, while the header, greeting and footer are projected as templates.
 */
import { Component, computed, inject, signal } from '@angular/core';
import { CodeLanguageService } from '@framework/i18n/language';
import { ZuiIconComponent } from '@kit/foundation/icon/icon';
import { ZuiSideMenuComponent } from '@kit/foundation/side-menu/side-menu';
import { SayPipe } from '../say';

@Component({
  imports: [SayPipe, ZuiIconComponent, ZuiSideMenuComponent],
  template: `
    <h2 class="p-title">{{ swipes() }} times swiped away</h2>
    <zui-side-menu [menuItems]="entries()" (swipeEvent)="swipes.set(swipes() + 1)">
      <ng-template #zuiSideMenuHeader><zui-icon icon="menu" class="side-menu-sample" /></ng-template>
      <ng-template #zuiSideMenuAuxiliar>{{ 'Hello Sara|مرحباً سارة' | say }}</ng-template>
      <ng-template #zuiSideMenuFooter>{{ 'Version|الإصدار' | say }} 1.0</ng-template>
    </zui-side-menu>
  `,
  styles: `
    :host {
      display: flex;
      flex-direction: column;
      block-size: 480px;
    }
    .side-menu-sample {
      margin-block: var(--zui-space-4);
      font-size: var(--zui-size-icon);
    }
  `,
})
export class SideMenuSamples {
  /**
   * The language signal itself, not its value, so that reading it inside the computed below
   * registers a dependency.
   */
  readonly #language = inject(CodeLanguageService).current;
  protected readonly swipes = signal(0);
  /**
   * The titles are data for the menu, which leaves no place for the say pipe, so a local function
   * picks the language. It reads the signal on each call, and that makes the whole tree rebuild on
   * a change. Entries nest up to three levels: Transfers, Local, Instant.
   */
  protected readonly entries = computed(() => {
    const say = (english: string, arabic: string) => (this.#language().code === 'ar' ? arabic : english);
    return [
      { title: say('Home', 'الرئيسية'), icon: 'home' },
      {
        title: say('Transfers', 'التحويلات'),
        icon: 'transfers',
        children: [
          { title: say('Between my accounts', 'بين حساباتي') },
          { title: say('Local', 'محلي'), children: [{ title: say('Instant', 'فوري') }, { title: say('Next day', 'اليوم التالي') }] },
        ],
      },
      { title: say('Settings', 'الإعدادات'), icon: 'cog' },
    ];
  });
}
