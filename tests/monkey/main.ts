import { buildPhone } from '../../scripts/build-phone.mjs';
import { buildWeb } from '../../scripts/build-web.mjs';
import type { SceneName } from '../../server/core/area';
import type { FormGame } from './forms/playForm';
import { formGame, playForms } from './forms/playForms';
import { readLog } from './monkeyLog';
import { play } from './play';
import type { Game, Step } from './playground';

const { SEED = '1', STEPS = '300', FORMS = '100', SCENE = 'everyday', START: start, REPLAY } = process.env;

/**
 * `npm run monkey` plays on the phone, then in the browser; `npm run monkey phone` only there. With START it stays near
 * a screen, with REPLAY it does the steps of a log again. `npm run monkey forms` fills in as many forms as FORMS says, one
 * for each seed from SEED on.
 */
async function main(): Promise<void> {
  if (REPLAY) {
    const { game, plan } = readLog<Game | FormGame>(REPLAY);
    return game.ground === 'forms' ? tellForms([game], plan) : tell(game, plan);
  }
  const [only] = process.argv.slice(2) as (Game | FormGame)['ground'][];
  if (only === 'forms') {
    return tellForms(Array.from({ length: Number(FORMS) }, (_, count) => formGame(Number(SEED) + count)));
  }
  const grounds: Game['ground'][] = only ? [only] : ['phone', 'browser'];
  for (const ground of grounds) {
    await tell({ ground, seed: Number(SEED), scene: SCENE as SceneName, start }, Number(STEPS));
  }
}

async function tell(game: Game, steps: number | Step[]): Promise<void> {
  if (game.ground === 'phone') buildPhone();
  else buildWeb();
  const begun = Date.now();
  const { faults, log } = await play(game, steps);
  for (const fault of faults) console.log(fault);
  const seconds = Math.round((Date.now() - begun) / 1000);
  const found = faults.length > 0 ? `${faults.length} faults; the log is ${log}` : 'no fault';
  console.log(`${game.ground}, seed ${game.seed}, ${seconds} s: ${found}`);
  if (faults.length > 0) process.exitCode = 1;
}

async function tellForms(games: FormGame[], plan?: Step[]): Promise<void> {
  buildWeb();
  const counts = { saved: 0, refused: 0, faulty: 0 };
  await playForms(
    games,
    ({ game, outcome, faults, log }) => {
      counts[outcome]++;
      for (const fault of faults) console.log(`${game.form}, seed ${game.seed}: ${fault}`);
      if (faults.length > 0) console.log(`  the log is ${log}`);
    },
    plan,
  );
  const { saved, refused, faulty } = counts;
  console.log(
    `${games.length} forms: ${saved} saved as they stood, ${refused} refused with a reason, ${faulty} faulty`,
  );
  if (faulty > 0) process.exitCode = 1;
}

main();
