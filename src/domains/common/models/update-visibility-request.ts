/*
 * Carries one flag, phrased negatively: true means hidden.
 */
import { boolean, model } from '@framework/models/model';

export class UpdateVisibilityRequest extends model('UpdateVisibilityRequest', {
  hidden: boolean,
}) {}
