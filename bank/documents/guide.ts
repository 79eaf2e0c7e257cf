// The page for newcomers: who can sign in, and what there is to type.
import { customers, PASSWORD, PIN } from '../customers.ts';
import { escape } from './documents.ts';
import { readable } from './english.ts';

export const GUIDE = '/guide';

type Row = readonly unknown[];
const sections = new Map<string, { heads: Row; rows: Row[] }>();

/** Adds lines to the page, usually pairs of what it is and what to type. Files that give the same title share a section. */
export function guide(title: string, rows: readonly Row[], heads: Row = []) {
  const section = sections.get(title) ?? { heads, rows: [] };
  section.rows.push(...rows);
  sections.set(title, section);
}

guide(
  'Customers',
  customers.map((one) => [one.userName, one.about, one.areas, one.nationalId, one.debitCard, one.creditCard, one.phoneBanking]),
  ['User name', 'About', 'Roles for', 'ID number', 'Debit card', 'Credit card', 'Phone banking'],
);

const line = (tag: string, cells: Row) =>
  `<tr>${cells.map((cell) => `<${tag}>${escape(typeof cell === 'string' ? cell : readable(cell))}</${tag}>`).join('')}</tr>`;

export const guidePage = () => `<!doctype html><html lang="en"><meta charset="utf-8">
<meta name="viewport" content="width=device-width"><title>The simulated bank</title>
<style>body{font:15px/1.5 sans-serif;margin:2rem}table{border-collapse:collapse}th,td{padding:.3rem 1.5rem .3rem 0;border-bottom:1px solid #ddd;text-align:start}</style>
<h1>The simulated bank</h1>
<p>Every customer has the password <b>${PASSWORD}</b>, which the "Login" tab takes, and the PIN <b>${PIN}</b> for the other tabs.
One-time codes appear in the terminal. The bank forgets everything when it stops.</p>
${[...sections].map(([title, { heads, rows }]) => `<h2>${escape(title)}</h2><table>${line('th', heads)}${rows.map((row) => line('td', row)).join('\n')}</table>`).join('\n')}`;
