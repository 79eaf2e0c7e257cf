import { records } from '../../contract.ts';
import { domain } from '../../routes.ts';

/** Operations that answer no record but a flag, codes, or codes with their words. A domain with a file of its own takes its lines along. */
export default domain({
  'GET /private/v1/emergencyCash/registered': () => false,
  'GET /private/v1/cards/credit/{{cardId}}/has_suplemetary_cards': () => false,
  'GET /private/v1/cards/debit/has_cards': () => true,
  'GET /private/v1/cards/stops/reasons': () => records['CardStop'].enums?.['Reason'],
  'GET /private/v1/customer/kyc/updateCustomerKYCinfo/check_high_risk': () => false,
  'GET /private/v1/customer/kyc/updateCustomerKYCinfo/validateMobileNumber': () => true,
});
