/*
 * Checks that a recorded call end reaches a mounted hook at once and that old entries are dropped.
 */
import { act, renderHook } from '@testing-library/react-native';
import { keyValueStore } from '@/platform/storage';
import { recordVoiceCallEnd, useVoiceCallEnd } from './voiceCallRecords';

test('shows the end of a call at once, and keeps the newest 200', () => {
  // Not valid JSON: it must count as no record.
  keyValueStore.set('voice-call-ends', 'no list');
  const { result } = renderHook(() => useVoiceCallEnd('vs-1'));
  expect(result.current).toBeUndefined();
  act(() => recordVoiceCallEnd('vs-1', 1000));
  expect(result.current).toBe(1000);
  act(() => {
    // With `vs-1` this makes 201 calls, and `vs-late` is the 202nd.
    for (let call = 2; call <= 201; call++) recordVoiceCallEnd(`vs-${call}`, call * 1000);
    recordVoiceCallEnd('vs-late', 500);
  });
  expect(result.current).toBeUndefined();
  expect(Object.keys(JSON.parse(keyValueStore.getString('voice-call-ends') ?? ''))).toHaveLength(200);
});
