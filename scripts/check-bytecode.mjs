import { readFileSync } from 'node:fs';
import { createRequire } from 'node:module';
import { phoneBundle } from './build-phone.mjs';
import { root } from './lib.mjs';

// As a release is built: the phone's engine has to understand all that is in the bundle.
const { buildHermesBundleAsync } = createRequire(import.meta.url)(
  '@expo/metro-config/build/serializer/exportHermes',
);
const filename = phoneBundle();
await buildHermesBundleAsync({ projectRoot: root, code: readFileSync(filename, 'utf8'), filename });
