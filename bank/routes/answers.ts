import type { Json } from '../server/contract.ts';

export type Language = 'en' | 'ar';
export type Words = readonly [english: string, arabic: string];

/** The English of the bank's Arabic words, for documents: a client sends words back in the language it got them in. */
export const englishOf = new Map<string, string>();

/** A text in both languages. An answer gets the one that its request asked for. */
export class Text {
  readonly en: string;
  readonly ar: string;
  constructor(en: string, ar: string) {
    this.en = en;
    this.ar = ar;
    if (en !== ar && !englishOf.has(ar)) englishOf.set(ar, en);
  }
}
export const text = (en: string, ar: string): Json => new Text(en, ar);

export function localise(value: Json, language: Language): Json {
  if (value instanceof Text) return value[language];
  if (Array.isArray(value)) return value.map((entry) => localise(entry, language));
  if (value instanceof Uint8Array || typeof value !== 'object' || value === null) return value;
  return Object.fromEntries(Object.entries(value).map(([key, entry]) => [key, localise(entry, language)]));
}

/** An answer with a status or headers of its own. Routes usually return just the JSON. */
export class Answer {
  readonly body: Json;
  readonly status: number;
  readonly headers: Readonly<Record<string, string>>;
  constructor(body: Json, { status = 200, headers = {} }: { status?: number; headers?: Record<string, string> } = {}) {
    this.body = body;
    this.status = status;
    this.headers = headers;
  }
}
export const file = (bytes: Uint8Array | string, type = 'application/pdf') =>
  new Answer(Buffer.from(bytes), { headers: { 'content-type': type } });

/** The client broke the rules. A browser test fails when this happens unannounced. */
export class Refusal extends Error {
  readonly status: number;
  readonly code: string;
  constructor(status: number, code: string, message: string) {
    super(message);
    this.status = status;
    this.code = code;
  }
}
export function refuse(status: number, code: string, message: string): never {
  throw new Refusal(status, code, message);
}

/** The customer can't have what they asked for: a wrong password, too little money. */
export class Declined extends Error {
  readonly answer: Answer;
  constructor(answer: Answer) {
    super('declined');
    this.answer = answer;
  }
}
export function decline(status: number, code: string, words: Words, more: Record<string, unknown> = {}): never {
  throw new Declined(new Answer({ code, message: text(...words), ...more }, { status }));
}
