/*
 * Defines the routes of the private area. The shell is the parent of all its pages, so one guard
 * and one set of texts cover every child, and the children's code comes through dynamic imports
 * instead of with this table.
 */
import { type Routes } from '@angular/router';
import { provideObrTranslateChild } from '@framework/i18n/provide-translate';
import { privateTexts } from '@texts/private-texts';
import { feature } from '../areas/feature-route';
import { AtmWithdrawalFlowNames, DashboardFlowNames } from '../navigation/flow-names';
import { PrivateAreaGuard } from './private-area-guard';
import { PrivateShellComponent } from './private-shell';

/**
 * With 'always' the router asks the guard again on every navigation within the area, not just on
 * entry or when the shell route's own parameters change. A customer who was signed out in the
 * meantime is thus refused on the way from accounts to transfers, and the guard itself starts the
 * login.
 */
export const PrivateModule: Routes = [
  {
    path: '',
    component: PrivateShellComponent,
    canActivate: [PrivateAreaGuard],
    runGuardsAndResolvers: 'always',
    // Here, so that the texts arrive with the area and not with the first download.
    providers: [provideObrTranslateChild([{ locales: privateTexts }])],
    children: [
      {
        ...feature(DashboardFlowNames.dashboard, () =>
          import('@features/private/dashboard/dashboard.routes').then((m) => m.DashboardModule),
        ),
        data: { preload: true },
      },
      { path: 'accounts', loadChildren: () => import('../areas/accounts.routes').then((m) => m.AccountsModule) },
      { path: 'transfers', loadChildren: () => import('../areas/transfers.routes').then((m) => m.TransfersModule) },
      feature(AtmWithdrawalFlowNames.atmWithdrawal, () =>
        import('@features/private/atmWithdrawal/atm-withdrawal.routes').then((m) => m.AtmWithdrawalModule),
      ),
      { path: 'sadad', loadChildren: () => import('../areas/sadad.routes').then((m) => m.SadadModule) },
      { path: 'settings', loadChildren: () => import('../areas/settings.routes').then((m) => m.SettingsModule) },
      { path: 'creditCards', loadChildren: () => import('../areas/credit-cards.routes').then((m) => m.CreditCardsModule) },
      { path: 'beneficiaries', loadChildren: () => import('../areas/beneficiaries.routes').then((m) => m.BeneficiariesModule) },
    ],
  },
];
