// @ts-check
import angular from 'angular-eslint';
import boundaries from 'eslint-plugin-boundaries';
import { importX } from 'eslint-plugin-import-x';
import { createTypeScriptImportResolver } from 'eslint-import-resolver-typescript';
import { defineConfig } from 'eslint/config';
import tseslint from 'typescript-eslint';

/** From the top of the house to the bottom: a room may use those before it. */
const rooms = ['framework', 'kit', 'native', 'domains', 'shell', 'shared', 'features', 'playground', 'app'];
const inRoom = (...types) => ({ element: { types } });

export default defineConfig([
  { ignores: ['dist/', '.angular/', 'node_modules/'] },
  {
    files: ['src/**/*.ts'],
    extends: [tseslint.configs.recommended, angular.configs.tsRecommended],
    processor: angular.processInlineTemplates,
    plugins: { boundaries, 'import-x': importX },
    settings: {
      'import/resolver': { typescript: { project: 'tsconfig.json' } },
      'import-x/resolver-next': [createTypeScriptImportResolver({ project: 'tsconfig.json' })],
      'boundaries/elements': [
        ...rooms.map((type) =>
          type === 'features'
            ? {
                type,
                pattern: ['coming-soon', 'public/*', 'private/{dashboard,atmWithdrawal}', 'private/*/*'].map(
                  (path) => `src/features/${path}`,
                ),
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
  { files: ['bank/**/*.ts', 'e2e/**/*.ts', 'tools/**/*.ts', '*.config.ts'], extends: [tseslint.configs.recommended] },
]);
