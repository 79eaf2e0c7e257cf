/*
 * Draws one statement with its month and date, next to receipt icons that fetch its PDF. The
 * parent passes in the card's id and the statement, and the receipt's function combines them into
 * the request.
 */
import { Component, inject, input } from '@angular/core';
import { CreditCardsFacade } from '@domains/cards/facades/credit-cards-facade';
import { type CardEStatements } from '@domains/cards/models/credit-cards';
import { TranslatePipe } from '@framework/i18n/translate.pipe';
import { ZuiTextComponent } from '@kit/foundation/text/text';
import { receipt } from '@shared/confirmation/receipt/receipt';
import { ReceiptIconsComponent } from '@shared/confirmation/receipt/receipt-icons';
import { GenericItemComponent } from '@shared/display/generic-item';
import { ValueComponent } from '@shared/display/value';

/** A statement, to keep or to pass on. */
@Component({
  selector: 'ravo-card-statement',
  imports: [GenericItemComponent, ReceiptIconsComponent, TranslatePipe, ValueComponent, ZuiTextComponent],
  template: `
    <ravo-generic-item type="card">
      <zui-text slot="main-content" fontSize="s" weight="medium"
        >{{ 'private.credit_cards.eStatements.statement_month' | translate }} {{ statement().monthDesc }}</zui-text
      >
      <zui-text slot="secondary-content" fontSize="s" color="secondary">
        {{ 'private.credit_cards.eStatements.statement_date' | translate }} <ravo-value [text]="statement().statementDate" />
      </zui-text>
      <ravo-receipt-icons slot="right-content" role="group" [attr.aria-label]="statement().monthDesc" [receipt]="receipt" />
    </ravo-generic-item>
  `,
  styles: ':host { display: block; padding-block-end: var(--zui-space-3); }',
})
export class CardStatementComponent {
  readonly cardId = input.required<number>();
  readonly statement = input.required<CardEStatements>();

  readonly #cards = inject(CreditCardsFacade);
  /**
   * The inputs are read inside the function and not in the initialiser itself, because Angular
   * throws if a required input is read before it is set. The statement is asked for by its
   * cacheIndex. The fallback applies to null and undefined only, so an index of 0 would be sent as
   * it is.
   */
  protected readonly receipt = receipt(() =>
    this.#cards.loadEStatementPdf({ params: { cardId: this.cardId(), statementId: this.statement().cacheIndex ?? '' } }),
  );
}
