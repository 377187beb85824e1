import { dirname, join } from 'node:path';
import { fileURLToPath } from 'node:url';
import { Script } from 'node:vm';
import { build } from 'esbuild';

export type App = typeof import('./app');
export type Platform = 'phone' | 'browser';

/** The globals that a device puts in place of this process's own. */
const OF_DEVICE = [
  'clearInterval',
  'clearTimeout',
  'console',
  'Date',
  'fetch',
  'FormData',
  'indexedDB',
  'Math',
  'navigator',
  'performance',
  'process',
  'setInterval',
  'setTimeout',
  'window',
] as const;

/** The app's global object. */
export type World = Record<(typeof OF_DEVICE)[number], unknown> & {
  /** Stands in for the modules that a phone brings, and for the live connection. */
  nativeModules: Record<string, object>;
};

/**
 * Builds the app as it runs on a platform, without its screens. Each call of the result is a start of the app: all of
 * its modules begin afresh. Another entry point takes other parts of the app.
 */
export async function buildApp<Parts = App>(
  platform: Platform,
  entryPoint = join(dirname(fileURLToPath(import.meta.url)), 'app.ts'),
): Promise<(world: World) => Parts> {
  const { outputFiles } = await build({
    entryPoints: [entryPoint],
    bundle: true,
    write: false,
    globalName: 'app',
    platform: 'browser',
    resolveExtensions: [
      ...(platform === 'browser' ? ['.web.ts'] : []),
      '.ts',
      '.tsx',
      '.mjs',
      '.js',
      '.json',
    ],
    loader: { '.wav': 'empty' },
    define: {
      __DEV__: 'true',
      globalThis: 'world',
      ...Object.fromEntries(OF_DEVICE.map((name) => [name, `world.${name}`])),
    },
    plugins: [
      {
        name: 'native modules',
        setup({ onResolve, onLoad }) {
          onResolve({ filter: /^(@?react-native|expo)(-|$)|^socket\.io-client$/ }, ({ path }) => ({
            path,
            namespace: 'native',
          }));
          onLoad({ filter: /.*/, namespace: 'native' }, ({ path }) => ({
            contents: `module.exports = world.nativeModules[${JSON.stringify(path)}] ?? {}`,
          }));
        },
      },
    ],
  });
  const code = `(world) => { ${outputFiles[0]?.text} return app }`;
  return new Script(code, { filename: `${platform}.js` }).runInThisContext();
}
