import { type HintFacts, statusPanelHint } from './hints';

const HOUR = 3_600_000;
const BEGUN = 1_000_000 * HOUR;
const none: HintFacts = {
  ...{ baselineAt: BEGUN, lastMoodLogAt: null, lastWaterLogAt: null, waterDay: null, waterMl: 0 },
};
const today = { waterDay: '2026-03-10' };

test.each<[string, Partial<HintFacts>, hours: number, string | number]>([
  ['rests at first', {}, 0, HOUR / 2],
  ['asks for water after three hours', {}, 3, `water:${BEGUN + 3 * HOUR}`],
  ['and for the mood after six', {}, 6, `mood:${BEGUN + 6 * HOUR}|water:${BEGUN + 3 * HOUR}`],
  ['has another name after a cup', { lastWaterLogAt: BEGUN + HOUR }, 4, `water:${BEGUN + 4 * HOUR}`],
  ['leaves those alone who drank enough', { ...today, waterMl: 2500 }, 4, HOUR / 2],
  ['but not the day after', { waterDay: '2026-03-09', waterMl: 3000 }, 4, `water:${BEGUN + 3 * HOUR}`],
  ['looks again a second after the next one', {}, 3 - 1 / 6, 601_000],
])('the panel %s', (_, facts, hours, expected) => {
  const answer = statusPanelHint({ ...none, ...facts }, BEGUN + hours * HOUR, '2026-03-10', 2500);
  expect(answer.hint ?? ('checkIn' in answer && answer.checkIn)).toBe(expected);
});
