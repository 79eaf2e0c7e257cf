import { beginNafathCheck } from '../../nafath-page.ts';
import { domain } from '../../routes.ts';

export default domain({
  'POST /public/v1/nafath/location': (call) => {
    const address = beginNafathCheck(call);
    return { redirectURL: address, redirectURLString: address };
  },
});
