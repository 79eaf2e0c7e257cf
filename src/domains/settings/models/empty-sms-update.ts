import { SMSNotificationActivationUpdate } from './user-settings';

/** Sent as `{}`, without even null fields: the bank picks the phone number and toggles the service. */
export class EmptySMSNotificationActivationUpdate extends SMSNotificationActivationUpdate {
  override json(): Record<string, unknown> {
    return {};
  }
}
