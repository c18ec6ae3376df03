/** A library's index runs all of its parts at once: now each waits until somebody asks for it. */
module.exports = ({ template, types }) => {
  const lazyPart = template.statement(`
    Object.defineProperty(exports, NAME, { enumerable: true, get: () => require(SOURCE).default });
  `);
  return {
    visitor: {
      ExportNamedDeclaration(path) {
        const { source: SOURCE, specifiers } = path.node;
        if (!SOURCE || !specifiers.every(({ local }) => local.name === 'default')) return;
        const toPart = ({ exported }) =>
          lazyPart({ NAME: types.stringLiteral(exported.name), SOURCE });
        path.replaceWithMultiple(specifiers.map(toPart));
      },
    },
  };
};
