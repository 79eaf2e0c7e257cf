/*
 * Lints short snippets as if they stood at given paths under `src`, and compares the ids of the
 * rules they break with an expected list. The tests share one linter and `broken`, which returns
 * an id per message in the order reported, so a message from an unrelated rule fails a test too.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import { ESLint } from 'eslint';

// The linter's one-run mode reads the files on disk, not the text that it is given.
const linter = new ESLint({ overrideConfig: { languageOptions: { parserOptions: { disallowAutomaticSingleRunInference: true } } } });
/** The rules that this code would break if it stood in that file. */
const broken = async (file: string, code: string) =>
  (await linter.lintText(`${code}\n`, { filePath: `src/${file}.ts` }))[0].messages.map(({ ruleId }) => ruleId);

test('a room imports only from those above it, a feature from no other, and common records from no domain', async () => {
  const [border, restricted] = ['boundaries/dependencies', '@typescript-eslint/no-restricted-imports'];
  const kvb = 'features/private/transfers/kvb/kvb.routes';
  // An empty list means that the import is allowed. Relative imports count from the file's folder:
  // from `kvb`, `../../../public/auth/auth-flow` is `features/public/auth/auth-flow`, another
  // feature.
  const cases: [file: string, imports: string, breaks: string[]][] = [
    ['kit/forms/model/options', '@framework/core/codes/constants', []],
    ['framework/flows/ghost', '@kit/forms/model/validators', [border]],
    ['framework/flows/ghost', '@texts/common', [border]],
    ['domains/accounts/facades/accounts-facade', '@shell/navigation/flow-names', [border]],
    ['domains/common/models/fee', '@domains/cards/models/card', [restricted]],
    [kvb, '@shell/navigation/flow-names', []],
    [kvb, '../../../public/auth/auth-flow', [border]],
    ['shared/text/date-format', '../page/step-page', [restricted]],
  ];
  for (const [file, imports, breaks] of cases)
    assert.deepEqual(await broken(file, `export * from '${imports}';`), breaks, `${file}: ${imports}`);
});

test('a page ends its subscriptions to a holder', async () => {
  // Only the operator differs between the two runs. The rule searches the text before
  // `.subscribe`: `value$` makes it look, and `take(` satisfies it, also behind `rxjs.`, while
  // `skip(` doesn't.
  const after = (operator: string) =>
    broken(
      'shared/page/notices',
      `import type { ResponseHolder } from '@framework/core/state/holder';\nimport * as rxjs from 'rxjs';\n` +
        `export function f(holder: ResponseHolder<string>) {\n  holder.value$.pipe(rxjs.${operator}(1)).subscribe();\n}`,
    );
  assert.deepEqual(await after('skip'), ['records/no-lasting-subscription']);
  assert.deepEqual(await after('take'), []);
});

test('a record is not assigned a value that it would ignore', async () => {
  // The rule goes by types, so `./amount` has to resolve from the folder of `fee`. `s` may be
  // `undefined` and is reported; `s ?? ''` is always a string and passes.
  const assigning = (value: string) =>
    broken(
      'domains/common/models/fee',
      `import type { Amount } from './amount';\nexport const f = (a: Amount, s?: string) => (a.currency = ${value});`,
    );
  assert.deepEqual(await assigning('s'), ['records/no-silent-empty']);
  assert.deepEqual(await assigning("s ?? ''"), []);
});
