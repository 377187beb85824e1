import type { CycleSettings } from '../../../src/domain/health/cycle';
import type { HealthSummary } from '../../../src/domain/health/healthSummary';
import type { Random } from '../random';

export type HealthApp = typeof import('./app');

/** Of which the screens show the cups and doses. */
export const DAY = '2026-05-04';

/** Stands in the diary where the user would be told that a change is lost. */
export const REFUSED = 'A waiting change was refused for good';

/** What was logged; each deed logs something that no other does, but for the doses. */
interface Deed {
  device: string;
  what: string;
  /** How often it has to be there. */
  times: 0 | 1;
  /** It was stored, and nothing may lose it from then on. */
  counts: boolean;
}

/** The only medicine. */
const PLAN = 1;

const HOW_OFTEN = { flow: 20, symptom: 20, note: 20, cup: 20, dose: 16 };

/** Logs days of a cycle, cups of water and doses. */
export class HealthKeeper {
  readonly deeds: Deed[] = [];
  private readonly unwritten = new Map<string, Deed>();

  constructor(
    private readonly random: Random,
    private readonly note: (text: string) => void,
  ) {}

  noteStored = (key: string, value: unknown): void => {
    if (key !== 'pending_requests_queue') return;
    for (const [id, deed] of this.unwritten) {
      if (!String(value).includes(id)) continue;
      deed.counts = true;
      this.unwritten.delete(id);
    }
  };

  act(device: string, app: HealthApp): void {
    const done = app.isShown() && this.log(device, app);
    if (!done) return;
    const { id = '' } = app.queue().at(-1) ?? {};
    this.note(`${device}: ${done.what}, ${done.times ?? 1}`);
    const deed = { times: 1 as const, ...done, device, counts: false };
    this.deeds.push(deed);
    this.unwritten.set(id, deed);
  }

  private log(device: string, app: HealthApp): Pick<Deed, 'what'> & Partial<Deed> {
    const { random } = this;
    const number = this.deeds.length + 1;
    const dayOf = (count: number) => new Date(Date.UTC(2025, 0, 1 + count)).toISOString().slice(0, 10);
    // Both devices write on the same few days, but for the flow, of which a day has only one.
    const shared = dayOf(random.below(40));
    const entry = app.cycle().days[shared];
    switch (random.weighted(HOW_OFTEN)) {
      case 'flow': {
        const date = dayOf(100 + number);
        app.changeCycleDay(date, { flow: 'medium' });
        return { what: `flow ${date}` };
      }
      case 'symptom':
        app.changeCycleDay(shared, { symptoms: [...(entry?.symptoms ?? []), `s${number}`] });
        return { what: `symptom s${number}` };
      case 'note':
        app.changeCycleDay(shared, { note: `${entry?.note ?? ''} n${number};` });
        return { what: `note n${number};` };
      case 'cup':
        app.enqueueWaterLog(100 + number, DAY);
        return { what: `cup ${100 + number}` };
      default: {
        // Each device has doses of its own, or their order would be anybody's guess.
        const timeSlot = device === 'phone' ? '08:00' : '20:00';
        const what = `dose ${timeSlot}`;
        const isTaken = tell(app.cycle(), app.day()).includes(what);
        if (isTaken) void app.enqueueMedicationUncheck(PLAN, timeSlot, DAY);
        else void app.takeDose({ planId: PLAN, timeSlot, date: DAY }).catch(() => this.note(REFUSED));
        return { what, times: isTaken ? 0 : 1 };
      }
    }
  }

  /** What a device did itself shows there from then on: no start and no answer may undo it, not even for a moment. */
  glanceAt(device: string, app: HealthApp): string[] {
    return app.isShown() ? this.missing(tell(app.cycle(), app.day()), (deed) => deed.device === device) : [];
  }

  /** What is not there as often as it should be. */
  missing(shown: string[], isMeant: (deed: Deed) => boolean = () => true): string[] {
    const last = new Map(this.deeds.filter(isMeant).map((deed) => [deed.what, deed]));
    return [...last.values()].flatMap(({ what, times, counts, device }) => {
      const found = shown.filter((one) => one === what).length;
      // What was not stored may count or not; so may the dose that it was to change.
      const isRight = counts ? found === times : found <= 1;
      return isRight ? [] : `${what} of the ${device} is there ${found} times`;
    });
  }
}

/** All that is logged, in the words of the deeds. */
export function tell({ days }: CycleSettings, { water, medications }: HealthSummary): string[] {
  const entries = Object.entries(days);
  return [
    ...entries.flatMap(([date, { flow }]) => (flow ? `flow ${date}` : [])),
    ...entries.flatMap(([, { symptoms }]) => symptoms.map((symptom) => `symptom ${symptom}`)),
    // A note that two devices wrote on may say a thing twice.
    ...entries.flatMap(([, { note }]) => [...new Set(note.match(/n\d+;/g))].map((word) => `note ${word}`)),
    ...(water?.entries ?? []).map(({ amountMl }) => `cup ${amountMl}`),
    ...(medications?.weekEntries ?? []).map(({ timeSlot }) => `dose ${timeSlot}`),
  ];
}
