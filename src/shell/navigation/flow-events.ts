/** What pages say to their flow, beside the names of its steps. */
export const FlowEvents = { Back: 'back', Confirm: 'confirm', Finish: 'finish', Cancel: 'cancel' } as const;
