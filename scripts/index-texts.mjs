/**
 * Writes the index of each language's texts from the files beside it; with `--check` it only tells which ones are behind.
 * English says which files there are, and each of them has to be there in all languages. A start needs a few sections, so
 * each is read from its file when it is first asked for: only then does that file run, as `babel.config.js` sees to.
 */
import { readdirSync, readFileSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { root } from './lib.mjs';

const locales = join(root, 'src/i18n/locales');
const isCheck = process.argv.includes('--check');

const languages = readdirSync(locales, { withFileTypes: true }).flatMap((entry) =>
  entry.isDirectory() ? entry.name : [],
);
const filesOf = (language) =>
  readdirSync(join(locales, language))
    .filter((file) => file.endsWith('.ts') && file !== 'index.ts')
    .map((file) => file.replace(/\.ts$/, ''))
    .sort();
const english = filesOf('en');

for (const language of languages) {
  const files = filesOf(language);
  for (const file of english.filter((name) => !files.includes(name)))
    fail(`src/i18n/locales/${language}/${file}.ts is missing: a text is written in all languages`);
  const index = join(locales, language, 'index.ts');
  const text = indexOf(language, files);
  if (readFileSync(index, 'utf8') === text) continue;
  if (isCheck) fail(`src/i18n/locales/${language}/index.ts is behind its files: npm run format`);
  else writeFileSync(index, text);
}

function indexOf(language, files) {
  const isEnglish = language === 'en';
  return [
    '// Written by `npm run format` from the files beside it.',
    ...files.map((file) => `import ${nameOf(file)} from './${file}';`),
    '',
    ...(isEnglish ? ['/** Every text in English; the other languages fall back to it. */'] : []),
    'export default {',
    ...files.flatMap((file) =>
      sectionsOf(language, file).flatMap((section) => [
        `  get ${section}() {`,
        `    return ${nameOf(file)}.${section};`,
        '  },',
      ]),
    ),
    '};',
    '',
  ].join('\n');
}

function sectionsOf(language, file) {
  const text = readFileSync(join(locales, language, `${file}.ts`), 'utf8');
  return Array.from(text.matchAll(/^ {2}(\w+): \{/gm), ([, section]) => section);
}

function nameOf(file) {
  return file.replace(/_(\w)/g, (_, letter) => letter.toUpperCase());
}

function fail(message) {
  console.log(message);
  process.exitCode = 1;
}
