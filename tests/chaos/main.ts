import { fork } from 'node:child_process';
import { availableParallelism } from 'node:os';
import { report } from './report';
import { runChaos } from './run';

/** Tries many seeds, as many at a time as half of the processors can take; with SEED it tries that one and tells all. */
if (process.env.SEED) tryOne(Number(process.env.SEED));
else if (process.send) answerParent();
else tryMany(Number(process.env.SEEDS ?? 200));

async function tryOne(seed: number): Promise<void> {
  const outcome = await runChaos(seed);
  console.log(outcome.diary.tell().join('\n'));
  console.log(report(outcome) || `Seed ${seed}: all is well`);
  process.exitCode = outcome.complaints.length > 0 ? 1 : 0;
}

function answerParent(): void {
  process.on('message', async (seed: number) => {
    const failure = await runChaos(seed).then(report, (error) => `Seed ${seed}: ${error?.stack ?? error}`);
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
      const child = fork(__filename);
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
