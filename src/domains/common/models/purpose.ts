/*
 * Groups code and description pairs into lists, filed under a key or a category.
 */
import { list, model, record, text } from '@framework/models/model';

export class Purpose extends model('Purpose', {
  code: text,
  description: text,
}) {}

/**
 * The list is called purpose here but purposes in PurposesRespone, so the two answers cannot share
 * reading code.
 */
export class KeyListPurposesResponse extends model('KeyListPurposesResponse', {
  key: text,
  purpose: list(record(() => Purpose)),
}) {}

export class PurposesRespone extends model('PurposesRespone', {
  category: text,
  purposes: list(record(() => Purpose)),
}) {}
