import { text } from '../../answers.ts';
import { choices } from '../../choices.ts';
import { domain } from '../../routes.ts';

/** Look-ups that answer more than codes with their words; those come from `choices.ts`. */
export default domain({
  'GET /private/v1/fatca_countries': () =>
    Object.fromEntries(choices('countries')?.map(({ key, description }) => [key, description]) ?? []),
  'GET /private/v1/regions': () =>
    choices('cities')?.map(({ key, description: { en: name, ar: nameArabic } }) => {
      return { name, nameArabic, regionCode: `R${key}`, regionId: key, regionIndex: key };
    }),
  'GET /private/v1/purposesSndayTransfers': () => [
    { code: '1', description: text('Family support', 'إعالة الأسرة') },
    { code: '2', description: text('Education', 'تعليم') },
    { code: '3', description: text('Medical treatment', 'علاج طبي') },
  ],
});
