import { replaceClock } from '@/platform/clock';
import { fromWall, toWall } from '../../../server/core/wallClock';
import { Random } from '../random';
import { type Life, ON_ONE, ON_ONLY_ONE, ON_SERIES } from './acts';
import { PlainSeries } from './plainSeries';
import { HOUR, randomSeries } from './randomSeries';
import { seriesService } from './seriesService';

const MINUTE = 60_000;
const ACTS = { ...ON_SERIES, ...ON_ONE, ...ON_ONLY_ONE };
const WEIGHTS = Object.fromEntries(Object.entries(ACTS).map(([name, { weight }]) => [name, weight]));

/** The life of one repeating task: after each thing that is done to it, the service has what a plain model expects. */
export async function runSeriesChaos(seed: number) {
  const random = new Random(seed);
  const plan = randomSeries(random);
  const { zone, rule } = plan;
  const series = new PlainSeries(plan);
  const service = await seriesService(zone);
  const life: Life = { series, service, random, seriesId: 0, now: plan.first - 5 * HOUR };
  const diary = [`A task in ${zone}, ${rule}`];
  const complaints: string[] = [];
  const putClockBack = replaceClock({ now: () => fromWall(life.now, zone) });
  const goesOn = () => complaints.length === 0 && !series.isGone;

  const textOf = (title: string, ...times: (string | number | null | undefined)[]) =>
    [title, ...times.map((time) => (time ? clockText(toWall(new Date(time).getTime(), zone)) : '-'))].join(
      ' ',
    );

  function compare(): void {
    const got = service.openOf(life.seriesId).sort((a, b) => a.id - b.id);
    // One that has just come has the highest number.
    const expected = [...series.open].sort((a, b) => (a.id || Infinity) - (b.id || Infinity));
    for (const [at, one] of expected.entries()) one.id ||= got[at]?.id ?? 0;
    const is = got.map(({ id, title, startAt, dueAt }) => `#${id} ${textOf(title, startAt, dueAt)}`);
    const should = expected.map(({ id, title, at }) => {
      const { startAt, dueAt } = series.times(at);
      return `#${id} ${textOf(title, startAt, dueAt)}`;
    });
    diary.push(`  ${clockText(life.now)}, ${series.rule}: ${is.join(', ') || 'none'}`);
    if (`${is}` !== `${should}`) complaints.push(`There should be ${should.join(', ') || 'none'}`);
  }

  function act(name: string): boolean {
    const one = random.pick(series.open);
    const isThere = name in ON_SERIES || (name in ON_ONE ? one : series.open.length === 1);
    if (!isThere || ACTS[name]?.act(life, one as (typeof series.open)[number]) === false) return false;
    diary.push(name);
    compare();
    return true;
  }

  try {
    const times = series.times(series.first);
    const task = service.create({ title: series.title, timezone: zone, rruleString: rule, ...times });
    life.seriesId = task.masterId ?? 0;
    compare();
    for (let acts = 2 + random.below(9); acts > 0 && goesOn(); ) {
      life.now += MINUTE;
      if (act(random.weighted(WEIGHTS))) acts--;
      // The service lets nobody search for dates without a pause.
      await new Promise(setImmediate);
    }
    // In the end each is ticked at its time.
    for (let left = 6; left > 0 && series.open.length > 0 && goesOn(); left--) {
      life.now = Math.max(life.now, Math.min(...series.open.map(({ at }) => at))) + MINUTE;
      act('one is ticked');
    }
  } catch (error) {
    complaints.push(`${error}`);
  } finally {
    putClockBack();
    service.close();
  }
  return { complaints, diary };
}

const clockText = (wall: number) => new Date(wall).toISOString().slice(0, 16).replace('T', ' ');
