import { DEFAULT_CONVERSATION_CACHE } from '@/domain/chat/conversationCache';
import { flushPersisted } from '@/platform/persistStorage';
import { appStorage } from '@/platform/storage';
import { useChatStore } from '@/store/chat/chat';
import { useConversationStore } from '@/store/chat/conversations';
import { enqueueOutboxSend } from './chatOutbox';
import { shareUnsentMessages } from './unsentInTabs';

/** What this tab has told, and how it hears another one. */
const mockTold: { news: object }[] = [];
let mockHear: (word: { news: object; asks?: boolean }) => void;
jest.mock('@/platform/otherTabs', () => ({
  joinTabs: (_: string, hear: typeof mockHear) => {
    mockHear = hear;
    return { tell: (word: { news: object }) => mockTold.push(word), leave: () => {} };
  },
}));

const failed = (id: string) => ({
  id,
  clientMessageId: id,
  content: id,
  isUser: true,
  timestamp: new Date(0),
  _status: 'failed' as const,
});
const elsewhere = (id: string) => ({ [id]: { conversationId: 'c', message: failed(id) } });
const write = (conversationId: string, id: string) =>
  useChatStore.setState(({ conversationCaches }) => ({
    conversationCaches: {
      ...conversationCaches,
      [conversationId]: { ...DEFAULT_CONVERSATION_CACHE, messages: [failed(id)] },
    },
  }));
const stored = async () => {
  await flushPersisted();
  return `${await appStorage.getItem('chat-storage-v2')}`;
};

let stop = () => {};
beforeEach(async () => {
  useChatStore.setState({ ...useChatStore.getInitialState(), currentConversationId: 'c' }, true);
  stop = shareUnsentMessages();
  await new Promise(setImmediate);
  mockTold.length = 0;
});
afterEach(() => stop());

test('a tab tells what it has not sent, and a new one also what others have not, but nothing of a private chat', () => {
  const privateChat = { id: 'p', title: '', isTemporary: true, createdAt: '', updatedAt: '' };
  useConversationStore.setState({ conversations: [privateChat] as never });
  write('c', 'milk');
  write('p', 'secret');
  expect(mockTold.map(({ news }) => Object.keys(news))).toEqual([['milk']]);
  mockHear({ news: elsewhere('bread') });
  mockHear({ news: {}, asks: true });
  expect(Object.keys(mockTold.at(-1)?.news ?? {}).sort()).toEqual(['bread', 'milk']);
});

test('what another tab has not sent is stored with the own chats, until the service has it', async () => {
  write('c', 'milk');
  await stored();
  mockHear({ news: elsewhere('bread') });
  expect(await stored()).toMatch(/milk.*bread|bread.*milk/);
  const { _status, ...sent } = failed('bread');
  useChatStore.getState().syncWithServer([{ ...sent, id: '55' }]);
  expect((await stored()).match(/"id":"\w+","clientMessageId":"bread"/g)).toEqual([
    '"id":"55","clientMessageId":"bread"',
  ]);
});

test('what was deleted in another tab is not sent by this one', async () => {
  write('c', 'milk');
  const dispatch = jest.fn();
  const options = { content: '', options: {}, batchable: true, holdEligible: false, enqueuedAt: 0, dispatch };
  const sent = enqueueOutboxSend('c', { tempId: 'milk', ...options });
  mockHear({ news: { milk: null } });
  await sent;
  expect([dispatch.mock.calls, useChatStore.getState().getConversationCache('c').messages]).toEqual([[], []]);
});
