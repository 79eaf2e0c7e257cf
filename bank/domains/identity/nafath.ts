/*
 * Answers the request that starts a Nafath check with the page's address, under two field names.
 */
import { beginNafathCheck } from '../../documents/nafath-page.ts';
import { domain } from '../../routes/routes.ts';

export default domain({
  'POST /public/v1/nafath/location': (call) => {
    const address = beginNafathCheck(call);
    return { redirectURL: address, redirectURLString: address };
  },
});
