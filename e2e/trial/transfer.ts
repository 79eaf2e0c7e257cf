/*
 * Takes a transfer from an amount, through confirmation with a code, to a downloadable receipt.
 * The pages hand the transfer on through the one `TransactionFacade` in `TrialTransfer`, not
 * through their events, which carry just a name. Order matters: each page copies
 * `transactionModel` once when it is created, so the page before must have stored the model before
 * it sends the event.
 */
import { Component, inject, Injectable, signal } from '@angular/core';
import { AccountsPrivateApi } from '@domains/accounts/api/accounts-private';
import { BeneficiariesPrivateApi } from '@domains/transfers/api/beneficiaries-private';
import { TransfersPrivateApi } from '@domains/transfers/api/transfers-private';
import { Transfer } from '@domains/transfers/models/transfers';
import { answerTo } from '@framework/core/failures';
import { TransactionFacade } from '@framework/core/transaction';
import { withState } from '@framework/core/transaction-road';
import { flow } from '@framework/flows/flow';
import { FlowFacade } from '@framework/flows/flow-facade';
import { flowRoutes } from '@framework/flows/flow-routes';
import { finish, on, step } from '@framework/flows/flow-table';
import { Back, Forward } from '@framework/flows/flow-transition';
import { TranslatePipe } from '@framework/i18n/translate.pipe';
import { transfer } from './names';

/**
 * The same event can mean different things: `back` ends the flow on the details page, but returns
 * to details from the confirm page.
 */
@Injectable()
class TransferFlow extends flow(transfer) {
  detailsProcess = on({ back: finish(), confirm: step('confirm', Forward) });
  confirmProcess = on({ back: step('details', Back), receipt: step('receipt', Forward) });
  receiptProcess = on({ finish: finish() });
}

/** The transfer under way, for all pages of the flow. */
@Injectable({ providedIn: 'root' })
class TrialTransfer {
  readonly api = inject(TransfersPrivateApi);
  /**
   * Tells the general facade which requests start, read and execute this kind of transaction. The
   * arrow functions look up `this.api` when called, not when the facade is built.
   */
  readonly transaction = new TransactionFacade<Transfer>({
    startTransaction: (body) => this.api.postTransfersPrivate({ body }),
    getTransaction: (id) => this.api.getTransfersPrivateById({ params: { id } }),
    executeTransaction: (body) => this.api.patchTransfersPrivateById({ params: { id: body.id ?? '' }, body }),
  });
}

@Component({
  imports: [TranslatePipe],
  template: `
    <h1 id="details">{{ 'common.details' | translate }}</h1>
    <form (submit)="create($event, amount.valueAsNumber)">
      <label>{{ 'common.amount' | translate }} <input #amount type="number" value="100" dir="ltr" /></label>
      <button>{{ 'common.proceed' | translate }}</button>
    </form>
    <button type="button" id="back" (click)="activeFlow.sendEvent({ name: 'back' })">{{ 'common.cancel' | translate }}</button>
  `,
})
class DetailsPage {
  protected readonly activeFlow = inject(FlowFacade);
  readonly #transfer = inject(TrialTransfer);
  readonly #accounts = inject(AccountsPrivateApi);
  readonly #beneficiaries = inject(BeneficiariesPrivateApi);

  async create(event: Event, value: number) {
    event.preventDefault();
    // Neither request needs the other, so they run side by side. If one fails, the whole await
    // rejects and no transfer is created.
    const [accounts, beneficiaries] = await Promise.all([
      answerTo(this.#accounts.getAccountsPrivate({ query: { getHidden: false } })),
      answerTo(this.#beneficiaries.getBeneficiariesPrivateByType({ params: { type: 'BANK' } })),
    ]);
    const amount = { value, currency: 'SAR' };
    // Uses the first account and the first beneficiary of the answers. With the field left as it
    // is, the amount is `{ value: 100, currency: 'SAR' }`.
    const body = new Transfer({ alreadyExecuted: false, accountFrom: accounts[0], beneficiary: beneficiaries[0], amount });
    // Awaited before the event, because the confirm page reads the model as soon as it is created.
    await answerTo(this.#transfer.transaction.createTransaction(body));
    this.activeFlow.sendEvent({ name: 'confirm' });
  }
}

@Component({
  imports: [TranslatePipe],
  template: `
    <h1 id="confirm">{{ 'common.confirm' | translate }}</h1>
    <p>
      {{ model?.beneficiary?.name }} <bdi>{{ model?.amount?.display }} {{ model?.amount?.currency }}</bdi>
    </p>
    <form (submit)="confirm($event, code.value)">
      <label>{{ 'common.verify' | translate }} <input #code inputmode="numeric" autocomplete="one-time-code" dir="ltr" /></label>
      <button>{{ 'common.confirm' | translate }}</button>
    </form>
    <button type="button" id="back" (click)="activeFlow.sendEvent({ name: 'back' })">{{ 'common.cancel' | translate }}</button>
  `,
})
class ConfirmPage {
  protected readonly activeFlow = inject(FlowFacade);
  readonly #transaction = inject(TrialTransfer).transaction;
  /**
   * Read once. Later assignments to `transactionModel` change the facade but not this field, so
   * the template goes on showing the transfer as it was when the page opened.
   */
  protected readonly model = this.#transaction.transactionModel;

  async confirm(event: Event, mfaValue: string) {
    event.preventDefault();
    // A refused code rejects here, so nothing below runs: the transfer isn't executed and the page
    // stays open for another try.
    await answerTo(this.#transaction.confirmOTPTransaction({ mfaValue, mfaType: 'OTP' }));
    // Built from the page's own copy, and put into the facade before `executeTransaction` is
    // called. Without a model there is nothing to mark.
    if (this.model) this.#transaction.transactionModel = withState(this.model, 'SUCCESS');
    // The answer replaces the model, so that the receipt page finds the executed transfer with its
    // `journalId` and `id`.
    this.#transaction.transactionModel = await answerTo(this.#transaction.executeTransaction());
    this.activeFlow.sendEvent({ name: 'receipt' });
  }
}

@Component({
  imports: [TranslatePipe],
  template: `
    <h1 id="receipt">{{ 'common.success' | translate }}</h1>
    <p>{{ model?.journalId }}</p>
    <button type="button" id="open" (click)="open()">{{ 'common.details' | translate }}</button>
    @if (receipt(); as url) {
      <a [href]="url" download="receipt.pdf">receipt.pdf</a>
    }
    <button type="button" id="finish" (click)="activeFlow.sendEvent({ name: 'finish' })">{{ 'common.finish' | translate }}</button>
  `,
})
class ReceiptPage {
  protected readonly activeFlow = inject(FlowFacade);
  /**
   * An empty string is falsy, so the template shows no download link until `open` has set a URL.
   */
  protected readonly receipt = signal('');
  readonly #transfer = inject(TrialTransfer);
  protected readonly model = this.#transfer.transaction.transactionModel;

  async open() {
    // Turns the fetched PDF into a URL within the browser, which the link then offers as
    // `receipt.pdf`.
    this.receipt.set(URL.createObjectURL(await answerTo(this.#transfer.api.getPdfById({ params: { id: this.model?.id ?? '' } }))));
  }
}

export const routes = flowRoutes([TransferFlow, { details: DetailsPage, confirm: ConfirmPage, receipt: ReceiptPage }]);
