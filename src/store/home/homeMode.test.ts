import { clock } from '@/platform/clock';
import { flushPersisted } from '@/platform/persistStorage';
import { useHomeModeStore } from './homeMode';

const NOW = Date.parse('2026-03-10T08:00:00.000Z');
const THREE_DAYS = 259_200_000;

afterAll(flushPersisted);

it.each([
  [THREE_DAYS, 'zen'],
  [THREE_DAYS - 1, 'pro'],
  [null, 'pro'],
] as const)('after %s ms away the mode is %s', (away, expected) => {
  jest.spyOn(clock, 'now').mockReturnValue(NOW);
  const lastActiveAt = away === null ? null : new Date(NOW - away).toISOString();
  useHomeModeStore.setState({ mode: 'pro', lastActiveAt });
  useHomeModeStore.getState().maybeResetToZen();
  expect(useHomeModeStore.getState().mode).toBe(expected);
});
