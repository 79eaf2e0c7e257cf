/*
 * Shows the transfers menu as a home page and empties three facades when it opens, so that nothing
 * entered earlier carries over. The facades are injected inside the opened callback, which
 * therefore has to run in an injection context.
 */
import { inject } from '@angular/core';
import { SendoraFacade } from '@domains/sendora/facades/sendora-facade';
import { BeneficiariesFacade } from '@domains/transfers/facades/beneficiaries-facade';
import { TransfersFacade } from '@domains/transfers/facades/transfers-facade';
import { homeFlow } from '@shared/page/home-menu/home-flow';
import { homeMenu } from '@shared/page/home-menu/home-menu-page';
import { TransfersFlowNames } from '@shell/navigation/flow-names';
import { TRANSFERS_MENU_ITEMS } from '@shell/navigation/menus';

class TransfersHomeFlow extends homeFlow(TransfersFlowNames.home) {}

export const TransfersHomeModule = homeMenu(TransfersHomeFlow, {
  title: 'private.transfers.home.transfers',
  items: TRANSFERS_MENU_ITEMS,
  // Each transfer begins afresh.
  opened: () => [inject(TransfersFacade), inject(BeneficiariesFacade), inject(SendoraFacade)].forEach((facade) => facade.reset()),
});
