/*
 * Runs the list, add, delete and call-back flows for beneficiaries of one kind, and offers them
 * through three root facades under names of their own. What differs between the kinds sits in a
 * small record handed to the constructor, which the shared flows read when they are called. Adding
 * and deleting take two steps: a post creates a transaction that the inherited facade holds, then
 * a confirmation or cancellation ends that held transaction. A confirmation therefore has to
 * follow its post.
 */
import { Injectable } from '@angular/core';
import { AccountBankRequest } from '@domains/accounts/models/account-details';
import { EMPTY, map, type Observable } from 'rxjs';
import type { Beneficiary } from '../models/beneficiary';
import {
  ActivationCallbackTransRequest,
  BeneficiaryAddCmd,
  BeneficiaryListOperationRequest,
  TemplateDetails,
} from '../models/beneficiary-requests';
import { Beneficiaries, type BeneficiaryListType } from './beneficiaries-facade';

interface Kind {
  readonly list: BeneficiaryListType;
  /**
   * The kind's name in an activation call, which can differ from that of its list: 'INTL' goes
   * with the list 'INTERNATIONAL'.
   */
  readonly callBack: string;
  /** What a new one's transaction says of its kind. */
  readonly add?: { readonly beneficiaryType: string; readonly type?: string };
}

const KVB: Kind = { list: 'BANK', callBack: 'BANK', add: { beneficiaryType: 'KVB' } };
const LOCAL: Kind = { list: 'LOCAL', callBack: 'LOCAL', add: { beneficiaryType: 'LOCAL', type: 'ADD_BENEFICIARY' } };
/**
 * Has no `add`, because its facade creates from a complete transaction given by the caller and
 * doesn't go through the shared `add`.
 */
const INTERNATIONAL: Kind = { list: 'INTERNATIONAL', callBack: 'INTL' };

/** The beneficiaries of one kind, whose list is kept until it changes. */
export abstract class BankBeneficiaries extends Beneficiaries {
  constructor(
    name: string,
    private readonly kind: Kind,
  ) {
    // `kind` is assigned after this call returns, so neither a base constructor nor a field
    // initialiser may read it. The members below read it inside their functions.
    super(name);
  }

  /**
   * The filter for active ones is applied before the list is held, so the full and the filtered
   * list share one holder.
   */
  protected readonly loadList = (force = false, activeOnly = false): void => {
    this.load('beneficiariesResponse', this.getBeneficiariesByType(this.kind.list, activeOnly), { once: !force });
  };

  protected readonly add = (newBeneficiary: Beneficiary): Observable<BeneficiaryAddCmd> => {
    // Written onto the caller's own object, not onto a copy.
    newBeneficiary.type = this.kind.list;
    // The kind's part is spread first, so the fields named after it would win over equal ones. A
    // LOCAL body gets beneficiaryType 'LOCAL' and type 'ADD_BENEFICIARY', a KVB body gets just
    // beneficiaryType 'KVB'.
    const body = new BeneficiaryAddCmd({
      ...this.kind.add,
      alreadyExecuted: false,
      newBeneficiary,
      newBeneficiaryDetails: new TemplateDetails(),
    });
    return this.postAddBeneficiary({ body });
  };
  /**
   * No record is passed, so this ends the transaction that the preceding `add` left in the holder.
   * The same goes for the cancellation and for the pair that ends a deletion.
   */
  protected readonly confirmAdd = () => this.adding.change('SUCCESS');
  protected readonly cancelAdd = () => this.adding.change('CANCELLED');

  /** The one whose id is in `selectedBeneficiaryId`. */
  protected readonly delete = (): Observable<BeneficiaryListOperationRequest> => {
    const id = this.selectedBeneficiaryId;
    // Without a choice nothing is posted, and the caller sees a completion with neither value nor
    // error. The comparison is with undefined, so an id of 0 counts as chosen.
    if (id === undefined) return EMPTY;
    const body = new BeneficiaryListOperationRequest({
      alreadyExecuted: false,
      beneficiaryType: this.kind.list,
      indexBeneficiaries: [id],
      type: 'DELETE_BENEFICIARY',
    });
    return this.postDeleteBeneficiary({ body });
  };
  protected readonly confirmDelete = () => this.deleting.change('SUCCESS');
  protected readonly cancelDelete = () => this.deleting.change('CANCELLED');

