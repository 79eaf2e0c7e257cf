import { Pipe, type PipeTransform } from '@angular/core';
import { unbroken } from './left-to-right';

const SPECIAL = /[&<>"']/g;
const escaped = (text: string) => text.replace(SPECIAL, (sign) => `&#${sign.charCodeAt(0)};`);

/** A Saudi mobile number with its country code, as markup that keeps it in its order on Arabic pages too. */
@Pipe({ name: 'phoneNumberFormat' })
export class PhoneNumberFormatPipe implements PipeTransform {
  transform<T extends string | null | undefined>(text: T): string | T {
    if (!text) return text;
    const digits = /\d{9,}/.exec(text)?.[0].slice(-9);
    return digits ? `<bdo dir="ltr"> ${unbroken(`+966 ${digits.match(/\d{3}/g)!.join(' ')}`)} </bdo>` : escaped(text);
  }
}

/** Hides the middle of a number. */
@Pipe({ name: 'otpPhoneNumberMasked' })
export class OtpPhoneNumberMaskedPipe implements PipeTransform {
  transform<T extends string | null | undefined>(text: T): string | T {
    const hidden = (text?.length ?? 0) - 6;
    return text && hidden > 0 ? text.slice(0, 3) + '***'.repeat(Math.ceil(hidden / 3)) + text.slice(-3) : text;
  }
}
