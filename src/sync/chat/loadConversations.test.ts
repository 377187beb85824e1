import { flushPersisted } from '@/platform/persistStorage';
import { appStorage } from '@/platform/storage';
import { useChatStore } from '@/store/chat';
import { useConversationStore } from '@/store/conversations';

const CHATS = 'chat-storage-v2';

test('a new chat whose entry was not stored in time is listed again, without a network; a private one is gone', async () => {
  for (const isTemporary of [false, true]) {
    const id = useConversationStore.getState().addTempConversation({ isTemporary });
    useChatStore.getState().addOptimisticMessageToConversation(id, {
      id: `temp-${isTemporary}`,
      content: isTemporary ? 'A secret' : 'An idea',
      isUser: true,
      timestamp: new Date(),
    });
  }
  await flushPersisted();
  const record = (await appStorage.getItem(CHATS)) as string;
  expect(record).toContain('A secret');

  await jest.isolateModulesAsync(async () => {
    const storage: typeof appStorage = require('@/platform/storage').appStorage;
    await storage.setItem(CHATS, record);
    await storage.removeItem('conversation-storage');
    const { loadConversations } = require('./loadConversations') as typeof import('./loadConversations');
    const { apiClient } = require('@/services/http/apiClient');
    jest.spyOn(apiClient, 'get').mockRejectedValue(new Error('Network Error'));
    await expect(loadConversations()).rejects.toThrow();
    const { conversations } = require('@/store/conversations').useConversationStore.getState();
    expect(conversations).toEqual([
      expect.objectContaining({
        _isTemp: true,
        lastMessage: expect.objectContaining({ content: 'An idea' }),
      }),
    ]);
    await require('@/platform/persistStorage').flushPersisted();
    expect(await storage.getItem(CHATS)).not.toContain('A secret');
  });
});
