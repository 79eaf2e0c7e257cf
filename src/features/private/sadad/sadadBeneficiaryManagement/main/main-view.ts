import { Component } from '@angular/core';
import { TranslatePipe } from '@framework/i18n/translate.pipe';
import { ZuiTabControlComponent } from '@kit/foundation/tabs/tab-control';
import { ZuiTabItemComponent } from '@kit/foundation/tabs/tab-item';
import { StepPageComponent } from '@shared/page/step-page';
import { GovernmentBillsMainComponent } from './government-bills';
import { SadadBillsMainComponent } from './sadad-bills';

/** Both tabs load at once, whichever is on show. */
@Component({
  selector: 'ravo-sadad-beneficiary-management-main-view',
  imports: [
    GovernmentBillsMainComponent,
    SadadBillsMainComponent,
    StepPageComponent,
    TranslatePipe,
    ZuiTabControlComponent,
    ZuiTabItemComponent,
  ],
  template: `
    <ravo-step-page title="private.sadad.beneficiary_management.title">
      <zui-tab-control type="public" [isFixed]="false">
        <zui-tab-item [label]="'private.sadad.beneficiary_management.sadad_bills' | translate">
          <ravo-sadad-bills-main-component />
        </zui-tab-item>
        <zui-tab-item [label]="'private.sadad.beneficiary_management.government_bills' | translate">
          <ravo-government-bills-main-component />
        </zui-tab-item>
      </zui-tab-control>
    </ravo-step-page>
  `,
})
export class SadadBeneficiaryManagementMainViewComponent {}
