// The app itself with a transfer that isn't in it, until real screens confirm with a code, without one and by a call. Not shipped.
import { Component, inject, Injectable } from '@angular/core';
import { toSignal } from '@angular/core/rxjs-interop';
import { AccountsPrivateApi } from '@domains/accounts/api/accounts-private';
import { type Account } from '@domains/accounts/models/account';
import { BeneficiariesPrivateApi } from '@domains/transfers/api/beneficiaries-private';
import { TransfersPrivateApi } from '@domains/transfers/api/transfers-private';
import { type Beneficiary } from '@domains/transfers/models/beneficiary';
import { Transfer } from '@domains/transfers/models/transfers';
import { CodeGetResponse } from '@framework/core/state/holder';
import { TransactionRoad } from '@framework/core/transactions/transaction-road';
import { flow } from '@framework/flows/flow';
import { FlowFacade } from '@framework/flows/flow-facade';
import { FlowManager } from '@framework/flows/flow-manager';
import { flowRoutes } from '@framework/flows/flow-routes';
import { finish, on, step } from '@framework/flows/flow-table';
import { Back, Forward } from '@framework/flows/flow-transition';
import { TranslatePipe } from '@framework/i18n/translate.pipe';
import { AmountItemComponent } from '@shared/display/amount-item/amount-item';
import { provideIvrVerification } from '@shared/confirmation/call-back/ivr-verification-service';
import { confirmation } from '@shared/confirmation/confirmation';
import { ConfirmationComponent } from '@shared/confirmation/confirmation-block';
import { GenericWrapperComponent } from '@shared/display/generic-wrapper/generic-wrapper';
import { AccountPickerComponent } from '@shared/pickers/account-picker';
import { BeneficiaryPickerComponent } from '@shared/pickers/beneficiary-picker';
import { receipt } from '@shared/confirmation/receipt/receipt';
import { SelectAccountCardComponent } from '@shared/tiles/select-account-card';
import { StepPageComponent } from '@shared/page/step-page';
import { SummaryComponent } from '@shared/confirmation/summary/summary';
import { PrivateModule } from '@shell/private/private.routes';
import { start } from '../../src/app/start';

/**
 * The flow class, the route table and the handle for starting the flow all build on these names. A
 * step added here also needs a page in the routes and its own transitions.
 */
const names = { flowName: 'trial', moduleName: 'private/trial', steps: ['to', 'from', 'confirm', 'summary'] } as const;

/**
 * Each field lists the events that one step understands and where they lead. Choosing a
 * beneficiary sends "from", for example, which toProcess turns into a forward move to that step.
 * Both ends of the flow, back from the first step and either event of the last, finish it.
 */
@Injectable()
class TrialFlow extends flow(names) {
  toProcess = on({ back: finish(), from: step('from', Forward) });
  fromProcess = on({ back: step('to', Back), confirm: step('confirm', Forward) });
  /**
   * These four events are the ones that ConfirmPage can raise through its exits and its "done"
   * setting, so names have to change in both places.
   */
  confirmProcess = on({ back: step('from', Back), to: step('to', Back), finish: finish(), summary: step('summary', Forward) });
  summaryProcess = on({ back: finish(), finish: finish() });
}

/**
 * Carries the transfer from page to page. It is provided in root, so all four pages get the same
 * instance, and what one stores the next can read. It also outlives a run of the flow: a
 * beneficiary stays until another is chosen.
 */
@Injectable({ providedIn: 'root' })
class Transfers {
  readonly #api = inject(TransfersPrivateApi);
  readonly holder = new CodeGetResponse<Transfer>();
  /**
   * Joins the API calls for one transfer: create posts it, read and receipt fetch by id, and
   * change patches it. The calls are wrapped in functions, so nothing is sent when the service is
   * made.
   */
  readonly road = new TransactionRoad<Transfer>({
    holder: () => this.holder,
    create: (body) => this.#api.postTransfersPrivate({ body }),
    read: (id) => this.#api.getTransfersPrivateById({ params: { id } }),
    change: (id, body) => this.#api.patchTransfersPrivateById({ params: { id }, body }),
    receipt: (id) => this.#api.getPdfById({ params: { id } }),
  });
  /**
   * Undefined until ToPage stores a choice. FromPage puts it into the transfer without checking
   * it.
   */
  beneficiary?: Beneficiary;
}

@Component({
  imports: [BeneficiaryPickerComponent, StepPageComponent],
  template: `
    <ravo-step-page title="private.transfers.kvb.title" stepTitle="private.transfers.kvb.to">
      <ravo-beneficiary-picker type="kvb" [beneficiaries]="beneficiaries()" (chosen)="choose($event)" />
    </ravo-step-page>
  `,
})
class ToPage {
  readonly #activeFlow = inject(FlowFacade);
  readonly #transfers = inject(Transfers);
  /**
   * The signal is undefined until the API answers, so the picker has to cope with having no list
   * yet. The call to toSignal must stay in a field initializer, since it needs the injection
   * context.
   */
  protected readonly beneficiaries = toSignal(inject(BeneficiariesPrivateApi).getBeneficiariesPrivateByType({ params: { type: 'BANK' } }));

