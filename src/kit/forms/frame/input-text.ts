/** What is to stand in an input once the keyboard has composed a word, and what the keyboard has left there so far. */
interface Waiting {
  text: string;
  caret: number;
  readonly typed: string;
  readonly typedCaret: number;
}

/**
 * Writes into the input of a field. While the keyboard composes a word, that waits for the end of the word: after any change from outside
 * the keyboard would put the whole word in again.
 */
export class InputText {
  readonly #element: HTMLInputElement | HTMLTextAreaElement;
  #last?: Waiting;

  constructor(element: HTMLInputElement | HTMLTextAreaElement) {
    this.#element = element;
    element.addEventListener('compositionend', () => this.#endWord());
    // A word that gets lost, such as when a password is shown, ends without that event.
    element.addEventListener('blur', () => this.#write(this.text));
  }

  /** Some browsers end the word before the last `input`. What has changed by then isn't to be overwritten. */
  get #waiting(): Waiting | undefined {
    return this.#last?.typed === this.#element.value ? this.#last : undefined;
  }

  get text(): string {
    return this.#waiting?.text ?? this.#element.value;
  }
  set text(text: string) {
    if (text === this.text) return;
    // An emptied field mustn't go on showing what it no longer holds.
    if (this.#waiting && text) Object.assign(this.#waiting, { text, caret: text.length });
    else this.#write(text);
  }

  /** In place of what was typed. */
  correct(text: string, caret: number, isComposing: boolean): void {
    const { value, selectionStart } = this.#element;
    if (isComposing) this.#last = { text, caret, typed: value, typedCaret: selectionStart ?? value.length };
    else this.#write(text, caret);
  }

  #endWord(): void {
    if (!this.#waiting) return;
    const { text, caret, typedCaret } = this.#waiting;
    // A tap elsewhere in the text ends the word too.
    this.#write(text, Math.max(0, caret + (this.#element.selectionStart ?? 0) - typedCaret));
  }

  /** Only another text is written: writing moves the caret to the end. */
  #write(text: string, caret?: number): void {
    this.#last = undefined;
    if (text === this.#element.value) return;
    this.#element.value = text;
    if (caret !== undefined) this.#element.setSelectionRange(caret, caret);
  }
}
