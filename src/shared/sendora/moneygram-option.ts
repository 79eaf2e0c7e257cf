import { inject } from '@angular/core';
import { UserFacade } from '@domains/identity/facades/user-facade';
import { SENDORA_HISTORY_ACTION_ITEMS } from '@shell/navigation/menus';

/** Whether the customer may use MoneyGram: its promotion codes, its form for beneficiaries, its cancellations and amendments. */
export const hasMoneygramOption = (user = inject(UserFacade)): boolean => user.filterMenuItems(SENDORA_HISTORY_ACTION_ITEMS).length > 0;
