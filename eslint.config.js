// @ts-check
import angular from 'angular-eslint';
import boundaries from 'eslint-plugin-boundaries';
import { importX } from 'eslint-plugin-import-x';
import { createTypeScriptImportResolver } from 'eslint-import-resolver-typescript';
import { defineConfig } from 'eslint/config';
import tseslint from 'typescript-eslint';
import { noLastingSubscription, noSilentEmpty } from './tools/lint-records.js';

/** From the top of the house to the bottom: a room may use those before it. */
const rooms = ['framework', 'kit', 'native', 'domains', 'shell', 'shared', 'features', 'playground', 'app'];
/** The general groups of `shared`, in the same kind of order. Those of the areas come after them. */
const groups = ['text', 'display', 'page', 'tiles', 'fields', 'pickers', 'confirmation'];
const areas = ['accounts', 'beneficiaries', 'bills', 'cards', 'identity', 'sendora', 'settings', 'transfers'];
const inRoom = (...types) => ({ element: { types } });

const allowAny = Object.fromEntries(
  ['argument', 'assignment', 'call', 'member-access', 'return'].map((use) => [`@typescript-eslint/no-unsafe-${use}`, 'off']),
);

export default defineConfig([
  { ignores: ['dist/', '.angular/', 'node_modules/'] },
  {
    files: ['src/**/*.ts'],
    extends: [tseslint.configs.recommendedTypeChecked, angular.configs.tsRecommended],
    languageOptions: { parserOptions: { project: 'tsconfig.spec.json' } },
    processor: angular.processInlineTemplates,
    plugins: {
      boundaries,
      'import-x': importX,
      records: { rules: { 'no-silent-empty': noSilentEmpty, 'no-lasting-subscription': noLastingSubscription } },
    },
    settings: {
      'import/resolver': { typescript: { project: 'tsconfig.json' } },
      // Without these two the rule against circles reads no file.
      'import-x/extensions': ['.ts'],
      'import-x/parsers': { '@typescript-eslint/parser': ['.ts'] },
      'import-x/resolver-next': [createTypeScriptImportResolver({ project: 'tsconfig.json' })],
      'boundaries/elements': [
        ...rooms.map((type) =>
          type === 'features'
            ? {
                type,
                pattern: ['public/*', 'private/{dashboard,atmWithdrawal}', 'private/*/*'].map((path) => `src/features/${path}`),
              }
            : { type, pattern: `src/${type}` },
        ),
        { type: 'texts', pattern: 'src/assets/i18n' },
      ],
      'boundaries/flag-as-external': { unresolvableAlias: false },
    },
    rules: {
      'boundaries/no-unknown-dependencies': 'error',
      'boundaries/dependencies': [
        'error',
        {
          default: 'disallow',
          policies: [
            ...rooms.slice(1).map((room, i) => ({ from: inRoom(room), allow: { to: inRoom(...rooms.slice(0, i + 1)) } })),
            // Texts use nothing but the settings; whoever shows them needs only their keys.
            {
              from: inRoom('texts'),
              allow: {
                to: { element: { types: 'framework', fileInternalPath: ['core/config/deployment.ts', 'i18n/{locales,text-key}.ts'] } },
              },
            },
            { from: inRoom('app', 'shell', 'playground'), allow: { to: inRoom('texts') } },
            // Routes load screens on demand.
            { from: inRoom('shell', 'app'), allow: { to: inRoom('features', 'playground'), dependency: { nodeKind: 'dynamic-import' } } },
          ],
        },
      ],
      'no-restricted-imports': [
        'error',
        { name: '@ngx-translate/core', message: 'Texts come from @framework/i18n.' },
        // What one page uses of that package, every first page loads.
        { name: '@angular/common', importNames: ['TitleCasePipe'], message: 'Its list of letters is long. Use @shared/text/title-case.' },
      ],
      'records/no-silent-empty': 'error',
      '@typescript-eslint/no-deprecated': 'error',
      // A failure is a response, an `AppError` or what a plug-in answered; handlers tell them apart by their shape.
      '@typescript-eslint/only-throw-error': 'off',
      '@typescript-eslint/prefer-promise-reject-errors': 'off',
      // `async` without `await` turns a throw into a rejection.
      '@typescript-eslint/require-await': 'off',
      '@typescript-eslint/unbound-method': ['error', { ignoreStatic: true }],
      // `String(unknown)` is how values from the bank, a plug-in or an input are read.
      '@typescript-eslint/no-base-to-string': 'off',
      '@typescript-eslint/restrict-template-expressions': ['error', { allowArray: true, allow: ['ZuiDate', 'ZuiTime'] }],
      'import-x/no-cycle': ['error', { ignoreExternal: true }],
      '@typescript-eslint/no-unused-vars': [
        'error',
        { args: 'after-used', ignoreRestSiblings: true, varsIgnorePattern: '^_', argsIgnorePattern: '^_' },
      ],
      '@typescript-eslint/consistent-type-imports': ['error', { fixStyle: 'inline-type-imports' }],
      // Selectors, outputs and names of directives are part of the app's own conventions.
      '@angular-eslint/component-selector': 'off',
      '@angular-eslint/directive-selector': 'off',
      '@angular-eslint/no-output-native': 'off',
    },
  },
  {
    // Every domain builds on these, so they may build on none.
    files: ['src/domains/common/{models,api}/**'],
    rules: {
      '@typescript-eslint/no-restricted-imports': [
        'error',
        { patterns: [{ regex: '^(@domains/|\\.\\./\\.\\./)(?!common/)', message: 'Common records and services import no other domain.' }] },
      ],
    },
  },
  { files: ['src/{features,shared,shell}/**/*.ts'], ignores: ['**/*.spec.ts'], rules: { 'records/no-lasting-subscription': 'error' } },
  // A field's component shows a model of any value, over Angular's untyped controls. Only the form that owns the model knows the type.
  { files: ['src/kit/forms/**', 'src/shared/fields/**'], rules: allowAny },
  // Test doubles and `nativeElement` are untyped, and a spy is named without being called.
  { files: ['src/**/*.spec.ts'], rules: { ...allowAny, '@typescript-eslint/unbound-method': 'off' } },
  ...groups.map((group, i) => ({
    files: [`src/shared/${group}/**/*.ts`],
    rules: {
      '@typescript-eslint/no-restricted-imports': [
        'error',
        {
          patterns: [
            {
              regex: `^(@shared/|(\\.\\./)+)(${[...groups.slice(i + 1), ...areas].join('|')})/`,
              message: 'A group uses only those before it.',
            },
          ],
        },
      ],
    },
  })),
  { files: ['src/framework/i18n/**'], rules: { 'no-restricted-imports': 'off' } },
  {
    files: ['src/**/*.html'],
    extends: [angular.configs.templateRecommended, angular.configs.templateAccessibility],
    rules: {
      // That directive brings the keys and the focus, which the second rule can't see.
      '@angular-eslint/template/click-events-have-key-events': ['error', { ignoreWithDirectives: ['zuiPress'] }],
      '@angular-eslint/template/interactive-supports-focus': 'off',
    },
  },
  {
    files: ['bank/**/*.ts', 'e2e/**/*.ts', 'tools/**/*.ts', '*.config.ts'],
    ignores: ['e2e/trial/**'],
    extends: [tseslint.configs.recommendedTypeChecked],
    languageOptions: { parserOptions: { project: 'tsconfig.node.json' } },
    rules: {
      '@typescript-eslint/no-deprecated': 'error',
      // What travels is plain JSON here, which the bank checks against its contract at run time.
      ...allowAny,
      '@typescript-eslint/no-base-to-string': 'off',
      '@typescript-eslint/restrict-template-expressions': 'off',
      '@typescript-eslint/unbound-method': 'off',
      '@typescript-eslint/require-await': 'off',
      // Node's runner awaits its tests itself.
      '@typescript-eslint/no-floating-promises': [
        'error',
        { allowForKnownSafeCalls: [{ from: 'package', name: ['test', 'describe', 'it', 'suite'], package: 'node:test' }] },
      ],
    },
  },
  { files: ['e2e/trial/**/*.ts'], extends: [tseslint.configs.recommended] },
]);
