import { act, fireEvent, screen } from '@testing-library/react-native';
import { renderInApp } from '@/components/ui/testing';
import { listDMConversations } from '@/services/chat/conversationApi';
import { searchUsers } from '@/services/messages/userApi';
import { websocketService } from '@/services/socket/websocketService';
import { useDMListStore } from '@/store/messages/dmList';
import { DMListScreen } from './DMListScreen';

jest.mock('expo-router', () => ({
  useFocusEffect: (effect: () => void) => jest.requireActual('react').useEffect(effect, [effect]),
  router: {},
}));
jest.mock('@/services/chat/conversationApi');
jest.mock('@/services/messages/userApi');

test('without a network neither the conversations nor the people seem to be none, and both can be tried again', async () => {
  const bob = { id: 'bob', nickname: 'Bob', email: '', avatarUrl: null };
  const updatedAt = new Date().toISOString();
  jest
    .mocked(listDMConversations)
    .mockRejectedValueOnce(new Error('No network'))
    .mockResolvedValueOnce([{ id: 'chat', otherParticipant: bob, lastMessage: null, updatedAt }]);
  useDMListStore.setState({ hasHydrated: true });
  await renderInApp(<DMListScreen />);
  fireEvent.press(await screen.findByText('Retry'));
  await screen.findByText('Bob');

  const ann = { id: 'ann', nickname: 'Ann', emailHint: '', avatarUrl: null };
  jest.mocked(searchUsers).mockRejectedValueOnce(new Error('Still none')).mockResolvedValueOnce([ann]);
  fireEvent.changeText(screen.getByLabelText('Search'), 'ann');
  await screen.findByText('Still none');
  fireEvent.press(screen.getByText('Retry'));
  await screen.findByText('Ann');
});

test('what somebody writes stands in the list at once, also when the list is just on its way', async () => {
  const listen = jest.spyOn(websocketService, 'onDMMessage');
  const saying = (content: string) => [
    { id: 'chat', otherParticipant: null as never, lastMessage: { content }, updatedAt: '' },
  ];
  let answer = (_: ReturnType<typeof saying>) => {};
  jest
    .mocked(listDMConversations)
    .mockImplementationOnce(() => new Promise((resolve) => (answer = resolve)))
    .mockResolvedValueOnce(saying('Second'));
  useDMListStore.setState({ hasHydrated: true, lastSyncAt: null });
  await renderInApp(<DMListScreen />);
  act(() => {
    for (const [hear] of listen.mock.calls) hear({} as never);
    answer(saying('First'));
  });
  await screen.findByText('Second');
});
