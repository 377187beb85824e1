import { flushPersisted } from '@/platform/persistStorage';
import { appStorage } from '@/platform/storage';
import { getEffectiveChatModel, useChatModelStore } from './chatModel';

afterAll(flushPersisted);

test.each([
  ['gpt-4o', 'gpt-5.6-terra'],
  ['gpt-6-sol', 'gpt-6-sol'],
  ['gone', 'gemini-3'],
])('who chose %s now talks to %s', async (selectedModel, expected) => {
  useChatModelStore.setState(useChatModelStore.getInitialState(), true);
  await flushPersisted();
  await appStorage.setItem('chat-model-storage', JSON.stringify({ state: { selectedModel }, version: 1 }));
  await useChatModelStore.persist.rehydrate();
  expect(getEffectiveChatModel()).toBe(expected);
});

test('the next model after the last is the first', () => {
  useChatModelStore.getState().setSelectedModel('gpt-6-sol');
  useChatModelStore.getState().toggleModel();
  expect(getEffectiveChatModel()).toBe('gemini-3');
});
