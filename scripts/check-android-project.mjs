import assert from 'node:assert/strict';
import { cpSync, existsSync, mkdtempSync, readFileSync, rmSync, symlinkSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { bin, root, run } from './lib.mjs';

/** What a release may ask of its user's phone. Another one comes with the feature that needs it. */
const PERMISSIONS = [
  'ACCESS_NETWORK_STATE',
  'ACCESS_WIFI_STATE',
  'CAMERA',
  // The sound of a focus session goes on while the phone is locked.
  'FOREGROUND_SERVICE',
  'FOREGROUND_SERVICE_MEDIA_PLAYBACK',
  'INTERNET',
  'MODIFY_AUDIO_SETTINGS',
  'POST_NOTIFICATIONS',
  // Tasks in the phone's calendar.
  'READ_CALENDAR',
  // Up to Android 12, for photos.
  'READ_EXTERNAL_STORAGE',
  'RECORD_AUDIO',
  'VIBRATE',
  // A call goes on while the screen is dark.
  'WAKE_LOCK',
  'WRITE_CALENDAR',
  'WRITE_EXTERNAL_STORAGE',
];

// The project is generated in a folder of its own, so that nobody's android/ is touched.
const folder = mkdtempSync(join(tmpdir(), 'corvanta-android-'));
for (const name of [
  'app.json',
  'package.json',
  'assets',
  'modules',
  'src',
  'tsconfig.json',
  'babel.config.js',
]) {
  if (!existsSync(join(root, name))) continue;
  cpSync(join(root, name), join(folder, name), { recursive: true });
}
symlinkSync(join(root, 'node_modules'), join(folder, 'node_modules'), 'junction');

try {
  run(
    [
      bin('expo'),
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
  assert.deepEqual(permissionsOf(manifest), PERMISSIONS, 'permissions of a release');
} finally {
  rmSync(folder, { recursive: true, force: true });
}

/** Those of the app and of the libraries that are built into it, less what the app's own manifest removes. */
function permissionsOf(manifest) {
  const asked = (text) => [
    ...text.matchAll(/<uses-permission\s[^>]*?android:name="android\.permission\.(\w+)"[^>]*>/g),
  ];
  const own = asked(manifest);
  const removed = own.filter(([tag]) => tag.includes('tools:node="remove"')).map(([, name]) => name);
  const all = [...own, ...libraryManifests().flatMap(asked)].map(([, name]) => name);
  return [...new Set(all)].filter((name) => !removed.includes(name)).sort();
}

function libraryManifests() {
  const linked = (command) =>
    JSON.parse(
      run([bin('expo-modules-autolinking'), command, '--platform', 'android', '--json'], { quiet: true })
        .stdout,
    );
  const folders = [
    ...linked('resolve').modules.flatMap(({ projects }) => projects),
    ...Object.values(linked('react-native-config').dependencies).map(({ platforms }) => platforms.android),
  ].flatMap((library) => library?.sourceDir ?? []);
  return folders
    .map((library) => join(library, 'src/main/AndroidManifest.xml'))
    .filter(existsSync)
    .map((file) => readFileSync(file, 'utf8'));
}
