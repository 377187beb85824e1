import { keyValueStore } from '@/platform/storage';
import { noteLaunchTab, openingAddress } from './openingAddress';

test('a start without a link goes straight to the launch tab, for as long as somebody can use it', () => {
  expect(openingAddress('/')).toBe('/');
  noteLaunchTab('tasks');
  for (const plain of ['/', '', 'corvanta://', 'corvanta:///', '/home'])
    expect(openingAddress(plain)).toBe('/tasks');
  for (const link of ['/settings', 'corvanta:///goal/1', '/?from=mail'])
    expect(openingAddress(link)).toBe(link);
  noteLaunchTab(null);
  expect(openingAddress('/')).toBe('/');
});

test('a full store keeps nobody out of the app', () => {
  jest.spyOn(console, 'warn').mockImplementation();
  jest.spyOn(keyValueStore, 'set').mockImplementation(() => {
    throw new Error('exceeded the quota');
  });
  expect(() => noteLaunchTab('tasks')).not.toThrow();
});
