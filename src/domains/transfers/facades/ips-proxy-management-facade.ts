/*
 * Lets the customer register, change and withdraw the aliases of an account for instant payments.
 * Choosing an account turns its stored aliases into rows. Edits add, change or mark those rows,
 * and `aliasDiff` turns them into the list of changes that is sent as one transaction.
 * Registration, modification and deactivation each have a TransactionRoad of their own, and
 * `isModificationFlow` picks between the first two, so a flow has to be initialised before an
 * update is sent. Deactivation works on the stored aliases instead of the rows and keeps its
 * answers in separate holders.
 */
import { inject, Injectable } from '@angular/core';
import type { Account } from '@domains/accounts/models/account';
import { UserFacade } from '@domains/identity/facades/user-facade';
import { ApplicationService } from '@framework/core/application/application';
import type { KeyDescriptionResponse } from '@framework/core/codes/key-description';
import { CLEAR_ALL, facade } from '@framework/core/state/facade';
import { CodeGetResponse } from '@framework/core/state/holder';
import { TransactionRoad, type TransactionSteps } from '@framework/core/transactions/transaction-road';
import { type Observable } from 'rxjs';
import type { PostProxyManageByPathPathEnum } from '../api/ips-private';
import { IpsPrivateApiCustom, type IpsProxyAccountEntry } from '../api/ips-private-custom';
import { IPSProxyAccount, IPSProxyAccountTransaction, IPSProxyAlias, type IPSProxyCustomerData } from '../models/ips';
import { type AliasType, IPSProxyAliasFormElement } from '../models/ips-alias-row';

export const DEFAULT_MAX_PROXY_ALIASES = 6;

type Row = IPSProxyAliasFormElement;
type Transaction = IPSProxyAccountTransaction;

/**
 * Without a type all elements pass, and a missing list gives an empty array. The result is a new
 * array with the same elements in it.
 */
const ofType = <T extends { readonly aliasType?: string }>(all: readonly T[] | undefined, type: AliasType | undefined): T[] =>
  all?.filter(({ aliasType }) => !type || aliasType === type) ?? [];

/** A stored alias proposes its row's number. Two rows with one number would share a field. */
function rowsOf(aliases: readonly IPSProxyAccount[]): Row[] {
  const rows: Row[] = [];
  for (const alias of aliases) {
    // Of two aliases that both propose 5, the first row gets 5 and the second gets undefined, so
    // that it doesn't take over the number of the first.
    const isTaken = rows.some(({ index }) => index === alias.index);
    rows.push(new IPSProxyAliasFormElement({ index: isTaken ? undefined : alias.index }, alias));
  }
  return rows;
}

class IpsProxyManagementState {
  accountsListResponse = new CodeGetResponse<IpsProxyAccountEntry[]>();
  customerDataResponse = new CodeGetResponse<IPSProxyCustomerData>();
  /** The registration or modification. */
  transactionResponse = new CodeGetResponse<Transaction>();
  /** The aliases of the current account as they are being edited. */
  rows: readonly Row[] = [];
  desactivationsReasonsResponse = new CodeGetResponse<KeyDescriptionResponse[]>();
  /** The deactivation as it was created, and as it ended. */
  postProxyManageResponse = new CodeGetResponse<Transaction>();
  patchProxyManageResponse = new CodeGetResponse<Transaction>();
  proxyManagePdfResponse = new CodeGetResponse<Blob>();
  /**
   * As long as no flow was initialised this is undefined, which counts as a registration when a
   * road is picked.
   */
  isModificationFlow: boolean | undefined = undefined;
  registerAccount: Account | null | undefined = undefined;
  currentAccount?: IpsProxyAccountEntry;
}

/** The aliases by which instant payments reach the customer's accounts: the list, the rows being edited, and their transactions. */
@Injectable({ providedIn: 'root' })
export class IpsProxyManagementFacade extends facade('IpsProxyManagementFacade', IpsProxyManagementState) {
  readonly #api = inject(IpsPrivateApiCustom);
  readonly #application = inject(ApplicationService);
  readonly #user = inject(UserFacade);

