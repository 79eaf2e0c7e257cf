import { Component, inject } from '@angular/core';
import { toSignal } from '@angular/core/rxjs-interop';
import { UserFacade } from '@domains/identity/facades/user-facade';
import { EmptySMSNotificationActivationUpdate } from '@domains/settings/models/empty-sms-update';
import { FlowFacade } from '@framework/flows/flow-facade';
import { TranslatePipe } from '@framework/i18n/translate.pipe';
import { ZuiButtonComponent } from '@kit/foundation/button/button';
import { ZuiTextComponent } from '@kit/foundation/text/text';
import { DearNoteComponent } from '@shared/confirmation/dear-note/dear-note';
import { ValueComponent } from '@shared/display/value';
import { SelectableWrapperComponent } from '@shared/fields/selectable-wrapper/selectable-wrapper';
import { NotLoadedComponent } from '@shared/page/not-loaded';
import { PageFootComponent } from '@shared/page/page-foot';
import { StepPageComponent } from '@shared/page/step-page';
import { SectionComponent } from '@shared/settings/section';
import { map } from 'rxjs';

/** The customer's numbers, and whether they get marketing. The button names the status and asks for the other one. */
@Component({
  selector: 'ravo-varenta-sms-marketing-sms-transaction-view',
  imports: [
    DearNoteComponent,
    NotLoadedComponent,
    PageFootComponent,
    SectionComponent,
    SelectableWrapperComponent,
    StepPageComponent,
    TranslatePipe,
    ValueComponent,
    ZuiButtonComponent,
    ZuiTextComponent,
  ],
  template: `
    <ravo-step-page title="private.settings.varenta_sms.varenta_marketing_sms">
      <ravo-dear-note [note]="{ lines: ['private.settings.varenta_sms.marketing_sms_transaction_message'] }" />
      <ravo-not-loaded [of]="sources" />
      @if (service(); as service) {
        <ravo-section heading="private.settings.varenta_sms.phone_list">
          <ravo-selectable-wrapper [data]="service.contacts" [defaultData]="service.ticked">
            <ng-template #itemTemplate let-contact>
              <zui-text><ravo-value [text]="contact.number" /></zui-text>
            </ng-template>
          </ravo-selectable-wrapper>
        </ravo-section>
        <ravo-page-foot>
          <zui-button
            id="actionButton"
            type="full"
            typeStyle="secondary"
            [text]="(service.isOn ? 'common.enabled' : 'common.disabled') | translate"
            (execute)="change()"
          />
        </ravo-page-foot>
      }
    </ravo-step-page>
  `,
})
export class VarentaSmsMarketingSmsTransactionViewComponent {
  readonly #activeFlow = inject(FlowFacade);
  readonly #users = inject(UserFacade);

  protected readonly sources = [
    this.#users.smsContactsResponse,
    this.#users.notificationActivationUpdateCheckServiceNotificationStatusResponse,
  ];
  protected readonly service = toSignal(
    this.#users.getMarketingSMSInitialData().pipe(
      map(([details, status]) => {
        const contacts = (details?.mobileList ?? []).map(({ mobileMaskedNumber: number, isDefault }, index) => ({
          id: String(index),
          number,
          isDefault,
          disabled: true,
        }));
        return { contacts, ticked: contacts.filter(({ isDefault }) => isDefault).slice(0, 1), isOn: status === true };
      }),
    ),
  );

  protected change(): void {
    const created = this.#users.createSMSNotificationActivationUpdate(new EmptySMSNotificationActivationUpdate());
    this.#activeFlow.sendEventAfter(created, { name: 'confirm' });
  }
}
