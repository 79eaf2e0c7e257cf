/**
 * Whoever brings texts adds their keys here, so that a misspelt key doesn't compile:
 * `declare module '@framework/i18n/text-key' { interface KnownTexts { mine: KeyOf<typeof myTexts> } }`
 */
// eslint-disable-next-line @typescript-eslint/no-empty-object-type
export interface KnownTexts {}

export type TextKey = KnownTexts[keyof KnownTexts];

/** Values for the placeholders of a text. */
export type TextParams = Readonly<Record<string, unknown>>;
