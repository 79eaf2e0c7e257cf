// Documents are in English: the typeface that every PDF reader brings has no Arabic letters.
import { englishOf, Text } from '../routes/answers.ts';
import type { Json } from '../server/contract.ts';
import { amount } from '../values/money.ts';

const LETTERS = new Map(
  'ا:a أ:a إ:i آ:a ب:b ت:t ث:th ج:j ح:h خ:kh د:d ذ:dh ر:r ز:z س:s ش:sh ص:s ض:d ط:t ظ:z ع:a غ:gh ف:f ق:q ك:k ل:l م:m ن:n ه:h ة:a و:u ؤ:u ي:i ى:a ئ:i ،:, ؟:?'
    .split(' ')
    .map((pair) => [pair[0], pair.slice(2)]),
);
const isDigit = (sign: string) => sign >= '٠' && sign <= '٩';

/** The bank's own Arabic words become their English ones; what a customer typed is spelled in Latin letters. */
const latin = (words: string) =>
  (englishOf.get(words) ?? words)
    .normalize('NFC')
    .replace(/[\u0600-\u06ff]/g, (sign) => (isDigit(sign) ? String(sign.charCodeAt(0) - 0x660) : (LETTERS.get(sign) ?? '')));

const MOMENT = /^(\d{4}-\d\d-\d\d)(?:T(\d\d:\d\d)[\d:.]*)?$/;
const DAY = new Intl.DateTimeFormat('en-GB', { dateStyle: 'long', timeZone: 'UTC' });

/** A value as a person reads it: words in both languages, an `Amount`, an account, a time stamp, a flag, or a list of these. */
export function readable(value: Json): string {
  if (value === null || value === undefined) return '';
  if (value instanceof Text) return latin(value.en);
  if (Array.isArray(value)) return value.map(readable).filter(Boolean).join(', ');
  if (typeof value === 'boolean') return value ? 'Yes' : 'No';
  if (typeof value === 'object') {
    if (typeof value.value !== 'number') return readable([value.nickName, value.formatedIban ?? value.number]);
    return `${amount(value.value, value.currency, value.decimals ?? undefined).display} ${value.currency}`;
  }
  const [, day, time] = MOMENT.exec(String(value)) ?? [];
  if (!day) return latin(String(value));
  return DAY.format(new Date(day)) + (time && time !== '00:00' ? `, ${time}` : '');
}
