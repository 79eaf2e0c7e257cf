/*
 * Holds the fixed list of billers and their groups and serves it, with a drawn logo for each. The
 * bills code uses the same data through biller, isInGroup and PAYMENT_TYPES. Ids are strings with
 * leading zeros and are compared as such, so the number 2 finds nothing where '002' does.
 */
import { decline, file, refuse, text, type Words } from '../../routes/answers.ts';
import type { Json } from '../../server/contract.ts';
import { escape } from '../../documents/documents.ts';
import { domain } from '../../routes/routes.ts';

const groups: readonly [id: number, ...Words][] = [
  [1, 'Utilities', 'المرافق'],
  [2, 'Telecom', 'الاتصالات'],
  [3, 'Education', 'التعليم'],
  [4, 'Insurance and finance', 'التأمين والتمويل'],
];

interface Biller {
  readonly id: string;
  readonly description: Json;
  readonly billerGroups: readonly number[];
}
/**
 * Group ids come last and may be several or none. The first is the one given with the logo; a
 * biller with none shows only when no group is asked for.
 */
const rows: readonly [id: string, ...Words, ...groups: number[]][] = [
  ['002', 'Noor Electricity', 'كهرباء النور', 1],
  ['015', 'Oasis Water', 'مياه الواحة', 1],
  ['021', 'Hearth Gas', 'غاز الموقد', 1],
  ['030', 'Falcon Internet', 'إنترنت الصقر', 2, 1],
  ['005', 'MOBILY', 'موبايلي', 2],
  ['062', 'Horizon Schools', 'مدارس الأفق', 3],
  ['077', 'Shield Insurance', 'تأمين الدرع', 4],
  ['169', 'Home Rentals', 'إيجار المساكن', 4],
  ['210', 'City Parking', 'مواقف المدينة'],
];
export const billers = rows.map(([id, en, ar, ...billerGroups]): Biller => ({ id, description: text(en, ar), billerGroups }));

/**
 * Declines an unknown id, so callers may read the answer without a check.
 */
export const biller = (id: unknown): Biller =>
  billers.find((one) => one.id === id) ?? decline(400, 'BILLER', ['We don’t know this biller.', 'هذا المفوتر غير معروف.']);

/** Without a group every biller is in it. */
export const isInGroup = (id: string, group: unknown) =>
  !group || !!billers.find((one) => one.id === id)?.billerGroups.includes(Number(group));

const option = (id: string, ...words: Words) => ({ id, description: text(...words) });
export const PAYMENT_TYPES = {
  POST: option('POST', 'Bill payment', 'سداد فاتورة'),
  ADV: option('ADV', 'Advance payment', 'دفعة مقدمة'),
  RCHG: option('RCHG', 'Recharge', 'شحن'),
};

/** A tile in a colour of the biller's own, with its name in two lines. */
function logo({ id, description }: Biller, language: string) {
  const lines = (description[language] as string).split(' ');
  // Centres the lines around 68, 32 apart: a single line sits at 68, two at 52 and 84.
  const y = (line: number) => 68 + (line - (lines.length - 1) / 2) * 32;
  const words = lines.map((word, i) => `<text x="80" y="${y(i)}">${escape(word)}</text>`).join('');
  // The id sets the hue, so a biller keeps its colour: '021' gives 21 * 47 = 987, and 987 % 360 =
  // 267. The words are escaped above because they go into markup.
  return file(
    `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 160 120" width="160" height="120" font-family="sans-serif" font-size="25" ` +
      `font-weight="600" text-anchor="middle" fill="#fff"><rect width="160" height="120" fill="hsl(${(Number(id) * 47) % 360} 50% 32%)"/>${words}</svg>`,
    'image/svg+xml',
  );
}

/**
 * The logo route finds any biller in the list, also the operator that billerLogos leaves out.
 */
export default domain({
  'GET /private/v1/bills/billersGroup': () => groups.map(([id, ...words]) => ({ id, description: text(...words) })),
  'GET /private/v1/bills/billers': () => billers,
  'GET /private/v1/bills/billers/{{groupId}}': ({ params }) => billers.filter(({ id }) => isInGroup(id, params['groupId'])),
  // A mobile operator takes no one-time payments.
  'GET /private/v1/bills/billersOTP': () => billers.filter(({ id }) => id !== '005'),
  'GET /private/v1/bills/billerLogos': () =>
    billers
      .filter(({ id }) => id !== '005')
      .map(({ id, billerGroups }) => ({ id, billerId: id, serviceGroupId: billerGroups[0] ?? 0, contentType: 'image/svg+xml' })),
  'GET /resources/billerlogo/{{billerId}}/{{serviceGroupId}}/': ({ params, language }) =>
    logo(billers.find(({ id }) => id === params['billerId']) ?? refuse(404, 'UNKNOWN_LOGO', `no biller ${params['billerId']}`), language),
});
