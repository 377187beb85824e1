import type { Outcome } from './run';

const MOST_COMPLAINTS = 10;
const MOST_LINES = 40;

/** What went wrong, and what was done to the tasks that it concerns; empty when all is well. */
export function report({ seed, complaints, diary }: Outcome): string {
  if (complaints.length === 0) return '';
  const broken = new Set(complaints.slice(0, MOST_COMPLAINTS).flatMap(({ thing }) => thing ?? []));
  for (const { thing, parent } of diary.deeds) if (parent && broken.has(parent)) broken.add(thing);
  return [
    `Seed ${seed}: ${complaints.length} things are not as they should be. See them again: SEED=${seed} npm run chaos`,
    ...complaints.slice(0, MOST_COMPLAINTS).map(({ text }) => `  ${text}`),
    'What was done to these tasks:',
    ...diary.tell(broken).slice(-MOST_LINES),
  ].join('\n');
}
