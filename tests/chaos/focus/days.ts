import { beginningOf } from '../../../src/domain/focus/sessionTime';
import type { SyncFocusSession } from '../../../src/domain/sync/syncWire';
import type { Device } from '../device';
import { disturb, heal } from '../run';
import { appOf, type FocusWorld, servedSessions } from './world';

const MINUTE = 60_000;
/** Clocks that learn of each other over a bad line are a little apart. */
const TOLERANCE_SEC = 10;

function sharedSec(...sessions: SyncFocusSession[]): number {
  const ends = sessions.map(({ createdAt, finishedAt }) => Date.parse(finishedAt ?? createdAt));
  const begins = sessions.map((one) => beginningOf(one.createdAt, one.finishedAt, one.elapsedSec));
  return Math.max(0, Math.min(...ends) - Math.max(...begins)) / 1000;
}

/** Works through so many sessions on two devices while everything goes wrong that can; returns what doesn't fit. */
export async function liveThroughDays(world: FocusWorld, sessions: number): Promise<string[]> {
  const { phone, browser, random, time, service, diary } = world;
  /** By its start, each length with which a device has finished a session. */
  const finished = new Map<string, number[]>();
  /** By its start, what each device has last noted of a session. */
  const notes = new Map<string, Record<string, string>>();
  let written = 0;
  while (finished.size < sessions) {
    await time.pass(random.below(random.chance(0.2) ? 40 * MINUTE : 4 * MINUTE));
    const device = random.pick([phone, browser]) as Device;
    if (random.chance(0.25)) await disturb(device, service, time, random);
    else if (device.app && device.isSettled) act(device);
  }
  await heal([phone, browser], service, time);
  for (const device of [phone, browser]) {
    void appOf(device).pullSessions();
    await time.pass(MINUTE);
  }

  function act(device: Device): void {
    const { timerState, actions, activeSession } = appOf(device).timer();
    const log = (what: string) =>
      diary.push(`${new Date(time.now).toISOString().slice(5, 23)} ${device.name} ${what}`);
    const corrected = random.pick(appOf(device).history());
    if (corrected && random.chance(0.3)) {
      const summary = `note ${++written}`;
      log(`notes "${summary}" of ${corrected.createdAt}`);
      void appOf(device)
        .updateFocusHistoryRecordLocalFirst(corrected.id, { summary })
        .then(() =>
          notes.set(corrected.createdAt, { ...notes.get(corrected.createdAt), [device.name]: summary }),
        );
      return;
    }
    const isOn = timerState === 'running' || timerState === 'paused' || timerState === 'completed';
    if (activeSession && isOn && (timerState === 'completed' || random.chance(0.3))) {
      log(`finishes ${activeSession.startedAt}`);
      void actions.finishTimer().then(({ session }) => {
        if (!session) return;
        const lengths = finished.get(session.startedAt) ?? [];
        finished.set(session.startedAt, [...lengths, session.elapsedSec]);
      });
    } else if (activeSession && isOn && random.chance(0.1)) {
      log(`resets ${activeSession.startedAt}`);
      actions.resetTimer().catch(() => undefined);
    } else if (timerState === 'running') {
      log('pauses');
      void actions.pauseTimer();
    } else {
      log('starts');
      void actions.startTimer();
    }
  }

  const complaints: string[] = [];
  const served = await servedSessions(service);
  const told = served.map(({ id, elapsedSec, summary }) => `${id}: ${elapsedSec} ${summary}`).sort();
  for (const device of [phone, browser]) {
    const held = appOf(device)
      .history()
      .map(({ id, elapsedSec, summary }) => `${id}: ${elapsedSec} ${summary}`)
      .sort();
    const other = [
      ...held.filter((one) => !told.includes(one)),
      ...told.filter((one) => !held.includes(one)),
    ];
    if (other.length > 0) complaints.push(`${device.name} and the service differ in ${other}`);
  }
  for (const [startedAt, lengths] of finished) {
    const found = served.filter(({ createdAt }) => createdAt === startedAt);
    if (found.length !== 1) complaints.push(`${startedAt} is there ${found.length} times`);
    const [session] = found;
    if (!session) continue;
    const length = session.elapsedSec;
    const claimed = { ...session, elapsedSec: Math.max(...lengths) };
    // What the other device has counted in the same time may be left out.
    const besideSec = served
      .filter((other) => other !== session)
      .reduce((sum, other) => sum + sharedSec(claimed, other), 0);
    const fits = (one: number) => length <= one + TOLERANCE_SEC && length >= one - besideSec - TOLERANCE_SEC;
    if (!lengths.some(fits)) complaints.push(`${startedAt} has ${length} s in place of ${lengths}`);
  }
  for (const [startedAt, last] of notes) {
    const summary = served.find(({ createdAt }) => createdAt === startedAt)?.summary ?? '';
    // What both have written without knowing of each other stands below each other.
    if (!Object.values(last).some((note) => summary.split('\n').includes(note)))
      complaints.push(`${startedAt} says "${summary}" in place of ${JSON.stringify(last)}`);
  }
  return complaints;
}
