import {
  type CycleDayEntry,
  type CycleSettings,
  type FlowLevel,
  getCycleDayEntry,
  sanitizeCycleSettings,
} from './cycle';

/**
 * One thing that the user changed of their cycle. It says no more than that, so that it can be laid over a record that
 * another device has changed meanwhile, also twice.
 */
export type CycleChange =
  | DayChange
  | { cycleLength: number }
  | { periodLength: number }
  /** All that this device held when the service had no record yet. */
  | { held: CycleSettings };

type DayChange =
  | { date: string; flow: FlowLevel | null }
  | { date: string; symptom: string; isThere: boolean }
  /** With the note that was there before. */
  | { date: string; note: string; before: string };

/** What has to be changed of a day to make it so. */
export function changesOfDay(
  settings: CycleSettings,
  date: string,
  { flow, symptoms, note }: Partial<CycleDayEntry>,
): CycleChange[] {
  const old = getCycleDayEntry(settings, date);
  const changes: CycleChange[] = [];
  if (flow !== undefined && flow !== old.flow) changes.push({ date, flow });
  for (const symptom of symptoms ?? []) {
    if (!old.symptoms.includes(symptom)) changes.push({ date, symptom, isThere: true });
  }
  for (const symptom of symptoms ? old.symptoms : []) {
    if (!symptoms?.includes(symptom)) changes.push({ date, symptom, isThere: false });
  }
  if (note !== undefined && note.trim() !== old.note) {
    changes.push({ date, note: note.trim(), before: old.note });
  }
  return changes;
}

export const withCycleChanges = (settings: CycleSettings, changes: readonly CycleChange[]): CycleSettings =>
  changes.length > 0 ? sanitizeCycleSettings(changes.reduce(withChange, settings)) : settings;

function withChange(settings: CycleSettings, change: CycleChange): CycleSettings {
  if ('held' in change) return { ...settings, days: { ...change.held.days, ...settings.days } };
  if (!('date' in change)) return { ...settings, ...change };
  const entry = getCycleDayEntry(settings, change.date);
  return { ...settings, days: { ...settings.days, [change.date]: changedEntry(entry, change) } };
}

function changedEntry(entry: CycleDayEntry, change: DayChange): CycleDayEntry {
  if ('flow' in change) return { ...entry, flow: change.flow };
  if ('note' in change) return { ...entry, note: mergedNote(entry.note, change) };
  const { symptom, isThere } = change;
  if (entry.symptoms.includes(symptom) === isThere) return entry;
  const others = entry.symptoms.filter((other) => other !== symptom);
  return { ...entry, symptoms: isThere ? [...others, symptom] : others };
}

/** What another device wrote of the same day meanwhile stays beside it. */
function mergedNote(now: string, { note, before }: { note: string; before: string }): string {
  if (now === before || now === '' || note.includes(now)) return note;
  return now.includes(note) ? now : `${now}\n${note}`;
}
