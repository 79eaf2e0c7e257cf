import { Component, DOCUMENT, effect, inject, signal, ViewEncapsulation } from '@angular/core';
import { RouterLink, RouterLinkActive, RouterOutlet } from '@angular/router';
import { CodeLanguageService } from '@framework/core/language';
import { samples } from './routes';

/** Every component of the kit in every state, in both languages and with large type. */
@Component({
  selector: 'app-root',
  imports: [RouterLink, RouterLinkActive, RouterOutlet],
  template: `
    <nav class="kit-page__bar" aria-label="Samples">
      <button type="button" (click)="switchLanguage()">{{ language().code === 'ar' ? 'English' : 'العربية' }}</button>
      <button type="button" [attr.aria-pressed]="isLarge()" (click)="isLarge.set(!isLarge())">Aa+</button>
      @for (sample of samples; track sample.path) {
        <a [routerLink]="sample.path" queryParamsHandling="preserve" routerLinkActive="active">{{ sample.title }}</a>
      }
    </nav>
    <main class="kit-page__samples"><router-outlet /></main>
  `,
  styleUrl: './kit-page.css',
  encapsulation: ViewEncapsulation.None,
  host: { class: 'zui-page kit-page' },
})
export class KitPage {
  readonly #language = inject(CodeLanguageService);
  protected readonly language = this.#language.current;
  protected readonly samples = samples;
  protected readonly isLarge = signal(false);

  constructor() {
    const { documentElement: root } = inject(DOCUMENT);
    effect(() => (root.style.fontSize = this.isLarge() ? '130%' : ''));
    // The address may say how to show the page: #/text?language=ar&large=true
    const query = new URLSearchParams(location.hash.split('?')[1]);
    this.#language.currentLanguageCode = query.get('language') ?? this.#language.currentLanguageCode;
    this.isLarge.set(query.has('large'));
  }

  protected switchLanguage(): void {
    this.#language.currentLanguageCode = this.language().code === 'ar' ? 'en' : 'ar';
  }
}
