import type { TextSection } from '../../bilingual-text';
import { DEPLOYMENT } from '@framework/core/config/deployment';

export const beneficiaryManagement = {
  sendora_section: { en: 'Sendora Transf.', ar: '[AR] Sendora Transf.' },
  within_kvb_section: { en: 'Within KVB', ar: '[AR] Within KVB' },
  local_section: { en: 'Local', ar: '[AR] Local' },
  international_section: { en: 'International', ar: '[AR] International' },
  title: { en: 'Beneficiary Management', ar: '[AR] Beneficiary Management' },
  info_beneficiary_success_message: { en: `For {{beneficiaryType}} beneficiary activation please call ${DEPLOYMENT.phones.callCentre} and enter your customer number and secret code then use activate beneficiary option. Please note that you need to be a registered phone banking user and call from one of your registered phones.`, ar: `[AR] For {{beneficiaryType}} beneficiary activation please call ${DEPLOYMENT.phones.callCentre} and enter your customer number and secret code then use activate beneficiary option. Please note that you need to be a registered phone banking user and call from one of your registered phones.` },
  info_beneficiary_activation_phone: { en: 'Activation phone call has been initiated to {{phoneNumber}}. Please wait {{seconds}} seconds before repeating another call.', ar: '[AR] Activation phone call has been initiated to {{phoneNumber}}. Please wait {{seconds}} seconds before repeating another call.' },
  modify_info: { en: 'Modify info', ar: '[AR] Modify info' },
  nickname: { en: 'Nickname', ar: '[AR] Nickname' },
  input_nickname: { en: 'Input Nickname', ar: '[AR] Input Nickname' },
} satisfies TextSection;
