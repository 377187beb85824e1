import { compareSemver, readRelease } from '@/domain/shell/appRelease';
import { appStorage } from '@/platform/storage';
import { useUpdateStore } from './update';

test.each([
  ['1.21.10', '1.21.9', 1],
  ['1.21', '1.21.0', 0],
  ['1.3', '1.21', -1],
  ['2.0-beta', '2', 0],
  ['odd', '0.1', -1],
])('%s against %s gives %i', (a, b, result) => {
  expect(compareSemver(a, b)).toBe(result);
});

const none = { hasUpdate: false, latestVersion: '1.21.0', forceUpdate: false };

test.each([
  [
    { android: { version: '1.22.0', buildNumber: 7, downloadUrl: 'https://get.example', forceUpdate: true } },
    {
      hasUpdate: true,
      latestVersion: '1.22.0',
      latestBuildNumber: 7,
      downloadUrl: 'https://get.example',
      forceUpdate: true,
    },
  ],
  [{ android: { version: '1.21', downloadUrl: 'https://get.example', forceUpdate: true } }, none],
  [{ android: 'nonsense' }, none],
  [null, none],
])('the manifest %j is understood', (manifest, info) => {
  expect(readRelease(manifest, '1.21.0')).toEqual(info);
});

describe('checking', () => {
  const store = () => useUpdateStore.getState();
  const manifest = { android: { version: '99.0.0' } };
  const fetchManifest = jest.fn();
  const startAnew = () => useUpdateStore.setState({ updateInfo: null });

  beforeEach(async () => {
    jest.useFakeTimers({ now: new Date(2025, 11, 17, 23, 0) });
    jest.spyOn(console, 'warn').mockImplementation();
    globalThis.fetch = fetchManifest.mockReset().mockImplementation(async () => Response.json(manifest));
    await appStorage.multiRemove(['lastUpdateCheck', 'lastUpdateDismissed']);
    startAnew();
  });

  test('one success a day is enough, unless the user asks', async () => {
    expect(await store().checkForUpdate()).toMatchObject({ hasUpdate: true, latestVersion: '99.0.0' });
    expect(await appStorage.getItem('lastUpdateCheck')).toBe('Wed Dec 17 2025');
    startAnew();
    expect(await store().checkForUpdate()).toBeNull();
    expect(fetchManifest).toHaveBeenCalledTimes(1);
    expect(await store().checkForUpdate(true)).toMatchObject({ hasUpdate: true });
    jest.setSystemTime(new Date(2025, 11, 18, 0, 30));
    await store().checkForUpdate();
    expect(fetchManifest).toHaveBeenCalledTimes(3);
  });

  test('a failure is told to whoever forced the check, and does not spend the day', async () => {
    fetchManifest.mockImplementation(async () => new Response('', { status: 503 }));
    expect(await store().checkForUpdate()).toBeNull();
    await expect(store().checkForUpdate(true)).rejects.toThrow('检查更新失败: 503');
    expect(store()).toMatchObject({ isChecking: false, error: '检查更新失败: 503' });
    expect(await store().shouldCheckToday()).toBe(true);
  });

  test('two checks at once ask once', async () => {
    await Promise.all([store().checkForUpdate(), store().checkForUpdate(), store().checkForUpdate(true)]);
    expect(fetchManifest).toHaveBeenCalledTimes(1);
  });

  test('"later" silences the prompt until the next day', async () => {
    await store().checkForUpdate();
    await store().dismissUpdateForToday();
    expect(store().updateInfo).toBeNull();
    expect(await store().shouldShowUpdatePrompt()).toBe(false);
    jest.setSystemTime(new Date(2025, 11, 18, 0, 30));
    expect(await store().shouldShowUpdatePrompt()).toBe(true);
  });
});
