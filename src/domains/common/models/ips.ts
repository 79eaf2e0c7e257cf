import { list, model, record } from '@framework/models/model';
import { IPSProxyAccount } from '@domains/transfers/models/ips-proxy-account';

export class IPSProxyAccountsWrapper extends model('IPSProxyAccountsWrapper', {
  proxyAccountAliases: list(record(() => IPSProxyAccount)),
}) {}
