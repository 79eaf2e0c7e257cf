/*
 * Serves the fixed choice lists that forms offer, each row being a key with an English and an
 * Arabic name. Most paths simply map to a table, and several paths share one, so an edit to a
 * table shows up under all of them. Occupations depend on the employment status in the path, and a
 * few routes reshape a table or answer in a form of their own.
 */
import { text } from '../answers.ts';
import { entries, lookups } from '../lists.ts';
import { domain } from '../routes.ts';

/**
 * Taken from the parameter of entries, so the tables below stop compiling if that function starts
 * to expect other rows.
 */
type List = Parameters<typeof entries>[0];

const qualifications: List = [
  ['1', 'Secondary school', 'ثانوية عامة'],
  ['2', 'Diploma', 'دبلوم'],
  ['3', 'Bachelor', 'بكالوريوس'],
  ['4', 'Master or doctorate', 'ماجستير أو دكتوراه'],
];
/**
 * Also serves as the list of residences and, as an object keyed by country code, as the FATCA
 * countries.
 */
const countries: List = [
  ['SA', 'Saudi Arabia', 'السعودية'],
  ['AE', 'United Arab Emirates', 'الإمارات'],
  ['EG', 'Egypt', 'مصر'],
  ['IN', 'India', 'الهند'],
  ['PK', 'Pakistan', 'باكستان'],
  ['PH', 'Philippines', 'الفلبين'],
];
/**
 * The regions route is built from these rows too: key 1 gives regionCode R1, with regionId and
 * regionIndex both "1".
 */
const cities: List = [
  ['1', 'Riyadh', 'الرياض'],
  ['2', 'Jeddah', 'جدة'],
  ['3', 'Dammam', 'الدمام'],
  ['4', 'Abha', 'أبها'],
];
/**
 * The keys are what occupations is indexed by, so renumbering a row here means renumbering it
 * there.
 */
const employment: List = [
  ['1', 'Employed', 'موظف'],
  ['2', 'Self-employed', 'عمل حر'],
  ['3', 'Retired', 'متقاعد'],
  ['4', 'Student', 'طالب'],
];
/**
 * The bands join without overlap: 5,000 belongs to the first and 5,001 to the second.
 */
const incomes: List = [
  ['1', 'Up to 5,000', 'حتى 5,000'],
  ['2', '5,001 to 15,000', 'من 5,001 إلى 15,000'],
  ['3', 'Above 15,000', 'أكثر من 15,000'],
];
const moreIncomes: List = [
  ['0', 'None', 'لا يوجد'],
  ['1', 'Rent', 'إيجار'],
  ['2', 'Investments', 'استثمارات'],
];
const reasons: List = [
  ['1', 'Salary', 'راتب'],
  ['2', 'Savings', 'ادخار'],
  ['3', 'Household', 'مصاريف المنزل'],
];
const currencies: List = [
  ['SAR', 'Saudi riyal', 'ريال سعودي'],
  ['USD', 'US dollar', 'دولار أمريكي'],
  ['EUR', 'Euro', 'يورو'],
  ['GBP', 'Pound sterling', 'جنيه إسترليني'],
];

/** Occupations by employment status. */
const occupations: Readonly<Record<string, List>> = {
  '1': [
    ['10', 'Engineer', 'مهندس'],
    ['11', 'Teacher', 'معلم'],
    ['12', 'Nurse', 'ممرض'],
  ],
  '2': [
    ['20', 'Shop owner', 'صاحب متجر'],
    ['21', 'Consultant', 'مستشار'],
  ],
};
/**
 * A status without a list of its own gets the single entry 99. So 1 answers the three occupations
 * 10 to 12, while 3 (retired) and 4 (student) answer None.
 */
const occupationsOf = ({ params }: { params: Readonly<Record<string, string>> }) =>
  entries(occupations[params['empStatus']] ?? [['99', 'None', 'لا يوجد']]);

/**
 * Paths given to lookups carry no method, unlike the keys of the second object, which begin with
 * GET.
 */
export default domain(
  lookups({
    '/private/v2/academic_qualifications': qualifications,
    '/public/v2/academic_qualifications': qualifications,
    '/private/v1/education_levels': qualifications,
    '/private/v1/countries': countries,
    '/public/v1/countries': countries,
    '/private/v1/residences': countries,
    '/private/v1/cities': cities,
    '/private/v1/cities_cc': cities,
    '/private/v1/employments_status': employment,
    '/public/v2/employments_status_oao': employment,
    '/private/v2/monthly_incomes': incomes,
    '/public/v2/monthly_incomes': incomes,
    '/private/v1/additional_income': moreIncomes,
    '/private/v1/monthly_additional_incomes': moreIncomes,
    '/public/v1/monthly_additional_incomes': moreIncomes,
    '/private/v1/reasons': reasons,
    '/public/v1/reasons': reasons,
    '/private/v1/currencies': currencies,
    '/private/v1/currencies/allow_for_opening': currencies,
    '/private/v2/currencies/allow_for_opening': currencies,
    '/private/v1/marital_status': [
      ['S', 'Single', 'أعزب'],
      ['M', 'Married', 'متزوج'],
    ],
    '/private/v1/business_activity': [
      ['1', 'Trade', 'تجارة'],
      ['2', 'Services', 'خدمات'],
      ['3', 'Construction', 'مقاولات'],
    ],
    '/public/v1/monthly_income_payment_method': [
      ['1', 'Bank transfer', 'حوالة بنكية'],
      ['2', 'Cash', 'نقداً'],
    ],
  }),
  {
    'GET /private/v2/occupations/{{empStatus}}': occupationsOf,
    'GET /public/v2/occupations/{{empStatus}}': occupationsOf,
    'GET /private/v1/fatca_countries': () => Object.fromEntries(countries.map(([key, en, ar]) => [key, text(en, ar)])),
    'GET /private/v1/regions': () =>
      cities.map(([key, name, nameArabic]) => ({
        name,
        nameArabic,
        regionCode: `R${key}`,
        regionId: String(key),
        regionIndex: String(key),
      })),
    'GET /private/v1/purposesSndayTransfers': () => [
      { code: '1', description: text('Family support', 'إعالة الأسرة') },
      { code: '2', description: text('Education', 'تعليم') },
      { code: '3', description: text('Medical treatment', 'علاج طبي') },
    ],
  },
);
