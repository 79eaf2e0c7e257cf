/*
 * Builds two flows, one for the IBAN letter and one for the certificate, out of one class body and
 * the same three pages. Each call of `letterRoutes` makes its own flow class over the names it is
 * given. The pages send events by name, and the tables here decide which step or exit follows,
 * from main over confirm to summary.
 */
import { inject } from '@angular/core';
import { IbanLetterFacade } from '@domains/accounts/facades/iban-letter-facade';
import { flow, type FlowNames } from '@framework/flows/flow';
import { flowRoutes } from '@framework/flows/flow-routes';
import { finish, on, step } from '@framework/flows/flow-table';
import { Back, Forward } from '@framework/flows/flow-transition';
import { AccountsFlowNames } from '@shell/navigation/flow-names';
import { toDashboard } from '@shell/navigation/private-flow-service';
import { IbanLetterConfirmViewComponent } from './confirm/confirm-view';
import { IbanLetterMainViewComponent } from './main/main-view';
import { IbanLetterSummaryViewComponent } from './summary/summary-view';

const { iban_letter, iban_certificate } = AccountsFlowNames.iban_letter_certificate;

/** Both letters are ordered on the same pages, which tell them apart by the flow's name. */
function letterRoutes(names: FlowNames<'main' | 'confirm' | 'summary'>) {
  // Declared inside the function, so that the two flows don't share a class although their tables
  // are the same.
  class LetterFlow extends flow(names) {
    resets = [inject(IbanLetterFacade)];

    mainProcess = on({ back: finish(), confirm: step('confirm', Forward) });
    confirmProcess = on({ back: step('main', Back), finish: finish(), summary: step('summary', Forward) });
    /**
     * No way leads back to the confirmation from here: both events leave the flow.
     */
    summaryProcess = on({ back: finish(), finish: toDashboard });
  }
  return flowRoutes([
    LetterFlow,
    { main: IbanLetterMainViewComponent, confirm: IbanLetterConfirmViewComponent, summary: IbanLetterSummaryViewComponent },
  ]);
}

export const IbanLetterModule = letterRoutes(iban_letter);
export const IbanCertificateModule = letterRoutes(iban_certificate);
