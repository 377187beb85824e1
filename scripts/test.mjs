import { spawn } from 'node:child_process';
import { existsSync, mkdtempSync, readFileSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { dirname, join } from 'node:path';
import { bundleTests } from './bundleTests.mjs';
import { HALF, onCores } from './cores.mjs';
import {
  bin,
  COMPILED,
  fetchPackages,
  filesBelow,
  findChromium,
  LESSONS,
  PATTERNS_ONCE,
  root,
} from './lib.mjs';

fetchPackages();

const scratch = mkdtempSync(join(tmpdir(), 'corvanta-test-'));
const results = [];

/** The longest takes a third of it on a busy machine. What waits for something that never comes ends here. */
const LONGEST_RUN_MS = 10 * 60_000;

/** Runs a script to its end and answers its output, with how many tests passed and failed in it. */
function run(script, { env = {}, count } = {}) {
  return new Promise((resolve) => {
    const limits = { timeout: LONGEST_RUN_MS, killSignal: 'SIGKILL' };
    const child = spawn(process.execPath, script, { cwd: root, env: { ...process.env, ...env }, ...limits });
    let output = '';
    const keep = (chunk) => {
      output += chunk;
    };
    child.stdout.on('data', keep);
    child.stderr.on('data', keep);
    child.on('error', keep);
    child.on('exit', (_, signal) => {
      if (signal) keep(`\nstopped by ${signal} after ${LONGEST_RUN_MS / 60_000} minutes at most\n`);
      // A browser or service that outlives it would hold its output open.
      setTimeout(() => {
        child.stdout.destroy();
        child.stderr.destroy();
      }, 2000);
    });
    child.on('close', (code) => {
      const { passed, failed } = count?.(output) ?? { passed: code === 0 ? 1 : 0, failed: 0 };
      resolve({ output, passed, failed: code === 0 ? failed : Math.max(1, failed) });
    });
  });
}

/** Its output is shown only when it fails. */
async function check(name, script, options) {
  const begun = Date.now();
  const result = await run(script, options);
  report(name, begun, [result]);
  return result.failed === 0;
}

function report(name, begun, parts) {
  const passed = parts.reduce((total, part) => total + part.passed, 0);
  const failures = parts.filter((part) => part.failed > 0);
  const seconds = ((Date.now() - begun) / 1000).toFixed(0);
  console.log(`${failures.length ? 'FAILED' : 'ok    '} ${name} (${passed} passed, ${seconds} s)`);
  for (const { output } of failures) console.log(output);
  results.push(...parts);
}

const jestReport = join(scratch, 'jest.json');
const countJest = () => {
  if (!existsSync(jestReport)) return { passed: 0, failed: 1 };
  const report = JSON.parse(readFileSync(jestReport, 'utf8'));
  return { passed: report.numPassedTests, failed: report.numFailedTests + report.numRuntimeErrorTestSuites };
};

const countNodeTests = (output) => {
  // A process that ends before its tests do may end well, and then leaves out their sum.
  if (!/^(?:ℹ|#) tests \d/m.test(output)) return { passed: 0, failed: 1 };
  const read = (word) => Number(output.match(new RegExp(`^(?:ℹ|#) ${word} (\\d+)`, 'm'))?.[1] ?? 0);
  return { passed: read('pass'), failed: read('fail') + read('cancelled') };
};

/** Node 20 takes files, not patterns. */
const testsBelow = (folder) =>
  filesBelow(folder)
    .filter((file) => file.endsWith('.test.ts'))
    .map((file) => `${folder}/${file}`);

const allTests = [...testsBelow('tests'), ...testsBelow('server')];
const bundled = await bundleTests(allTests);

/** Stacks name the sources. */
const FLAGS = [PATTERNS_ONCE, '--enable-source-maps', '--test-reporter=spec'];

const runTests = (file, env) => run([...FLAGS, bundled(file)], { env, count: countNodeTests });

/** What others wait for goes first, and what is short goes last, so that all cores have work until the end. */
const [BUILDS, BROWSER, PHONE, REST] = [0, 1, 2, 3];

/** Builds and unit tests begin without it. */
const compiled = existsSync(COMPILED)
  ? Promise.resolve()
  : onCores(1, BUILDS, () => check('the database is compiled', ['scripts/compile-packages.mjs']));

/** Otherwise each of many processes would learn the same languages. */
const learnt = compiled.then(() =>
  Promise.all(LESSONS.map((lesson) => onCores(1, BUILDS, () => check('the assistant learns', lesson)))),
);

/** What failed while the machine was busy with everything else. */
const again = [];

/** Each file is a process of its own, so that one which fails can be tried once more. */
async function nodeTests(name, files, { rank = REST, cores = 1, env } = {}) {
  await learnt;
  let begun;
  const parts = [];
  const seconds = {};
  const runOne = async (file) => {
    const start = Date.now();
    begun ??= start;
    const result = await runTests(file, env);
    seconds[file] = Math.round((Date.now() - start) / 1000);
    if (result.failed === 0) parts.push(result);
    else again.push({ file, env, output: result.output });
  };
  await Promise.all(files.map((file) => onCores(cores, rank, () => runOne(file))));
  report(name, begun, parts);
  const longest = Object.entries(seconds).sort(([, a], [, b]) => b - a);
  const named = longest.slice(0, 5).map(([file, time]) => `${file} ${time} s`);
  console.log(`       longest: ${named.join(', ')}`);
}

/**
 * A page that stood still for half a minute is no fault, so the second try has the machine to itself. When many files
 * fail, that was no accident.
 */
async function tryAgain() {
  for (const { file, env, output } of again) {
    console.log(`failed beside the other checks: ${file}\n${output}`);
    const begun = Date.now();
    const second = again.length > 4 ? { passed: 0, failed: 1, output: '' } : await runTests(file, env);
    report(`${file}, tried again alone`, begun, [second]);
  }
}

const expoEnv = { CI: '1', EXPO_NO_TELEMETRY: '1', EXPO_NO_GIT_STATUS: '1' };
const testsIn = (...folders) => allTests.filter((file) => folders.includes(dirname(file)));
const phoneTests = testsIn('tests/phone');
/** They do one thing after the other for long, so they begin first. */
const LONG = [
  ...['tests/chat.test.ts', 'tests/screens.test.ts', 'tests/monkey.test.ts', 'tests/tasks.test.ts'],
  ...['everydaySentences', 'corrections', 'health', 'tasks', 'suggestedPhrases'].map(
    (name) => `server/areas/chat/abilities/${name}.test.ts`,
  ),
  ...[
    'server/areas/chat/builtIn/hearing.test.ts',
    'server/areas/strangers.test.ts',
    'server/areas/traps.test.ts',
  ],
];
const longFirst = (a, b) => LONG.includes(b) - LONG.includes(a);
const browserTests = testsIn('tests', 'tests/voiceRoom').sort(longFirst);

async function checkTexts() {
  await check('typed routes', [bin('expo'), 'customize', 'tsconfig.json'], { env: expoEnv });
  await Promise.all([
    check('types', [bin('tsc', 'typescript'), '--noEmit']),
    check('lint', [bin('biome', '@biomejs/biome'), 'check', '--error-on-warnings', '.']),
    check('worklets', ['scripts/check-worklets.cjs']),
    check('twin files', ['scripts/check-twins.mjs']),
    check('exports without a reader', ['scripts/check-exports.mjs']),
    check('indexes of texts', ['scripts/index-texts.mjs', '--check']),
  ]);
}

const build = (name, script) => onCores(HALF, BUILDS, () => check(name, [script]));

async function checkInBrowser() {
  if (!(await build('web bundle', 'scripts/build-web.mjs'))) return;
  if (findChromium()) {
    // Each shows several pages at a time.
    const optionsFor = (chromium) => ({ rank: BROWSER, cores: 1.5, env: { CHROMIUM: chromium } });
    const isSpoken = (file) => /voice/.test(file);
    const others = browserTests.filter((file) => !isSpoken(file));
    await Promise.all([
      nodeTests('journeys in a browser', others, optionsFor(findChromium({ isLight: true }))),
      nodeTests('journeys with a microphone', browserTests.filter(isSpoken), optionsFor(findChromium())),
    ]);
  } else {
    console.log('FAILED journeys: no Chromium found; install it or name it in the setting CHROMIUM');
    results.push({ passed: 0, failed: 1 });
  }
}

async function checkOnPhone() {
  // The lessons, for which more tests wait, go first.
  await compiled;
  if (!(await build('Android bundle', 'scripts/build-phone.mjs'))) return;
  await Promise.all([
    onCores(1, BROWSER, () => check('bytecode', ['scripts/check-bytecode.mjs'])),
    nodeTests('journeys on a phone', phoneTests, { rank: PHONE }),
  ]);
}

const others = allTests.filter((file) => ![...phoneTests, ...browserTests].includes(file)).sort(longFirst);
await Promise.all([
  checkInBrowser(),
  checkOnPhone(),
  onCores(1, BUILDS, checkTexts),
  onCores(HALF, REST, () =>
    check('unit tests', [bin('jest'), `--maxWorkers=${HALF}`, '--json', `--outputFile=${jestReport}`], {
      count: countJest,
    }),
  ),
  onCores(1, REST, () =>
    check('the Android project is generated', ['scripts/check-android-project.mjs'], {
      env: expoEnv,
    }),
  ),
  nodeTests('local service and data of the app', others),
]);
await tryAgain();

rmSync(scratch, { recursive: true, force: true });
const sum = (key) => results.reduce((total, result) => total + result[key], 0);
console.log(`${sum('passed')} passed, ${sum('failed')} failed`);
process.exitCode = sum('failed') > 0 ? 1 : 0;
