import { spawn } from 'node:child_process';
import { existsSync, mkdtempSync, readdirSync, readFileSync, rmSync } from 'node:fs';
import { availableParallelism, tmpdir } from 'node:os';
import { join } from 'node:path';
import { bin, findChromium, installPackages, root } from './lib.mjs';

installPackages();

const scratch = mkdtempSync(join(tmpdir(), 'corvanta-test-'));
const results = [];

/** Runs one check; its output is shown only when it fails. `count` reads how many tests passed and failed. */
function check(name, command, args, { env = {}, count } = {}) {
  const begun = Date.now();
  return new Promise((resolve) => {
    const child = spawn(command, args, { cwd: root, env: { ...process.env, ...env } });
    let output = '';
    const keep = (chunk) => {
      output += chunk;
    };
    child.stdout.on('data', keep);
    child.stderr.on('data', keep);
    child.on('error', keep);
    child.on('close', (code) => {
      const counted = count?.(output) ?? { passed: code === 0 ? 1 : 0, failed: code === 0 ? 0 : 1 };
      if (code !== 0 && counted.failed === 0) counted.failed = 1;
      results.push(counted);
      const seconds = ((Date.now() - begun) / 1000).toFixed(0);
      console.log(`${code === 0 ? 'ok    ' : 'FAILED'} ${name} (${counted.passed} passed, ${seconds} s)`);
      if (code !== 0) console.log(output);
      resolve(code === 0);
    });
  });
}

const jestReport = join(scratch, 'jest.json');
const countJest = () => {
  if (!existsSync(jestReport)) return { passed: 0, failed: 1 };
  const report = JSON.parse(readFileSync(jestReport, 'utf8'));
  return { passed: report.numPassedTests, failed: report.numFailedTests + report.numRuntimeErrorTestSuites };
};

const countNodeTests = (output) => {
  const read = (word) => Number(output.match(new RegExp(`^(?:ℹ|#) ${word} (\\d+)`, 'm'))?.[1] ?? 0);
  return { passed: read('pass'), failed: read('fail') + read('cancelled') };
};

/** Node 20 takes files, not patterns. */
const testsBelow = (folder) =>
  readdirSync(join(root, folder), { recursive: true, encoding: 'utf8' })
    .filter((file) => file.endsWith('.test.ts'))
    .map((file) => join(folder, file));

/** Half of the machine for each of the two jobs that are under way. */
const workers = Math.max(2, Math.floor(availableParallelism() / 2));

const nodeTests = (name, files, env) =>
  check(
    name,
    process.execPath,
    ['--import', 'tsx', '--test', `--test-concurrency=${workers}`, '--test-reporter=spec', ...files],
    { env, count: countNodeTests },
  );

const expoEnv = { CI: '1', EXPO_NO_TELEMETRY: '1', EXPO_NO_GIT_STATUS: '1' };
const phoneTests = testsBelow('tests/phone');

async function checkTexts() {
  await check('typed routes', bin('expo'), ['customize', 'tsconfig.json'], { env: expoEnv });
  await Promise.all([
    check('types', bin('tsc'), ['--noEmit']),
    check('lint', bin('biome'), ['check', '--error-on-warnings', '.']),
    check('worklets', process.execPath, ['scripts/check-worklets.cjs']),
  ]);
}

async function checkInBrowser() {
  if (!(await check('web bundle', process.execPath, ['scripts/build-web.mjs']))) return;
  const chromium = findChromium();
  if (chromium) {
    const journeys = testsBelow('tests').filter((file) => !phoneTests.includes(file));
    await nodeTests('journeys in a browser', journeys, { CHROMIUM: chromium });
  } else {
    console.log('FAILED journeys: no Chromium found; install it or name it in the setting CHROMIUM');
    results.push({ passed: 0, failed: 1 });
  }
}

async function checkOnPhone() {
  if (!(await check('Android bundle', process.execPath, ['scripts/build-phone.mjs']))) return;
  await check('bytecode', process.execPath, ['scripts/check-bytecode.mjs']);
  await nodeTests('journeys on a phone', phoneTests);
}

const jobs = [
  checkTexts,
  checkInBrowser,
  () =>
    check('unit tests', bin('jest'), [`--maxWorkers=${workers}`, '--json', `--outputFile=${jestReport}`], {
      count: countJest,
    }),
  checkOnPhone,
  () => nodeTests('local service', testsBelow('server')),
  () =>
    check('the Android project is generated', process.execPath, ['scripts/check-android-project.mjs'], {
      env: expoEnv,
    }),
];
async function workOff() {
  for (let job = jobs.shift(); job; job = jobs.shift()) await job();
}
await Promise.all([workOff(), workOff()]);

rmSync(scratch, { recursive: true, force: true });
const sum = (key) => results.reduce((total, result) => total + result[key], 0);
console.log(`${sum('passed')} passed, ${sum('failed')} failed`);
process.exitCode = sum('failed') > 0 ? 1 : 0;
