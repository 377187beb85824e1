/*
 * Plays a user who adds, taps, edits, reorders and deletes habits, and keeps the books that the
 * app is later compared with. Each act but reordering calls the app without awaiting it and
 * remembers the id of the request just queued; it counts only when that id turns up in a queue
 * written to disk. Until then it may survive or be lost, and the checks allow for both. Habits are
 * matched by the number in their title, not by their id.
 */
import type { Habit } from '../../../src/domain/habits/habit';
import type { Random } from '../random';

export type HabitApp = typeof import('./app');

interface Tap {
  device: string;
  /** The habit's number, with which all of its titles begin. */
  habit: number;
  day: string;
  change: 1 | -1;
  /** It was stored, and nothing may lose it from then on. */
  counts: boolean;
}

const HOW_OFTEN = { tap: 60, takeBack: 14, add: 6, edit: 8, order: 4, delete: 1 };

/** Does what people do with their habits, and notes it. */
export class HabitKeeper {
  readonly taps: Tap[] = [];
  readonly added = new Set<number>();
  readonly deleted = new Set<number>();
  readonly edits: { device: string; habit: number; edit: number; isStored: boolean }[] = [];
  private lastHabit = 0;
  private readonly unwritten = new Map<string, () => void>();

  constructor(
    private readonly random: Random,
    private readonly note: (text: string) => void,
  ) {}

  /**
   * Has to be called for each write to a device's disk, with the key and the value written. An id
   * is dropped once found, so an act is counted once although later writes of the queue may hold
   * it again.
   */
  noteStored = (key: string, value: unknown): void => {
    if (key !== 'pending_requests_queue') return;
    for (const [id, count] of this.unwritten) {
      if (!String(value).includes(id)) continue;
      count();
      this.unwritten.delete(id);
    }
  };

  act(device: string, app: HabitApp): void {
    const { random } = this;
    const habit = random.pick(app.habits());
    // Until three habits have been added, adding is the only act, so that the others have
    // something to choose from.
    const action = habit && this.lastHabit > 2 ? random.weighted(HOW_OFTEN) : 'add';
    if (action === 'add' || !habit) {
      this.add(device, app);
      return;
    }
    const number = numberOf(habit);
    const log = (what: string) => this.note(`${device}: ${what} #${number} (${habit.id})`);
    if (action === 'tap') {
      log(`taps, on ${app.today()}, after ${habit.todayCount},`);
      this.tap(device, app, habit, 1);
    } else if (action === 'takeBack') {
      // One that was made elsewhere may be taken back there at the same time.
      const day = app.today();
      const own = this.taps.filter((tap) => tap.device === device && tap.habit === number && tap.day === day);
      // A tap adds only once it is stored, but a take-back subtracts at once. Two stored taps, one
      // unstored tap and one unstored take-back give 1 + 1 + 0 - 1 = 1, so one more may be taken
      // back; at 0 this device has nothing of its own left to undo.
      const count = own.reduce((sum, { change, counts }) => sum + (counts || change < 0 ? change : 0), 0);
      if (count <= 0 || habit.todayCount <= 0) return;
      log(`takes back, on ${day},`);
      this.tap(device, app, habit, -1);
    } else if (action === 'edit') {
      log('edits');
      // Edits are numbered across all habits, so a later edit has the higher number, and the
      // verdict can tell from a title how recent it is.
      const edit = { device, habit: number, edit: this.edits.length + 1, isStored: false };
      this.edits.push(edit);
      void app.updateHabit(habit.id, { title: `#${number} edit ${edit.edit}` }).catch(() => undefined);
      this.whenStored(app, () => {
        edit.isStored = true;
      });
    } else if (action === 'order') {
      const ids = app.habits().map(({ id }) => id);
      log(`puts first`);
      void app.reorderHabits([habit.id, ...ids.filter((id) => id !== habit.id)]).catch(() => undefined);
    } else {
      log('deletes');
      void app.deleteHabit(habit.id).catch(() => undefined);
      this.whenStored(app, () => this.deleted.add(number));
    }
  }

  /**
   * What a device has lost sight of, though it was tapped nowhere else: neither a start nor an answer that was under
   * way may take a tap away, not even for a moment.
   */
  glanceAt(device: string, app: HabitApp): string[] {
    return app.habits().flatMap((habit) => {
      const taps = this.taps.filter(({ habit: one, day }) => one === numberOf(habit) && day === app.today());
      if (this.deleted.has(numberOf(habit)) || taps.some((tap) => tap.device !== device)) return [];
      const sum = (some: Tap[]) => some.reduce((total, { change }) => total + change, 0);
      const stored = taps.filter(({ counts }) => counts);
      const others = taps.filter(({ counts }) => !counts);
      // The lower bound assumes that unstored taps were lost and unstored take-backs went through;
      // the upper bound assumes the opposite. With two stored taps, one unstored tap and one
      // unstored take-back, anything from 1 to 3 is accepted.
      const least = sum(stored) + sum(others.filter(({ change }) => change < 0));
      const most = sum(stored) + sum(others.filter(({ change }) => change > 0));
      const { todayCount } = habit;
      if (todayCount >= least && todayCount <= most) return [];
      return `${device} shows ${todayCount} of #${numberOf(habit)} (${habit.id}), not ${least} to ${most}`;
    });
  }

  private add(device: string, app: HabitApp): void {
    const number = ++this.lastHabit;
    this.note(`${device}: adds #${number}`);
    void app.createHabit({ title: `#${number}` }).catch(() => undefined);
    this.whenStored(app, () => this.added.add(number));
  }

  private tap(device: string, app: HabitApp, habit: Habit, change: 1 | -1): void {
    const tap: Tap = { device, habit: numberOf(habit), day: app.today(), change, counts: false };
    this.taps.push(tap);
    const sending = change > 0 ? app.logHabit(habit.id) : app.decrementHabitLog(habit.id);
    void sending.catch(() => undefined);
    this.whenStored(app, () => {
      tap.counts = true;
    });
  }

  /** What was just done stands last in the queue. */
  private whenStored(app: HabitApp, count: () => void): void {
    // Must run right after the call to the app, with no await between, or another request could
    // stand last and its id would be taken for this act.
    const last = app.queue().at(-1);
    const { opId } = last?.payload ?? {};
    if (typeof opId === 'string') this.unwritten.set(opId, count);
    else this.note('nothing was queued');
  }
}

/**
 * "#12 edit 3" gives 12. A title without the leading number gives NaN, which equals no habit's
 * number.
 */
export const numberOf = ({ title }: Pick<Habit, 'title'>): number => Number(/^#(\d+)/.exec(title)?.[1]);
