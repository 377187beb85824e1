import { setTimeout } from 'node:timers/promises';
import tips from '../../../src/i18n/locales/en/tips';
import { Random } from '../../chaos/random';
import { until } from '../../support/patience';
import type { MonkeyLog } from '../monkeyLog';
import type { Step } from '../playground';
import { chooseFormStep, closingStep, stepOn } from './fillForm';
import type { FormDevice, Zones } from './formDevice';
import { clockOf, FORM_KINDS, type FormKind, type FormRecord } from './formKinds';

/** One form that is filled in and saved; all of it follows from the seed. */
export interface FormGame {
  ground: 'forms';
  seed: number;
  form: string;
  /** An old record whose name is changed: nothing else may be another afterwards. */
  isOld: boolean;
  zones: Zones;
}

export type Outcome = 'saved' | 'refused' | 'faulty';

/** How long a record may take to reach the service, and the list. */
const ARRIVAL_MS = 10_000;
/** What only one of the two forms has: that of a new record, or that of an old one. */
const OF_ONE_FORM = /^(New|Edit|Create|Update|Add|Delete|Track|Archive|Good to know|Tips$|•)/i;
const TIPS: unknown[] = Object.values(tips.tips);
/** What each change of a record changes. */
const OF_EACH_CHANGE = /updated|version|syncedAt/i;

export async function playForm(device: FormDevice, game: FormGame, log: MonkeyLog, plan?: Step[]) {
  const kind = FORM_KINDS[game.form] as FormKind;
  const play = game.isOld ? changeOld : fillNew;
  const errors = device.errors.length;
  const outcome = await play({ device, game, log, plan, kind, random: new Random(game.seed) });
  for (const error of device.errors.slice(errors)) log.fault('error', error);
  return log.faults.length > 0 ? 'faulty' : outcome;
}

interface Play {
  device: FormDevice;
  game: FormGame;
  log: MonkeyLog;
  plan?: Step[];
  kind: FormKind;
  random: Random;
}

async function fillNew(play: Play): Promise<Outcome> {
  const { device, game, log, plan, kind, random } = play;
  const before = await recordsOf(device, kind);
  await device.go(kind.list);
  let sight = await device.open(kind.form, kind.paramsOfNew?.(await device.service.ask('GET', kind.records)));
  const name = sight.targets.find(({ isField }) => isField)?.label ?? '';
  const take = async (step: Step) => {
    log.step(step, kind.form);
    await device.take(step, sight);
    sight = await device.rest();
    // Who has been led elsewhere comes back to the form.
    for (let tries = 0; device.address() !== kind.form && tries < 3; tries++) {
      await device.back();
      sight = await device.rest();
    }
  };

  // What was refused before waits there as a draft.
  const discard = sight.targets.find(({ label }) => label === 'Discard');
  if (discard) {
    await device.take(stepOn(discard, sight.targets, 'press'), sight);
    sight = await device.rest();
  }

  let last: Step | undefined;
  const count = plan?.length ?? 2 + random.below(22);
  for (let done = 0; done < count; done++) {
    const step = plan ? plan[done] : chooseFormStep(random, sight, last);
    if (!step) break;
    await take(step);
    last = step;
  }
  for (const [label, text] of Object.entries({ [name]: `Nr. ${game.seed}`, ...kind.needs })) {
    // A notice may lie over the field, or a picker that still fades away.
    await until(label, async () => {
      sight = await tidy(device);
      const field = sight.targets.find((target) => target.isField && target.label === label);
      if (field && (await device.valueAt(field)).trim()) return true;
      if (field) await take({ ...stepOn(field, sight.targets, 'type'), text });
      return false;
    });
  }
  const stood = await read(play);
  if (!(await save(play))) return tellRefusal(play, stood);

  const record = await arrived(async () =>
    (await recordsOf(device, kind)).find(({ id }) => !before.some((old) => old.id === id)),
  );
  if (!record) {
    log.fault('lost', 'the form was left, but the service has no new record');
    return 'faulty';
  }
  await compare(play, stood, record);
  return 'saved';
}

/** What stood in the form at last against the record, the list, and the form that is opened again. */
async function compare(play: Play, stood: string[], record: FormRecord): Promise<void> {
  const { device, log, kind, game } = play;
  const clock = clockOf(game.zones.device);
  const all = flat(stood.join(' '));
  for (const value of kind.shows(record, clock)) {
    const isShown = value === null || value === undefined || all.includes(flat(String(value)));
    if (!isShown) log.fault('stored', `${value}, which didn't stand in the form`, { stood, record });
  }
  const name = flat(record[kind.name ?? 'title']);
  if (kind.isListed?.(record, clockOf(game.zones.profile)) ?? true) {
    if (device.address() !== kind.list) await device.go(kind.list);
    const isListed = await arrived(async () => flat((await device.read()).join(' ')).includes(name));
    if (!isListed) log.fault('list', `${name} isn't in the list`, { record, listed: await device.read() });
  }
  await device.open(kind.form, kind.paramsOf?.(record) ?? { id: record.id });
  const again = await read(play);
  const [gone, come] = [without(stood, again), without(again, stood)];
  if (gone.length + come.length > 0)
    log.fault('reopened', `${gone.join(' | ')} became ${come.join(' | ')}`, { record });
}

