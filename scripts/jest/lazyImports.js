/** Jest cannot run `import()`: turns it into an asynchronous `require`. */
module.exports = ({ template, types }) => ({
  visitor: {
    CallExpression(path) {
      if (!types.isImport(path.node.callee)) return;
      path.replaceWith(
        template.expression(
          `Promise.resolve().then(() =>
            require('@babel/runtime/helpers/interopRequireWildcard')(require(SOURCE)))`,
        )({ SOURCE: path.node.arguments[0] }),
      );
    },
  },
});
