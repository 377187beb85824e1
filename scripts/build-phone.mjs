import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import { pathToFileURL } from 'node:url';
import { exportApp } from './exportApp.mjs';
import { fetchPackages, root } from './lib.mjs';

const FOLDER = 'dist-phone';

/** Where the bundle of the tests' phone thinks the service is. */
const PHONE_SERVICE = 'http://service.test';

/** Builds the Android app for the tests: readable, as nobody can step through bytecode. */
export function buildPhone() {
  exportApp({
    folder: FOLDER,
    options: ['--platform', 'android', '--no-bytecode', '--no-minify'],
    env: {
      EXPO_PUBLIC_API_URL: PHONE_SERVICE,
      EXPO_PUBLIC_GOOGLE_CLIENT_ID: 'client.service.test',
      EXPO_PUBLIC_PUSH_PROJECT_ID: 'project',
      EXPO_PUBLIC_DEVELOPER_PAGES: 'true',
    },
  });
}

/** The file with the app's code. */
export function phoneBundle() {
  const { fileMetadata } = JSON.parse(readFileSync(join(root, FOLDER, 'metadata.json'), 'utf8'));
  return join(root, FOLDER, fileMetadata.android.bundle);
}

if (import.meta.url === pathToFileURL(process.argv[1]).href) {
  fetchPackages();
  buildPhone();
}
