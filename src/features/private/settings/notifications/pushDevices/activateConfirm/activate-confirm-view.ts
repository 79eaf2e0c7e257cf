import { Component, inject } from '@angular/core';
import { CncFacade } from '@domains/settings/facades/cnc-facade';
import { CncChannel } from '@domains/settings/models/cnc-channel';
import { CncRegistration } from '@domains/settings/models/cnc-registration-transaction';
import { asRefusal } from '@framework/core/transactions/outcome';
import { TranslateService } from '@framework/i18n/translate-service';
import { ZuiRadioFieldComponent } from '@kit/forms/frame/radio-field';
import { ZuiSelectModel } from '@kit/forms/model/select-model';
import { confirmation } from '@shared/confirmation/confirmation';
import { ConfirmationComponent } from '@shared/confirmation/confirmation-block';
import { DearNoteComponent } from '@shared/confirmation/dear-note/dear-note';
import { BoxComponent } from '@shared/display/box/box';
import { translatedChoices } from '@shared/fields/translated-choices';
import { StepPageComponent } from '@shared/page/step-page';
import { catchError, type Observable, switchMap, throwError } from 'rxjs';

/** This phone is about to get push messages, also financial ones if the customer wants. */
@Component({
  selector: 'ravo-settings-notifications-push-devices-activate-confirm-view',
  imports: [BoxComponent, ConfirmationComponent, DearNoteComponent, StepPageComponent, ZuiRadioFieldComponent],
  template: `
    <ravo-step-page title="private.settings.notifications.push_devices.title" (back)="confirmation.leave('back')">
      <ravo-dear-note [note]="{ kind: 'hasWarning', lines: ['private.settings.notifications.push_devices.activate_warning_message'] }" />
      <ravo-box type="card"><zui-radio-field [model]="financialChannel" /></ravo-box>
      <ravo-confirmation [of]="confirmation" />
    </ravo-step-page>
  `,
})
export class SettingsNotificationsPushDevicesActivateConfirmViewComponent {
  readonly #cnc = inject(CncFacade);

  protected readonly financialChannel = new ZuiSelectModel({
    data: translatedChoices(inject(TranslateService), [
      [CncChannel.PUSH, 'private.settings.notifications.push_devices.activate_financial_channel'],
    ]),
  });
  protected readonly confirmation = confirmation({
    request: () => this.#register(),
    send: ({ id }, state) => this.#cnc.patchRegisterDevice(id, state),
    done: 'activateSummary',
    exits: { back: 'back', cancel: 'finish' },
  });

  #register(): Observable<CncRegistration> {
    const registration = new CncRegistration({
      oldPushId: this.#cnc.deviceListResponse.value?.find(({ primary }) => primary)?.deviceUniqueId,
      pushId: this.#cnc.selectedPushId ?? undefined,
      alreadyExecuted: false,
      userAgent: navigator.userAgent,
      activateFinancial: !this.financialChannel.getIsEmpty(),
      channelPush: true,
      channelSms: true,
      mustRegister: true,
    });
    return this.#cnc.postRegisterDevice(registration).pipe(
      switchMap(({ id = '' }) => this.#cnc.getRegisterDevice(id)),
      // Up to here nothing is activated, whatever became of the answer.
      catchError((failure) => throwError(() => asRefusal(failure))),
      switchMap(({ id }) => this.#cnc.patchRegisterDevice(id)),
    );
  }
}
