import { Injectable } from '@angular/core';
import { apiService, file, get, many, patch, post, transaction } from '@framework/connection/api-service';
import {
  DonationStandingOrder, IntlStandingOrder, LocalStandingOrder, OwnStandingOrder, StandingOrder, StandingOrdersCancel,
} from '../models/standing-orders';

@Injectable({ providedIn: 'root' })
export class StandingordersPrivateApi extends apiService({
  ...transaction('Bank', '/private/v1/standingorders/bank', StandingOrder, file),
  ...transaction('Cancel', '/private/v1/standingorders/cancel', StandingOrdersCancel, file),
  ...transaction('Donations', '/private/v1/standingorders/donations', DonationStandingOrder, file),
  getIntlAlive: get('/private/v1/standingorders/intl/alive', many(IntlStandingOrder)),
  getIntlPdfById: get('/private/v1/standingorders/intl/{{id}}/pdf', file),
  getIntlById: get('/private/v1/standingorders/intl/{{id}}', IntlStandingOrder, { contentType: null }),
  patchIntlById: patch('/private/v1/standingorders/intl/{{id}}', IntlStandingOrder, IntlStandingOrder, { contentType: 'application/json' }),
  postIntl: post('/private/v1/standingorders/intl', IntlStandingOrder, IntlStandingOrder, { contentType: 'application/json' }),
  getLocalAlive: get('/private/v1/standingorders/local/alive', many(LocalStandingOrder)),
  getLocalPdfById: get('/private/v1/standingorders/local/{{id}}/pdf', file),
  getLocalById: get('/private/v1/standingorders/local/{{id}}', LocalStandingOrder, { contentType: null }),
  patchLocalById: patch('/private/v1/standingorders/local/{{id}}', LocalStandingOrder, LocalStandingOrder, { contentType: 'application/json' }),
  postLocal: post('/private/v1/standingorders/local', LocalStandingOrder, LocalStandingOrder, { contentType: 'application/json' }),
  ...transaction('Own', '/private/v1/standingorders/own', OwnStandingOrder, file),
}) {}
