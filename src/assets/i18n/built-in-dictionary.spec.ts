/*
 * Holds the flattened dictionary to fixed counts, a fixed order of sections and a few sample
 * texts. A label that is lost, or added in the wrong place, changes a count and fails with the
 * hint.
 */
import { addedTexts } from './added-texts';
import { BuiltInDictionary, DictionaryLocalesList } from './built-in-dictionary';

const texts = DictionaryLocalesList[0].locales as Record<string, { en: string; ar: string }>;
const keys = Object.keys(texts);
/**
 * The dot at the end keeps a section from counting the keys of a longer name that merely begins
 * alike.
 */
const below = (path: string) => keys.filter((key) => key.startsWith(`${path}.`)).length;

/** These are the bank's own labels, counted so that none is lost or slips in. */
const HINT = 'a new text belongs in added-texts.ts';

describe('the built-in texts', () => {
  it('stand in the order of the bank', () => {
    expect(
      Object.keys(BuiltInDictionary).map((root) => [root, below(root)]),
      HINT,
    ).toEqual([
      ['public', 261],
      ['private', 1812],
      ['components', 77],
      ['common', 109],
      ['urls', 2],
      ['zui-component', 86],
      ['login', 37],
      ['complaints', 6],
    ]);
    // These eight counts add up to the 1812 that the check above expects for the whole private
    // branch.
    expect(
      Object.keys(BuiltInDictionary.private).map((section) => [section, below(`private.${section}`)]),
      HINT,
    ).toEqual([
      ['transfers', 738],
      ['accounts', 210],
      ['sadad', 161],
      ['dashboard', 24],
      ['atm_withdrawal', 20],
      ['settings', 254],
      ['credit_cards', 237],
      ['beneficiaries', 168],
    ]);
  });

  it('mark what the bank still has to translate', () => {
    // The first two forms exclude each other: one needs a space after the mark, the other forbids
    // it. The last one also counts public.main.arabic, which is Arabic in both languages.
    // Translating a label lowers the count of its form.
    const forms: Record<string, (en: string, ar: string) => boolean> = {
      '[AR] text': (_, ar) => ar.startsWith('[AR] '),
      '[AR]text': (_, ar) => /^\[AR\]\S/.test(ar),
      'text [AR]': (_, ar) => ar.endsWith(' [AR]'),
      '[ar] text': (_, ar) => ar.startsWith('[ar] '),
      'the same': (en, ar) => en === ar,
    };
    const all = Object.values(texts);
    expect(
      Object.entries(forms).map(([form, fits]) => [form, all.filter(({ en, ar }) => fits(en, ar)).length]),
      HINT,
    ).toEqual([
      ['[AR] text', 2176],
      ['[AR]text', 12],
      ['text [AR]', 10],
      ['[ar] text', 62],
      ['the same', 30],
    ]);
  });

  it.each([
    ['common.yes', 'Yes', 'نعم'],
    ['common.from_colon', 'From:', '[AR] From'],
    ['common.app_version', 'App version: ', '[AR] App version: '],
    ['public.main.arabic', 'العربية', 'العربية'],
    ['components.otp.non_clickable_text', 'By pressing "Confirm" you Accept ', '[AR] By pressing "Confirm" you Accept '],
    ['private.beneficiaries.kvb.title', 'Within KVB', '[AR] Within KVB'],
    ['private.transfers.standing_orders.international.header_title', 'INTERNATIONAL', '[AR] INTERNATIONAL'],
    ['private.beneficiaries.local.add_kvb_beneficiary', 'Add KVB Beneficiaries', '[AR] Add KVB Beneficiaries'],
    ['private.settings.my_information.generic_error', 'Unexpected Error', '[AR] Unexpected Error'],
  ])('%s', (key, en, ar) => {
    // The comparison is exact, so the space that ends "App version: " has to stay.
    expect(texts[key]).toEqual({ en, ar });
  });

  it('leave the added texts out of the list', () => {
    expect(addedTexts.common.next.en).toBe('Next');
    // The array makes this one flat key. As a plain string it would be split at the dot and looked
    // up as a nested path.
    expect(texts).not.toHaveProperty(['common.next']);
  });
});
