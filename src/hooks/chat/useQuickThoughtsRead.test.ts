import { renderHook } from '@testing-library/react-native';
import { useConversationStore } from '@/store/chat/conversations';
import { useQuickThoughtsRead } from './useQuickThoughtsRead';

// A screen that is left and a tab that is changed are the same to it.
jest.mock('expo-router', () => ({ useFocusEffect: jest.requireActual('react').useEffect }));

const store = () => useConversationStore.getState();

test('replies count as read when their conversation is opened and when it is left', () => {
  store().incrementUnreadQuickThought();
  const side = renderHook(() => useQuickThoughtsRead(false));
  side.unmount();
  expect(store().unreadQuickThoughtCount).toBe(1);
  const main = renderHook(() => useQuickThoughtsRead(true));
  expect(store().unreadQuickThoughtCount).toBe(0);
  store().incrementUnreadQuickThought();
  main.unmount();
  expect(store().unreadQuickThoughtCount).toBe(0);
});
