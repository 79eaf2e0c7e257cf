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
});