  /**
   * Stores the choice before it sends the event, because the next page takes the beneficiary from
   * the shared service.
   */
  protected choose(beneficiary: Beneficiary) {
    this.#transfers.beneficiary = beneficiary;
    this.#activeFlow.sendEvent({ name: 'from' });
  }
}

@Component({
  imports: [AccountPickerComponent, StepPageComponent],
  template: `
    <ravo-step-page title="private.transfers.kvb.title" stepTitle="private.transfers.kvb.from" [step]="2">
      <ravo-account-picker [accounts]="accounts()" (chosen)="choose($event)" />
    </ravo-step-page>
  `,
})
class FromPage {
  readonly #activeFlow = inject(FlowFacade);
  readonly #transfers = inject(Transfers);
  protected readonly accounts = toSignal(inject(AccountsPrivateApi).getAccountsPrivate({ query: { getHidden: false } }));

  /**
   * Builds the transfer from the stored beneficiary and the account just picked, with a fixed
   * amount of 100 SAR, as this flow has no step for entering one.
   */
  protected choose(accountFrom: Account) {
    const { beneficiary } = this.#transfers;
    const transfer = new Transfer({ alreadyExecuted: false, accountFrom, beneficiary, amount: { value: 100, currency: 'SAR' } });
    // The event is tied to the creation, because ConfirmPage reads the holder's value while it is
    // being constructed. Arriving earlier, it would find no new transfer there.
    this.#activeFlow.sendEventAfter(this.#transfers.road.create(transfer), { name: 'confirm' });
  }
}

/**
 * Shows the transfer and leaves the confirming to the shared block. The back button and the edit
 * link call confirmation.leave instead of sending events themselves, so that the exits below
 * decide whether something has to be cancelled first. The record is read with "?." throughout, as
 * it may be empty.
 */
@Component({
  imports: [
    AmountItemComponent,
    ConfirmationComponent,
    GenericWrapperComponent,
    SelectAccountCardComponent,
    StepPageComponent,
    TranslatePipe,
  ],
  template: `
    @let transfer = confirmation.record();
    <ravo-step-page title="private.transfers.kvb.title" (back)="confirmation.leave('back')">
      <ravo-generic-wrapper
        [title]="'common.to' | translate"
        [action]="'common.edit' | translate"
        (actionEvent)="confirmation.leave('to')"
        >{{ transfer?.beneficiary?.name }}</ravo-generic-wrapper
      >
      <ravo-select-account-card [account]="transfer?.accountFrom" />
      <ravo-generic-wrapper [header]="false"><ravo-amount-item [amount]="transfer?.amount" /></ravo-generic-wrapper>
      <ravo-confirmation [of]="confirmation" />
    </ravo-step-page>
  `,
})
class ConfirmPage {
  readonly #transfers = inject(Transfers);
  /**
   * Of the exits, "cancel" and "back" cancel first, while "to" merely names its event. The
   * function for "cancel" gives "finish" only if the cancelling succeeded; otherwise it gives
   * undefined, so no event is named. After a confirmed transfer "summary" follows.
   */
  protected readonly confirmation = confirmation({
    transaction: this.#transfers.holder.value,
    // The arguments change places here: the confirmation passes the transfer first, the road
    // expects the state first.
    send: (transfer, state) => this.#transfers.road.change(state, transfer),
    callBack: 'answered',
    afterFailure: 'on',
    done: 'summary',
    exits: {
      cancel: { cancels: 'first', event: (cancelled) => (cancelled ? 'finish' : undefined) },
      back: { cancels: 'first', event: 'back' },
      to: 'to',
    },
  });
}

/**
 * Last step of the flow, fed entirely from what the shared service still holds after the
 * confirmation.
 */
@Component({
  imports: [SummaryComponent],
  template: `<ravo-summary title="private.transfers.kvb.title" [note]="note" [receipt]="receipt" />`,
})
class SummaryPage {
  readonly #transfers = inject(Transfers);
  /**
   * The reference is read once, when the page is made, so the holder must have the confirmed
   * transfer by then.
   */
  protected readonly note = {
    lines: [['private.transfers.kvb.success_message', { ref: this.#transfers.holder.value?.journalId }]],
  } as const;
  /**
   * Wrapped in a function, so that creating the page doesn't ask for the PDF.
   */
  protected readonly receipt = receipt(() => this.#transfers.road.receipt());
}

/**
 * The keys are the step names from above, each with the page that shows it.
 */
const routes = flowRoutes([TrialFlow, { to: ToPage, from: FromPage, confirm: ConfirmPage, summary: SummaryPage }]);

/**
 * Adds the trial route first and starts the app afterwards, so that the route is there when the
 * app sets itself up. If the private module had no children, nothing would be added and no error
 * raised. The handle on window starts the flow from outside, since no screen leads to it.
 */
export async function bootstrap() {
  PrivateModule[0].children?.push({ path: 'trial', providers: [provideIvrVerification()], children: routes });
  const { injector } = await start();
  const open = () => injector.get(FlowManager).startFlow(names.moduleName, names.flowName);
  Object.assign(window, { openTrial: open });
}
