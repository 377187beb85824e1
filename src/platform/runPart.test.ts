import { runPart } from './runPart';

test('a part whose code could not be had starts once it can', async () => {
  jest.useFakeTimers();
  const end = jest.fn();
  const load = jest
    .fn()
    .mockRejectedValueOnce(new Error('No network'))
    .mockResolvedValue(() => end);
  const stop = runPart('part', load);
  await jest.advanceTimersByTimeAsync(60_000);
  stop();
  expect(end).toHaveBeenCalledTimes(1);
});
