import { type TextKey } from '@framework/i18n/text-key';

/** What the plug-in's numbers mean to a customer. */
const TEXTS: Readonly<Record<string, TextKey>> = {
  '-100': 'public.auth.unknown_error',
  '-101': 'public.auth.unavailable',
  '-102': 'public.auth.authentication_failed',
  '-103': 'public.auth.sdk_not_supported',
  '-104': 'public.auth.hardware_not_supported',
  '-105': 'public.auth.permission_not_granted',
  '-106': 'public.auth.not_enrolled',
  '-107': 'public.auth.internal_plugin_error',
  '-108': 'public.auth.dismissed',
  '-109': 'public.auth.pin_or_pattern_dismissed',
  '-110': 'public.auth.screen_guard_unsecured',
  '-111': 'public.auth.locked_out',
  '-112': 'public.auth.locked_out_permanent',
};

/** Why the phone's check of a finger or face has failed. */
export function biometricErrorText(failure: unknown): TextKey {
  const { code } = (failure as { readonly data?: { readonly code?: unknown } } | null)?.data ?? {};
  return TEXTS[String(code)] ?? 'public.auth.general_error';
}
