import { Component, DOCUMENT, effect, inject, signal, ViewEncapsulation } from '@angular/core';
import { toSignal } from '@angular/core/rxjs-interop';
import { NavigationEnd, Router, RouterOutlet } from '@angular/router';
import { CodeLanguageService } from '@framework/core/language';
import { filter, map } from 'rxjs';
import { samples } from './routes';

/** Every component of the kit in every state, in both languages and with large type. */
@Component({
  selector: 'app-root',
  imports: [RouterOutlet],
  template: `
    <nav class="kit-page__bar">
      <select aria-label="Sample" #choice (change)="show(choice.value)">
        @for (sample of samples; track sample.path) {
          <option [value]="sample.path" [selected]="sample.path === shown()">{{ sample.title }}</option>
        }
      </select>
      <button type="button" [attr.aria-pressed]="isLarge()" (click)="isLarge.set(!isLarge())">Aa+</button>
      <button type="button" (click)="switchLanguage()">{{ language().code === 'ar' ? 'English' : 'العربية' }}</button>
    </nav>
    <main class="kit-page__samples" tabindex="0"><router-outlet /></main>
  `,
  styleUrl: './kit-page.css',
  encapsulation: ViewEncapsulation.None,
  host: { class: 'zui-page kit-page' },
})
export class KitPage {
  readonly #language = inject(CodeLanguageService);
  readonly #router = inject(Router);
  protected readonly language = this.#language.current;
  protected readonly samples = samples;
  protected readonly isLarge = signal(false);
  protected readonly shown = toSignal(
    this.#router.events.pipe(
      filter((event) => event instanceof NavigationEnd),
      map(({ urlAfterRedirects }) => urlAfterRedirects.slice(1).split('?')[0]),
    ),
  );

  constructor() {
    const { documentElement: root } = inject(DOCUMENT);
    effect(() => (root.style.fontSize = this.isLarge() ? '130%' : ''));
    // The address may say how to show the page: #/text?language=ar&large=true
    const query = new URLSearchParams(location.hash.split('?')[1]);
    this.#language.currentLanguageCode = query.get('language') ?? this.#language.currentLanguageCode;
    this.isLarge.set(query.has('large'));
  }

  protected show(path: string): void {
    void this.#router.navigate([path], { queryParamsHandling: 'preserve' });
  }

  protected switchLanguage(): void {
    this.#language.currentLanguageCode = this.language().code === 'ar' ? 'en' : 'ar';
  }
}
