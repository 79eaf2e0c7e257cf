import { type TextKey } from '@framework/i18n/text-key';
import { type RoleCode } from './role-code';

/** An entry of a menu, and the roles that a customer needs to see it. */
export interface MenuItem<Id extends string = string> {
  /** What the entry starts. */
  readonly id: Id;
  readonly icon: string;
  readonly text: TextKey;
  /** Every one of these, and of the menu's own. */
  readonly hasRoles: readonly RoleCode[];
  readonly parentHasRoles: readonly RoleCode[];
  /** One of all these together, unless both lists are empty. */
  readonly hasAnyRoles: readonly RoleCode[];
  readonly parentHasAnyRoles: readonly RoleCode[];
}
