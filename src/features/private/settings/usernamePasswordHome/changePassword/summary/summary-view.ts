/*
 * Shows the success note and has the facade load the user after the change; finish, also used for
 * back, ends the flow.
 */
import { Component, inject } from '@angular/core';
import { SettingsFacade } from '@domains/settings/facades/settings-facade';
import { SummaryComponent } from '@shared/confirmation/summary/summary';

/** The password is changed, and the customer stays signed in. */
@Component({
  selector: 'ravo-settings-change-password-transaction-summary-view',
  imports: [SummaryComponent],
  template: `
    <ravo-summary
      title="private.settings.username_password.change_password_title"
      back="finish"
      [note]="{ lines: ['private.settings.username_password.password_updated_success'] }"
    />
  `,
})
export class SettingsChangePasswordSummaryViewComponent {
  constructor() {
    // Called for its effect on the facade. Nothing here waits for the result, so the note does not
    // depend on it.
    inject(SettingsFacade).loadUser();
  }
}
