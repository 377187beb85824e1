import { appStorage, keyValueStore } from '@/platform/storage';
import { takeOverDevice } from './deviceOwner';
import { onOtherUser } from './signOutWipe';

test('what waits for a user is there when they come back, and gone for anybody else', async () => {
  const clear = jest.fn();
  onOtherUser(clear);
  await takeOverDevice('ada');
  await appStorage.setItem('cycle_data_v2', 'private');
  await appStorage.setItem('user_language', 'de');
  keyValueStore.set('voice-call-ends', 'private');

  await takeOverDevice('ada');
  expect(await appStorage.getItem('cycle_data_v2')).toBe('private');
  expect(clear).not.toHaveBeenCalled();

  await takeOverDevice('bo');
  expect(await appStorage.getAllKeys()).toEqual(['user_language']);
  expect(keyValueStore.getAllKeys()).toEqual(['device_owner']);
  expect(clear).toHaveBeenCalledTimes(1);
});
