import { act, renderHook } from '@testing-library/react-native';
import type { AppUser } from '@/domain/account/appUser';
import { COMPANION_POLL_INTERVAL_MS } from '@/domain/companion/companion';
import { useAuthStore } from '@/store/account/auth';
import { useGeneration } from './useGeneration';

jest.useFakeTimers();

interface Status {
  status: string;
}

test('an answer that comes late brings nothing back, and what is ready is told once', async () => {
  const answers: ((answer: Status) => void)[] = [];
  const ask = jest.fn(() => new Promise<Status>((resolve) => answers.push(resolve)));
  const onReady = jest.fn();
  const { result } = await renderHook(() => useGeneration(ask, onReady));
  const answer = (place: number, status: string) => act(async () => answers[place]?.({ status }));
  const poll = () => act(async () => jest.advanceTimersByTime(COMPANION_POLL_INTERVAL_MS));

  await answer(0, 'generating');
  await poll();
  await poll();
  await answer(2, 'ready');
  await answer(1, 'generating');
  expect(result.current.record).toEqual({ status: 'ready' });
  await poll();
  expect(ask).toHaveBeenCalledTimes(3);
  expect(onReady).toHaveBeenCalledTimes(1);
});

test('a look that is begun before the first answer shows all the same', async () => {
  const answers: ((answer: Status) => void)[] = [];
  const ask = () => new Promise<Status>((resolve) => answers.push(resolve));
  const { result } = await renderHook(() => useGeneration(ask));
  await act(async () => result.current.change((last) => last));
  await act(async () => answers[0]?.({ status: 'none' }));
  await act(async () => answers[1]?.({ status: 'generating' }));
  expect(result.current.record).toEqual({ status: 'generating' });
});

test('a look that another device had made is asked after', async () => {
  const ask = jest.fn(() => new Promise<Status>(() => {}));
  await renderHook(() => useGeneration(ask));
  expect(ask).toHaveBeenCalledTimes(1);
  act(() => useAuthStore.setState({ user: { id: 'u1', companionAvatarUrl: 'look.png' } as AppUser }));
  expect(ask).toHaveBeenCalledTimes(2);
});
