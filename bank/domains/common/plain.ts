import { domain } from '../../routes.ts';

/** Operations that answer no record but a flag, codes, or codes with their words. A domain with a file of its own takes its lines along. */
export default domain({
  'GET /private/v1/customer/kyc/updateCustomerKYCinfo/check_high_risk': () => false,
  'GET /private/v1/customer/kyc/updateCustomerKYCinfo/validateMobileNumber': () => true,
});
