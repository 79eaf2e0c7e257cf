/*
 * Plays a bank's API over HTTP for tests. `serve` sorts requests by path: documents and the guide
 * need no session, control and API calls get one, and the rest goes to a built app or ends as 404.
 * An API call is recorded in its session, may be bent by a test's rule, and then passes through
 * `work`, which checks headers and body, runs the route, and checks and encrypts the answer.
 * Refusals are thrown where they arise, and `answerTo` turns them into answers. Both session maps
 * belong to the module, so banks started in one process share them.
 */
import { randomUUID, type KeyObject } from 'node:crypto';
import { existsSync, readFileSync, statSync } from 'node:fs';
import { createServer, type IncomingMessage, type ServerResponse } from 'node:http';
import type { AddressInfo } from 'node:net';
import { extname, join, normalize } from 'node:path';
import { setTimeout as wait } from 'node:timers/promises';
import { Answer, Declined, localise, Refusal, refuse, type Language } from '../routes/answers.ts';
import { clientKey, decrypt, encrypt } from './cipher.ts';
import { fault, find, modelName, secrets, type Json, type Match } from './contract.ts';
import { controls } from './control.ts';
import { page } from '../documents/documents.ts';
import { domains } from './domains.ts';
import { GUIDE, guidePage } from '../documents/guide.ts';
import { nafathPage } from '../documents/nafath-page.ts';
import type { Call, Routes } from '../routes/routes.ts';
import { generalAnswer } from '../routes/samples.ts';
import { Session, type Received } from './session.ts';
import { allTransactions } from '../routes/transactions.ts';

const API = '/sndapi';
const COOKIE = 'bank-session';
const LANGUAGES = ['en-US', 'ar-SA', 'ben', 'hin', 'ind', 'urd', 'mal', 'tgl', 'sin'];

/**
 * Keyed by method and path, as `work` looks them up. Where two sources define the same key, the
 * later one wins, so a domain replaces an entry of `allTransactions`.
 */
const routes: Routes = Object.assign(allTransactions(), ...domains.values());

const sessions = new Map<string, Session>();
/** The first requests of a page leave together, before any has brought the cookie. They share the client's key. */
const byClient = new Map<string, Session>();

/**
 * A cookie decides alone: an id that the map doesn't know gets a new session under that same id.
 * The client's key counts only when there is no cookie. A request with neither gets a session of
 * its own, because an empty key is never stored.
 */
function sessionOf({ headers }: IncomingMessage): Session {
  const id = new RegExp(`${COOKIE}=([\\w-]{36})`).exec(headers.cookie ?? '')?.[1];
  const client = String(headers['x-client-plublic-key'] ?? '');
  const session = (id ? sessions.get(id) : byClient.get(client)) ?? new Session(id ?? randomUUID());
  sessions.set(session.id, session);
  if (client) byClient.set(client, session);
  return session;
}

/**
 * Makes content types comparable: `application/json; charset=UTF-8` becomes
 * `application/json;charset=utf-8`. A missing header and a missing type both become null, so they
 * match each other.
 */
const plain = (type: string | null | undefined) => type?.toLowerCase().replaceAll(' ', '') ?? null;

