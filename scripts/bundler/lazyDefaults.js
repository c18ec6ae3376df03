/** The bundler's helpers for default and namespace imports, available in every module. */
const helpers = {
  ImportDefaultSpecifier: '_$$_IMPORT_DEFAULT',
  ImportNamespaceSpecifier: '_$$_IMPORT_ALL',
};

/** Runs a module when its default export is first used, as the bundler does for named exports. */
module.exports = ({ template, types }) => {
  const importLate = template.statement('const LOCAL = HELPER(SOURCE);');

  /** `export { default as Part } from` becomes an import and an export. */
  function splitExport(path) {
    const { source, specifiers, loc } = path.node;
    const imports = [];
    const exports = specifiers.map(({ local, exported }) => {
      const part = path.scope.generateUidIdentifier(exported.name);
      const isDefault = local.name === 'default';
      imports.push(
        isDefault ? types.importDefaultSpecifier(part) : types.importSpecifier(part, local),
      );
      return types.exportSpecifier(part, exported);
    });
    path.replaceWithMultiple([
      { ...types.importDeclaration(imports, source), loc },
      types.exportNamedDeclaration(null, exports),
    ]);
  }

  function delayImport(path) {
    const { source, specifiers, loc } = path.node;
    const isLate = ({ type, local }) =>
      helpers[type] && path.scope.getBinding(local.name).referenced;
    const late = specifiers.filter(isLate);
    if (!late.length) return;
    const others = specifiers.filter((specifier) => !isLate(specifier));
    path.replaceWithMultiple([
      ...(others.length ? [{ ...path.node, specifiers: others }] : []),
      ...late.map(({ type, local }) => ({
        ...importLate({ LOCAL: local, HELPER: helpers[type], SOURCE: source }),
        // The bundler recognises imports by `loc`; packages may have another file for them.
        loc,
      })),
    ]);
  }

  return {
    visitor: {
      Program: {
        exit(program) {
          const statements = () => program.get('body');
          statements()
            .filter((path) => path.isExportNamedDeclaration() && path.node.source)
            .forEach(splitExport);
          program.scope.crawl();
          statements()
            .filter((path) => path.isImportDeclaration())
            .forEach(delayImport);
        },
      },
    },
  };
};
