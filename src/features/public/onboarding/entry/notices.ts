/*
 * Holds, as plain data, what the onboarding flow tells an applicant at steps where the usual path
 * stops or turns aside. The table is keyed by step name, and the notice view looks up the present
 * step in it. Two small builders make the parts that recur: the button for the centre locator, and
 * the whole notice for steps that can go on at a centre only. Texts and the addresses to open are
 * both given as text keys, not as finished strings.
 */
import { type TextKey } from '@framework/i18n/text-key';
import { InAppBrowserTarget } from '@native/apps/in-app-browser';
import { CENTRE_LOCATOR } from '../web-pages';
import { type BenefitTexts } from './benefits';

/**
 * A button has one of three effects, told apart by the key it carries. Give it just one of them,
 * since the view tests opens first, then sends, and takes whatever is left as a retry. With sends:
 * 'finish' the view also marks the button as deliberate. The id has to be unique within a notice,
 * because the view tracks its buttons by it.
 */
export type NoticeButton = { readonly id: string; readonly text: TextKey; readonly icon?: string } & (
  { readonly opens: TextKey; readonly target?: InAppBrowserTarget } | { readonly sends: string } | { readonly retriesOpening: true }
);

/**
 * Without benefits the view leaves that block out. The buttons appear in the order of the array.
 */
export interface Notice {
  readonly kind: 'hasWarning' | 'hasError' | 'hasSuccess';
  readonly message: TextKey;
  readonly benefits?: BenefitTexts;
  readonly buttons: readonly NoticeButton[];
}

/**
 * The id is left to the caller, while text, icon and address stay the same. Without a target the
 * key is still there with the value undefined, and the view passes that on when it opens the page.
 */
const centres = (id: string, target?: InAppBrowserTarget): NoticeButton => ({
  id,
  text: 'public.onboarding.sendora_centres_locator',
  icon: 'location',
  opens: CENTRE_LOCATOR,
  target,
});

/**
 * The section fills a fixed pattern of keys: 'visit_centre' gives the message
 * 'public.onboarding.visit_centre.warning_description' and three paragraphs under the same prefix.
 * A further section therefore needs all four texts.
 */
const atCentreOnly = (section: 'visit_centre' | 'e_wallet_disabled'): Notice => ({
  kind: 'hasWarning',
  message: `public.onboarding.${section}.warning_description`,
  benefits: [
    `public.onboarding.${section}.instructions_paragraph1`,
    `public.onboarding.${section}.instructions_paragraph2`,
    `public.onboarding.${section}.instructions_paragraph3`,
  ],
  buttons: [centres('sendoraCentresLocationButton')],
});

/** The steps that stop an applicant or turn them aside. */
export const NOTICES: Readonly<Record<string, Notice>> = {
  visitCentre: atCentreOnly('visit_centre'),
  eWalletDisabled: atCentreOnly('e_wallet_disabled'),
  anotherCountry: {
    kind: 'hasWarning',
    message: 'public.onboarding.another_country_subtitle',
    buttons: [centres('sendoraAnotherCountry', InAppBrowserTarget.SYSTEM)],
  },
  currentAccountOpening: {
    kind: 'hasWarning',
    message: 'public.onboarding.current_account_opening.warning_description',
    buttons: [
      {
        id: 'currentAccountOpeningButton',
        text: 'public.onboarding.current_account_opening.button',
        opens: 'public.onboarding.current_account_opening.url',
      },
    ],
  },
  hasCredentials: {
    kind: 'hasSuccess',
    message: 'public.onboarding.credentials.subtitle_note',
    buttons: [
      { id: 'sendoraResetCredentials', text: 'public.onboarding.credentials.reset_credentials', sends: 'confirm' },
      { id: 'sendoraLogin', text: 'public.onboarding.credentials.take_login', sends: 'finish' },
    ],
  },

  minor: { kind: 'hasWarning', message: 'public.onboarding.minor_subtitle', buttons: [centres('sendoraMinor')] },
  nafathError: { kind: 'hasError', message: 'public.onboarding.nafath_error_subtitle', buttons: [centres('sendoraMinor')] },
  noNationalAddress: {
    kind: 'hasError',
    message: 'public.onboarding.national_address.national_address_subtitle',
    buttons: [
      { id: 'sendoraNationalAddress', text: 'public.onboarding.national_address.button', opens: 'public.onboarding.go_to_saudi_post_url' },
    ],
  },
  restrictedError: { kind: 'hasError', message: 'public.onboarding.restricted_error', buttons: [centres('sendoraMinor')] },
  occupationRestrictedError: {
    kind: 'hasError',
    message: 'public.onboarding.occupation_restricted_error',
    buttons: [centres('sendoraMinor')],
  },
  occupationRestrictedSndOaoError: {
    kind: 'hasWarning',
    message: 'public.onboarding.occupation_restricted_snd_oao_error',
    buttons: [{ id: 'sendoraMinor', text: 'public.onboarding.go_current_account_opening', opens: 'public.onboarding.url_oao' }],
  },

  tahqoqError: {
    kind: 'hasError',
    message: 'public.onboarding.tahqoq.error_sub_title',
    buttons: [{ id: 'sendoraTahqoqError', text: 'public.onboarding.tahqoq.error_button', retriesOpening: true }],
  },
  tahqoqMobileError: {
    kind: 'hasWarning',
    message: 'public.onboarding.tahqoq.mobile_error_sub_title',
    buttons: [
      centres('centreLocator'),
      { id: 'anotherMobileButton', text: 'public.onboarding.tahqoq.mobile_error_button', sends: 'createLogin' },
    ],
  },
};
