import { act } from '@testing-library/react-native';
import { renderInApp } from '@/components/ui/testing';
import { getActivityOverview, getBodyBatteryDetail } from '@/services/health/healthApi';
import { useBodyBattery } from './useBodyBattery';

let mockToday = '2026-03-05';
jest.mock('@/hooks/calendar/useToday', () => ({ useToday: () => mockToday }));
jest.mock('@/services/health/healthApi');
jest.mock('expo-router', () => ({
  ...jest.requireActual('expo-router'),
  useFocusEffect: (effect: () => void) => jest.requireActual('react').useEffect(effect, [effect]),
}));

let battery: ReturnType<typeof useBodyBattery>;
function Screen(_: { at: string }) {
  battery = useBodyBattery();
  return null;
}

test('yesterday’s level is not this morning’s, also without a network', async () => {
  jest.spyOn(console, 'log').mockImplementation();
  const workout = { id: 1, date: mockToday, activityType: 'yoga', startedAt: '', durationSec: 600 };
  jest.mocked(getActivityOverview).mockResolvedValue({ workouts: [workout] });
  jest.mocked(getBodyBatteryDetail).mockResolvedValue({ level: 64 } as never);
  const { rerender } = await renderInApp(<Screen at="22:00" />);
  expect([battery.detail?.level, battery.timeline.length]).toEqual([64, 1]);

  mockToday = '2026-03-06';
  jest.mocked(getActivityOverview).mockRejectedValue(new Error('offline'));
  jest.mocked(getBodyBatteryDetail).mockRejectedValue(new Error('offline'));
  await act(async () => rerender(<Screen at="07:00" />));
  expect([battery.detail, battery.timeline.length, battery.isLoading]).toEqual([null, 0, false]);
});
