import assert from 'node:assert/strict';
import { globSync, readFileSync } from 'node:fs';
import { dirname } from 'node:path';
import { test } from 'node:test';
import ts from 'typescript';

const within = (node: ts.Node, visit: (node: ts.Node) => void) => {
  visit(node);
  ts.forEachChild(node, (child) => within(child, visit));
};
const nameOf = (node: ts.Node) => (ts.isIdentifier(node) || ts.isStringLiteral(node) ? node.text : '');
const calls = (node: ts.Node, ...names: string[]): node is ts.CallExpression =>
  ts.isCallExpression(node) &&
  names.includes(nameOf(ts.isPropertyAccessExpression(node.expression) ? node.expression.name : node.expression));

/** The texts that an expression can be, as far as they are written out. */
function texts(node: ts.Node): string[] {
  if (ts.isStringLiteral(node)) return [node.text];
  if (ts.isConditionalExpression(node)) return [node.whenTrue, node.whenFalse].flatMap(texts);
  if (ts.isParenthesizedExpression(node) || ts.isAsExpression(node)) return texts(node.expression);
  if (ts.isBinaryExpression(node)) return texts(node.right);
  return [];
}

/** The events that a page sends: `name` in `sendEvent` and `sendEventAfter`, and what a confirmation calls `done`, `event` or an exit. */
function sent(file: ts.SourceFile): string[] {
  const names = [...file.text.matchAll(/sendEvent\(\{ name: '(\w+)'/g)].map(([, name]) => name);
  within(file, (node) => {
    // Before the last argument stands a request, whose names are no events.
    if (calls(node, 'sendEvent', 'sendEventAfter'))
      within(node.arguments[node.arguments.length - 1], (inner) => {
        if (ts.isPropertyAssignment(inner) && nameOf(inner.name) === 'name') names.push(...texts(inner.initializer));
      });
    if (!ts.isPropertyAssignment(node)) return;
    if (['done', 'event'].includes(nameOf(node.name))) names.push(...texts(node.initializer));
    if (nameOf(node.name) === 'exits' && ts.isObjectLiteralExpression(node.initializer))
      for (const exit of node.initializer.properties) if (ts.isPropertyAssignment(exit)) names.push(...texts(exit.initializer));
  });
  return names;
}

/** The events that the tables of a flow have a row for. Where one ends in `stepNamed`, each page of the flow is one. */
function rows(files: ts.SourceFile[]): string[] {
  const constants = new Map<string, ts.Node>();
  const tables: ts.Node[] = [];
  const namesSteps = files.some(({ text }) => text.includes('stepNamed('));
  const read = (node: ts.Node) => {
    if (ts.isVariableDeclaration(node) && node.initializer) constants.set(nameOf(node.name), node.initializer);
    if (calls(node, 'on')) tables.push(node.arguments[0]);
    if (calls(node, 'flowRoutes') && namesSteps) within(node, (inner) => ts.isObjectLiteralExpression(inner) && tables.push(inner));
  };
  for (const file of files) within(file, read);
  const names = (table: ts.Node | undefined): string[] => {
    if (!table) return [];
    if (ts.isIdentifier(table)) return names(constants.get(table.text));
    // A function that makes rows takes their names.
    if (ts.isCallExpression(table)) return table.arguments.flatMap(texts);
    if (!ts.isObjectLiteralExpression(table)) return [];
    return table.properties.flatMap((row) => (ts.isSpreadAssignment(row) ? names(row.expression) : [nameOf(row.name)]));
  };
  return tables.flatMap(names);
}

test('each event that a page sends has a row in a table of its flow', () => {
  const files = globSync('src/features/**/*.{ts,html}', { exclude: ['**/*.spec.ts'] }).map((path) =>
    ts.createSourceFile(path, readFileSync(path, 'utf8'), ts.ScriptTarget.Latest, true),
  );
  const flows = Map.groupBy(
    files.filter(({ text }) => /\bon\(/.test(text)),
    ({ fileName }) => dirname(fileName),
  );
  const missing = [...flows].flatMap(([folder, tables]) => {
    const known = new Set(rows(tables));
    const pages = files.filter(({ fileName }) => fileName.startsWith(`${folder}/`));
    return pages.flatMap((page) =>
      sent(page)
        .filter((name) => !known.has(name))
        .map((name) => `${page.fileName}: ${name}`),
    );
  });
  assert.deepEqual(missing, []);
});
