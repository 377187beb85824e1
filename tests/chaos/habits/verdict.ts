/*
 * Compares three accounts once the chaos is over: the keeper's books, the service's habits and
 * heatmaps, and what each device shows. The books are the measure for the service, and the service
 * is then the measure for the devices. Both devices therefore have to pull before anything is
 * read, or a device that merely lags behind would be reported.
 */
import { isDeepStrictEqual } from 'node:util';
import type { Habit, HabitHeatmap } from '../../../src/domain/habits/habit';
import type { Device } from '../device';
import type { Service } from '../service';
import type { VirtualTime } from '../virtualTime';
import type { HabitApp } from './keeper';
import { type HabitKeeper, numberOf } from './keeper';

/** What is not as it should be once everything was sent and fetched. */
export async function judgeHabits(
  devices: Device[],
  service: Service,
  keeper: HabitKeeper,
  time: VirtualTime,
): Promise<string[]> {
  for (const device of devices) {
    void (device.app as HabitApp).pull();
    await time.pass(60_000);
  }
  const habits = await service.read<Habit[]>('/api/habits');
  const heatmaps = await service.read<Record<number, HabitHeatmap>>('/api/habits/stats/all');
  const complaints = habits.flatMap((habit) => {
    const right = expected(keeper, numberOf(habit));
    const counted = heatmaps[habit.id];
    return isDeepStrictEqual(sorted(counted), sorted(right))
      ? []
      : `#${numberOf(habit)} (${habit.id}) counts ${JSON.stringify(counted)}, not ${JSON.stringify(right)}`;
  });
  for (const { title } of habits) {
    const edits = keeper.edits.filter(({ habit }) => habit === numberOf({ title }));
    // Between devices it is their clocks that decide, and these go wrong.
    if (new Set(edits.map(({ device }) => device)).size !== 1) continue;
    // The last stored edit is a minimum, since an unstored one may have arrived as well. With edit
    // 7 stored and edit 9 not, a title with 7 or 9 passes and one with 3 is reported.
    const last = edits.filter(({ isStored }) => isStored).at(-1)?.edit ?? 0;
    if (Number(/edit (\d+)$/.exec(title)?.[1] ?? 0) < last) complaints.push(`${title} lacks edit ${last}`);
  }
  const numbers = habits.map(numberOf);
  for (const number of keeper.added) {
    const times = numbers.filter((one) => one === number).length;
    // A habit whose adding was stored has to be there once, or zero times if its deletion was
    // stored too; a habit created twice is caught here.
    if (times !== Number(!keeper.deleted.has(number))) complaints.push(`#${number} is there ${times} times`);
  }
  return [...complaints, ...devices.flatMap((device) => compare(device, habits, heatmaps))];
}

function compare({ name, app }: Device, habits: Habit[], heatmaps: Record<number, HabitHeatmap>): string[] {
  if (!app) return [`${name} does not run`];
  const { habits: held, today, waiting } = app as HabitApp;
  const shown = held().map(({ id, title, todayCount }) => [id, title, todayCount]);
  // Order is compared along with titles and counts, so a device that lists the habits differently
  // from the service is reported.
  const right = habits.map(({ id, title }) => [id, title, heatmaps[id]?.[today()] ?? 0]);
  const complaints = waiting() > 0 ? [`${name} still has ${waiting()} changes to send`] : [];
  if (!isDeepStrictEqual(shown, right)) {
    complaints.push(`${name} shows ${JSON.stringify(shown)}, not ${JSON.stringify(right)}`);
  }
  return complaints;
}

function expected({ taps }: HabitKeeper, number: number): HabitHeatmap {
  const days: HabitHeatmap = {};
  for (const { habit, day, change, counts } of taps) {
    if (habit === number && counts) days[day] = (days[day] ?? 0) + change;
  }
  // A day on which taps and take-backs cancel out is left out, so the service must not list it
  // with a zero.
  return Object.fromEntries(Object.entries(days).filter(([, count]) => count !== 0));
}

const sorted = (heatmap: HabitHeatmap = {}) => Object.entries(heatmap).sort();