  /**
   * Registration and modification fill the same holder, so screens read the result in one place.
   * This field must stand before the two roads below, since fields are initialised in order.
   */
  readonly #updates = { holder: () => this.transactionResponse, sends: 'state', asksCode: true } as const;
  readonly #register = this.#roadOn('register', this.#updates);
  readonly #modify = this.#roadOn('modify', this.#updates);
  /**
   * Created and ended deactivations are kept apart: the created one is held by
   * `postProxyManageResponse`, the ended one by `patchProxyManageResponse`. Both are needed, as
   * ending it and fetching its receipt start from the created one.
   */
  readonly #deactivate = this.#roadOn('deactivate', {
    parse: (deactivation) => this.#withReason(deactivation),
    confirmed: (deactivation) => this.patchProxyManageResponse.set(deactivation),
  });

  readonly loadDesactivationReasons = this.requests(
    'desactivationsReasonsResponse',
    IpsPrivateApiCustom,
    (api) => api.getProxyDesactivationReasons,
    {
      clear: 'all',
    },
  );

  get userCanManage(): boolean {
    return this.#user.userHasAllRoles(['FUNC_SND_IPS_PROXY_ACC']);
  }
  get accountList$() {
    return this.accountsListResponse;
  }
  get customerData$() {
    return this.customerDataResponse;
  }
  get desactivationReasons() {
    return this.desactivationsReasonsResponse;
  }
  get updateTransactionResponse() {
    return this.transactionResponse;
  }

  // The account that is being worked on

  get currentAccount(): IpsProxyAccountEntry | undefined {
    return this.state.currentAccount;
  }
  /**
   * Rebuilds the rows from the stored aliases, so assigning an account discards unsent edits, even
   * if it is the same account. Undefined empties the rows but leaves the previous account
   * readable.
   */
  set currentAccount(entry: IpsProxyAccountEntry | undefined) {
    if (entry) this.state.currentAccount = entry;
    this.state.rows = rowsOf(entry?.aliases ?? []);
  }
  /**
   * This and the two getters below read the aliases as they are stored. Those whose names begin
   * with `formAccount` read the rows as edited.
   */
  get currentAccountIdNumber(): IPSProxyAccount | undefined {
    return ofType(this.currentAccount?.aliases, 'NATID')[0];
  }
  get currentAccountPhones(): IPSProxyAccount[] {
    return ofType(this.currentAccount?.aliases, 'MOBILE');
  }
  get currentAccountEmails(): IPSProxyAccount[] {
    return ofType(this.currentAccount?.aliases, 'EMAIL');
  }

  loadProxyAccounts(force = false): void {
    if (force) {
      // Because the load below asks for `once`, a forced reload has to empty the holder first. The
      // rows go too, as they came from the old list.
      this.resetCurrentAccount();
      this.accountsListResponse.clear();
    }
    this.load('accountsListResponse', this.#api.getProxyInquiryAccountsMapped(), { once: true });
  }

  loadCustomerData(): void {
    // An ID number that arrives is written into rows added during editing, and a stored one keeps
    // its value. If the number was there before the switch, `toggleIdNumber` puts it in directly.
    this.load('customerDataResponse', this.#api.getProxyInquiryCustomerData(), {
      once: true,
      // The ID number may have been switched on before it was known.
      before: ({ idNumber }) => this.getNewFormElements('NATID').forEach((row) => (row.aliasValue = idNumber)),
    });
  }

  initializeRegistration(account: Account): void {
    this.loadCustomerData();
    this.registerAccount = account;
    // The IBAN is sent without the spaces that group it for display: 'SA12 3456' becomes
    // 'SA123456'.
    const accountDetails = new IPSProxyAccount({ shortName: account.nickName, iban: account.iban?.replaceAll(' ', '') });
    // Must come before the rows are added, because this setter replaces them all.
    this.currentAccount = { accountDetails, aliases: [] };
    this.isModificationFlow = false;
    // Offers one empty field of each sort. If it stays empty, `aliasDiff` leaves it out, so the
    // customer needn't fill in both.
    this.addPhone();
    this.addEmail();
  }

  initializeModification(entry: IpsProxyAccountEntry): void {
    this.loadCustomerData();
    // No rows are added here, as the setter makes them from the stored aliases.
    this.currentAccount = entry;
    this.registerAccount = null;
    this.isModificationFlow = true;
  }

  resetCurrentAccount(): void {
    // Drops the edits alone. The account itself stays, and so does the chosen flow.
    this.state.rows = [];
  }

  // Its rows

  get currentAccountAliasesForm(): Row[] {
    // The array is a copy but the rows are not: writing to a row changes what will be sent, while
    // adding to this array doesn't.
    return [...this.state.rows];
  }
  get formAccountIdNumber(): Row | undefined {
    return this.getAvailableFormElements('NATID')[0];
  }
  get formAccountPhones(): Row[] {
    return this.getAvailableFormElements('MOBILE');
  }
  get formAccountEmails(): Row[] {
    return this.getAvailableFormElements('EMAIL');
  }
  get maxPhones(): number {
    return this.getMaxOfAlias('MOBILE');
  }
  get maxEmails(): number {
    return this.getMaxOfAlias('EMAIL');
  }
  get canAddPhone(): boolean {
    return this.#hasRoom('MOBILE');
  }
  get canAddEmail(): boolean {
    return this.#hasRoom('EMAIL');
  }
  /** Withdrawals alone are no change that can be sent. */
  get areAliasValid(): boolean {
    // An empty new row or a switched-off ID number gives false. A phone changed from '9661' to
    // '9662' gives true, and withdrawals may then go along with it.
    return this.state.rows.some((row) => (row.isNew || row.isUpdated) && !!row.aliasValue);
  }

  getMaxOfAlias(type: AliasType): number {
    const { ipsMaxMobileProxies, ipsMaxEmailProxies } = this.#application.applicationResponse.value ?? {};
    // The `||` makes 0 count like a missing limit: a phone limit of 2 stays 2, an e-mail limit of
    // 0 becomes 6. Before the application information has arrived, both are 6. An account has one
    // ID number at most.
    return { NATID: 1, MOBILE: ipsMaxMobileProxies, EMAIL: ipsMaxEmailProxies }[type] || DEFAULT_MAX_PROXY_ALIASES;
  }

  getAvailableFormElements(type: AliasType): Row[] {
    // Rows marked for withdrawal are hidden from the form and free their place under the limit,
    // though they stay in the state until sent.
    return ofType(this.state.rows, type).filter(({ toDelete }) => !toDelete);
  }
  getNewFormElements(type?: AliasType): Row[] {
    return ofType(this.state.rows, type).filter(({ isNew }) => isNew);
  }
  getModifiedFormElements(type?: AliasType): Row[] {
    // A row that was changed and then deleted is left out, since it is already among the
    // withdrawals and would otherwise be sent twice.
    return ofType(this.state.rows, type).filter(({ isUpdated, toDelete }) => isUpdated && !toDelete);
  }
  /**
   * A stored row whose value was emptied is found here too, so clearing a field withdraws its
   * alias.
   */
  getDeletedFormElements(type?: AliasType): Row[] {
    return ofType(this.state.rows, type).filter(({ toDelete }) => toDelete);
  }

  addPhone(value?: string): Row | undefined {
    return this.addAlias('MOBILE', value);
  }
  addEmail(value?: string): Row | undefined {
    return this.addAlias('EMAIL', value);
  }
  /** Nothing at the limit. */
  addAlias(aliasType: AliasType, aliasValue?: string): Row | undefined {
    if (!this.#hasRoom(aliasType)) return undefined;
    const row = new IPSProxyAliasFormElement({ aliasType, aliasValue });
    // A new array takes the place of the old one, so lists that were read earlier don't change
    // afterwards.
    this.state.rows = [...this.state.rows, row];
    return row;
  }

  deleteAlias(row: Row | undefined): void {
    // The bank doesn't know a new row, so it simply disappears. A stored one is marked and kept,
    // as its withdrawal still has to be sent.
    if (row?.isNew) this.state.rows = this.state.rows.filter((other) => other !== row);
    else if (row) row.toDelete = true;
  }

  toggleIdNumber(on = false): void {
    // A stored number that was switched off is brought back instead of being added anew, so off
    // and on again leaves no change to send. Switching on twice adds nothing either, because the
    // limit of one is reached.
    const [withdrawn] = this.getDeletedFormElements('NATID');
    if (!on) this.deleteAlias(this.formAccountIdNumber);
    else if (withdrawn) withdrawn.toDelete = false;
    else this.addAlias('NATID', this.customerDataResponse.value?.idNumber);
  }

  /** Withdrawals, then changes, then additions. */
  aliasDiff(): IPSProxyAlias[] {
    // The order of these keys is the order in which the changes are sent, whatever order they were
    // made in. New rows without a value are left out.
    const byAction = {
      DES: this.getDeletedFormElements(),
      MOD: this.getModifiedFormElements(),
      REG: this.getNewFormElements().filter(({ aliasValue }) => aliasValue),
    };
    // The action is written onto the row before `model` is read, so that it is part of what is
    // sent.
    return Object.entries(byAction).flatMap(([action, rows]) => rows.map((row) => Object.assign(row, { action }).model));
  }

  // Registering and modifying

  get updateTransactionResponseIdNumber(): IPSProxyAlias | undefined {
    return this.#staying('NATID')[0];
  }
  get updateTransactionResponsePhones(): IPSProxyAlias[] {
    return this.#staying('MOBILE');
  }
  get updateTransactionResponseEmails(): IPSProxyAlias[] {
    return this.#staying('EMAIL');
  }

  /** Asks for the code too, if the transaction needs one. */
  postUpdateProxyAccountAliases(): Observable<Transaction> {
    // The account's details come from `currentAccount`, which the initialising methods set, and
    // the changes are worked out from the rows at this moment.
    const { iban, shortName } = this.currentAccount?.accountDetails ?? {};
    const customerData = this.customerDataResponse.value ?? undefined;
    return this.#update.create(
      new IPSProxyAccountTransaction({ alreadyExecuted: false, customerData, iban, shortName, proxyAlias: this.aliasDiff() }),
    );
  }
  confirmUpdateProxyAccountAliases(): Observable<Transaction> {
    return this.patchUpdateProxyAccountAliases('SUCCESS');
  }
  cancelUpdateProxyAccountAliases(): Observable<Transaction> {
    return this.patchUpdateProxyAccountAliases('CANCELLED');
  }
  /** The held transaction, unless the screen names its own. */
  patchUpdateProxyAccountAliases(state: string, transaction?: Transaction): Observable<Transaction> {
    return this.#update.change(state, transaction);
  }
  loadUpdateProxyManagePdf(): Observable<Blob> {
    return this.request('proxyManagePdfResponse', this.#update.receipt(), CLEAR_ALL);
  }

  // Deactivating

  /** Every alias of the current account, to be withdrawn. */
  getIPSProxyAlias(): IPSProxyAlias[] {
    // The action stands after the spread and so replaces one the alias already had. The objects
    // are new, so the stored aliases stay as they are if the customer cancels. Without an account
    // the list is empty.
    return this.currentAccount?.aliases.map((alias) => new IPSProxyAlias({ ...alias.json(), action: 'DES' })) ?? [];
  }

  postProxyManageDeactivation(reasonOtpOut: string, description?: string): Observable<Transaction> {
    // Read from the first stored alias, whereas an update takes them from the account's details.
    const { iban, shortName } = this.currentAccount?.aliases[0] ?? {};
    const body = new IPSProxyAccountTransaction({
      alreadyExecuted: false,
      actionOtpOut: 'OTP_OUT',
      iban,
      shortName,
      proxyAlias: this.getIPSProxyAlias(),
      reasonOtpOut,
      description,
    });
    // The created record is kept because the confirmation, the cancellation and the receipt all
    // refer to it.
    return this.request('postProxyManageResponse', this.#deactivate.create(body), CLEAR_ALL);
  }
  patchProxyManageDeactivationSuccess(): Observable<Transaction> {
    return this.#endDeactivation('SUCCESS');
  }
  patchProxyManageDeactivationCancel(): Observable<Transaction> {
    return this.#endDeactivation('CANCELLED');
  }
  loadProxyManagePdf(): Observable<Blob> {
    return this.request('proxyManagePdfResponse', this.#deactivate.receipt(this.postProxyManageResponse.value?.id), CLEAR_ALL);
  }

  #endDeactivation(state: string): Observable<Transaction> {
    // Passes on the whole created record, not just its id, so a description filled in from the
    // reason goes back to the bank. The deactivation must have been created before.
    return this.request('patchProxyManageResponse', this.#deactivate.change(state, this.postProxyManageResponse.value), CLEAR_ALL);
  }

  /** Without words of the customer's own, those of the chosen reason are shown, and travel with the confirmation. */
  #withReason(deactivation: Transaction): Transaction {
    const reason = this.desactivationsReasonsResponse.value?.find(({ key }) => key === deactivation.reasonOtpOut);
    // If the customer wrote nothing, a reason with the description 'Account closed' puts those
    // words into the record. Text of the customer's own stays, and so does an empty description if
    // the reasons aren't loaded or the key isn't among them.
    if (!deactivation.description && reason?.description) deactivation.description = reason.description;
    return deactivation;
  }

  /**
   * Worked out at each use, so creating, confirming and fetching the receipt follow the same path
   * as long as the flow isn't switched in between.
   */
  get #update() {
    return this.isModificationFlow ? this.#modify : this.#register;
  }

  #staying(type: AliasType): IPSProxyAlias[] {
    // After an update, the withdrawn aliases are still part of the transaction but no longer reach
    // the account, so result screens get the rest.
    return ofType(this.transactionResponse.value?.proxyAlias, type).filter(({ action }) => action !== 'DES');
  }

  #hasRoom(type: AliasType): boolean {
    // With a limit of 6 and six rows, one of them marked for withdrawal, five count and one more
    // can be added.
    return this.getAvailableFormElements(type).length < this.getMaxOfAlias(type);
  }

  /**
   * One path segment serves all four requests, so a transaction is read, ended and printed where
   * it was created. The given steps are spread last and can add to these defaults or replace them.
   */
  #roadOn(path: keyof typeof PostProxyManageByPathPathEnum, steps: Partial<TransactionSteps<Transaction>>) {
    return new TransactionRoad<Transaction>({
      create: (body) => this.#api.postProxyManageByPath({ params: { path }, body }),
      read: (id) => this.#api.getProxyManageByIdAndPath({ params: { id, path } }),
      change: (id, body) => this.#api.patchProxyManageByIdAndPath({ params: { id, path }, body }),
      receipt: (id) => this.#api.getProxyManagePdfByIdAndPath({ params: { id, path } }),
      ...steps,
    });
  }
}
