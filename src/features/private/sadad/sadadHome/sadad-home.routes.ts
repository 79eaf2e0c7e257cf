/*
 * Builds the Sadad menu and resets the MOI and Sadad facades when it is opened, so that a flow
 * started from here doesn't begin with an earlier one's entries.
 */
import { inject } from '@angular/core';
import { MoiFacade } from '@domains/bills/facades/moi-facade';
import { SadadFacade } from '@domains/bills/facades/sadad-facade';
import { homeFlow } from '@shared/page/home-menu/home-flow';
import { homeMenu } from '@shared/page/home-menu/home-menu-page';
import { SadadFlowNames } from '@shell/navigation/flow-names';
import { SADAD_MENU_ITEMS } from '@shell/navigation/menus';

class SadadHomeFlow extends homeFlow(SadadFlowNames.home) {}

export const SadadHomeModule = homeMenu(SadadHomeFlow, {
  title: 'private.sadad.home.sadad',
  items: SADAD_MENU_ITEMS,
  // Has to run in an injection context, as it calls inject.
  opened: () => {
    inject(MoiFacade).reset();
    inject(SadadFacade).reset();
  },
});
