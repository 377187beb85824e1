import { act, renderHook } from '@testing-library/react-native';
import type { SyncResult } from '@/domain/sync/syncTypes';
import { clearsAtSignOut } from '@/services/auth/signOutWipe';
import { type SyncProgressListener, syncOnStartup } from '@/sync/syncEngine';
import { getSyncTypeLabel, useStartupSync } from './useStartupSync';

jest.mock('@/sync/syncEngine', () => ({ syncOnStartup: jest.fn() }));
const engine = jest.mocked(syncOnStartup);
const done: SyncResult = { success: true, serverTime: null, syncedTypes: ['tasks'], error: null };

/** Each test begins long after the last sync of the one before. */
let time = 0;
beforeEach(() => {
  time += 3_600_000;
  jest.useFakeTimers({ now: time });
  engine.mockReset().mockResolvedValue(done);
});

test('one start-up sync runs at a time, half a minute after the last one began', async () => {
  const [first, second] = [renderHook(useStartupSync).result, renderHook(useStartupSync).result];
  let finish = (_result: SyncResult) => {};
  engine.mockReturnValueOnce(new Promise((resolve) => (finish = resolve)));
  await act(async () => {
    const running = first.current.performStartupSync();
    expect(await first.current.performStartupSync()).toMatchObject({ error: '同步正在进行中' });
    jest.setSystemTime(time + 60_000);
    expect(await second.current.performStartupSync()).toMatchObject({ error: '启动同步节流中' });
    expect(await first.current.performStartupSync()).toMatchObject({ error: '同步正在进行中' });
    finish(done);
    expect(await running).toEqual(done);
    expect(await second.current.performStartupSync()).toEqual(done);
    jest.setSystemTime(time + 89_000);
    expect(await first.current.performStartupSync()).toMatchObject({ error: '启动同步节流中' });
  });
  expect(engine).toHaveBeenCalledTimes(2);
});

test('the next user waits for no sync of the last one', async () => {
  const { result } = renderHook(useStartupSync);
  engine.mockReturnValueOnce(new Promise(() => {}));
  await act(async () => {
    void result.current.performStartupSync();
    for (const clear of clearsAtSignOut) clear();
    expect(await result.current.performStartupSync()).toEqual(done);
  });
});

test('the progress follows the sync to its end, a failure included', async () => {
  const { result } = renderHook(useStartupSync);
  let report: SyncProgressListener = () => {};
  let fail = (_error: Error) => {};
  engine.mockImplementationOnce((onProgress = report) => {
    report = onProgress;
    return new Promise((_, reject) => (fail = reject));
  });
  let running: Promise<SyncResult> | undefined;
  act(() => {
    running = result.current.performStartupSync();
  });
  expect(result.current).toMatchObject({ isSyncing: true, syncProgress: { status: 'checking' } });
  for (const [position, progress] of [33, 67, 100].entries()) {
    act(() => report('habits', position + 1, 3));
    expect(result.current.syncProgress).toMatchObject({ currentType: 'habits', progress });
  }
  await act(async () => fail(new Error('line cut')));
  expect(await running).toMatchObject({ success: false, error: 'line cut' });
  const failed = { status: 'error', currentType: null, progress: 0, error: 'line cut' };
  expect(result.current.syncProgress).toEqual(failed);
});

test('a type is called by its name in the language asked for', () => {
  expect(getSyncTypeLabel('', 'en')).toBe('');
  expect(getSyncTypeLabel('habits', 'en')).toBe('habits');
});