/** Refuses wrong headers, and answers the key to which the client wants its answer encrypted. */
function checkHeaders({ headers }: IncomingMessage, session: Session, { operation, contentTypes, next }: Match, raw: string): KeyObject {
  const sent = plain(headers['content-type']);
  // Stands in for an operation's content type that is null or undefined: JSON when there is a
  // body, no header at all when there is none.
  const own = raw ? 'application/json' : null;
  if (!contentTypes.some((type) => (plain(type) ?? own) === sent))
    refuse(
      415,
      'WRONG_CONTENT_TYPE',
      `Content-Type must be ${contentTypes.map((type) => type ?? own ?? 'absent').join(' or ')}, not ${headers['content-type']}`,
    );
  const override = next ? undefined : operation.override;
  if (headers['x-http-method-override'] !== override)
    refuse(400, 'WRONG_OVERRIDE', `X-HTTP-Method-Override must be ${override ?? 'absent'}, not ${headers['x-http-method-override']}`);
  const key =
    clientKey(headers['x-client-plublic-key'] as string | undefined) ??
    refuse(400, 'WRONG_CLIENT_KEY', 'X-CLIENT-PLUBLIC-KEY is missing, or no RSA key in lines of 64 characters');
  // The whole header must equal one entry, so a browser's usual list with weights is refused.
  if (!LANGUAGES.includes(headers['accept-language'] ?? ''))
    refuse(400, 'WRONG_LANGUAGE', `Accept-Language ${headers['accept-language']} is not known`);

  const { path, method } = operation;
  const csrf = headers['x-csrf-token'];
  // Application information must come without a token. Elsewhere a token must be one that this
  // session gave out, and having none passes only for a GET below `/public/`: a POST to
  // `/public/v1/oauth/token` without one gets 403.
  if (path === '/public/v1/applications') {
    if (csrf) refuse(403, 'WRONG_CSRF_TOKEN', 'application information is asked for without x-csrf-token');
  } else if (csrf ? !session.csrf.has(String(csrf)) : method !== 'GET' || !path.startsWith('/public/'))
    refuse(403, 'WRONG_CSRF_TOKEN', csrf ? 'this x-csrf-token was never given to this session' : 'x-csrf-token is missing');
  const mfa = headers['x-mfa-token'];
  if (path.startsWith('/private/')) {
    if (!session.customer) refuse(401, 'NOT_SIGNED_IN', `${path} is for signed-in customers`);
    // Private calls pass without a token until the session has given out its first. Earlier tokens
    // stay good until sign-out, so calls under way at the same time don't spoil each other's.
    if (session.mfa.size && !session.mfa.has(String(mfa)))
      refuse(403, 'WRONG_MFA_TOKEN', mfa ? 'this x-mfa-token was never given to this session' : 'x-mfa-token is missing');
  }
  return key;
}

/** The body with its secrets readable. */
function readBody(session: Session, { operation, next }: Match, query: URLSearchParams, raw: string): Json {
  // A next-page request carries its search as JSON in the query, and skips the model check and the
  // decryption below.
  if (next) return JSON.parse(query.get('search') ?? 'null');
  const { body: type, requestModel = type, contentType } = operation;
  if (!type || !requestModel) return raw ? refuse(400, 'UNEXPECTED_BODY', `${operation.path} takes no body`) : null;
  if (contentType === 'application/x-www-form-urlencoded') return Object.fromEntries(new URLSearchParams(raw));
  let body: Json;
  try {
    body = JSON.parse(raw);
  } catch {
    return refuse(400, 'WRONG_BODY', `the body is no JSON: ${raw.slice(0, 60) || 'nothing'}`);
  }
  // A literal `null` parses well, so it needs its own message. An empty body never gets here,
  // because `JSON.parse` throws on it.
  const found = body === null ? `${type} is missing` : fault(type, body, type, !operation.partial);
  if (found) refuse(400, 'WRONG_BODY', found);
  // Overwrites each secret in place, so that the recorded body and the route's copy both hold
  // readable text.
  for (const [holder, key, path] of secrets(requestModel, body))
    holder[key] = decrypt(session.keys, holder[key]) ?? refuse(400, 'NOT_ENCRYPTED', `${path} is not encrypted to the present key`);
  return body;
}

