import { type IpsProxyManagementFacade } from '@domains/transfers/facades/ips-proxy-management-facade';
import { type TextKey } from '@framework/i18n/text-key';

/** The same pages register an account and modify one. */
export const modeTexts = ({ isModificationFlow }: IpsProxyManagementFacade): { readonly title: TextKey; readonly success: TextKey } =>
  isModificationFlow
    ? {
        title: 'private.transfers.ips.ips_proxy_management.account_modification_title',
        success: 'private.transfers.ips.ips_proxy_management.modification_succes',
      }
    : {
        title: 'private.transfers.ips.ips_proxy_management.account_registration_title',
        success: 'private.transfers.ips.ips_proxy_management.activation_succes',
      };
