import { DEFAULT_CONVERSATION_CACHE } from '@/domain/chat/conversationCache';
import { flushPersisted } from '@/platform/persistStorage';
import { appStorage } from '@/platform/storage';
import { apiClient } from '@/services/http/apiClient';
import { useChatStore } from '@/store/chat/chat';
import { tempConversation, useConversationStore } from '@/store/chat/conversations';
import { requestQueue } from '@/sync/requestQueue';
import { renameConversation } from './conversationOperations';
import { loadConversations } from './loadConversations';

const CHATS = 'chat-storage-v2';

test.each(['was not stored in time', 'was stored without it'])(
  'a new chat with a message whose entry %s is listed, without a network; a private one is gone',
  async (entry) => {
    const lists: string[] = [];
    for (const isTemporary of [false, true]) {
      const id = useConversationStore.getState().addTempConversation({ isTemporary });
      await flushPersisted();
      lists.push((await appStorage.getItem('conversation-storage')) as string);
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
      if (entry === 'was stored without it')
        await storage.setItem('conversation-storage', lists[0] as string);
      else await storage.removeItem('conversation-storage');
      const { loadConversations } = require('./loadConversations') as typeof import('./loadConversations');
      const { apiClient } = require('@/services/http/apiClient');
      jest.spyOn(apiClient, 'get').mockRejectedValue(new Error('Network Error'));
      await expect(loadConversations()).rejects.toThrow();
      const { conversations } = require('@/store/chat/conversations').useConversationStore.getState();
      expect(conversations).toEqual([
        expect.objectContaining({
          _isTemp: true,
          lastMessage: expect.objectContaining({ content: 'An idea' }),
        }),
      ]);
      await require('@/platform/persistStorage').flushPersisted();
      expect(await storage.getItem(CHATS)).not.toContain('A secret');
    });
    useConversationStore.getState().clearAllData();
    useChatStore.getState().clearAllUserData();
  },
);

test('what another tab had not sent is in its chat, whose name the service has given meanwhile', async () => {
  const { addTempConversation, replaceTempConversation } = useConversationStore.getState();
  const id = addTempConversation();
  replaceTempConversation(id, { ...tempConversation({ id: '7' }), _isTemp: false });
  const message = {
    id: 'temp-1',
    content: 'Milk',
    isUser: true,
    timestamp: new Date(),
    _status: 'failed' as const,
  };
  useChatStore.setState({
    conversationCaches: { [id]: { ...DEFAULT_CONVERSATION_CACHE, messages: [message] } },
  });
  jest.spyOn(apiClient, 'get').mockRejectedValue(new Error('Network Error'));
  await expect(loadConversations()).rejects.toThrow();
  expect(useChatStore.getState().conversationCaches).toEqual({
    7: expect.objectContaining({ messages: [message] }),
  });
});

test('a late answer undoes neither a newer one nor a title that was sent meanwhile', async () => {
  const answers: ((...ids: string[]) => void)[] = [];
  jest.spyOn(apiClient, 'get').mockImplementation(
    () =>
      new Promise((resolve) =>
        answers.push((...ids) => {
          const conversations = ids.map((id) => ({ ...tempConversation({ id }), _isTemp: false, title: id }));
          resolve({ data: { success: true, mainConversationId: 'main', conversations } } as never);
        }),
      ),
  );
  const ask = async () => {
    const loaded = loadConversations();
    await new Promise((resolve) => setTimeout(resolve));
    return { loaded };
  };
  const titles = () => useConversationStore.getState().conversations.map(({ title }) => title);
  useConversationStore.getState().clearAllData();
  useChatStore.getState().clearAllUserData();
  const [slow, quick] = [await ask(), await ask()];
  answers[1]?.('main', 'new');
  await quick.loaded;
  answers[0]?.('main');
  await slow.loaded;
  expect(titles()).toEqual(['main', 'new']);

  renameConversation('new', 'Roses');
  const { loaded } = await ask();
  await requestQueue.clearAll();
  answers[2]?.('main', 'new');
  await loaded;
  expect(titles()).toEqual(['main', 'Roses']);
  // Or had another device renamed it later? The service knows by now.
  await new Promise((resolve) => setTimeout(resolve));
  answers[3]?.('main', 'new');
  await new Promise((resolve) => setTimeout(resolve));
  expect(titles()).toEqual(['main', 'new']);

  // Another device has deleted the one that is open.
  useConversationStore.getState().setCurrentConversationId('new');
  const last = await ask();
  answers[4]?.('main');
  await last.loaded;
  expect(useConversationStore.getState().currentConversationId).toBe('main');
});

test('a start right after a title was changed offline shows it, not what the service still has', async () => {
  await jest.isolateModulesAsync(async () => {
    const storage: typeof appStorage = require('@/platform/storage').appStorage;
    const rename = {
      id: '1_a',
      type: 'conversation_rename',
      payload: { id: 'a', title: 'Roses' },
      retryCount: 0,
    };
    await storage.setItem('pending_requests_queue', JSON.stringify([{ ...rename, createdAt: new Date() }]));
    const { loadConversations } = require('./loadConversations') as typeof import('./loadConversations');
    const conversations = [{ ...tempConversation({ id: 'a' }), _isTemp: false, title: 'Old' }];
    const answer = { success: true, mainConversationId: 'a', conversations };
    jest.spyOn(require('@/services/http/apiClient').apiClient, 'get').mockResolvedValue({ data: answer });
    await loadConversations();
    const { useConversationStore } = require('@/store/chat/conversations');
    expect(useConversationStore.getState().conversations[0].title).toBe('Roses');
    await require('@/sync/requestQueue').requestQueue.clearAll();
  });
});
