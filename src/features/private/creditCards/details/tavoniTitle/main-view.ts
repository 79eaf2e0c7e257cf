/*
 * Loads the programs through the facade and turns a tap into a request. The constructor starts the
 * load, the response holder feeds the programs signal, and the template draws a tile per program
 * or passes the holder to the no-results block. Choosing a tile posts its key and moves the flow
 * on with 'confirm', while the link inside a tile opens an address in the system browser.
 */
import { Component, ErrorHandler, inject } from '@angular/core';
import { toSignal } from '@angular/core/rxjs-interop';
import { CreditCardsFacade } from '@domains/cards/facades/credit-cards-facade';
import { type KeyTavoniResponse } from '@domains/cards/models/credit-cards';
import { raise } from '@framework/core/state/failures';
import { FlowFacade } from '@framework/flows/flow-facade';
import { TranslatePipe } from '@framework/i18n/translate.pipe';
import { ZuiPressDirective } from '@kit/foundation/core/press';
import { ZuiTextComponent } from '@kit/foundation/text/text';
import { SystemBrowserFeature } from '@native/apps/system-browser';
import { GenericItemComponent } from '@shared/display/generic-item';
import { TileComponent } from '@shared/display/tile';
import { TitleComponent } from '@shared/display/title';
import { NoResultsComponent } from '@shared/page/no-results';
import { StepPageComponent } from '@shared/page/step-page';
import { AboutPipe } from '@shared/text/about';

/** The protection programs, with the card's own marked. A tap on another one asks for the change. */
@Component({
  selector: 'ravo-tavoni-title-main-view',
  imports: [
    AboutPipe,
    GenericItemComponent,
    NoResultsComponent,
    StepPageComponent,
    TileComponent,
    TitleComponent,
    TranslatePipe,
    ZuiPressDirective,
    ZuiTextComponent,
  ],
  template: `
    <ravo-step-page title="private.credit_cards.details.title">
      <ravo-title
        ><span class="ravo-required">{{ 'private.credit_cards.details.tavoni_program' | translate }}</span></ravo-title
      >
      @for (program of programs(); track program.key) {
        @let isCurrent = program.key === current;
        <ravo-tile [isPressable]="!isCurrent" [label]="program.description" (click)="isCurrent || choose(program)">
          <ravo-generic-item>
            <zui-text slot="main-content" fontSize="m" weight="bold">{{ program.description }}</zui-text>
            @if (isCurrent) {
              <zui-text slot="right-content" fontSize="xs" color="terciary">{{
                'private.credit_cards.details.current_tavoni' | translate
              }}</zui-text>
            }
          </ravo-generic-item>
          <zui-text fontSize="xs" color="secondary">{{ program.details }}</zui-text>
          @if (program.anchorText && program.anchorURL) {
            <zui-text
              type="link"
              fontSize="s"
              zuiPress
              role="link"
              [attr.aria-label]="program.anchorText | about: program.description"
              (click)="onMoreInfo($event, program.anchorURL)"
              >{{ program.anchorText }}</zui-text
            >
          }
        </ravo-tile>
      } @empty {
        <ravo-no-results [of]="source" />
      }
    </ravo-step-page>
  `,
})
export class TavoniTitleMainViewComponent {
  readonly #activeFlow = inject(FlowFacade);
  readonly #cards = inject(CreditCardsFacade);
  readonly #browser = inject(SystemBrowserFeature);
  readonly #errors = inject(ErrorHandler);

  /**
   * Has to stand above programs, because fields are initialised in the order in which they are
   * written.
   */
  protected readonly source = this.#cards.tavoniTypesResponse;
  /**
   * Undefined until the stream first emits. The template's loop treats that like an empty list, so
   * its empty block also covers the time of waiting.
   */
  protected readonly programs = toSignal(this.source.valueNotNull$);
  /**
   * Read once, so a card detail that arrives later does not move the mark. Without a detail it is
   * undefined, and a program that has a key is then not marked.
   */
  protected readonly current = this.#cards.selectedCardDetail?.tavoniSubscriptionStatus;

  constructor() {
    // Runs after the field initialisers, so programs is already subscribed when the load starts.
    this.#cards.getTavoniTypes();
  }

  /**
   * The template calls this only if isCurrent is false, which keeps the card's own program from
   * being posted again.
   */
  protected choose({ key }: KeyTavoniResponse): void {
    this.#activeFlow.sendEventAfter(this.#cards.postTavoni(key), { name: 'confirm' });
  }

  protected onMoreInfo(tap: Event, address: string): void {
    // The link lies inside the tile, which has a click handler of its own. Without this the tap
    // would bubble up and choose the program as well.
    tap.stopPropagation();
    // A failure to open the address goes to raise together with the ErrorHandler, since this
    // method has no result through which a caller could learn of it.
    this.#browser.open(address).subscribe({ error: (failure) => raise(failure, this.#errors) });
  }
}
