import { Beneficiary } from '@domains/transfers/models/beneficiary';
import { type Transfer } from '@domains/transfers/models/transfers';

const INSTANT = { path: 'ips', type: 'IPS', title: 'private.transfers.ips.ips_transfers.title' } as const;
const REGULAR = { path: 'local', type: 'LOCAL', title: 'private.transfers.local.title' } as const;

/** What differs between the two ways that a local transfer can take. */
export const railOf = (isInstant: boolean | undefined) => (isInstant ? INSTANT : REGULAR);

/** Writes the rail into a transfer. Its beneficiary is the record of the held list, so the transfer gets a copy. */
export function putOnRail(transfer: Transfer, { type }: ReturnType<typeof railOf>): void {
  transfer.overwrite({ type, beneficiary: new Beneficiary({ ...transfer.beneficiary?.json(), type }) });
}

/** On the instant rail these stand as the customer chose them, whatever the bank answers. */
export const feesOf = ({ fee, feeAmount, feeWithoutVAT, vatAmount }: Transfer) => ({ fee, feeAmount, feeWithoutVAT, vatAmount });
