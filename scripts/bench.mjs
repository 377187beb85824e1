import { buildWeb } from './build-web.mjs';
import { bin, findChromium, root, run } from './lib.mjs';

const chromium = findChromium();
if (!chromium) {
  console.log('No Chromium found: install it or name it in the setting CHROMIUM');
  process.exit(1);
}

const builds = {
  app: process.env.WEB_DIR ?? 'dist',
  empty: 'dist-bench/empty',
  pages: 'dist-bench/pages',
  android: 'dist-bench/android',
};
buildWeb({ folder: builds.app });
for (const [name, routes] of [
  ['empty', 'bench/emptyRoutes'],
  ['pages', 'bench/pages'],
]) {
  buildWeb({
    folder: builds[name],
    sources: ['src', 'assets', 'bench'],
    env: { CORVANTA_ROUTES: routes },
  });
}
run(bin('expo'), ['export', '--platform', 'android', '--output-dir', builds.android], {
  env: { CI: '1', EXPO_NO_TELEMETRY: '1' },
  quiet: true,
});

console.log('Measuring, which takes some minutes …');
run(bin('tsx'), [`${root}/bench/main.ts`, JSON.stringify(builds)], { env: { CHROMIUM: chromium } });
