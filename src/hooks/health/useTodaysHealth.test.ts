import { act, renderHook } from '@testing-library/react-native';
import type { HealthSummary } from '@/domain/health/healthSummary';
import { pause } from '@/platform/clock';
import { getHealthSummary } from '@/services/health/healthApi';
import { useTodaysHealth } from './useTodaysHealth';

jest.mock('expo-router', () => ({
  useFocusEffect: (effect: () => void) => jest.requireActual('react').useEffect(effect, [effect]),
}));
jest.mock('@/services/health/healthApi', () => ({
  getHealthSummary: jest.fn(),
  getActivityOverview: async () => ({}),
}));

test('a first visit waits until the service has told something, or can’t be reached', async () => {
  let fail = (_error: Error) => {};
  jest.mocked(getHealthSummary).mockReturnValue(
    new Promise<HealthSummary>((_, reject) => {
      fail = reject;
    }),
  );
  const { result } = renderHook(useTodaysHealth);
  // The screen is drawn before anything is asked.
  await act(() => pause(0));
  expect(result.current.isWaiting).toBe(true);
  await act(async () => fail(new Error('Network Error')));
  expect(result.current.isWaiting).toBe(false);
});
