/*
 * Serves the customer's notifications: their categories and periods, a paged search, deletion of
 * one or all, email verification and the product preferences. The preferences are changed as a
 * transaction, whose endpoints come from the shared transaction helper and are spread in among the
 * others.
 */
import { Injectable } from '@angular/core';
import { apiService, file, get, many, paged, post, raw, remove, transaction, whole } from '@framework/connection/api-service';
import { KeyDescriptionResponse } from '@framework/core/codes/key-description';
import {
  CommunicationProductPreference, CustomerNotificationHistory, CustomerVerifyEmailCommunicationProductPreference,
} from '../models/notification-center';

/**
 * The search by period always sends category BOTH, so callers pass just period, page and size; its
 * pages hold CustomerNotificationHistory entries, while the search by date leaves them raw. Both
 * email posts take the same model and differ only in path. Members added next to the spread must
 * not reuse a name that it brings, since the later one wins.
 */
@Injectable({ providedIn: 'root' })
export class NotificationCenterPrivateApi extends apiService({
  getNotificationsCategories: get('/private/v1/notificationCenter/notifications/categories', many(KeyDescriptionResponse)),
  postNotificationsCustomerVerifyEmail: post('/private/v1/notificationCenter/notifications/customer_verify_email', CustomerVerifyEmailCommunicationProductPreference, raw, { contentType: 'application/json' }),
  postNotificationsCustomerVerifyEmailCode: post('/private/v1/notificationCenter/notifications/customer_verify_email_code', CustomerVerifyEmailCommunicationProductPreference, raw, { contentType: 'application/json' }),
  deleteNotificationsDeleteAll: remove('/private/v1/notificationCenter/notifications/deleteAll', null, whole),
  getNotificationsInquireProductPreferences: get('/private/v1/notificationCenter/notifications/inquire_product_preferences', CommunicationProductPreference),
  deleteNotificationsByMessageId: remove('/private/v1/notificationCenter/notifications/{{messageId}}', null, whole),
  getNotificationsPeriods: get('/private/v1/notificationCenter/notifications/periods', many(KeyDescriptionResponse)),
  ...transaction('NotificationsProductPreferences', '/private/v1/notificationCenter/notifications/product_preferences', CommunicationProductPreference, file),
  getNotificationsSearchByDate: get('/private/v1/notificationCenter/notifications/search_by_date', paged(raw)),
  getNotificationsSearchByPeriod: get('/private/v1/notificationCenter/notifications/search_by_period', paged(many(CustomerNotificationHistory)), { query: ['period', 'page', 'size'], fixedQuery: { category: 'BOTH' } }),
}) {}