async function changeOld(play: Play): Promise<Outcome> {
  const { device, log, kind, random } = play;
  const record = random.pick(await recordsOf(device, kind));
  if (!record) return 'refused';
  await device.go(kind.list);
  const sight = await device.open(kind.form, kind.paramsOf?.(record) ?? { id: record.id });
  const field = sight.targets.find(({ isField }) => isField);
  if (!field) throw new Error('The form has no field');
  const name = kind.name ?? 'title';
  const step: Step = { ...stepOn(field, sight.targets, 'type'), text: `${record[name]}!` };
  log.step(step, kind.form);
  await device.take(step, sight);
  const stood = await read(play);
  if (!(await save(play))) return tellRefusal(play, stood);
  const changed = await arrived(async () =>
    (await recordsOf(device, kind)).find(({ id, [name]: now }) => id === record.id && now !== record[name]),
  );
  if (!changed) {
    log.fault('lost', 'the new name of an old record has not reached the service', { record });
    return 'faulty';
  }
  for (const field of Object.keys({ ...record, ...changed })) {
    const isMeant = field === name || OF_EACH_CHANGE.test(field);
    const [was, is] = [record[field], changed[field]].map((value) =>
      JSON.stringify(kind.meaningOf?.(value) ?? value),
    );
    if (!isMeant && was !== is) log.fault('touched', `${field} was ${was} and is ${is}`, { record, changed });
  }
  return 'saved';
}

/** A minute that ends meanwhile would change the times that nobody has set. */
async function read({ device }: Play): Promise<string[]> {
  const left = 60_000 - (Date.now() % 60_000);
  if (left < 3000) await setTimeout(left);
  // On a busy machine a picker may open long after it was asked for.
  for (let last = ''; ; ) {
    await tidy(device);
    const stood = await device.read();
    if (stood.join('\n') === last) return stood;
    last = stood.join('\n');
  }
}

/** Closes what is still open, and folds the sections: what was looked at last is no part of the record. */
async function tidy(device: FormDevice) {
  let sight = await device.rest();
  for (let tries = 0; tries < 12; tries++) {
    const folded = sight.targets.find(
      ({ label, isOpen }) => isOpen !== null && isOpen !== /^Schedule/.test(label),
    );
    const step = sight.hasLayer ? closingStep(sight) : folded && stepOn(folded, sight.targets, 'press');
    if (!step) break;
    await device.take(step, sight);
    sight = await device.rest();
  }
  return sight;
}

/** Answers whether the form was left. */
async function save({ device, random, kind }: Play): Promise<boolean> {
  const sight = await device.rest();
  const button = sight.targets.find(({ label }) => label === 'Save');
  if (!button) return false;
  await device.take(stepOn(button, sight.targets, 'press'), sight);
  for (const end = Date.now() + 5000; Date.now() < end; await setTimeout(60)) {
    if (device.address() !== kind.form) return true;
    const { targets, isRefusing } = await device.look();
    // A repeating task asks which of its occurrences are meant.
    const answer = targets.filter(({ label }) => /^(Yes|No)\b/.test(label));
    const chosen = random.pick(answer);
    if (chosen) await device.take(stepOn(chosen, targets, 'press'), { ...sight, targets });
    else if (isRefusing) break;
  }
  return false;
}

/** Who can't save has to see why. */
async function tellRefusal({ device, log }: Play, stood: string[]): Promise<Outcome> {
  const reasons = await device.reasons();
  if (reasons.length === 0) {
    log.fault('mute', "the form can't be saved, and nothing says why", { stood });
    return 'faulty';
  }
  return 'refused';
}

async function recordsOf({ service }: FormDevice, { records, recordsIn }: FormKind): Promise<FormRecord[]> {
  const data = await service.ask('GET', records);
  if (recordsIn) return recordsIn(data);
  return Array.isArray(data) ? data : (Object.values(data).find(Array.isArray) ?? []);
}

async function arrived<T>(find: () => Promise<T>): Promise<T> {
  let found = await find();
  for (const end = Date.now() + ARRIVAL_MS; !found && Date.now() < end; found = await find())
    await setTimeout(100);
  return found;
}

/** Lines and spaces are broken where there is room. */
const flat = (text: string) => text.replace(/\s+/g, ' ').trim();

/** What stands in one form and not in the other, each as often as it does. */
function without(texts: string[], others: string[]): string[] {
  const rest = [...others];
  return texts.filter((text) => {
    const at = rest.indexOf(text);
    if (at >= 0) rest.splice(at, 1);
    return at < 0 && !OF_ONE_FORM.test(text) && !TIPS.includes(text);
  });
}
