/*
 * Renders the direct message tab over a mocked conversation API that fails once and then answers.
 * The test goes from the error text through the retry button to the loaded conversation.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { renderInApp } from '@/components/ui/testing';
import { type DMConversation, listDMConversations } from '@/services/chat/conversationApi';
import { useDMListStore } from '@/store/messages/dmList';
import { DMListTab } from './DMListTab';

jest.mock('expo-router', () => ({
  // The real hook needs a navigator around it; a plain effect runs on mount and whenever the
  // callback changes.
  useFocusEffect: (effect: () => void) => jest.requireActual('react').useEffect(effect, [effect]),
  router: {},
}));
jest.mock('@/services/chat/conversationApi');

test('who can’t be told with whom they write reads why, and may try again', async () => {
  const bob = { id: 'bob', nickname: 'Bob', email: '', avatarUrl: null };
  const conversation: DMConversation = {
    id: 'chat',
    otherParticipant: bob,
    lastMessage: null,
    updatedAt: new Date().toISOString(),
  };
  // The answers are used up in this order: the first load fails, the retry gets the conversation.
  jest
    .mocked(listDMConversations)
    .mockRejectedValueOnce(new Error('No network'))
    .mockResolvedValueOnce([conversation]);
  useDMListStore.setState({ hasHydrated: true });
  await renderInApp(<DMListTab />);
  screen.getByText('Unable to load messages');
  fireEvent.press(screen.getByText('Retry'));
  await screen.findByText('Bob');
});
