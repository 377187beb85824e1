module.exports = (api) => {
  const isWeb = api.caller((caller) => caller?.platform === 'web');
  return {
    presets: [
      [
        'babel-preset-expo',
        { 'react-compiler': { sources: (file) => file.includes('/src/') }, web: { worklets: false } },
      ],
    ],
    // A browser has one thread: it needs no second copy of the code that animations run on another one.
    plugins: isWeb
      ? [['react-native-worklets/plugin', { omitNativeOnlyData: true, substituteWebPlatformChecks: true }]]
      : [],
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
