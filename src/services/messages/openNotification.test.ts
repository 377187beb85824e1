import { router } from 'expo-router';
import type { AppUser } from '@/domain/account/appUser';
import type { Conversation } from '@/domain/chat/conversation';
import { useAuthStore } from '@/store/account/auth';
import { useConversationStore } from '@/store/chat/conversations';
import { openNotification } from './openNotification';

jest.mock('expo-router', () => ({ router: { push: jest.fn() } }));

test.each([
  ['its conversation', 'plans', {}, 'plans'],
  ['the main one when its own is unknown', 'gone', {}, 'main'],
  ['no other one when it is about something else', 'plans', { type: 'task_reminder' }, 'before'],
])('a tap on a notification of the chat opens %s', async (_, conversationId, more, opened) => {
  useAuthStore.setState({ user: { id: 'ann' } as AppUser });
  const conversations = ['main', 'plans', 'before'].map((id) => ({ id }) as Conversation);
  useConversationStore.setState({
    conversations,
    mainConversationId: 'main',
    currentConversationId: 'before',
  });
  await openNotification({ type: 'chat_message', conversationId, ...more });
  expect(useConversationStore.getState().currentConversationId).toBe(opened);
  expect(router.push).toHaveBeenLastCalledWith('/(app)/(chat)/chat');
});