function work(request: IncomingMessage, session: Session, entry: Received, change: Json): Answer {
  const url = new URL(entry.path, 'http://bank');
  const match = find(entry.method, url.pathname);
  const key = checkHeaders(request, session, match, entry.raw);
  const { operation, params } = match;
  entry.body = readBody(session, match, url.searchParams, entry.raw);
  const language: Language = request.headers['accept-language'] === 'ar-SA' ? 'ar' : 'en';
  // The route gets a clone of the body, so whatever it changes there leaves the session's record
  // as it was received.
  const call: Call = {
    ...{ session, operation, params, language },
    query: url.searchParams,
    headers: request.headers,
    body: structuredClone(entry.body),
    // A getter, so that routes which never ask for the customer also work when nobody is signed
    // in. Spreading `call` would read it and could refuse.
    get customer() {
      return session.customer ?? refuse(401, 'NOT_SIGNED_IN', `${operation.path} is for signed-in customers`);
    },
  };
  const route = routes[`${operation.method} ${operation.path}`] ?? generalAnswer;
  const result = route(call);
  const { body, status, headers } = result instanceof Answer ? result : new Answer(result);
  // Files leave here: they are neither localised, changed by a rule, checked nor encrypted.
  if (Buffer.isBuffer(body)) return new Answer(body, { status, headers });
  const answer = localise(body, language);
  // Laid over before the check, so a change that breaks the contract ends as a 500 instead of
  // reaching the client. Secrets in it are given in plain text, since encryption comes last.
  if (change) Object.assign(answer, change);
  const type = operation.answer === 'ConnectionResponse' ? 'any' : operation.answer;
  const wrong = fault(type, answer, type, false);
  if (wrong) throw new Error(`the bank's own answer is wrong: ${wrong}`);
  for (const [holder, name] of secrets(modelName(type), answer)) holder[name] = encrypt(key, holder[name]);
  return new Answer(answer, { status, headers });
}

function answerTo(request: IncomingMessage, session: Session, entry: Received, change: Json): Answer {
  try {
    return work(request, session, entry, change);
  } catch (error) {
    // A declined call returns before `entry.refusal` is set and before anything is logged. Only
    // refusals and unexpected errors leave those traces.
    if (error instanceof Declined)
      return new Answer(localise(error.answer.body, request.headers['accept-language'] === 'ar-SA' ? 'ar' : 'en'), error.answer);
    const { status, code, message } = error instanceof Refusal ? error : new Refusal(500, 'BANK_FAULT', (error as Error).message);
    entry.refusal = `${code}: ${message}`;
    console.error(`Refused ${entry.method} ${entry.path.split('?')[0]}: ${entry.refusal}`);
    if (!(error instanceof Refusal)) console.error(error);
    return new Answer({ code, message }, { status });
  }
}

/**
 * Joins the bytes before decoding them, or a character split between two chunks would be garbled.
 */
const text = async (request: IncomingMessage) => Buffer.concat(await Array.fromAsync(request as AsyncIterable<Buffer>)).toString();

function send(response: ServerResponse, { status, headers, body }: Answer) {
  const bytes = Buffer.isBuffer(body) ? body : status === 204 || status === 304 ? '' : JSON.stringify(body ?? null);
  response.writeHead(status, { 'content-type': 'application/json;charset=UTF-8', 'cache-control': 'no-store', ...headers }).end(bytes);
}

/** In the middle of the answer: browsers repeat a request by themselves when a connection ends before it. */
const breakOff = (response: ServerResponse) => void response.writeHead(200, { 'content-length': 100 }).write('{', () => response.destroy());

async function serveApi(request: IncomingMessage, response: ServerResponse, session: Session, path: string) {
  const entry: Received = { method: request.method ?? '', path, headers: request.headers, raw: await text(request) };
  // Recorded before any rule applies, so a test also finds the calls that were cut or left silent,
  // though without a status.
  session.received.push(entry);
  // Looking a rule up uses up one of its calls, so this must happen once per request.
  const rule = session.ruleFor(entry.method, path.split('?')[0]);
  if (rule?.fault === 'cut') return breakOff(response);
  if (rule?.fault === 'silent') return;
  // A rule with a status skips `work` altogether: no header is checked and the route changes
  // nothing.
  const answer = rule?.status ? new Answer(rule.body, { status: rule.status }) : answerTo(request, session, entry, rule?.change);
  entry.status = answer.status;
  // The work is already done by now, so its effects show in the session while the answer still
  // waits. The same holds for held and lost answers.
  if (rule?.delay) await wait(rule.delay);
  if (rule?.held) await session.hold.promise;
  if (rule?.fault === 'lost') return breakOff(response);
  response.setHeader('x-csrf-token', session.token('csrf'));
  // The first one comes with the sign-in: a request under way can't bring a token that is given meanwhile.
  if (session.customer && (path.startsWith('/auth/') || path === '/public/v1/oauth/token'))
    response.setHeader('x-mfa-token', session.token('mfa'));
  send(response, answer);
}

