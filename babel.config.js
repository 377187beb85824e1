module.exports = (api) => {
  const isWeb = api.caller((caller) => caller?.platform === 'web');
  // Unit tests say that they are one, too.
  const isBundle = api.caller((caller) => caller?.name === 'metro') && !api.env('test');
  return {
    presets: [
      [
        'babel-preset-expo',
        { 'react-compiler': { sources: (file) => /[\\/]src[\\/]/.test(file) }, web: { worklets: false } },
      ],
    ],
    // A browser has one thread: it needs no second copy of the code that animations run on another one.
    plugins: [
      ...(isWeb
        ? [['react-native-worklets/plugin', { omitNativeOnlyData: true, substituteWebPlatformChecks: true }]]
        : []),
      ...(isBundle ? [runAtFirstUse] : []),
    ],
    overrides: api.env('test') ? [{ test: './src', plugins: [importByRequire] }] : [],
  };
};

/** Modules under test have no `import()` of their own. */
function importByRequire({ template }) {
  const build = template.expression('Promise.resolve().then(() => require(PATH))');
  return {
    visitor: {
      Import({ parentPath }) {
        parentPath.replaceWith(build({ PATH: parentPath.node.arguments[0] }));
      },
    },
  };
}

/**
 * The bundler lets a module run when something of it is first used, but not one whose `default` is imported. Written like
 * this, it does so for them, too.
 */
function runAtFirstUse({ types: t }) {
  const isDefault = (specifier) => t.isImportDefaultSpecifier(specifier);
  return {
    visitor: {
      Program: {
        exit(program) {
          for (const path of program.get('body')) {
            if (!path.isImportDeclaration() || !path.node.specifiers.some(isDefault)) continue;
            const { specifiers, source } = path.node;
            const use = t.callExpression(t.identifier('_$$_IMPORT_DEFAULT'), [t.cloneNode(source)]);
            const others = specifiers.filter((specifier) => !isDefault(specifier));
            path.replaceWithMultiple([
              t.variableDeclaration('var', [t.variableDeclarator(specifiers.find(isDefault).local, use)]),
              ...(others.length > 0 ? [t.importDeclaration(others, source)] : []),
            ]);
          }
        },
      },
    },
  };
}
