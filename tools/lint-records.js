// @ts-check
/** A record ignores `undefined` and `null`, so assigning them leaves the old value in place, and it is sent. */
export const noSilentEmpty = {
  meta: {
    type: /** @type {const} */ ('problem'),
    messages: { ignored: 'A record keeps its old value when it is assigned nothing. Use `overwrite({ {{field}}: … })`.' },
  },
  create({ sourceCode, report }) {
    const { getTypeAtLocation, program } = sourceCode.parserServices;
    const checker = program.getTypeChecker();
    return {
      'AssignmentExpression[operator="="][left.type="MemberExpression"]'(node) {
        const owner = getTypeAtLocation(node.left.object).getNonNullableType();
        if (!owner.getProperty('modelName') || !owner.getProperty('overwrite')) return;
        const value = getTypeAtLocation(node.right);
        if ([checker.getUndefinedType(), checker.getNullType()].some((nothing) => checker.isTypeAssignableTo(nothing, value)))
          report({ node, messageId: 'ignored', data: { field: sourceCode.getText(node.left.property) } });
      },
    };
  },
};

/** A holder outlives every page, and a page that doesn't let go of it stays in memory and goes on reacting. */
export const noLastingSubscription = {
  meta: {
    type: /** @type {const} */ ('problem'),
    messages: { lasting: 'This subscription outlives the page. End it with `takeUntilDestroyed()`, `take(1)` or `first()`.' },
  },
  create({ sourceCode, report }) {
    return {
      'ExpressionStatement > CallExpression[callee.property.name="subscribe"]'(node) {
        const source = sourceCode.getText(node.callee.object);
        if (/\b(value|valueNotNull|error|errorNotNull)\$/.test(source) && !/\b(takeUntilDestroyed|take|first)\(/.test(source))
          report({ node, messageId: 'lasting' });
      },
    };
  },
};
