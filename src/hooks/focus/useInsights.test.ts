import { act, renderHook } from '@testing-library/react-native';
import { useFocusHistoryStore } from '@/store/focus/focusHistory';
import { useSyncStore } from '@/store/shell/sync';
import { useCapacityTrend } from './useInsights';

test('a new device waits for its first pull before it says that there was no focus', () => {
  useFocusHistoryStore.setState({ hasHydrated: true, records: [] });
  const { result } = renderHook(() => useCapacityTrend('week'));
  const seen = [result.current.isLoading];
  const { setStatus, updateLastSyncAt } = useSyncStore.getState();
  for (const step of [
    () => setStatus('error'),
    () => setStatus('syncing'),
    () => updateLastSyncAt('focus', new Date().toISOString()),
  ]) {
    act(step);
    seen.push(result.current.isLoading);
  }
  expect(seen).toEqual([true, false, true, false]);
});
