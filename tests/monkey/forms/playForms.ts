import { join } from 'node:path';
import { testServer } from '../../../server/testServer';
import { Random } from '../../chaos/random';
import { launchBrowser } from '../../support/browser';
import { MonkeyLog } from '../monkeyLog';
import type { Step } from '../playground';
import { type FormDevice, openFormDevice } from './formDevice';
import { FORM_KINDS } from './formKinds';
import { type FormGame, type Outcome, playForm } from './playForm';

const ZONES = ['America/New_York', 'Europe/Berlin', 'Pacific/Auckland'];

/** So many forms are filled in on one device, one after the other. */
const FORMS_OF_DEVICE = 20;

/** What is played with a seed: another form, and now and then another device. */
export function formGame(seed: number): FormGame {
  const ofDevice = new Random(Math.floor(seed / FORMS_OF_DEVICE));
  const device = ofDevice.pick(ZONES) ?? '';
  const profile = ofDevice.chance(0.5) ? device : (ofDevice.pick(ZONES) ?? device);
  const random = new Random(seed);
  const form = random.weighted({
    ...Object.fromEntries(Object.keys(FORM_KINDS).map((name) => [name, 1])),
    task: 4,
  });
  return { ground: 'forms', seed, form, isOld: random.chance(0.2), zones: { device, profile } };
}

interface Played {
  game: FormGame;
  outcome: Outcome;
  faults: string[];
  log: string;
}

/**
 * Users who fill in the forms of all records in no order, save them, and compare what stood there with what was saved.
 * Each form has a log of its own, which is kept when there is a fault.
 */
export async function playForms(
  games: FormGame[],
  tell: (played: Played) => void,
  plan?: Step[],
): Promise<void> {
  const server = await testServer({ chatPace: 0, webDir: 'dist' });
  const browser = await launchBrowser();
  let device: FormDevice | undefined;
  let place = '';
  try {
    for (const game of games) {
      const next = `${Math.floor(game.seed / FORMS_OF_DEVICE)}`;
      if (!device || place !== next) {
        await device?.close();
        device = await openFormDevice(server, browser, game.zones);
        place = next;
      }
      const log = new MonkeyLog(
        join('build', 'monkey', `form-${game.form}-${game.seed}-${process.pid}.jsonl`),
        game,
      );
      const outcome = await playForm(device, game, log, plan).catch((error): Outcome => {
        log.fault('error', String(error.message));
        return 'faulty';
      });
      if (log.faults.length === 0) log.remove();
      else place = '';
      tell({ game, outcome, faults: log.faults, log: log.file });
    }
  } finally {
    await browser.close();
    await server.close();
  }
}
