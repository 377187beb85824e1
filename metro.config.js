const { join } = require('node:path');
const { getDefaultConfig } = require('expo/metro-config');

const config = getDefaultConfig(__dirname);

// A module runs when it is first used, not when it is first named: the start needs only part of the libraries.
config.transformer.getTransformOptions = async () => ({
  transform: { experimentalImportSupport: true, inlineRequires: true },
});
config.transformer.asyncRequireModulePath = require.resolve('./src/platform/importPart');

// The bundle names its 6,000 modules before anything runs, and a start needs a fifth of them. So those of a phone stand in
// functions of eight, which `src/platform/lateModules` calls when one of their modules is first asked for.
const { getPolyfills, customSerializer } = config.serializer;
config.serializer.getPolyfills = ({ platform }) => [
  ...getPolyfills({ platform }),
  ...(platform === 'android' ? [require.resolve('./src/platform/lateModules')] : []),
];
config.serializer.customSerializer = (entry, polyfills, graph, options) => {
  const { platform, dev } = graph.transformOptions;
  if (platform === 'android' && !dev) {
    const modules = [];
    for (const { path, output } of graph.dependencies.values())
      modules[options.createModuleId(path)] = output[0].data;
    // A bundle that the same run made before leaves gaps in the ids.
    let last;
    modules.forEach((module, id) => {
      if (!last) module.code = `{${module.code}`;
      // Behind a module, so that the source map holds.
      else if (last.id >> 3 !== id >> 3) last.module.code += `};lateModules[${id >> 3}]=_=>{`;
      last = { id, module };
    });
    last.module.code += '}';
  }
  return customSerializer(entry, polyfills, graph, options);
};

// The typesetter of formulas names its own files in a way that the bundler doesn't know.
const TYPESETTER = {
  '@mathjax/src/js/': '@mathjax/src/mjs/',
  '#default-font/': '@mathjax/mathjax-newcm-font/mjs/',
};

// The reader of QR codes for browsers that have none.
config.resolver.assetExts.push('wasm');

// Compares two versions that the lockfile pins, and does so only while developing.
const VERSION_CHECK = 'react-native-reanimated/scripts/validate-worklets-version';

config.resolver.resolveRequest = (context, name, platform) => {
  if (name === VERSION_CHECK && !context.dev) return { type: 'empty' };
  const [alias, folder] = Object.entries(TYPESETTER).find(([start]) => name.startsWith(start)) ?? [];
  const file = alias ? join(__dirname, 'node_modules', folder, name.slice(alias.length)) : name;
  return context.resolveRequest(context, file, platform);
};

// The build's settings become part of the code, so a bundle must not take over what an earlier one had.
const settings = Object.entries(process.env).filter(([name]) => name.startsWith('EXPO_PUBLIC_'));
config.cacheVersion = JSON.stringify([config.cacheVersion, settings.sort()]);

module.exports = config;
