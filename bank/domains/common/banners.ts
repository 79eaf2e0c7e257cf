/*
 * Offers one transfer banner, at one location and only to a signed-in customer with the matching
 * role; other requests get an empty object. Its name and its picture share the same words.
 */
import { text } from '../../routes/answers.ts';
import { picture } from '../../documents/documents.ts';
import { domain } from '../../routes/routes.ts';

const words = { en: 'Money home within minutes', ar: 'حوالتك تصل خلال دقائق' };

export default domain({
  // Also asked for where nobody is signed in.
  'POST /public/v1/banners': ({ body, session }) =>
    body.bannerLocation === 'NEW_SNDAY_APP' && session.customer?.roles.includes('FUNC_SND_QTEW')
      ? { id: '17', name: text(words.en, words.ar), keyFlow: 'SND_TRANSFERS_SENDORA', contentType: 'image/svg+xml' }
      : {},
  'GET /resources/banner/{{bannerId}}/': ({ language }) => picture(words[language], 178),
});
