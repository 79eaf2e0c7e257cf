/*
 * Writes PDF files, SVG pictures and HTML pages as plain strings, without a library. `pdf` and
 * `picture` hand theirs to `file`, which makes the answer, while `page` returns bare HTML. `link`
 * builds the address of a document with the title inside it, in the language of the call.
 */
import { file, type Answer, type Words } from './answers.ts';
import type { Call } from './routes.ts';

/**
 * Matches whatever is not printable ASCII, so it finds the signs to replace, not those to keep.
 */
const LATIN = /[^\x20-\x7e]/g;

/** A PDF of one page: a title and rows of label and value. Its typeface has Latin letters only. */
export function pdf(title: string, rows: Readonly<Record<string, unknown>> = {}): Answer {
  // Backslashes and parentheses get a backslash, since a bare parenthesis could end the PDF string
  // early: 'Fee (SAR)' becomes 'Fee \(SAR\)'.
  const line = (words: string, size: number, x: number, y: number) =>
    `BT /F1 ${size} Tf ${x} ${y} Td (${words.replace(LATIN, '?').replace(/[\\()]/g, '\\$&')}) Tj ET`;
  const content = [
    line(title, 20, 56, 770),
    ...Object.entries(rows).flatMap(([label, value], i) => [
      line(label, 11, 56, 730 - i * 22),
      line(String(value ?? ''), 11, 220, 730 - i * 22),
    ]),
  ].join('\n');
  // An object's number is its position here, counted from 1, and references such as `4 0 R` rely
  // on it. Keep the order.
  const objects = [
    '<< /Type /Catalog /Pages 2 0 R >>',
    '<< /Type /Pages /Kids [3 0 R] /Count 1 >>',
    '<< /Type /Page /Parent 2 0 R /MediaBox [0 0 595 842] /Contents 4 0 R /Resources << /Font << /F1 5 0 R >> >> >>',
    `<< /Length ${content.length} >>\nstream\n${content}\nendstream`,
    '<< /Type /Font /Subtype /Type1 /BaseFont /Helvetica >>',
  ];
  let text = '%PDF-1.4\n';
  // Takes the offset before adding the object; the first one starts at 9, after the header line.
  // Lengths count as bytes only because the text is pure ASCII.
  const offsets = objects.map((object, i) => {
    const offset = text.length;
    text += `${i + 1} 0 obj\n${object}\nendobj\n`;
    return `${String(offset).padStart(10, '0')} 00000 n \n`;
  });
  // Has to be taken before the table is added, as `startxref` must point to its beginning.
  const start = text.length;
  text += `xref\n0 ${objects.length + 1}\n0000000000 65535 f \n${offsets.join('')}trailer\n<< /Size ${objects.length + 1} /Root 1 0 R >>\nstartxref\n${start}\n%%EOF\n`;
  return file(text);
}

const escape = (words: string) => words.replace(/[&<>]/g, (sign) => `&#${sign.charCodeAt(0)};`);

export function picture(words: string, width = 640, height = 360): Answer {
  // The same words give the same colour: 'A' makes (7 * 31 + 65) % 360 = 282.
  const hue = [...words].reduce((sum, letter) => (sum * 31 + letter.charCodeAt(0)) % 360, 7);
  return file(
    `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 ${width} ${height}"><rect width="100%" height="100%" fill="hsl(${hue} 45% 32%)"/>` +
      `<circle cx="${width * 0.85}" cy="${height * 0.2}" r="${height * 0.45}" fill="hsl(${hue} 45% 42%)"/>` +
      `<text x="6%" y="88%" font-family="sans-serif" font-size="${height / 12}" fill="#fff">${escape(words)}</text></svg>`,
    'image/svg+xml',
  );
}

/** The address of a page outside the app, such as terms and conditions. Its title is all that it says. */
export const link = ({ headers, language }: Call, [english, arabic]: Words) =>
  `http://${headers['host']}/documents/${encodeURIComponent(language === 'ar' ? arabic : english)}`;

/**
 * A single Arabic letter in the title turns the whole page to Arabic, written from right to left.
 */
export function page(title: string): string {
  const arabic = /[\u0600-\u06ff]/.test(title);
  return `<!doctype html><html ${arabic ? 'lang="ar" dir="rtl"' : 'lang="en"'}><meta charset="utf-8">
<meta name="viewport" content="width=device-width"><title>${escape(title)}</title>
<body style="font:16px/1.6 sans-serif;max-width:40rem;margin:2rem auto;padding:0 1rem"><h1>${escape(title)}</h1>
<p>${arabic ? 'هذا المستند من البنك التجريبي.' : 'This document belongs to the simulated bank.'}</p>`;
}
