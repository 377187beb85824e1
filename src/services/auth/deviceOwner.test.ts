import { appStorage, keyValueStore } from '@/platform/storage';
import { useFormDrafts } from '@/store/shell/formDrafts';
import { requestQueue } from '@/sync/requestQueue';
import { noteDeletion } from './accountDeletion';
import { takeOverDevice } from './deviceOwner';

/** What anything could read, show or send. */
async function inReach(): Promise<string> {
  const { drafts } = useFormDrafts.getState();
  const names = (await appStorage.getAllKeys()).filter((name) => !name.startsWith('set_aside_'));
  const records = await Promise.all(names.map((name) => appStorage.getItem(name)));
  const small = keyValueStore.getAllKeys().map((name) => keyValueStore.getString(name));
  return JSON.stringify([drafts, requestQueue.getSnapshot(), records, small]);
}

/** Leaves something in each place where work may wait. */
async function work(who: string): Promise<void> {
  useFormDrafts.setState({ drafts: { task: { content: `${who}’s draft`, updatedAt: 1 } } });
  await requestQueue.enqueue('dm_send', { name: who, conversationId: '1', message: `${who}’s message` });
  await appStorage.setItem('cycle_data_v2', `${who}’s cycle`);
  keyValueStore.set('voice-call-ends', `${who}’s calls`);
}

const worksOf = (who: string) => ['draft', 'message', 'cycle', 'calls'].map((what) => `${who}’s ${what}`);

test('what waits for a user is out of reach while somebody else is there, and complete when they are back', async () => {
  await takeOverDevice('ada');
  await appStorage.setItem('user_language', 'de');
  await work('Ada');

  await takeOverDevice('bo');
  expect(await inReach()).not.toContain('Ada’s');
  expect(await appStorage.getItem('user_language')).toBe('de');
  await work('Bo');

  for (const [next, last] of [
    ['Ada', 'Bo'],
    ['Bo', 'Ada'],
  ] as const) {
    await takeOverDevice(next.toLowerCase());
    const found = await inReach();
    expect(worksOf(next).filter((text) => !found.includes(text))).toEqual([]);
    expect(found).not.toContain(`${last}’s`);
  }
});

test('an app that ends while the device changes hands loses and mixes up nothing', async () => {
  await takeOverDevice('ada');
  await work('Ada');
  const { removeItem } = appStorage;
  await takeOverDevice('bo');
  await work('Bo');
  // Ada's records are back, but her place has not been cleared yet.
  appStorage.removeItem = () => Promise.reject(new Error('ended'));
  await expect(takeOverDevice('ada')).rejects.toThrow('ended');
  appStorage.removeItem = removeItem;
  await takeOverDevice('cleo');
  expect(await inReach()).not.toMatch(/Ada’s|Bo’s/);
  await takeOverDevice('ada');
  const found = await inReach();
  expect(worksOf('Ada').filter((text) => !found.includes(text))).toEqual([]);
  expect(found).not.toContain('Bo’s');
});

test('nothing waits for whoever has deleted their account', async () => {
  await takeOverDevice('dora');
  await work('Dora');
  noteDeletion(Promise.resolve());
  await takeOverDevice('bo');
  await takeOverDevice('dora');
  expect(await inReach()).not.toContain('Dora’s');
});

test('a browser that doesn’t open its records lets their user in, and nobody else', async () => {
  await takeOverDevice('eve');
  const { getItem } = appStorage;
  appStorage.getItem = () => Promise.reject(new Error('not opened'));
  await takeOverDevice('eve');
  await expect(takeOverDevice('bo')).rejects.toThrow('not opened');
  appStorage.getItem = getItem;
});
