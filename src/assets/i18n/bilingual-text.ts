/** A leaf of the text tree. An Arabic text that is marked "[AR]" stands in until the bank's label for it arrives. */
export interface BilingualText {
  readonly en: string;
  readonly ar: string;
}

/** The trees are checked against this, so that a text without one of the languages doesn't compile. */
export interface TextSection {
  readonly [key: string]: TextSection | BilingualText;
}
