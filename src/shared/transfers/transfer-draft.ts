import { type Purpose } from '@domains/common/models/purpose';
import { type Transfer } from '@domains/transfers/models/transfers';

/** What the shared steps write into: the facade of transfers, or that of standing orders. */
export interface TransferDraft {
  readonly transfer: Transfer;
  selectedPurpose: Pick<Purpose, 'code' | 'description'> | null | undefined;
}
