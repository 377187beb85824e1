import { fork } from 'node:child_process';
import { availableParallelism } from 'node:os';
import { runChatChaos } from './chat/run';
import { runHabitChaos } from './habits/run';
import { report } from './report';
import { runChaos } from './run';

/**
 * Tries many seeds, as many at a time as half of the processors can take; with SEED it tries that one and tells all.
 * `npm run chaos chat` is about conversations in place of tasks, `npm run chaos habits` about habits.
 */
const [subject] = process.argv.slice(2);
const run = subject === 'chat' ? tryChats : subject === 'habits' ? tryHabits : tryTasks;
if (process.env.SEED) tryOne(Number(process.env.SEED));
else if (process.send) answerParent();
else tryMany(Number(process.env.SEEDS ?? 200));

async function tryOne(seed: number): Promise<void> {
  const { diary, failure } = await run(seed);
  console.log(diary.join('\n'));
  console.log(failure || `Seed ${seed}: all is well`);
  process.exitCode = failure ? 1 : 0;
}

async function tryTasks(seed: number) {
  const outcome = await runChaos(seed);
  return { diary: outcome.diary.tell(), failure: report(outcome) };
}

async function tryChats(seed: number) {
  return told(seed, runChatChaos(seed));
}

async function tryHabits(seed: number) {
  return told(seed, runHabitChaos(seed));
}

async function told(seed: number, outcome: Promise<{ complaints: string[]; diary: string[] }>) {
  const { diary, complaints } = await outcome;
  return { diary, failure: complaints.length > 0 ? [`Seed ${seed}:`, ...complaints].join('\n') : '' };
}

function answerParent(): void {
  process.on('message', async (seed: number) => {
    const failure = await run(seed).then(
      (outcome) => outcome.failure,
      (error) => `Seed ${seed}: ${error?.stack ?? error}`,
    );
    process.send?.(failure);
  });
}

async function tryMany(count: number): Promise<void> {
  const begun = Date.now();
  const first = Math.floor(Math.random() * 1e6);
  let next = first;
  let failed = 0;
  const work = () =>
    new Promise<void>((resolve) => {
      const child = fork(__filename, process.argv.slice(2));
      let seed = 0;
      const tell = (failure: unknown) => {
        if (failure) failed++;
        console.log(failure || `Seed ${seed}: all is well`);
      };
      const goOn = () => {
        seed = next++;
        if (seed < first + count) child.send(seed);
        else child.disconnect();
      };
      child.on('message', (failure) => {
        tell(failure);
        goOn();
      });
      child.on('exit', (code) => {
        if (code !== 0) tell(`Seed ${seed}: the process ended with ${code}`);
        resolve();
      });
      goOn();
    });
  await Promise.all(Array.from({ length: Math.ceil(availableParallelism() / 2) }, work));
  console.log(`${count} seeds from ${first}: ${failed} failed, ${Math.round((Date.now() - begun) / 1000)} s`);
  process.exitCode = failed > 0 ? 1 : 0;
}
