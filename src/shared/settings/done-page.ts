import { Component, inject } from '@angular/core';
import { ActivatedRoute } from '@angular/router';
import { type TextKey } from '@framework/i18n/text-key';
import { SummaryComponent } from '@shared/confirmation/summary/summary';

interface DonePage {
  readonly title: TextKey;
  readonly text: TextKey;
  readonly finishId: string;
}

@Component({
  selector: 'ravo-done-page',
  imports: [SummaryComponent],
  template: `<ravo-summary [title]="page.title" [note]="{ lines: [page.text] }" [finishId]="page.finishId" />`,
})
class DonePageComponent {
  protected readonly page = inject(ActivatedRoute).snapshot.data as DonePage;
}

/** A last page that is one sentence, for `flowRoutes`. It sends `finish` or `back`. */
export const donePage = (page: DonePage) => ({ loadComponent: () => DonePageComponent, data: page });
