import { appStorage } from '@/platform/storage';
import { clearAllCache, onClearAllCache } from './clearAllCache';
import { Cache } from './localCache';

beforeEach(async () => {
  jest.useFakeTimers();
  await appStorage.multiRemove(await appStorage.getAllKeys());
});

test('an entry lives as long as it was given, then its key goes too', async () => {
  await Cache.set('a', { n: 1 }, 1000);
  jest.setSystemTime(Date.now() + 1000);
  expect(await Cache.get('a')).toEqual({ n: 1 });
  jest.setSystemTime(Date.now() + 1);
  expect(await Cache.isValid('a')).toBe(false);
  expect(await appStorage.getAllKeys()).toEqual([]);

  await Cache.set('a', 1, 1000);
  jest.setSystemTime(Date.now() - 86_400_000);
  expect(await Cache.isValid('a')).toBe(false);
});

test.each([
  ['calendar_focus_history_*', ['focus_history_12', 'a.b', 'aXb']],
  ['focus_history_*', ['calendar_focus_history_2024-05-01_finishedAt', 'a.b', 'aXb']],
  ['a.b', ['calendar_focus_history_2024-05-01_finishedAt', 'focus_history_12', 'aXb']],
  ['*', []],
])('the pattern %s leaves %j', async (pattern, left) => {
  const keys = ['calendar_focus_history_2024-05-01_finishedAt', 'focus_history_12', 'a.b', 'aXb'];
  for (const key of keys) await Cache.set(key, 1);
  await appStorage.setItem('other', 'x');
  await Cache.invalidatePattern(pattern);
  expect((await appStorage.getAllKeys()).sort()).toEqual(
    [...left.map((key) => `@corvanta_cache:${key}`), 'other'].sort(),
  );
});

test('what can not be read counts as missing', async () => {
  const log = jest.spyOn(console, 'log').mockImplementation();
  await appStorage.setItem('@corvanta_cache:a', '{damaged');
  expect(await Cache.get('a')).toBeNull();
  expect(log.mock.calls[0]?.[0]).toBe('[Cache] Failed to get cache:');
});

test('clearing all caches passes over one that fails, and leaves stores and waiting writes', async () => {
  jest.spyOn(console, 'log').mockImplementation();
  const kept = ['task-list-store', 'pending_requests_queue', '@corvanta_cache:a'];
  const cached = ['task_detail_5', 'habit_list_cache'];
  for (const key of [...kept, ...cached]) await appStorage.setItem(key, 'x');
  onClearAllCache('chat', () => Promise.reject(new Error('not loaded')));
  await clearAllCache();
  expect((await appStorage.getAllKeys()).sort()).toEqual([...kept].sort());
});
