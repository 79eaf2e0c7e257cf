import { type InquiryKind } from '@domains/transfers/facades/ips-transfer-facade';
import { type TextKey } from '@framework/i18n/text-key';
import { type ZuiValidator } from '@kit/forms/model/validator-record';
import { ZuiValidators } from '@kit/forms/model/validators';
import { fixedLength10Or13, startNumber966 } from '@shared/fields/validators/app-validators';

const { noEmojis, onlyNumbers, minLength, maxLength } = ZuiValidators;

interface Identifier {
  readonly name: TextKey;
  /** Of its field in an instant transfer. */
  readonly texts: readonly [label: TextKey, placeholder: TextKey];
  /** An empty field passes them all. */
  readonly checks: readonly ZuiValidator[];
}

/** By what an instant payment finds an account. */
export const IDENTIFIERS: Readonly<Record<InquiryKind, Identifier>> = {
  IBAN: {
    name: 'private.transfers.ips.ips_transfers.iban',
    texts: ['private.transfers.ips.ips_transfers.input_iban', 'private.transfers.ips.ips_transfers.iban'],
    // It may be pasted in groups, and typed in small letters.
    checks: [noEmojis, { ...ZuiValidators.iban, forbids: /[^a-z0-9]/gi, rewrites: (text) => text.toUpperCase() }],
  },
  EMAIL: {
    name: 'private.transfers.ips.ips_transfers.email',
    texts: ['private.transfers.ips.ips_transfers.input_email', 'private.transfers.ips.ips_transfers.email'],
    checks: [noEmojis, ZuiValidators.email, minLength(6), maxLength(128)],
  },
  MOBILE: {
    name: 'private.transfers.ips.ips_transfers.mobile',
    texts: ['private.transfers.ips.ips_transfers.input_mobile', 'private.transfers.ips.ips_transfers.mobile'],
    checks: [minLength(12), maxLength(30), onlyNumbers, startNumber966],
  },
  NATID: {
    name: 'private.transfers.ips.ips_transfers.natid',
    texts: ['private.transfers.ips.ips_transfers.natid', 'private.transfers.ips.ips_transfers.input_natid'],
    checks: [noEmojis, onlyNumbers, fixedLength10Or13],
  },
};
