export const Forward = 'Forward';
export const Back = 'Back';
export const BottomToTop = 'BottomToTop';
export const TopToBottom = 'TopToBottom';
export const Fade = 'Fade';
export const None = 'None';

/** How a page takes the place of the one before. */
export const FlowTransition = { Forward, Back, BottomToTop, TopToBottom, Fade, None } as const;
export type FlowTransition = keyof typeof FlowTransition;