const TYPES: Readonly<Record<string, string>> = {
  '.html': 'text/html;charset=UTF-8',
  '.js': 'text/javascript',
  '.css': 'text/css',
  '.json': 'application/json',
  '.svg': 'image/svg+xml',
  '.png': 'image/png',
  '.woff2': 'font/woff2',
  '.pdf': 'application/pdf',
};

/** A built app, for browser tests: its files, and its page under every other address. One may lie in a folder of another. */
function serveApp(response: ServerResponse, app: string, path: string) {
  const wanted = join(app, normalize(decodeURIComponent(path)));
  const inner = join(app, path.split('/')[1], 'index.html');
  // A path with an extension means a file and gets 404 when it is missing. Any other path gets a
  // page: `/second/accounts` gets `second/index.html` if that exists, else the app's own
  // `index.html`.
  const found = extname(wanted) ? wanted : existsSync(inner) ? inner : join(app, 'index.html');
  if (!statSync(found, { throwIfNoEntry: false })?.isFile()) return void response.writeHead(404).end();
  // A name with a hash never stands for other content.
  const caching = /-[\w-]{8}\.(js|css|woff2)$/.test(found) ? 'public, max-age=31536000, immutable' : 'no-cache';
  response
    .writeHead(200, { 'content-type': TYPES[extname(found)] ?? 'application/octet-stream', 'cache-control': caching })
    .end(readFileSync(found));
}

async function serve(request: IncomingMessage, response: ServerResponse, app?: string) {
  const url = request.url ?? '/';
  const path = url.split('?')[0];
  if (path.startsWith('/documents/')) {
    return void response
      .writeHead(200, { 'content-type': TYPES['.html'] })
      .end(nafathPage(url) ?? page(decodeURIComponent(path.slice(11))));
  }
  if (path === GUIDE) return void response.writeHead(200, { 'content-type': TYPES['.html'] }).end(guidePage());
  // An unknown control name gives undefined and falls through to the app or the 404 below.
  const control = path.startsWith('/control/') && controls[path.slice(9)];
  if (!control && !path.startsWith(`${API}/`)) return app ? serveApp(response, app, path) : void response.writeHead(404).end();
  const session = sessionOf(request);
  // Set before anything is written, because `writeHead` adds its headers to these. Even a
  // broken-off answer carries the cookie.
  response.setHeader('set-cookie', `${COOKIE}=${session.id}; Path=/; HttpOnly; SameSite=Strict`);
  if (!control) return serveApi(request, response, session, url.slice(API.length));
  const body = await text(request);
  // Controls run outside `answerTo`, so an error thrown here breaks the connection instead of
  // becoming a JSON answer.
  send(response, new Answer(control(session, body && JSON.parse(body))));
}

/** Starts the bank, open to this machine only, and answers its address. */
export function startBank({ port = 0, app }: { port?: number; app?: string } = {}): Promise<{ url: string; close: () => void }> {
  const server = createServer((request, response) => {
    serve(request, response, app).catch((error: unknown) => {
      console.error(error);
      response.destroy();
    });
  });
  return new Promise((resolve, reject) => {
    // Port 0 lets the system pick a free port, which is why the address is read only once the
    // server listens. A port already in use rejects the promise.
    server.once('error', reject).listen(port, '127.0.0.1', () => {
      const close = () => {
        server.close();
        // Silent and held calls keep their connections open, and `server.close` alone would wait
        // for them.
        server.closeAllConnections();
      };
      resolve({ url: `http://127.0.0.1:${(server.address() as AddressInfo).port}`, close });
    });
  });
}
