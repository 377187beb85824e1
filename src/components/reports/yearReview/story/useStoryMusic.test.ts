import { act, renderHook } from '@testing-library/react-native';
import { useIsFocused } from 'expo-router';
import { openLoop } from '@/platform/loopPlayer';
import { focusAmbientAudio } from '@/services/focus/ambientAudio';
import { useStoryMusic } from './useStoryMusic';

jest.mock('@/platform/appState', () => ({ isAppActive: () => true, onAppStateChange: () => () => {} }));
jest.mock('@/platform/loopPlayer');
jest.mock('expo-router', () => ({ useIsFocused: jest.fn(() => true) }));

const player = { play: jest.fn(), pause: jest.fn(), setVolume: jest.fn(), release: jest.fn() };

beforeEach(() => {
  jest.useFakeTimers();
  jest.clearAllMocks();
  jest.mocked(openLoop).mockReturnValue(player as unknown as ReturnType<typeof openLoop>);
});
afterEach(() => jest.useRealTimers());

test('the music fades within a second before the story closes once, and goes with its screen', () => {
  const { result, unmount } = renderHook(() => useStoryMusic());
  expect(player.play).toHaveBeenCalledTimes(1);
  const onSilent = jest.fn();
  result.current.fadeOut(onSilent);
  result.current.fadeOut(onSilent);
  act(() => void jest.advanceTimersByTime(999));
  expect(onSilent).not.toHaveBeenCalled();
  act(() => void jest.advanceTimersByTime(1));
  expect(onSilent).toHaveBeenCalledTimes(1);
  const volumes = player.setVolume.mock.calls.map(([volume]) => Math.round(100 * volume));
  expect(volumes).toEqual([60, 54, 48, 42, 36, 30, 24, 18, 12, 6, 0, 60]);
  unmount();
  expect(player.release).toHaveBeenCalledTimes(1);
});

test('beside the sound of a focus session the music waits until it is asked for', () => {
  const isRaining = jest.spyOn(focusAmbientAudio, 'isPlaying').mockReturnValue(true);
  const { result, rerender } = renderHook(() => useStoryMusic());
  expect([result.current.isPlaying, player.play.mock.calls.length]).toEqual([false, 0]);
  act(() => result.current.toggle());
  expect([result.current.isPlaying, player.play.mock.calls.length]).toEqual([true, 1]);

  // The session may as well have begun on a screen that lay over the story.
  for (const isInFront of [false, true]) {
    jest.mocked(useIsFocused).mockReturnValue(isInFront);
    rerender({});
  }
  expect([result.current.isPlaying, player.play.mock.calls.length]).toEqual([false, 1]);
  isRaining.mockRestore();
});
