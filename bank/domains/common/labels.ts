import { createHash } from 'node:crypto';
import { Answer } from '../../routes/answers.ts';
import { data, type Json } from '../../server/contract.ts';
import { domain, type Route } from '../../routes/routes.ts';

/** English is in the app already; a few texts come along, so that this language has something to cache too. */
const english = { 'common.search': 'Search', 'common.cancel': 'Cancel', 'common.finish': 'Finish' };

/** The tree of all texts: groups by the parts of a key, with a text for each language at its end. */
const tree: Json = {};
for (const [language, labels] of Object.entries({ ar: data('labels-ar') as Record<string, string>, en: english })) {
  for (const [key, words] of Object.entries(labels)) {
    let node = tree;
    for (const part of key.split('.')) node = node[part] ??= {};
    node[language] = words;
  }
}
/** The answer is a text that holds JSON. */
const labels = JSON.stringify(tree);
const etag = `"${createHash('sha256').update(labels).digest('hex').slice(0, 16)}"`;

const answer: Route = ({ headers }) =>
  headers['if-none-match'] === etag ? new Answer(null, { status: 304, headers: { etag } }) : new Answer(labels, { headers: { etag } });

export default domain({ 'GET /public/v1/labels': answer, 'GET /private/v1/users/labels': answer });
