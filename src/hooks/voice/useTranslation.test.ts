/*
 * Runs the translator hook with its room, microphone and wake lock mocked, and checks what is
 * released when the screen goes or the translation stops.
 */
import { act, renderHook } from '@testing-library/react-native';
import { useFocusEffect } from 'expo-router';
import { keepAwake } from '@/platform/keepAwake';
import { obtainMicrophone } from '@/platform/obtainMicrophone';
import { requestTranslatorRoom, startTranslatorCall } from '@/services/voice/translatorRoom';
import { useTranslation } from './useTranslation';

jest.mock('expo-router', () => ({ useFocusEffect: jest.fn() }));
jest.mock('@/platform/keepAwake');
jest.mock('@/platform/obtainMicrophone');
jest.mock('@/services/voice/speech');
jest.mock('@/services/voice/translatorRoom');

/**
 * Shared by all calls that the mock hands out, so a test can count how often one was hung up.
 */
const hangUp = jest.fn(async () => undefined);

beforeEach(() => {
  jest.clearAllMocks();
  jest.mocked(obtainMicrophone).mockResolvedValue(true);
  jest.mocked(requestTranslatorRoom).mockResolvedValue({ kind: 'ready', url: 'wss://a', token: 't' });
  jest.mocked(startTranslatorCall).mockResolvedValue({
    play: jest.fn(),
    stopPlaying: jest.fn(),
    setAutoPlay: jest.fn(),
    hangUp,
  });
});

test.each(['left', 'covered by another'])('nobody is heard once the screen is %s', async (how) => {
  const { result, unmount } = renderHook(useTranslation);
  // The mocked `useFocusEffect` runs nothing by itself. The test calls the effect it was given,
  // and the cleanup it gets back is what happens when another screen covers this one.
  const cover = jest.mocked(useFocusEffect).mock.calls[0]?.[0]();
  await act(() => result.current.translation.start());
  expect(hangUp).not.toHaveBeenCalled();
  // Leaving goes through `translation.leave` and covering through `translation.stop`; either has
  // to hang up exactly once.
  await act(async () => (how === 'left' ? unmount() : cover?.()));
  expect(hangUp).toHaveBeenCalledTimes(1);
});

test('the phone stays awake as long as people are translated', async () => {
  const rest = jest.fn();
  // The hook returns this function as the cleanup of its effect, so `rest` must run when the state
  // is no longer live, and not before.
  jest.mocked(keepAwake).mockReturnValue(rest);
  const { result } = renderHook(useTranslation);
  await act(() => result.current.translation.start());
  expect(keepAwake).toHaveBeenCalledTimes(1);
  expect(rest).not.toHaveBeenCalled();
  await act(() => result.current.translation.stop());
  expect(rest).toHaveBeenCalledTimes(1);
});
