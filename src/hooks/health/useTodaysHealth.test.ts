import { act, renderHook } from '@testing-library/react-native';
import type { HealthSummary } from '@/domain/health/healthSummary';
import { toDayKey } from '@/domain/time/wallTime';
import { pause } from '@/platform/clock';
import { getHealthSummary } from '@/services/health/healthApi';
import { saveCachedHealthSummary } from '@/services/health/healthSummaryCache';
import { keepSentDose, useHealthDay } from '@/sync/health/healthDay';
import { requestQueue } from '@/sync/requestQueue';
import { useTodaysHealth } from './useTodaysHealth';

jest.mock('expo-router', () => ({
  useFocusEffect: (effect: () => void) => jest.requireActual('react').useEffect(effect, [effect]),
}));
jest.mock('@/services/health/healthApi', () => ({
  getHealthSummary: jest.fn(),
  getActivityOverview: async () => ({}),
}));

beforeEach(() => useHealthDay.setState(useHealthDay.getInitialState(), true));

test('a first visit shows nothing, and then at once all that the service says', async () => {
  const plan = { id: 1, name: 'Zinc', times: ['08:00'], frequency: 'daily' };
  const medications = { plans: [plan], weekEntries: [{ planId: 1, date: '2026-03-05', timeSlot: '08:00' }] };
  jest.mocked(getHealthSummary).mockResolvedValue({ medications } as unknown as HealthSummary);
  const shown: HealthSummary[] = [];
  useHealthDay.subscribe(({ summary }, before) => summary !== before.summary && shown.push(summary));
  renderHook(useTodaysHealth);
  await act(() => pause(50));
  expect(shown).toEqual([expect.objectContaining({ medications })]);
});

test('nobody waits any more once the service was asked, even if it can’t be reached', async () => {
  let fail = (_error: Error) => {};
  jest.mocked(getHealthSummary).mockReturnValue(
    new Promise<HealthSummary>((_, reject) => {
      fail = reject;
    }),
  );
  renderHook(useTodaysHealth);
  // The screen is drawn before anything is asked.
  await act(() => pause(0));
  expect(useHealthDay.getState().wasAsked).toBe(false);
  await act(async () => fail(new Error('Network Error')));
  expect(useHealthDay.getState().wasAsked).toBe(true);
});

test('what the phone has stored of the day is there in the first drawing, and is no news when the day opens', async () => {
  const water = { entries: [{ id: 1, amountMl: 250, createdAt: '' }] };
  jest.mocked(getHealthSummary).mockRejectedValue(new Error('Network Error'));
  await requestQueue.initialize();
  await saveCachedHealthSummary(toDayKey(new Date()), { water });
  const drawn: HealthSummary[] = [];
  renderHook(() => drawn.push(useTodaysHealth().summary));
  await act(() => pause(50));
  expect(drawn[0]?.water).toEqual(water);
  expect(new Set(drawn).size).toBe(1);
});

test('a dose whose tick arrives right after the first drawing stays taken', async () => {
  const date = toDayKey(new Date());
  jest.mocked(getHealthSummary).mockRejectedValue(new Error('Network Error'));
  await requestQueue.initialize();
  await saveCachedHealthSummary(date, { medications: { weekEntries: [] } });
  const { result } = renderHook(useTodaysHealth);
  const dose = { planId: 1, date, timeSlot: '08:00' };
  void keepSentDose(dose, true);
  await act(() => pause(50));
  expect(result.current.summary.medications?.weekEntries).toEqual([dose]);
});
