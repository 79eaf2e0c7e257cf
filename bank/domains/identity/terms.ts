/*
 * Links to the terms for a purpose and remembers in the session whether a customer has accepted
 * them.
 */
import type { Customer } from '../../customers.ts';
import { link } from '../../documents/documents.ts';
import { domain, type Call } from '../../routes/routes.ts';

const titles: Readonly<Record<string, readonly [string, string]>> = {
  LOGIN: ['Terms of online banking', 'شروط الخدمات المصرفية الإلكترونية'],
  FATCA: ['Tax residence', 'الإقامة الضريبية'],
  SND_ONBOARDING: ['Terms of opening an account', 'شروط فتح الحساب'],
};
/**
 * Stands in for a purpose that has no title above.
 */
const GENERIC = ['Terms and conditions', 'الشروط والأحكام'] as const;
const terms = (call: Call, purpose: string) => link(call, titles[purpose] ?? GENERIC);

/**
 * Both newTerms and the login/terms route pass this to session.store, so what one writes the other
 * reads.
 */
const acceptance = () => ({ accepted: false });

/** The address of the terms that a customer still has to accept. */
export const newTerms = (call: Call, customer: Customer) =>
  customer.newTerms && !call.session.store(acceptance, customer).accepted ? terms(call, 'LOGIN') : null;

export default domain({
  'POST /public/v1/terms': (call) => ({ termsAndConditionsUrl: terms(call, call.body.purpose) }),
  'POST /auth/v1/login/terms': ({ session }) => {
    // From here on newTerms answers null for this customer.
    session.store(acceptance, session.person).accepted = true;
    return {};
  },
});
