/*
 * Gives the store addresses for an update per platform, the same in both languages because they
 * come from the deployment's settings.
 */
import type { TextSection } from './bilingual-text';
import { DEPLOYMENT } from '@framework/core/config/deployment';

export const urls = {
  upgrade: {
    android: { en: DEPLOYMENT.appStores.google, ar: DEPLOYMENT.appStores.google },
    ios: { en: DEPLOYMENT.appStores.apple, ar: DEPLOYMENT.appStores.apple },
  },
} satisfies TextSection;
