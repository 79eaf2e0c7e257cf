import type { Json } from '@framework/models/model';
import { type IPSProxyAccount, type IPSProxyAccountEnums, IPSProxyAlias } from './ips';

export type AliasType = keyof typeof IPSProxyAccountEnums.AliasType;

type RowInput = Json<IPSProxyAlias> & { readonly index?: number; readonly toDelete?: boolean };

/** One row of the form in which the customer edits an account's aliases. Only its `model` is sent to the bank. */
export class IPSProxyAliasFormElement {
  /** The index of the next row. Indexes are unique across all forms. */
  static nextIndex = 0;

  readonly index: number;
  /** The alias as edited. */
  readonly newModel: IPSProxyAlias;
  delete: boolean;

  /** `originalModel` is the stored alias that the row was made from. */
  constructor(
    input: RowInput = {},
    readonly originalModel?: IPSProxyAccount,
  ) {
    this.newModel = new IPSProxyAlias(originalModel?.json());
    this.newModel.parse(input);
    this.newModel.aliasValue ??= '';
    this.delete = !!input.toDelete;
    this.index = input.index || IPSProxyAliasFormElement.nextIndex;
    IPSProxyAliasFormElement.nextIndex = Math.max(IPSProxyAliasFormElement.nextIndex, this.index + 1);
  }

  get model(): IPSProxyAlias {
    return this.newModel;
  }
  get aliasType(): string | undefined {
    return this.newModel.aliasType;
  }
  get aliasId(): number | undefined {
    return this.newModel.aliasId;
  }
  get creationDate(): string | undefined {
    return this.newModel.creationDate;
  }

  get action(): string | undefined {
    return this.newModel.action;
  }
  set action(action: string) {
    this.newModel.action = action;
  }

  get aliasValue(): string {
    return this.newModel.aliasValue ?? '';
  }
  set aliasValue(value: string | null | undefined) {
    this.newModel.aliasValue = value ?? '';
  }

  /** Emptying a stored alias withdraws it too. */
  get toDelete(): boolean {
    return this.delete || (!this.aliasValue && this.hasOriginalModel());
  }
  set toDelete(mark: boolean) {
    this.delete = mark;
  }

  get controlName(): string {
    return `${this.aliasType?.toLowerCase()}${this.index}`;
  }
  get isNew(): boolean {
    return !this.hasOriginalModel();
  }
  get isUpdated(): boolean {
    return this.hasOriginalModel() && this.originalModel?.aliasValue !== this.aliasValue;
  }

  hasOriginalModel(): boolean {
    return !!this.originalModel?.aliasId;
  }
}
