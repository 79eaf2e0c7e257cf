/** What the keys of this flow's texts begin with. */
export const TEXTS = 'private.transfers.sendora.sendora_transfer';
export const TITLE = `${TEXTS}.sendora_transfer_title` as const;
