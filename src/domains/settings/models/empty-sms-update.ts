import { SMSNotificationActivationUpdate } from './user-settings';

/** Asks for the change and says nothing else: the bank switches the service to the other status. */
export class EmptySMSNotificationActivationUpdate extends SMSNotificationActivationUpdate {
  override json(): Record<string, unknown> {
    return {};
  }
}
