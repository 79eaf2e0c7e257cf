/** The places of a mask: "9" a digit, "A" a letter, "*" either. Other signs stand between what is typed; none of them a letter or digit. */
const places: Readonly<Record<string, RegExp>> = { '9': /\d/, A: /\p{L}/u, '*': /[\p{L}\d]/u };

export const isMaskComplete = (text: string, mask: string) =>
  takeOutOfMask(putIntoMask(text, mask)).length === [...mask].filter((place) => places[place]).length;

export const takeOutOfMask = (text: string) => text.replace(/[^\p{L}\p{Nd}]/gu, '');

export function putIntoMask(text: string, mask: string): string {
  const typed = [...text];
  let shown = '';
  let between = '';
  for (const place of mask) {
    if (!places[place]) {
      between += place;
      continue;
    }
    const next = typed.findIndex((character) => places[place].test(character));
    if (next < 0) break;
    shown += between + typed.splice(0, next + 1).at(-1);
    between = '';
  }
  return shown;
}
