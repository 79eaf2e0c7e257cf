/*
 * Describes server-side helper types as plain data. Resource ties several of them together by
 * nesting File, InputStream, URI and URL. TransactionTest builds on the shared operation fields.
 * The classes add no methods of their own, so a File here is a description and not a handle.
 */
import { any, boolean, itself, map, model, number, record, text } from '@framework/models/model';
import { Amount } from './amount';
import { operation, operationChoices } from './operation';

export class StringBuilder extends model('StringBuilder', {}) {}

export class DateConvertionResponse extends model('DateConvertionResponse', {
  result: text,
}) {}

/**
 * absoluteFile, canonicalFile and parentFile are again File records, so code that walks them needs
 * a stopping rule.
 */
export class File extends model('File', {
  absolute: boolean,
  absoluteFile: itself,
  absolutePath: text,
  canonicalFile: itself,
  canonicalPath: text,
  directory: boolean,
  file: boolean,
  freeSpace: number,
  hidden: boolean,
  name: text,
  parent: text,
  parentFile: itself,
  path: text,
  totalSpace: number,
  usableSpace: number,
}) {}

export class InputStream extends model('InputStream', {}) {}

export class KeepaliveResponse extends model('KeepaliveResponse', {
  csrfToken: text,
}) {}

export class ParamDto extends model('ParamDto', {
  isEncrypted: boolean,
  value: text,
}) {}

/**
 * URI and URL are declared further down, so their arrows must stay; naming them directly would
 * throw at load time.
 */
export class Resource extends model('Resource', {
  description: text,
  file: record(() => File),
  filename: text,
  inputStream: record(() => InputStream),
  open: boolean,
  readable: boolean,
  uri: record(() => URI),
  url: record(() => URL),
}) {}

export class TransactionTest extends model('TransactionTest', {
  ...operation,
  amount: record(() => Amount),
  dummy: text,
  type: text,
}) {}

/**
 * This is the operationChoices object itself and not a copy, so a change made through one name
 * shows through the other.
 */
export const TransactionTestEnums = operationChoices;

export class URI extends model('URI', {
  absolute: boolean,
  authority: text,
  fragment: text,
  host: text,
  opaque: boolean,
  path: text,
  port: number,
  query: text,
  rawAuthority: text,
  rawFragment: text,
  rawPath: text,
  rawQuery: text,
  rawSchemeSpecificPart: text,
  rawUserInfo: text,
  scheme: text,
  schemeSpecificPart: text,
  userInfo: text,
}) {}

/**
 * Hides the global URL in this module, so new URL here would refer to this record and not to the
 * standard address parser.
 */
export class URL extends model('URL', {
  authority: text,
  content: map(any),
  defaultPort: number,
  file: text,
  host: text,
  path: text,
  port: number,
  protocol: text,
  query: text,
  ref: text,
  userInfo: text,
}) {}
