/*
 * Declares two ways of grouping purposes, under a key or under a category.
 */
import { list, model, record, text } from '@framework/models/model';
import { Purpose } from '@domains/common/models/purpose';

export class KeyListPurposesResponse extends model('KeyListPurposesResponse', {
  key: text,
  purpose: list(record(() => Purpose)),
}) {}

/**
 * The list is called purposes here but purpose in the class above.
 */
export class PurposesRespone extends model('PurposesRespone', {
  category: text,
  purposes: list(record(() => Purpose)),
}) {}
