import assert from 'node:assert/strict';
import { test } from 'node:test';
import { ESLint } from 'eslint';

test('a room imports only from those above it, and a feature from no other', async () => {
  const linter = new ESLint();
  const kvb = '@shell/navigation/flow-names';
  const cases: [file: string, imports: string, allowed: boolean][] = [
    ['kit/foundation/x.ts', '@framework/core/codes/constants', true],
    ['framework/core/x.ts', '@kit/forms/model/validators', false],
    ['domains/accounts/x.ts', kvb, false],
    ['features/private/transfers/kvb/x.ts', kvb, true],
    ['features/private/transfers/kvb/x.ts', '../../../public/auth/login-page', false],
    ['framework/core/x.ts', '@texts/common', false],
  ];
  for (const [file, imports, allowed] of cases) {
    const [{ messages }] = await linter.lintText(`export * from '${imports}';\n`, { filePath: `src/${file}` });
    const found = messages.some(({ ruleId }) => ruleId?.startsWith('boundaries/'));
    assert.equal(found, !allowed, `${file} imports ${imports}: ${JSON.stringify(messages)}`);
  }
});
