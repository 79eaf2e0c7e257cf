/*
 * Declares two flat, unrelated records: one for a message sent to a customer, one pairing a code
 * with an email.
 */
import { model, number, text } from '@framework/models/model';

/**
 * Both dates are declared as text, so they must be parsed before messages are ordered by time.
 */
export class CustomerNotificationHistory extends model('CustomerNotificationHistory', {
  channel: text,
  content: text,
  id: number,
  messageId: text,
  plannedSendingDate: text,
  sentDate: text,
  status: text,
  subject: text,
  title: text,
}) {}

export class CustomerVerifyEmailCommunicationProductPreference extends model('CustomerVerifyEmailCommunicationProductPreference', {
  code: text,
  email: text,
}) {}
