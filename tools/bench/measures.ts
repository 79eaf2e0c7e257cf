import { type Page } from '@playwright/test';

export interface Figure {
  readonly what: string;
  readonly limit: number;
  readonly unit: string;
  readonly measure: (page: Page) => Promise<number>;
  /** On the build that customers get, without the bank. The others walk the one of the browser tests. */
  readonly shipped?: true;
}

export const median = (values: number[]) => values.sort((a, b) => a - b)[Math.floor(values.length / 2)];

/** Milliseconds from a tap to the first frame that shows the page it leads to. */
export const tap = (page: Page, button: string, heading: string) =>
  page.evaluate(
    ([from, to]) => {
      const { promise, resolve, reject } = Promise.withResolvers<number>();
      const start = performance.now();
      const look = () => {
        if (document.querySelector(to)) requestAnimationFrame(() => resolve(performance.now() - start));
        else if (performance.now() - start > 5000) reject(new Error(`${from} doesn't lead to ${to}`));
        else setTimeout(look);
      };
      document.querySelector<HTMLElement>(from)?.click();
      look();
      return promise;
    },
    [button, heading],
  );

/** From now on the bank takes 100 ms for each answer. */
export async function slowBank(page: Page) {
  await page.request.post('/control/rule', { data: { path: '/*', delay: 100, times: 1000 } });
}

interface Snapshot {
  readonly snapshot: { readonly meta: { readonly node_fields: string[]; readonly node_types: [string[]] } };
  readonly nodes: number[];
  readonly strings: string[];
}

/** Kilobytes that the page's own objects and elements take, without compiled code and what the browser notes for its tools. */
export async function memory(page: Page): Promise<number> {
  const client = await page.context().newCDPSession(page);
  const chunks: string[] = [];
  client.on('HeapProfiler.addHeapSnapshotChunk', ({ chunk }) => chunks.push(chunk));
  await client.send('HeapProfiler.collectGarbage');
  await client.send('HeapProfiler.takeHeapSnapshot');
  await client.detach();
  const { snapshot, nodes, strings } = JSON.parse(chunks.join('')) as Snapshot;
  const { node_fields: fields, node_types: types } = snapshot.meta;
  const [type, name, size] = ['type', 'name', 'self_size'].map((field) => fields.indexOf(field));
  let sum = 0;
  for (let at = 0; at < nodes.length; at += fields.length) {
    const own = types[0][nodes[at + type]] !== 'code' && !/^(system|blink::|Performance|TaskAttribution)/.test(strings[nodes[at + name]]);
    if (own) sum += nodes[at + size];
  }
  return sum / 1000;
}

/** Milliseconds between two frames while the list scrolls fast; 95 of 100 take no longer. */
export const frameWhileScrolling = (page: Page, list: string) =>
  page.evaluate(async (selector) => {
    const element = document.querySelector(selector)!;
    const frame = () => new Promise<number>((resolve) => requestAnimationFrame(resolve));
    element.scrollTop = 0;
    const times: number[] = [];
    for (let before = await frame(), run = 0; run < 200; run++) {
      element.scrollTop += 150;
      const now = await frame();
      times.push(now - before);
      before = now;
    }
    return times.sort((a, b) => a - b)[190];
  }, list);
