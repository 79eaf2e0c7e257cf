/*
 * Checks that the details form gives the smallest balance back unchanged in amount when the
 * customer hasn't touched it.
 */
import { provideHttpClient } from '@angular/common/http';
import { TestBed } from '@angular/core/testing';
import { UserFacade } from '@domains/identity/facades/user-facade';
import { NotificationsFacade } from '@domains/settings/facades/notifications-facade';
import { CommunicationProductModel } from '@domains/settings/models/communication-preferences';
import { provideObrTranslate } from '@framework/i18n/provide-translate';
import { CommunicationPreferencesDetailsForm } from './details-form';

// The form strips the comma, so '1,500' becomes the number 1500 and is saved as '1500'. A missing
// balance becomes 0 and is saved as '0'.
it.each([
  ['1,500', '1500'],
  [undefined, '0'],
])('a smallest balance of %s stays what it is when something else is saved', (balance, saved) => {
  const product = new CommunicationProductModel();
  product.financial.minimumAmountBalance = balance;
  // The stub grants each role, because without its role the balance field isn't built and
  // writeProduct leaves the balance alone.
  TestBed.configureTestingModule({
    providers: [
      provideHttpClient(),
      provideObrTranslate(),
      { provide: UserFacade, useValue: { userHasAllRoles: () => true } },
      { provide: NotificationsFacade, useValue: { selectedComunicationProduct: product } },
    ],
  });
  TestBed.runInInjectionContext(() => new CommunicationPreferencesDetailsForm()).writeProduct();
  expect(product.financial.minimumAmountBalance).toBe(saved);
});
