import { refreshUser } from '@/services/auth/refreshUser';
import { websocketService } from '@/services/socket/websocketService';
import { pushSettingsWith, useSettingsStore } from '@/store/shell/settings';
import { followSettings } from './followSettings';

jest.mock('@/services/socket/websocketService', () => ({
  websocketService: {
    isConnected: () => true,
    onConnectionChange: jest.fn(() => () => {}),
    onSettingsUpdate: jest.fn(() => () => {}),
  },
}));
jest.mock('@/services/auth/refreshUser', () => ({ refreshUser: jest.fn(async () => true) }));
jest.mock('@/services/focus/focusStatistics', () => ({
  getTodayFocusStats: async () => ({ settings: {} }),
}));

const store = () => useSettingsStore.getState();
const settled = () => new Promise((resolve) => setTimeout(resolve, 20));
const push = jest.fn<Promise<'synced'>, [object]>(async () => 'synced');

beforeAll(async () => {
  jest.spyOn(console, 'error').mockImplementation();
  pushSettingsWith(push);
  followSettings();
  await settled();
});

test('a change that got lost is sent again with its time, though the connection stands', async () => {
  push.mockRejectedValueOnce(new Error('Network Error'));
  expect(await store().updateSyncedSetting('launchTab', 'focus')).toBe('waiting');
  await settled();
  const [[first] = [], ...others] = push.mock.calls;
  expect(first).toEqual({ launchTab: 'focus', clientUpdatedAt: expect.any(String) });
  expect(others).toEqual([[first]]);
  expect(store().dirtySyncedKeys).toEqual({});
});

test('of two devices that change a setting at once, the one counts that the service heard last', async () => {
  const changed = store().updateSyncedSetting('launchTab', 'tasks');
  jest.mocked(refreshUser).mockImplementation(async () => {
    store().applyServerUpdate({ launchTab: 'chat' });
    return true;
  });
  const news = { payload: { settings: { launchTab: 'chat' } } };
  jest.mocked(websocketService.onSettingsUpdate).mock.lastCall?.[0](news, { fromSelf: false });
  expect(store().settings.launchTab).toBe('tasks');
  await changed;
  await settled();
  expect(store().settings.launchTab).toBe('chat');
});

test('a setting that the service refuses does not keep the news of the others away', async () => {
  jest.mocked(refreshUser).mockClear();
  push.mockRejectedValueOnce(new Error('refused')).mockRejectedValueOnce(new Error('refused'));
  expect(await store().updateSyncedSetting('timezone', 'Mars/Base')).toBe('failed');
  await settled();
  expect(refreshUser).toHaveBeenCalledTimes(1);
});

test('a connection that comes before the stored settings are read waits for them', async () => {
  jest.mocked(refreshUser).mockClear();
  jest.spyOn(useSettingsStore.persist, 'hasHydrated').mockReturnValueOnce(false);
  jest.mocked(websocketService.onConnectionChange).mock.lastCall?.[0](true);
  await settled();
  expect(refreshUser).not.toHaveBeenCalled();
  await useSettingsStore.persist.rehydrate();
  await settled();
  expect(refreshUser).toHaveBeenCalledTimes(1);
});
