import { inject } from '@angular/core';
import { type CommunicationProductModel } from '@domains/settings/models/communication-preferences';
import { type TextKey } from '@framework/i18n/text-key';
import { TranslateService } from '@framework/i18n/translate-service';
import { ZuiCheckboxModel } from '@kit/forms/model/checkbox-model';

const PREFIX = 'private.settings.notifications.communication_preferences.';

type NameIn<Key> = Key extends `${typeof PREFIX}${infer Name}` ? Name : never;
export type PreferenceText = NameIn<TextKey>;
export const preferenceKey = (name: PreferenceText): TextKey => `${PREFIX}${name}`;

export const CHANNEL_LABELS = { sms: 'sms', push: 'push_notifications', email: 'email' } as const;

export const checkbox = (id: string, label: PreferenceText, defaultValue = false, disabled = false) =>
  new ZuiCheckboxModel({ id, label: inject(TranslateService).stream(preferenceKey(label)), defaultValue, disabled });

/** The customer's accounts or cards that have preferences, in the order in which they came. */
export const withPreferences = <T extends { readonly number?: string }>(
  products: readonly T[] | null | undefined,
  preferences: readonly CommunicationProductModel[] = [],
): T[] => (products ?? []).filter(({ number }) => preferences.some((preference) => preference.number === number));
