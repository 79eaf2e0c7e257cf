import { text } from '../../routes/answers.ts';
import { picture } from '../../documents/documents.ts';
import { domain } from '../../routes/routes.ts';

const words = { en: 'Money home within minutes', ar: 'حوالتك تصل خلال دقائق' };

export default domain({
  // At other places nobody may be signed in yet.
  'POST /public/v1/banners': (call) =>
    call.body.bannerLocation === 'NEW_SNDAY_APP' && call.customer.roles.includes('FUNC_SND_QTEW')
      ? { id: '17', name: text(words.en, words.ar), keyFlow: 'SND_TRANSFERS_SENDORA', contentType: 'image/svg+xml' }
      : {},
  'GET /resources/banner/{{bannerId}}/': ({ language }) => picture(words[language], 178),
});
