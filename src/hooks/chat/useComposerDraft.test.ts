import { act, renderHook } from '@testing-library/react-native';
import { useRef, useState } from 'react';
import type { TextInput } from 'react-native';
import { getChatDraft, useChatDraftStore } from '@/store/chat/chatDrafts';
import { useComposerDraft } from './useComposerDraft';

const DAY = 86_400_000;
const drafts = () => useChatDraftStore.getState();

let persist = true;

beforeEach(() => {
  persist = true;
  jest.useFakeTimers();
  useChatDraftStore.setState({ drafts: {}, prefill: null });
});
afterEach(() => jest.useRealTimers());

function openComposer(conversationKey: string | undefined, text = '') {
  return renderHook(
    (key: string | undefined) => {
      const [message, setMessage] = useState(text);
      const inputRef = useRef<TextInput>(null);
      useComposerDraft({ conversationKey: key, persist, message, setMessage, inputRef });
      return { message, write: setMessage };
    },
    { initialProps: conversationKey },
  );
}

test('what was written stays with its conversation, down to the last key, until it is sent', () => {
  const first = openComposer('a');
  act(() => first.result.current.write('Buy mil'));
  act(() => void jest.advanceTimersByTime(300));
  act(() => first.result.current.write('Buy milk'));
  first.unmount();

  const second = openComposer('a');
  expect(second.result.current.message).toBe('Buy milk');
  second.unmount();
  expect(getChatDraft('a')).toBe('Buy milk');

  const busy = openComposer('a', 'Something else');
  expect(busy.result.current.message).toBe('Something else');
  // At once: the app may end right after a send.
  act(() => busy.result.current.write(''));
  expect(drafts().drafts).toEqual({});
});

test('what is written before the device knows the conversation outlasts the app, and goes there', () => {
  const first = openComposer(undefined);
  act(() => first.result.current.write('A first thought'));
  first.unmount();
  const { result, rerender } = openComposer(undefined);
  rerender('a');
  act(() => void jest.advanceTimersByTime(300));
  expect(result.current.message).toBe('A first thought');
  expect(Object.keys(drafts().drafts)).toEqual(['a']);
});

test('nothing of it stays on the device once its chat is made private', () => {
  const { result, rerender } = openComposer('a');
  act(() => result.current.write('A secret'));
  persist = false;
  rerender('a');
  expect([result.current.message, getChatDraft('a')]).toEqual(['A secret', '']);
});

test('an unsaved word goes to the conversation that is left, not to the next', () => {
  drafts().setDraft('b', 'For b');
  const { result, rerender } = openComposer('a');
  act(() => result.current.write('For a'));
  rerender('b');
  expect(getChatDraft('a')).toBe('For a');
  expect(getChatDraft('b')).toBe('For b');
});

test('nothing is saved, and so nothing lost, before the drafts have been read back', () => {
  const { persist } = useChatDraftStore;
  let finish = () => {};
  jest.spyOn(persist, 'hasHydrated').mockReturnValue(false);
  jest.spyOn(persist, 'onFinishHydration').mockImplementation((done) => {
    finish = () => done(drafts());
    return () => {};
  });
  const { result } = openComposer('a');
  act(() => void jest.advanceTimersByTime(1000));
  act(() => {
    drafts().setDraft('a', 'Read late');
    finish();
  });
  expect(result.current.message).toBe('Read late');
  jest.restoreAllMocks();
});

test('a prepared text takes the place of a draft, in its own conversation only', () => {
  drafts().setDraft('a', 'Draft');
  drafts().requestPrefill('a', 'Too early');
  drafts().requestPrefill('a', 'Save on my subscriptions');
  const other = openComposer('b');
  const { result } = openComposer('a');
  expect(result.current.message).toBe('Save on my subscriptions');
  expect(other.result.current.message).toBe('');
  expect(drafts().prefill).toBeNull();
});

test('a text prepared before the device knows its conversations waits for the first one', () => {
  drafts().requestPrefill(null, 'Add a subscription: ');
  const { result, rerender } = openComposer(undefined);
  rerender('a');
  expect(result.current.message).toBe('Add a subscription: ');
});

test('the newest 50 drafts of the last 30 days are kept', async () => {
  const old = (days: number) => ({ text: 'Old', updatedAt: Date.now() - days * DAY });
  useChatDraftStore.setState({ drafts: { gone: old(31), oldest: old(29) } });
  for (let i = 0; i < 49; i += 1) drafts().setDraft(`c${i}`, 'New');
  expect(Object.keys(drafts().drafts)).toHaveLength(50);
  expect(getChatDraft('oldest')).toBe('Old');
  drafts().setDraft('c49', 'New');
  drafts().setDraft('c1', '   ');
  expect(getChatDraft('oldest') + getChatDraft('gone') + getChatDraft('c1')).toBe('');
});
