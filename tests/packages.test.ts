import assert from 'node:assert/strict';
import { execFileSync, execSync } from 'node:child_process';
import { cpSync, mkdirSync, mkdtempSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { createRequire } from 'node:module';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { after, test } from 'node:test';
import { root } from '../scripts/lib.mjs';

const folder = mkdtempSync(join(tmpdir(), 'packages-'));
after(() => rmSync(folder, { recursive: true }));

const write = (file: string, text: string) => {
  mkdirSync(join(folder, file, '..'), { recursive: true });
  writeFileSync(join(folder, file), text);
};

function pack(name: string, code: string): void {
  write(`${name}/package/package.json`, JSON.stringify({ name, version: '1.0.0', bin: 'index.js' }));
  write(`${name}/package/index.js`, code);
  execFileSync('tar', ['czf', `${name}.tgz`, '-C', name, 'package'], { cwd: folder });
}

const change = (to: string) => `diff --git a/node_modules/colours/index.js b/node_modules/colours/index.js
--- a/node_modules/colours/index.js
+++ b/node_modules/colours/index.js
@@ -1,2 +1,2 @@
 // Colours
-red
+${to}
`;

test('an installed package follows its change, also when that is dropped', () => {
  const patcher = createRequire(import.meta.url).resolve('patch-package');
  pack('patch-package', `#!/usr/bin/env node\nrequire(${JSON.stringify(patcher)})`);
  pack('colours', '// Colours\nred\n');
  const dependencies = { colours: 'file:colours.tgz', 'patch-package': 'file:patch-package.tgz' };
  write('package.json', JSON.stringify({ name: 'app', version: '1.0.0', dependencies }));
  cpSync(join(root, 'scripts'), join(folder, 'scripts'), { recursive: true });
  execSync('npm install --no-audit --no-fund --offline', { cwd: folder });

  const patch = 'patches/colours+1.0.0.patch';
  const install = () => {
    execFileSync(process.execPath, ['scripts/change-packages.mjs'], { cwd: folder });
    return readFileSync(join(folder, 'node_modules/colours/index.js'), 'utf8').split('\n')[1];
  };
  write(patch, change('green'));
  assert.equal(install(), 'green');
  write(patch, change('blue'));
  assert.equal(install(), 'blue');
  rmSync(join(folder, patch));
  assert.equal(install(), 'red');
});
