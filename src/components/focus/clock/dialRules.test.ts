import type { FocusMode } from '@/domain/focus/focusRecords';
import { beginTurn, type DialTurn, turnTo } from './dialRules';

const SIZE = 200;
/** Its minute hand stands at 15, which is three o'clock. */
const NOW = new Date(2026, 2, 5, 9, 15, 0);
const MODES: FocusMode[] = ['countup', 'focus'];

/** A finger on the dial where the minute hand will be at that minute; it may be near to the middle or far. */
function at(minute: number, distance = 60) {
  const angle = (minute / 60) * 2 * Math.PI;
  return { x: SIZE / 2 + distance * Math.sin(angle), y: SIZE / 2 - distance * Math.cos(angle) };
}

/** The turn after a finger has rested at one place and then gone through the others. */
const turned = (start: ReturnType<typeof at>, ...way: ReturnType<typeof at>[]) =>
  way.reduce<DialTurn<FocusMode>>(
    (turn, finger) => turnTo(turn, finger, SIZE, MODES),
    beginTurn(start, SIZE, NOW),
  );

const fullTurn = (from: number) => [15, 30, 45, 60].map((more) => at(from + more));

test.each([
  ['rests on the minute hand', 1, [at(15)]],
  ['rests just behind it', 60, [at(14.9)]],
  ['rests between two minutes', 25, [at(40.4, 20)]],
  ['moves on', 30, [at(40), at(45)]],
  ['crosses twelve o’clock', 50, [at(55), at(59.9), at(0.1), at(5)]],
  ['crosses twelve o’clock backwards', 40, [at(5), at(0.1), at(59.9), at(55)]],
  ['winds once around', 85, [at(40), ...fullTurn(40)]],
  ['winds three times around', 120, [at(40), ...fullTurn(40), ...fullTurn(40), ...fullTurn(40)]],
  ['turns back beyond the start', 1, [at(25), at(10), at(0)]],
])('a finger that %s sets %d minutes', (_what, minutes, [start = at(0), ...way]) => {
  expect(turned(start, ...way)).toMatchObject({ minutes, mode: null });
});

test.each([
  ['the first button', 42, -38, 'countup'],
  ['the second button', 158, -38, 'focus'],
  ['the edge of its reach', 220, -68, 'focus'],
  ['beside the buttons', 221, -38, null],
  ['above them', 158, -69, null],
  ['between them and the dial', 158, -7, null],
])('above the dial a finger finds %s', (_what, x, y, mode) => {
  expect(turned(at(40), { x, y }).mode).toBe(mode);
});

test('the minutes stand still while the finger is on a button, and go on from where it comes back', () => {
  const onButton = turned(at(40), at(58), { x: 158, y: -38 });
  expect(onButton).toMatchObject({ mode: 'focus', minutes: 43 });
  expect(turnTo(onButton, at(3), SIZE, MODES)).toMatchObject({ mode: null, minutes: 48 });
});
