/*
 * Shows the finished letter from what the earlier steps left in `IbanLetterFacade`, and offers two
 * downloads. The entry of the running flow decides the texts, whether a balance is shown and
 * whether going back resets the accounts.
 */
import { Component, inject } from '@angular/core';
import { AccountsFacade } from '@domains/accounts/facades/accounts-facade';
import { IbanLetterFacade } from '@domains/accounts/facades/iban-letter-facade';
import { TranslatePipe } from '@framework/i18n/translate.pipe';
import { ZuiButtonComponent } from '@kit/foundation/button/button';
import { receipt } from '@shared/confirmation/receipt/receipt';
import { RecordBoxesComponent } from '@shared/confirmation/record-boxes/record-boxes';
import { SummaryComponent } from '@shared/confirmation/summary/summary';
import { injectLetter, letterBoxes } from '../letter';

/** The letter is issued. The icons give the receipt of the order, the last button the letter itself. */
@Component({
  selector: 'ravo-iban-letter-summary-view',
  imports: [RecordBoxesComponent, SummaryComponent, TranslatePipe, ZuiButtonComponent],
  template: `
    <ravo-summary
      finishId="confirmIbanLetter"
      [title]="letter.text('title')"
      [note]="{ lines: [letter.text('note_message')] }"
      [receipt]="receipt"
      [finish]="resettingAccounts"
      [back]="letter.backResetsAccounts ? resettingAccounts : 'back'"
    >
      <ravo-record-boxes [boxes]="boxes" />
      <zui-button
        id="cancelIbanLetter"
        slot="last"
        data-main
        type="full"
        typeStyle="tertiary"
        [text]="letter.text('download_letter_certificate') | translate"
        (execute)="document.download()"
      />
    </ravo-summary>
  `,
})
export class IbanLetterSummaryViewComponent {
  readonly #letters = inject(IbanLetterFacade);
  readonly #accounts = inject(AccountsFacade);

  protected readonly letter = injectLetter();
  /**
   * Worked out once, when the page is created, so account and stamp must be in the facade by then.
   * The account box is rebuilt with its account alone, which drops the title and the step `back`
   * that `letterBoxes` gave it.
   */
  protected readonly boxes = letterBoxes(this.letter, this.#letters.selectedAccount, this.#letters.EStatementStampById).map((box) =>
    box.account ? { account: box.account } : box,
  );
  protected readonly receipt = receipt(() => this.#letters.getPdfByTransactionId());
  /**
   * Backed by another request than `receipt` above; the button in the last slot downloads this
   * one.
   */
  protected readonly document = receipt(() => this.#letters.getDownloadPDFByTransactionId());
  /**
   * Serves `finish` in both flows, but `back` in the IBAN letter alone: the certificate goes
   * `back` without a reset.
   */
  protected readonly resettingAccounts = { clear: () => this.#accounts.reset() };
}
