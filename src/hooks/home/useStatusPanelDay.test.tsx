import { act } from '@testing-library/react-native';
import { renderInApp } from '@/components/ui/testing';
import type { HealthSummary } from '@/domain/health/healthSummary';
import { flushPersisted } from '@/platform/persistStorage';
import { addMoodLog, getHealthSummary } from '@/services/health/healthApi';
import { useStatusPanelHintStore } from '@/store/home/statusPanelHint';
import { useHealthDay } from '@/sync/health/healthDay';
import { useStatusPanelDay } from './useStatusPanelDay';

jest.mock('@/services/health/healthApi');
let mockToday = '2026-03-05';
jest.mock('@/hooks/calendar/useToday', () => ({ useToday: () => mockToday }));

let day: ReturnType<typeof useStatusPanelDay>;
function Panel() {
  day = useStatusPanelDay();
  return null;
}

afterAll(flushPersisted);

test('yesterday’s water is none of today, and a mood that was not taken is not shown as told', async () => {
  const water = { entries: [{ amountMl: 2500 }] };
  useHealthDay.setState({ date: '2024-03-09', summary: { water } as HealthSummary });
  await renderInApp(<Panel />);
  expect([day.waterMl, useStatusPanelHintStore.getState().waterMl]).toEqual([0, 0]);
  const log = jest.mocked(addMoodLog).mockRejectedValue(new Error('Network Error'));
  await act(() => day.logMood(4));
  expect(day.moodScore).toBeNull();
  // The service may have taken it, though the answer was lost.
  await act(() => day.logMood(4));
  expect(log.mock.calls[0]?.at(-1)).toHaveProperty('headers');
  expect(log.mock.calls[1]).toEqual(log.mock.calls[0]);
});

test('the mood of a day ends with it', async () => {
  jest.mocked(addMoodLog).mockResolvedValue({} as never);
  jest.mocked(getHealthSummary).mockRejectedValue(new Error('Network Error'));
  await renderInApp(<Panel />);
  await act(() => day.logMood(4));
  expect(day.moodScore).toBe(4);
  mockToday = '2026-03-06';
  await act(async () => useHealthDay.setState({ date: mockToday, summary: {} }));
  expect(day.moodScore).toBeNull();
});
