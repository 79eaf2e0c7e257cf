import { type TextKey } from '@framework/i18n/text-key';
import { type RoleCode } from './role-code';

/** An entry of a menu, and the roles that a customer needs to see it. */
export interface MenuItem<Id extends string = string> {
  /** The flow that the entry starts. */
  readonly id: Id;
  readonly icon: string;
  readonly text: TextKey;
  /** The customer needs all of these roles, and all of the menu's own. */
  readonly hasRoles: readonly RoleCode[];
  readonly parentHasRoles: readonly RoleCode[];
  /** The customer needs at least one role of this list or the menu's, unless both are empty. */
  readonly hasAnyRoles: readonly RoleCode[];
  readonly parentHasAnyRoles: readonly RoleCode[];
}
