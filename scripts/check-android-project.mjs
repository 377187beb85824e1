import assert from 'node:assert/strict';
import { cpSync, mkdtempSync, readFileSync, rmSync, symlinkSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { bin, root, run } from './lib.mjs';

// The project is generated in a folder of its own, so that nobody's android/ is touched.
const folder = mkdtempSync(join(tmpdir(), 'corvanta-android-'));
for (const name of ['app.json', 'package.json', 'assets', 'src', 'tsconfig.json', 'babel.config.js']) {
  cpSync(join(root, name), join(folder, name), { recursive: true });
}
symlinkSync(join(root, 'node_modules'), join(folder, 'node_modules'));

try {
  run(
    bin('expo'),
    [
      'prebuild',
      folder,
      '--platform',
      'android',
      '--no-install',
      '--template',
      'expo-template-bare-minimum@56.0.9',
    ],
    { quiet: true, env: { CI: '1', EXPO_NO_TELEMETRY: '1', EXPO_NO_GIT_STATUS: '1' } },
  );
  const read = (path) => readFileSync(join(folder, 'android', path), 'utf8');
  const manifest = read('app/src/main/AndroidManifest.xml');
  const { expo } = JSON.parse(readFileSync(join(root, 'app.json'), 'utf8'));
  assert.match(manifest, new RegExp(`android:scheme="${expo.scheme}"`), 'links of the app open it');
  assert.match(read('app/build.gradle'), new RegExp(`applicationId ['"]${expo.android.package}['"]`));
  assert.match(read('gradle.properties'), /hermesEnabled=true/);
} finally {
  rmSync(folder, { recursive: true, force: true });
}
