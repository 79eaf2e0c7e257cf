/*
 * Turns the short names of this flow's texts into full translation keys, and runs two display
 * pipes as plain functions, so that they can be called outside a template.
 */
import { type TextKey } from '@framework/i18n/text-key';
import { DateFormatPipe } from '@shared/text/date-format';
import { TitleCasePipe } from '@shared/text/title-case';

const PREFIX = 'private.settings.my_information.';

/**
 * A key without the prefix gives never, which drops out of the union.
 */
type NameIn<Key> = Key extends `${typeof PREFIX}${infer Name}` ? Name : never;
/** A text of this flow, without the prefix of its key. */
export type TextName = NameIn<TextKey>;

export const keyOf = (name: TextName): TextKey => `${PREFIX}${name}`;

export const titleCase = (text: string | undefined) => new TitleCasePipe().transform(text);
export const dateText = (date: string | undefined) => new DateFormatPipe().transform(date);
