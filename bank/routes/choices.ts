/*
 * Finds the choices for a drop-down list from the path that a client asks, so that such operations
 * need no route of their own. A table pairs patterns with entries in both languages, and `choices`
 * turns the entries of the first fitting pattern into records. The patterns match anywhere in the
 * path, so order decides between them: the reasons for stops and for deactivation stand before the
 * general `reasons`, which would otherwise answer for both. The list of banks is built from the
 * shared table of banks.
 */
import type { Json } from '../server/contract.ts';
import { entries, type Entry } from './lists.ts';
import { banks } from '../values/money.ts';

/** Lists of codes by the last words of their path. The first line that fits counts. */
const lists: readonly [path: RegExp, choices: readonly Entry[]][] = [
  [
    /qualifications|education/,
    [
      ['1', 'Secondary school', 'ثانوية عامة'],
      ['2', 'Diploma', 'دبلوم'],
      ['3', 'Bachelor', 'بكالوريوس'],
      ['4', 'Master or doctorate', 'ماجستير أو دكتوراه'],
    ],
  ],
  [
    /currenc/,
    [
      ['SAR', 'Saudi riyal', 'ريال سعودي'],
      ['USD', 'US dollar', 'دولار أمريكي'],
      ['EUR', 'Euro', 'يورو'],
      ['GBP', 'Pound sterling', 'جنيه إسترليني'],
    ],
  ],
  [
    /states|regions/,
    [
      ['1', 'Northern region', 'المنطقة الشمالية'],
      ['2', 'Southern region', 'المنطقة الجنوبية'],
    ],
  ],
  [/banks/, Object.entries(banks).map(([code, [en, ar]]): Entry => [code, en, ar])],
  [
    /branch|agent|courier/,
    [
      ['1', 'Main office', 'المكتب الرئيسي'],
      ['2', 'Airport office', 'مكتب المطار'],
    ],
  ],
  [
    /delivery/,
    [
      ['1', 'To a bank account', 'إلى حساب بنكي'],
      ['2', 'Cash at an office', 'نقداً من مكتب'],
    ],
  ],
  [
    /countries|nationalities/,
    [
      ['SA', 'Saudi Arabia', 'السعودية'],
      ['AE', 'United Arab Emirates', 'الإمارات'],
      ['EG', 'Egypt', 'مصر'],
      ['IN', 'India', 'الهند'],
      ['PK', 'Pakistan', 'باكستان'],
      ['PH', 'Philippines', 'الفلبين'],
    ],
  ],
  [
    /cities/,
    [
      ['1', 'Riyadh', 'الرياض'],
      ['2', 'Jeddah', 'جدة'],
      ['3', 'Dammam', 'الدمام'],
      ['4', 'Abha', 'أبها'],
    ],
  ],
  [
    /monthly_additional/,
    [
      ['0', 'None', 'لا يوجد'],
      ['1', 'Rent', 'إيجار'],
      ['2', 'Investments', 'استثمارات'],
    ],
  ],
  [
    /payment_method/,
    [
      ['1', 'Bank transfer', 'تحويل بنكي'],
      ['2', 'Cash', 'نقداً'],
    ],
  ],
  [
    /proof/,
    [
      ['1', 'Letter of the employer', 'خطاب من جهة العمل'],
      ['2', 'Account statement', 'كشف حساب'],
    ],
  ],
  [
    /income/,
    [
      ['1', 'Up to 5,000', 'حتى 5,000'],
      ['2', '5,001 to 15,000', 'من 5,001 إلى 15,000'],
      ['3', 'Above 15,000', 'أكثر من 15,000'],
    ],
  ],
  [
    /stops\/reasons/,
    [
      ['L', 'Lost', 'مفقودة'],
      ['S', 'Stolen', 'مسروقة'],
    ],
  ],
  [
    /desactivation\/reasons/,
    [
      ['1', 'No longer needed', 'لم تعد هناك حاجة'],
      ['2', 'Another bank', 'بنك آخر'],
    ],
  ],
  [
    /reasons/,
    [
      ['1', 'Salary', 'راتب'],
      ['2', 'Savings', 'ادخار'],
      ['15', 'Household', 'مصاريف المنزل'],
    ],
  ],
  [
    /marital/,
    [
      ['S', 'Single', 'أعزب'],
      ['M', 'Married', 'متزوج'],
    ],
  ],
  [
    /business/,
    [
      ['1', 'Trade', 'تجارة'],
      ['2', 'Services', 'خدمات'],
      ['3', 'Construction', 'مقاولات'],
    ],
  ],
  [
    /periods/,
    [
      ['TODAY', 'Today', 'اليوم'],
      ['LAST_7_DAYS', 'Last 7 days', 'آخر 7 أيام'],
      ['LAST_30_DAYS', 'Last 30 days', 'آخر 30 يوماً'],
      ['LAST_90_DAYS', 'Last 90 days', 'آخر 90 يوماً'],
    ],
  ],
  [
    /categories/,
    [
      ['1', 'Accounts', 'الحسابات'],
      ['2', 'Cards', 'البطاقات'],
      ['3', 'Transfers', 'التحويلات'],
    ],
  ],
];

/** What a list of codes at this path offers, or nothing where its name says nothing. */
export function choices(path: string): Json[] | undefined {
  // A path with both `proof` and `income` gets the proofs, because that line stands higher. A new
  // pattern belongs above any broader one that also fits its paths. The patterns are
  // case-sensitive and have no `g` flag, so `test` keeps no position from one call to the next.
  const found = lists.find(([pattern]) => pattern.test(path));
  // With no match the `undefined` is passed on, and `generalAnswer` makes up a sample instead.
  // Otherwise the records are built anew for each call, so a caller may change them without
  // touching the table.
  return found && entries(found[1]);
}
