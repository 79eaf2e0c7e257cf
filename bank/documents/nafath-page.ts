import { randomUUID } from 'node:crypto';
import type { Language } from '../routes/answers.ts';
import type { Call } from '../routes/routes.ts';

interface Check {
  readonly language: Language;
  outcome: 'open' | 'approved' | 'refused';
}

const FOLDER = '/documents/nafath/';
/** By the last part of the page's address. */
const checks = new Map<string, Check>();
const lastCheck = (): { check?: Check } => ({});

/** Begins a check of the signed-in customer, and answers the address of its page. */
export function beginNafathCheck({ session, customer, language, headers }: Call): string {
  const id = randomUUID();
  checks.set(id, (session.store(lastCheck, customer).check = { language, outcome: 'open' }));
  return `http://${headers['host']}${FOLDER}${id}`;
}

/** What became of the customer's last check, if there was one. */
export const nafathOutcome = ({ session, customer }: Call) => session.store(lastCheck, customer).check?.outcome;

const WORDS = {
  en: {
    title: 'Nafath',
    question: 'Your bank asks you to confirm who you are.',
    approve: 'Approve',
    refuse: 'Refuse',
    done: 'You can close this page.',
  },
  ar: { title: 'نفاذ', question: 'يطلب منك البنك تأكيد هويتك.', approve: 'موافقة', refuse: 'رفض', done: 'يمكنك إغلاق هذه الصفحة.' },
};

/** The page at this address, if it is that of a check. The first result that is visited counts. */
export function nafathPage(address: string): string | undefined {
  const { pathname, searchParams } = new URL(address, 'http://bank');
  const check = checks.get(pathname.replace(FOLDER, ''));
  if (!check) return undefined;
  const result = searchParams.get('result');
  if (result && check.outcome === 'open') check.outcome = result === 'OK' ? 'approved' : 'refused';
  const { title, question, approve, refuse, done } = WORDS[check.language];
  const choice = `<p>${question}</p><a class="main" href="?result=OK">${approve}</a><a href="?result=REJECTED">${refuse}</a>`;
  return `<!doctype html><html lang="${check.language}" dir="${check.language === 'ar' ? 'rtl' : 'ltr'}"><meta charset="utf-8">
<meta name="viewport" content="width=device-width"><title>${title}</title>
<style>body{font:16px/1.6 sans-serif;max-width:24rem;margin:3rem auto;padding:0 1rem;text-align:center}
a{display:block;margin-top:1rem;padding:.7rem;border:1px solid #11695f;border-radius:10px;color:#11695f;text-decoration:none}
.main{background:#11695f;color:#fff}</style>
<h1>${title}</h1>${check.outcome === 'open' ? choice : `<p>${done}</p>`}`;
}
