import { Component, inject } from '@angular/core';
import { FlowFacade } from '@framework/flows/flow-facade';

/** Only leads on: adding somebody is a flow of its own, which takes the place of this one. */
@Component({ selector: 'ravo-sendora-transfer-add-beneficiary', template: '' })
export class SendoraTransferAddBeneficiaryComponent {
  constructor() {
    inject(FlowFacade).sendEvent({ name: 'addSendoraBeneficiary' });
  }
}
