/*
 * Keeps the starting values and choices of the box inputs in one place for the box and generic
 * wrapper examples. The value types are read off the inputs of `BoxComponent`, so they follow its
 * declarations.
 */
import { type BoxComponent } from '@shared/display/box/box';

/** The inputs of `ravo-box`, which `ravo-generic-wrapper` has too. */
export interface BoxValues {
  readonly type: ReturnType<BoxComponent['type']>;
  readonly padding: ReturnType<BoxComponent['padding']>;
  readonly margin: ReturnType<BoxComponent['margin']>;
}
export const boxValues: BoxValues = { type: 'default', padding: 'default', margin: 'default' };

const spaces = ['Default', 'None', 'Horizontal', 'Vertical', 'Full'];
export const boxOptions = [
  { name: 'type', choices: ['Default', 'Card', 'Flat', 'White'] },
  { name: 'padding', choices: spaces },
  { name: 'margin', choices: spaces },
] as const;
