/*
 * Writes PDF files of as many pages as needed, SVG pictures and HTML pages as plain strings. For a
 * PDF, `pairs` brings the rows into one form, `readable` turns labels and values into English
 * text, `wrapped` cuts long values into lines, and the lines are shared out among pages. `pdf` and
 * `picture` answer through `file`; `page` returns bare HTML.
 */
import { file, type Answer, type Words } from '../routes/answers.ts';
import { readable } from './english.ts';
import type { Call } from '../routes/routes.ts';

/**
 * Has no `g` flag on purpose to stay so: with it, `test` would remember its position between
 * calls.
 */
const ARABIC = /[\u0600-\u06ff]/;
const UNPRINTABLE = /[^\x20-\x7e]/g;
/**
 * The last line of a full page stands at 730 - 29 * 22 = 92, still above the lower edge.
 */
const LINES_PER_PAGE = 30;

/** Labels with their values; as pairs where a label comes twice. */
export type Rows = Readonly<Record<string, unknown>> | readonly (readonly [label: unknown, value: unknown])[];
export type Document = readonly [title: string, rows: Rows];
/**
 * An object can hold a label only once; the list of pairs keeps repeated labels and their order.
 */
export const pairs = (rows: Rows): readonly (readonly [unknown, unknown])[] => (Array.isArray(rows) ? rows : Object.entries(rows));

const print = (words: string, size: number, x: number, y: number) =>
  `BT /F1 ${size} Tf ${x} ${y} Td (${words.replace(UNPRINTABLE, '').replace(/[\\()]/g, '\\$&')}) Tj ET`;
/**
 * Breaks at spaces, into pieces of at most 56 characters. A longer word is cut: one of 60 letters
 * gives 56 and 4. Empty text gives no piece at all, which is how `pdf` drops rows without a value.
 */
const wrapped = (words: string) => words.match(/\S.{0,55}(?=\s|$)|\S{56}/g) ?? [];

/** A PDF with a title and rows of label and value. Values are made `readable`, and rows without one are left out. */
export function pdf(title: string, rows: Rows = {}): Answer {
  // Only the first piece of a value carries the label; those after it get an empty one and so line
  // up below.
  const lines = pairs(rows).flatMap(([label, value]) => wrapped(readable(value)).map((part, i) => [i ? '' : readable(label), part]));
  // 31 lines make two pages, each with the title. No lines would make none, hence the `|| 1`.
  const pages = Array.from({ length: Math.ceil(lines.length / LINES_PER_PAGE) || 1 }, (_, n) =>
    [
      print(title, 20, 56, 770),
      ...lines
        .slice(n * LINES_PER_PAGE, (n + 1) * LINES_PER_PAGE)
        .flatMap(([label, value], i) => [print(label, 11, 56, 730 - i * 22), print(value, 11, 220, 730 - i * 22)]),
    ].join('\n'),
  );
  // Objects 1 to 3 are fixed. Page n, counted from 0, is object 4 + 2n and its content 5 + 2n, so
  // the second page has 6 and 7. An object put in between would break these references.
  const objects = [
    '<< /Type /Catalog /Pages 2 0 R >>',
    `<< /Type /Pages /Kids [${pages.map((_, n) => `${4 + 2 * n} 0 R`).join(' ')}] /Count ${pages.length} >>`,
    '<< /Type /Font /Subtype /Type1 /BaseFont /Helvetica >>',
    ...pages.flatMap((content, n) => [
      `<< /Type /Page /Parent 2 0 R /MediaBox [0 0 595 842] /Contents ${5 + 2 * n} 0 R /Resources << /Font << /F1 3 0 R >> >> >>`,
      `<< /Length ${content.length} >>\nstream\n${content}\nendstream`,
    ]),
  ];
  let text = '%PDF-1.4\n';
  // The table needs the place where each object begins, so the length is read before the object is
  // added. Characters equal bytes here, because `print` drops whatever isn't ASCII.
  const offsets = objects.map((object, i) => {
    const offset = text.length;
    text += `${i + 1} 0 obj\n${object}\nendobj\n`;
    return `${String(offset).padStart(10, '0')} 00000 n \n`;
  });
  const start = text.length;
  text += `xref\n0 ${objects.length + 1}\n0000000000 65535 f \n${offsets.join('')}trailer\n<< /Size ${objects.length + 1} /Root 1 0 R >>\nstartxref\n${start}\n%%EOF\n`;
  return file(text);
}

/**
 * Replaces the signs by numeric references, valid in SVG and HTML alike: '&' becomes '&#38;'.
 * Quotes stay, so use it for text between tags and not inside attributes.
 */
export const escape = (words: string) => words.replace(/[&<>]/g, (sign) => `&#${sign.charCodeAt(0)};`);

/** A picture with a line of text, in a colour of its own unless one is given. */
export function picture(words: string, hue = [...words].reduce((sum, letter) => (sum * 31 + letter.charCodeAt(0)) % 360, 7)): Answer {
  const [width, height] = [640, 320];
  const arabic = ARABIC.test(words);
  // Mirrors the picture for Arabic: 0.07 is 44.8 from the left, or 595.2 where the text runs from
  // right to left.
  const x = (part: number) => width * (arabic ? 1 - part : part);
  // Height and radius are both shares of the picture's height, so a circle of 0.16 has a radius of
  // 51.2.
  const circle = (at: number, y: number, radius: number, opacity: number) =>
    `<circle cx="${x(at)}" cy="${height * y}" r="${height * radius}" fill="#fff" fill-opacity="${opacity}"/>`;
  // With `direction="rtl"` the start of the text is its right end, so `text-anchor="start"` suits
  // both languages.
  return file(
    `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 ${width} ${height}" width="${width}" height="${height}">` +
      `<linearGradient id="g" x1="0" y1="0" x2="1" y2="1"><stop stop-color="hsl(${hue} 72% 21%)"/><stop offset="1" stop-color="hsl(${hue} 55% 36%)"/></linearGradient>` +
      `<rect width="100%" height="100%" fill="url(#g)"/>${circle(0.86, 0.28, 0.52, 0.08)}${circle(0.98, 0.66, 0.44, 0.08)}${circle(0.8, 0.34, 0.16, 0.9)}` +
      `<text x="${x(0.07)}" y="${height * 0.84}" text-anchor="start" ${arabic ? 'direction="rtl" ' : ''}font-family="sans-serif" font-weight="600" font-size="34" fill="#fff">${escape(words)}</text></svg>`,
    'image/svg+xml',
  );
}

/** The address of a page outside the app, such as terms and conditions. Its title is all that it says. */
export const link = ({ headers, language }: Call, [english, arabic]: Words) =>
  `http://${headers['host']}/documents/${encodeURIComponent(language === 'ar' ? arabic : english)}`;

/**
 * The title is escaped in both places where it appears, and its letters alone decide on language
 * and direction.
 */
export function page(title: string): string {
  const arabic = ARABIC.test(title);
  return `<!doctype html><html ${arabic ? 'lang="ar" dir="rtl"' : 'lang="en"'}><meta charset="utf-8">
<meta name="viewport" content="width=device-width"><title>${escape(title)}</title>
<body style="font:16px/1.6 sans-serif;max-width:40rem;margin:2rem auto;padding:0 1rem"><h1>${escape(title)}</h1>
<p>${arabic ? 'هذا المستند من البنك التجريبي.' : 'This document belongs to the simulated bank.'}</p>`;
}
