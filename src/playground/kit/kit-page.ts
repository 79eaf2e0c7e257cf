/*
 * Puts the playground's own views and the kit's panels on one page, with buttons for large type
 * and language. The constructor reads the starting state from the address, and `#open` then
 * unfolds the named panel once it has been rendered.
 */
import { afterNextRender, Component, DOCUMENT, effect, inject, Injector, signal, ViewEncapsulation } from '@angular/core';
import { CodeLanguageService } from '@framework/i18n/language';
import { ComponentsAngularViewComponent } from '../pages/components-angular-view';
import { ComponentsHtmlViewComponent } from '../pages/components-html-view';
import { ComponentsPlaygroundViewComponent } from '../pages/components-playground-view';
import { LayoutsViewComponent } from '../pages/layouts-view';
import { PlaygroundPanelsComponent } from '../panel/panels';
import { formPanels } from './forms/panels';
import { foundationPanels } from './foundation/panels';
import { overlayPanels } from './overlays/panels';
import { sharedPanels } from './shared/panels';

/**
 * Turns a title into its address: "Files and dropdowns" gives `files-and-dropdowns`. A run of
 * other characters becomes a single dash, so "Files, dropdowns" gives `files-dropdowns`.
 */
const addressOf = (title: string) => title.trim().toLowerCase().replace(/\W+/g, '-');

/** The examples of the playground and below them all that it lacks, in both languages and with large type. */
@Component({
  selector: 'app-root',
  imports: [
    ComponentsAngularViewComponent,
    ComponentsHtmlViewComponent,
    ComponentsPlaygroundViewComponent,
    LayoutsViewComponent,
    PlaygroundPanelsComponent,
  ],
  template: `
    <nav class="kit-page__bar">
      <button type="button" [attr.aria-pressed]="isLarge()" (click)="isLarge.set(!isLarge())">Aa+</button>
      <button type="button" (click)="switchLanguage()">{{ language().code === 'ar' ? 'English' : 'العربية' }}</button>
    </nav>
    <main class="kit-page__samples" tabindex="0">
      <ravo-app-components-html-view />
      <ravo-app-components-angular-view />
      <ravo-app-layouts-view />
      <ravo-app-components-playground-view />
      @for (group of groups; track group.title) {
        <h1>{{ group.title }}</h1>
        <playground-panels [panels]="group.panels" />
      }
    </main>
  `,
  styleUrls: ['../playground.css', './kit-page.css'],
  encapsulation: ViewEncapsulation.None,
  host: { class: 'zui-page kit-page' },
})
export class KitPage {
  readonly #language = inject(CodeLanguageService);
  readonly #document = inject(DOCUMENT);
  readonly #injector = inject(Injector);
  protected readonly language = this.#language.current;
  protected readonly isLarge = signal(false);
  protected readonly groups = [
    { title: 'More of the kit', panels: [...foundationPanels, ...overlayPanels] },
    { title: 'More fields', panels: formPanels },
    { title: 'More of the app', panels: sharedPanels },
  ];

  constructor() {
    // The empty string removes the inline size, so the stylesheet's root size applies again.
    effect(() => (this.#document.documentElement.style.fontSize = this.isLarge() ? '130%' : ''));
    // The address may name a panel and say how to show it: #/list-fields?language=ar&large
    const [panel, query] = this.#document.location.hash.slice(2).split('?');
    // Without a hash `query` is undefined, which gives empty parameters, and `panel` is an empty
    // string.
    const wanted = new URLSearchParams(query);
    this.#language.currentLanguageCode = wanted.get('language') ?? this.#language.currentLanguageCode;
    // Presence alone counts, so `large` needs no value.
    this.isLarge.set(wanted.has('large'));
    // The titles are in the DOM only after the first render.
    afterNextRender(() => this.#open(panel));
  }

  #open(address: string): void {
    const titles = [...this.#document.querySelectorAll<HTMLElement>('.c-playground-title > [aria-expanded]')];
    // Compares the visible text, so an unknown address finds nothing and the calls below are
    // skipped.
    const title = titles.find(({ textContent }) => addressOf(textContent) === address);
    title?.click();
    // Scrolling waits for the render that follows the click, when the opened panel has its height.
    // The injector is passed because this runs in a callback, outside an injection context.
    afterNextRender(() => title?.scrollIntoView(), { injector: this.#injector });
  }

  protected switchLanguage(): void {
    this.#language.currentLanguageCode = this.language().code === 'ar' ? 'en' : 'ar';
  }
}
