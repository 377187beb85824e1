import { createHash, randomUUID } from 'node:crypto';
import { existsSync, mkdirSync, readFileSync, renameSync, writeFileSync } from 'node:fs';
import { dirname, join } from 'node:path';
import { deserialize, serialize } from 'node:v8';
import { remembered } from '../../../core/remembered';

const FOLDER = join(import.meta.dirname, '../../../../node_modules/.cache/assistant');

/** A module with all that it uses, but for the examples: what was learnt rests on them. */
function sourceOf(file: string, known = new Map<string, string>()): Map<string, string> {
  if (known.has(file) || file.includes('/examples/')) return known;
  const source = readFileSync(file, 'utf8');
  known.set(file, source);
  for (const [, name = ''] of source.matchAll(/^(?:import|\}) .*from '(\.[^']+)';$/gm)) {
    const path = join(dirname(file), name);
    sourceOf(existsSync(`${path}.ts`) ? `${path}.ts` : join(path, 'index.ts'), known);
  }
  return known;
}

const ownSource = remembered(1, () =>
  [...sourceOf(join(import.meta.dirname, 'meaningOf.ts')).values()].join('\n'),
);

const fileOf = (examples: object): string =>
  join(FOLDER, createHash('sha1').update(ownSource()).update(JSON.stringify(examples)).digest('hex'));

/** What an earlier start has learnt from these examples; null when it has to be learnt. */
export function keptLesson<Learnt>(examples: object): Learnt | null {
  try {
    return deserialize(readFileSync(fileOf(examples)));
  } catch {
    return null;
  }
}

/** Where it can't be written, the next start learns again. */
export function keepLesson(examples: object, learnt: object): void {
  try {
    mkdirSync(FOLDER, { recursive: true });
    const draft = join(FOLDER, randomUUID());
    writeFileSync(draft, serialize(learnt));
    renameSync(draft, fileOf(examples));
  } catch {}
}
