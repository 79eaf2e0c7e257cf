/*
 * Declares an address record with two nested parts.
 */
import { model, record, text } from '@framework/models/model';
import { POBox } from '@domains/common/models/po-box';
import { Wassel } from '@domains/common/models/wassel';

/**
 * The class of this name in `user-settings.ts` nests its own `POBox` and `Wassel`, not these
 * imported ones.
 */
export class HomeAdress extends model('HomeAdress', {
  additionalNo: text,
  addressInd: text,
  basicNo: text,
  city: text,
  description: text,
  district: text,
  poBox: record(() => POBox),
  postalCd: text,
  street: text,
  unitNo: text,
  wassel: record(() => Wassel),
}) {}
