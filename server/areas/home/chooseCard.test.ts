import assert from 'node:assert/strict';
import { test } from 'node:test';
import { type Candidate, chooseCard, type EarlierCard } from './chooseCard';

const task = (sourceId: number, more: Partial<Candidate> = {}): Candidate => ({
  sourceType: 'TASK',
  sourceId,
  ...more,
});
const seen = (sourceId: number | null, outcome: EarlierCard['outcome'], type = 'ACTION'): EarlierCard => ({
  ...{ type, sourceId, outcome, minutesAgo: 30 },
  sourceType: sourceId === null ? null : 'TASK',
});

const cases: [string, Candidate[], hour: number, EarlierCard[], expected: string][] = [
  ['what is about to begin', [task(1, { dueIn: -60 }), task(2, { dueIn: 30 })], 10, [], '2 soon'],
  [
    'what was begun before what is only late',
    [task(1, { dueIn: -60 }), task(2, { isStarted: true })],
    10,
    [],
    '2 started',
  ],
  ['what matters when nothing is due', [task(1), task(2, { priority: 'HIGH' })], 10, [], '2 important'],
  [
    'today before tomorrow, which is no day to hurry for',
    [task(1, { dueIn: 600 }), task(2, { dueIn: 800, isDueToday: true })],
    10,
    [],
    '2 today',
  ],
  ['a habit at its time', [task(1), { sourceType: 'HABIT', sourceId: 9, dueIn: 0 }], 7, [], '9 habit'],
  ['not again what was put off', [task(1, { dueIn: 30 }), task(2)], 10, [seen(1, 'skipped')], '2 someday'],
  ['something easy once all was put off', [task(1)], 15, [seen(1, 'skipped')], 'EXERCISE'],
  ['a rest after three things', [task(4)], 15, [seen(3, 'done'), seen(2, 'done'), seen(1, 'done')], 'REST'],
  ['and then the next one', [task(4)], 15, [seen(null, 'done', 'REST'), seen(3, 'done')], '4 someday'],
  ['something for somebody without tasks', [], 12, [], 'MEAL'],
  ['also the second time', [], 12, [seen(null, 'done', 'MEAL')], 'EXERCISE'],
  ['bed at night', [task(1, { dueIn: 30 })], 23, [], 'SLEEP'],
  ['but not again and again', [task(1, { dueIn: 30 })], 23, [seen(null, 'skipped', 'SLEEP')], '1 soon'],
];

for (const [name, candidates, hour, earlier, expected] of cases) {
  test(name, () => {
    const choice = chooseCard(candidates, hour, earlier);
    const told = 'care' in choice ? choice.care : `${choice.candidate.sourceId} ${choice.reason}`;
    assert.equal(told, expected);
  });
}