  /** The bank calls the customer, who then confirms the new beneficiary. */
  protected readonly callBack = (beneficiaryIndex?: number): Observable<ActivationCallbackTransRequest> => {
    const { callBack: type } = this.kind;
    return this.postActivationCallback({
      body: new ActivationCallbackTransRequest({ type, beneficiaryIndex, autoRequest: true, result: true }),
    });
  };

  /** The receipt of the new beneficiary. */
  loadPdf(): Observable<Blob> {
    // The id comes from the held answer to the add, so a receipt can be had once the add was
    // answered. Before that the result completes without a value.
    const id = this.beneficaryAddResponse.value?.id;
    return id ? this.getAddPdfById({ params: { id } }) : EMPTY;
  }
}

/** Beneficiaries with an account at this bank. */
@Injectable({ providedIn: 'root' })
export class BeneficiariesKvbFacade extends BankBeneficiaries {
  /**
   * Base class fields are initialised before those of a subclass, so `loadList` and the others
   * exist by now. Being arrow functions, they keep their `this` under the new name.
   */
  readonly loadKvbBeneficiaries = this.loadList;
  readonly postAddBeneficiaryKvb = this.add;
  readonly patchAddBeneficiaryKvb = this.confirmAdd;
  readonly patchCancelAddBeneficiaryKvb = this.cancelAdd;
  readonly postDeleteBeneficiaryKvb = this.delete;
  readonly patchDeleteBeneficiaryKvb = this.confirmDelete;
  readonly patchCancelDeleteBeneficiaryKvb = this.cancelDelete;
  readonly postKvbActivationCallback = this.callBack;

  constructor() {
    super('BeneficiariesKvbFacade', KVB);
  }
}

/** Beneficiaries at other banks of the country. */
@Injectable({ providedIn: 'root' })
export class BeneficiariesLocalFacade extends BankBeneficiaries {
  readonly loadLocalBeneficiaries = this.loadList;
  readonly postAddBeneficiaryLocal = this.add;
  readonly patchAddBeneficiaryLocal = this.confirmAdd;
  readonly patchCancelAddBeneficiaryLocal = this.cancelAdd;
  readonly postDeleteBeneficiaryLocal = this.delete;
  readonly patchDeleteBeneficiaryLocal = this.confirmDelete;
  readonly patchCancelDeleteBeneficiaryLocal = this.cancelDelete;

  constructor() {
    super('BeneficiariesLocalFacade', LOCAL);
  }

  postLocalActivationCallback() {
    // Needs the answer to the add to be held, as the new beneficiary's index is read from it: a
    // reference result of '17' is sent as 17.
    return this.callBack(Number(this.beneficaryAddResponse.value?.referenceResult));
  }

  /** Silent: it starts when the customer leaves the field, and the loader would swallow that tap. */
  postLocalBankInfo(iban: string) {
    return this.postBankInfo({ body: new AccountBankRequest({ bankType: 'LOCAL', iban }), silent: true });
  }
}

/** Beneficiaries abroad. */
@Injectable({ providedIn: 'root' })
export class BeneficiariesInternationalFacade extends BankBeneficiaries {
  readonly loadInternationalBeneficiaries = this.loadList;
  /** Takes the whole transaction, as its screen knows the bank's details. */
  readonly postAddBeneficiaryInternational = this.postAddBeneficiary.bind(this);
  readonly patchAddBeneficiaryInternational = this.confirmAdd;
  readonly patchCancelAddBeneficiaryInternational = this.cancelAdd;
  readonly postDeleteBeneficiaryInternational = this.delete;
  readonly patchDeleteBeneficiaryInternational = this.confirmDelete;
  readonly patchCancelDeleteBeneficiaryInternational = this.cancelDelete;
  readonly postInternationalActivationCallback = this.callBack;

  constructor() {
    super('BeneficiariesInternationalFacade', INTERNATIONAL);
  }

  /** The newest first. */
  get sortedBeneficiaresResponse(): Observable<Beneficiary[]> {
    // A higher id is taken to be newer, and a missing one counts as 0: the ids 3, none and 9 come
    // out as 9, 3, none.
    return this.beneficiariesResponse.valueNotNull$.pipe(map((list) => list.sort((a, b) => (b.id ?? 0) - (a.id ?? 0))));
  }
}
