/*
 * Serves fixed lists for addresses and tax details: kinds of residence, countries, regions and the
 * cities of a region. The regions are served under two paths by the same function. `RESIDENCES`
 * also supplies the words for the residency code in the customer's record.
 */
import { text } from '../../routes/answers.ts';
import { lookups, type Entry } from '../../routes/lists.ts';
import { domain } from '../../routes/routes.ts';

/**
 * The keys of Makkah Region and Jeddah, 2 and 21, are also written into the address in
 * `id-and-address.ts`, so they have to stay alike.
 */
const REGIONS: readonly (readonly [region: Entry, ...cities: Entry[]])[] = [
  [
    ['1', 'Riyadh Region', 'منطقة الرياض'],
    ['11', 'Riyadh', 'الرياض'],
    ['12', 'Al Kharj', 'الخرج'],
  ],
  [
    ['2', 'Makkah Region', 'منطقة مكة المكرمة'],
    ['21', 'Jeddah', 'جدة'],
    ['22', 'Taif', 'الطائف'],
  ],
  [
    ['3', 'Eastern Province', 'المنطقة الشرقية'],
    ['31', 'Dammam', 'الدمام'],
    ['32', 'Al Khobar', 'الخبر'],
  ],
];

export const RESIDENCES: readonly Entry[] = [
  ['1', 'Own home', 'ملك'],
  ['2', 'Rented', 'إيجار'],
  ['3', 'Provided by the employer', 'سكن من جهة العمل'],
  ['4', 'With the family', 'مع الأسرة'],
];

export const TAX_COUNTRIES: readonly Entry[] = [
  ['AU', 'Australia', 'أستراليا'],
  ['BH', 'Bahrain', 'البحرين'],
  ['BD', 'Bangladesh', 'بنغلاديش'],
  ['CA', 'Canada', 'كندا'],
  ['EG', 'Egypt', 'مصر'],
  ['FR', 'France', 'فرنسا'],
  ['IN', 'India', 'الهند'],
  ['ID', 'Indonesia', 'إندونيسيا'],
  ['PK', 'Pakistan', 'باكستان'],
  ['PH', 'Philippines', 'الفلبين'],
  ['GB', 'United Kingdom', 'المملكة المتحدة'],
  ['US', 'United States', 'الولايات المتحدة'],
];

const regions = () =>
  REGIONS.map(([[key, name, nameArabic]]) => ({ name, nameArabic, regionCode: `R${key}`, regionId: key, regionIndex: key }));

/**
 * The ids of regions are compared as numbers, so "02" finds region 2 with Jeddah and Taif, and an
 * unknown id gives an empty list.
 */
export default domain(lookups({ '/private/v1/residences': RESIDENCES }), {
  'GET /private/v1/fatca_countries': () => Object.fromEntries(TAX_COUNTRIES.map(([key, en, ar]) => [key, text(en, ar)])),
  'GET /private/v1/regions': regions,
  'GET /public/v1/online_account_opening/regions': regions,
  // Records write a region with leading zeros.
  'GET /public/v1/online_account_opening/cities/{{regionID}}': ({ params }) =>
    REGIONS.filter(([[key]]) => Number(key) === Number(params['regionID'])).flatMap(([, ...cities]) =>
      cities.map(([cityCode, descEn, descAr]) => ({ cityCode, descEn, descAr, mappingId: cityCode })),
    ),
});
