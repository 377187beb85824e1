import { act, renderHook } from '@testing-library/react-native';
import { AppState } from 'react-native';
import type { HealthSummary } from '@/domain/health/healthSummary';
import { getHealthSummary } from '@/services/health/healthApi';
import { loadCachedHealthSummary, saveCachedHealthSummary } from '@/services/health/healthSummaryCache';
import { doseCheckWrite, enqueueMedicationCheck } from '@/sync/health/doseWrites';
import { requestQueue } from '@/sync/requestQueue';
import { namedRequest } from '@/sync/writeHandlers';
import { useTodayMedications } from './useTodayMedications';

jest.mock('expo-router', () => ({
  useFocusEffect: (effect: () => void) => jest.requireActual('react').useEffect(effect, [effect]),
}));
jest.mock('@/components/shell/LocalizationProvider', () => ({
  useLocalization: () => ({ t: (key: string) => key }),
}));
jest.mock('@/components/ui/toast', () => ({ useToast: () => ({ showSuccess: () => {} }) }));
jest.mock('@/services/health/healthApi', () => ({
  getHealthSummary: jest.fn(),
  getActivityOverview: jest.fn(async () => ({})),
  checkOffMedication: jest.fn(async () => null),
}));

const DAY = '2026-03-05';
const DOSE = { planId: 1, timeSlot: '08:00', date: DAY };
const summary = (weekEntries: (typeof DOSE)[] = []): HealthSummary => ({
  medications: {
    plans: [
      {
        id: 1,
        name: 'Iron',
        kind: 'medication',
        frequency: 'daily',
        times: ['08:00', '22:00'],
        form: 'tablet',
        colors: [],
      },
    ],
    weekEntries,
  },
});
const ask = jest.mocked(getHealthSummary);
const settle = () => act(() => jest.advanceTimersByTimeAsync(0));

async function open(enabled = true) {
  const { result } = renderHook(() => useTodayMedications(enabled));
  await settle();
  return {
    doses: () => result.current.doses.map(({ key, checked }) => `${key}${checked ? ' taken' : ''}`),
    refresh: () => act(async () => void result.current.refresh()),
    async tick(taps = 1) {
      await act(() => jest.advanceTimersByTimeAsync(1000));
      for (let tap = 0; tap < taps; tap++) {
        await act(async () => result.current.doses[0] && result.current.toggle(result.current.doses[0]));
      }
    },
  };
}

beforeEach(async () => {
  jest.useFakeTimers({ now: new Date(2026, 2, 5, 9) });
  await requestQueue.clearAll();
  await saveCachedHealthSummary('', {});
  ask.mockReset().mockResolvedValue(summary());
});

test('doses come when it is time for them, and none are asked for while the list is filtered', async () => {
  const list = await open();
  expect(list.doses()).toEqual(['1|08:00']);
  await act(() => jest.advanceTimersByTimeAsync(12 * 3_600_000));
  expect(list.doses()).toEqual(['1|08:00', '1|22:00']);

  ask.mockClear();
  expect((await open(false)).doses()).toEqual([]);
  expect(ask).not.toHaveBeenCalled();
});

test('the first drawing already shows the doses that the phone knows, and which of them were taken', async () => {
  await (await open()).tick();
  const { result } = renderHook(() => useTodayMedications(true));
  expect(result.current.doses).toMatchObject([{ key: '1|08:00', checked: true }]);
  await settle();
});

test('a list that stays open overnight shows and ticks the new day’s doses', async () => {
  ask.mockResolvedValue(summary([DOSE]));
  const list = await open();
  expect(list.doses()).toEqual([]);
  await act(() => jest.advanceTimersByTimeAsync(24 * 3_600_000));
  expect(list.doses()).toEqual(['1|08:00']);
  await list.tick();
  expect(requestQueue.getSnapshot()).toMatchObject([{ payload: { ...DOSE, date: '2026-03-06' } }]);
});

test('a day that begins without a network has its own doses, and none is taken yet', async () => {
  const list = await open();
  ask.mockRejectedValue(new Error('Network Error'));
  await list.tick();
  expect(list.doses()).toEqual(['1|08:00 taken']);
  await act(() => jest.advanceTimersByTimeAsync(24 * 3_600_000));
  expect(list.doses()).toEqual(['1|08:00']);
});

test('a dose that was taken on another device is gone when the user comes back to the app', async () => {
  const changes = jest.spyOn(AppState, 'addEventListener');
  const list = await open();
  ask.mockResolvedValue(summary([DOSE]));
  await act(async () => {
    for (const [, listen] of changes.mock.calls) listen('active');
  });
  expect(list.doses()).toEqual([]);
});

test('a dose that is ticked while the day loads stays ticked, and one whose tick is taken back does not', async () => {
  const list = await open();
  let answer = (_summary: HealthSummary) => {};
  const askSlowly = () => ask.mockReturnValueOnce(new Promise((resolve) => (answer = resolve)));
  askSlowly();
  await list.refresh();
  await list.tick();
  await act(async () => answer(summary()));
  expect(list.doses()).toEqual(['1|08:00 taken']);

  askSlowly();
  await list.refresh();
  await list.tick();
  // The service had got the first tick when it was asked.
  await act(async () => answer(summary([DOSE])));
  expect(list.doses()).toEqual(['1|08:00']);
});

test('an impatient second tap doesn’t open a dose again, and a later one does', async () => {
  const list = await open();
  await list.tick(2);
  expect(list.doses()).toEqual(['1|08:00 taken']);
  await list.tick();
  expect(list.doses()).toEqual(['1|08:00']);
});

test('a dose that was taken on the health page is ticked for who comes back before the service has answered', async () => {
  const list = await open();
  ask.mockReturnValueOnce(new Promise(() => {}));
  await list.refresh();
  void enqueueMedicationCheck(DOSE.planId, DOSE.timeSlot, DAY);
  await list.refresh();
  expect(list.doses()).toEqual(['1|08:00 taken']);
});

test('a dose whose tick was sent does not come back without a network', async () => {
  const list = await open();
  await doseCheckWrite.send(DOSE, namedRequest('r'));
  ask.mockRejectedValue(new Error('Network Error'));
  await list.refresh();
  expect(list.doses()).toEqual([]);
});

test('an answer from before a tick was sent does not take it out of the stored day', async () => {
  const list = await open();
  let answer = (_summary: HealthSummary) => {};
  ask.mockReturnValueOnce(new Promise((resolve) => (answer = resolve)));
  await list.refresh();
  await doseCheckWrite.send(DOSE, namedRequest('r'));
  await act(async () => answer(summary()));
  expect((await loadCachedHealthSummary(DAY))?.medications?.weekEntries).toEqual([DOSE]);
});
