import { renderHook } from '@testing-library/react-native';
import { useAuthStore } from '@/store/account/auth';
import { getChatDraft, useChatDraftStore } from '@/store/chat/chatDrafts';
import { replaceConversationId } from '@/store/chat/conversationIds';
import { useSpokenText } from './useSpokenText';

const setMessage = jest.fn();
const add = (text: string) => `${text} milk`;
const signIn = (id: string) => useAuthStore.setState({ user: { id } as never });

beforeEach(() => {
  setMessage.mockClear();
  signIn('robin');
  useChatDraftStore.setState({ drafts: {} });
});

const open = (key?: string) =>
  renderHook((draftKey?: string) => useSpokenText(draftKey, setMessage), { initialProps: key });

test('spoken words find their conversation, also under the id that the service gave it meanwhile', () => {
  const { result, rerender, unmount } = open('temp-7');
  const write = result.current;
  replaceConversationId('temp-7', 'c7');
  rerender('c7');
  write(add);
  expect(setMessage).toHaveBeenCalledWith(add);

  useChatDraftStore.getState().setDraft('c7', 'Buy');
  unmount();
  write(add);
  expect(setMessage).toHaveBeenCalledTimes(1);
  expect(getChatDraft('c7')).toBe('Buy milk');
});

test('nothing is kept for the next user, nor of a private chat', () => {
  const own = open('c1');
  const secret = open();
  own.unmount();
  secret.unmount();
  secret.result.current(add);
  signIn('kim');
  own.result.current(add);
  expect(useChatDraftStore.getState().drafts).toEqual({});
});
