import { Component, computed, input } from '@angular/core';
import { type Asked } from '@framework/core/state/holder';
import { TranslatePipe } from '@framework/i18n/translate.pipe';
import { ZuiTextComponent } from '@kit/foundation/text/text';
import { BoxComponent } from '@shared/display/box/box';
import { NotLoadedComponent } from './not-loaded';

/**
 * Stands in place of a list that has nothing to show, and knows why from what the list is made `of`: the bank has answered that there
 * is none, or it couldn't be loaded. Until then, and while further pages may have some, it says nothing.
 */
@Component({
  selector: 'ravo-no-results',
  imports: [BoxComponent, NotLoadedComponent, TranslatePipe, ZuiTextComponent],
  template: `
    @if (isKnown()) {
      <ravo-box role="status" [type]="type()" [padding]="padding()" [margin]="margin()">
        @if (hasFailed()) {
          <ravo-not-loaded [of]="loaded()" />
        } @else {
          <zui-text align="center" weight="bold">{{ message() || ('common.no_results_found' | translate) }}</zui-text>
        }
      </ravo-box>
    }
  `,
  styles: ':host { display: block; }',
})
export class NoResultsComponent {
  /** Empty for a list that needn't be loaded. */
  readonly of = input.required<Asked | readonly Asked[]>();
  readonly type = input<ReturnType<BoxComponent['type']>>('card');
  readonly padding = input<ReturnType<BoxComponent['padding']>>('default');
  readonly margin = input<ReturnType<BoxComponent['margin']>>('default');
  /** In the customer's language. */
  readonly message = input<string | null>();

  protected readonly loaded = computed(() => [this.of()].flat());
  /** A further page that fails is asked for again where it belongs. */
  protected readonly hasFailed = computed(() => this.loaded().some(({ failure, nextPage }) => failure() !== undefined && !nextPage?.()));
  protected readonly isKnown = computed(
    () => this.hasFailed() || this.loaded().every(({ settled, nextPage }) => settled() && !nextPage?.()),
  );
}
