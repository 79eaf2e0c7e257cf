import type { TextKey } from '@framework/i18n/text-key';

/** From which hour of the phone's clock on. The night before the first one is the end of the evening. */
const GREETINGS: readonly (readonly [from: number, text: TextKey])[] = [
  [17, 'private.dashboard.greeting_evening'],
  [12, 'private.dashboard.greeting_afternoon'],
  [5, 'private.dashboard.greeting_morning'],
  [0, 'private.dashboard.greeting_evening'],
];

export const greetingAt = (hour: number): TextKey => GREETINGS.find(([from]) => hour >= from)![1];
