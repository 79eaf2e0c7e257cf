import { model, text } from '@framework/models/model';

export class IPSProxyCustomerData extends model('IPSProxyCustomerData', {
  email: text,
  firstName: text,
  fullNameAra: text,
  fullNameEng: text,
  idNumber: text,
  lastName: text,
  mobile: text,
  secondName: text,
}) {}
