/*
 * Checks the composer by what a user sees and does: writing, attaching, pressing send, and what is
 * left afterwards. Helpers write the text, put a picture into the store and press the button;
 * `openChat` renders the composer for the conversation `c1` and returns the `onSend` mock.
 * Attachments and tasks are set straight in their stores, so a test picks the state of a picture
 * without any upload.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { renderInApp } from '@/components/ui/testing';
import type { ComposerAttachment } from '@/domain/chat/composerAttachment';
import { makeTask } from '@/domain/tasks/taskFixture';
import { useComposerAttachmentStore } from '@/store/chat/composerAttachments';
import { replaceConversationId } from '@/store/chat/conversationIds';
import { useTaskListStore } from '@/store/tasks/taskList';
import { ChatInput, type ChatInputProps } from './ChatInput';

// Only `moveCaret` is replaced; the rest of the module stays real, so the tests write into the
// actual field.
jest.mock('@/components/ui/form/GrowingField', () => ({
  ...jest.requireActual('@/components/ui/form/GrowingField'),
  moveCaret: jest.fn(),
}));

const field = () => screen.getByTestId('chat-input');
/**
 * The composer hears of the caret apart from the text, and task mentions listen to it, so both
 * events are sent, with the caret at the end of the text.
 */
const write = (text: string) => {
  fireEvent.changeText(field(), text);
  fireEvent(field(), 'selectionChange', {
    nativeEvent: { selection: { start: text.length, end: text.length } },
  });
};
const pressSend = () => fireEvent.press(screen.getByTestId('chat-send-button'));

const picture = { url: 'https://pictures/1.jpg' };
/**
 * Only a finished attachment has an `image`; for the other states `false` is spread, which adds
 * nothing.
 */
const attached = (status: ComposerAttachment['status']): ComposerAttachment => ({
  id: 'att-1',
  localUri: 'file:///1.jpg',
  status,
  ...(status === 'done' && { image: picture }),
});
/**
 * Sets the whole list of `c1`, so a second call changes the state of the same picture instead of
 * adding another.
 */
const attach = (status: ComposerAttachment['status']) =>
  act(() => useComposerAttachmentStore.setState({ byKey: { c1: [attached(status)] } }));

const quotedMessage = { messageId: 'm1', isUser: false, text: 'Which one first?' };

/**
 * The props are spread last: a test that brings its own `onSend` replaces the mock, and the one
 * returned here is then never called.
 */
async function openChat(props: Partial<ChatInputProps> = {}) {
  const onSend = jest.fn((): boolean | undefined => undefined);
  await renderInApp(<ChatInput onSend={onSend} conversationKey="c1" {...props} />);
  return onSend;
}

// The stores live outside the components and outlast a test, so what one test attached or stashed
// has to go before the next.
beforeEach(() => {
  useComposerAttachmentStore.setState({ byKey: {}, stashedText: {} });
  useTaskListStore.setState({ incompleteTasks: [makeTask({ id: 7, title: 'Buy milk' })] });
});

test('a message takes its task, quote and pictures along and leaves the composer empty', async () => {
  const onClearQuote = jest.fn();
  const onSend = await openChat({ quotedMessage, onClearQuote });
  await attach('done');
  write('First @mil');
  fireEvent.press(screen.getByText('Buy milk'));
  // Adds to what the insertion left in the field, as writing anew would lose the mention. The
  // expected text shows that a space follows the inserted title, and that the one after "please"
  // is trimmed.
  write(`${field().props.value}please `);
  // Two taps that are heard of before anything is drawn are one.
  act(() => {
    pressSend();
    pressSend();
  });
  expect(onSend.mock.calls).toEqual([
    [
      'First @Buy milk please',
      { taskMentions: [{ id: 7, title: 'Buy milk' }], quotedMessage, images: [picture] },
    ],
  ]);
  expect(field().props.value).toBe('');
  expect(screen.queryByLabelText('Image')).toBeNull();
  expect(onClearQuote).toHaveBeenCalledTimes(1);
});

test('a message that is longer than the service takes is refused before it is sent, with its length', async () => {
  const onSend = await openChat();
  // Spaces at the ends don't count: 100,001 letters are one too many, while 100,000 letters with a
  // space on either side, 100,002 characters in all, are taken.
  write(` ${'a'.repeat(100_001)} `);
  expect(screen.getByRole('alert')).toHaveTextContent(/100,001 of at most 100,000/);
  pressSend();
  expect(onSend).not.toHaveBeenCalled();
  write(` ${'a'.repeat(100_000)} `);
  expect(screen.queryByRole('alert')).toBeNull();
  pressSend();
  expect(onSend).toHaveBeenCalledTimes(1);
});

test('a message that nobody took stays as it was', async () => {
  const onClearQuote = jest.fn();
  const onSend = await openChat({ quotedMessage, onClearQuote });
  // The mock otherwise answers undefined, which counts as taken; only false leaves everything in
  // place.
  onSend.mockReturnValue(false);
  await attach('done');
  write('Hello');
  pressSend();
  expect(onSend).toHaveBeenCalledTimes(1);
  expect(field().props.value).toBe('Hello');
  expect(screen.getByLabelText('Image')).toBeTruthy();
  expect(onClearQuote).not.toHaveBeenCalled();
});

test('a message goes out once, however often it is sent before it is known to be taken', async () => {
  // Keeps the promise's `resolve` within reach, so that the test decides when the answer comes.
  let answer = (_: boolean) => {};
  const onSend = jest.fn(() => new Promise<boolean>((resolve) => (answer = resolve)));
  await openChat({ onSend });
  write('Hello');
  pressSend();
  // Draws the composer anew between the two presses, so the second must be held back by the
  // pending answer and not just by the lack of a render.
  await attach('done');
  pressSend();
  expect(onSend).toHaveBeenCalledTimes(1);
  expect(field().props.value).toBe('Hello');
  await act(async () => answer(true));
  expect(field().props.value).toBe('');
});

test('a picture that is not there yet holds the message back and says so; alone it is a message too', async () => {
  const onSend = await openChat();
  write('Look');
  await attach('uploading');
  pressSend();
  expect(screen.getByText('Uploading images…')).toBeTruthy();
  await attach('failed');
  pressSend();
  expect(screen.getByText(/Some images failed to upload/)).toBeTruthy();
  expect(onSend).not.toHaveBeenCalled();
  expect(field().props.value).toBe('Look');
  await attach('done');
  // The spaces trim to an empty text, so the finished picture makes up the message alone.
  write('  ');
  pressSend();
  expect(onSend).toHaveBeenCalledWith('', { images: [picture], messageKind: 'image' });
});

test('between people pictures go their own way, and nobody is offered to speak', async () => {
  const onSendWithImages = jest.fn();
  const onSend = await openChat({ isDMMode: true, onSendWithImages });
  expect(screen.queryByLabelText('Voice input')).toBeNull();
  // Empty and without focus, the composer has no button at its end between people; the picture
  // attached next brings the send button.
  expect(screen.queryByTestId('chat-send-button')).toBeNull();
  await attach('done');
  pressSend();
  expect(onSendWithImages).toHaveBeenCalledWith('', [picture]);
  expect(onSend).not.toHaveBeenCalled();
});

test('the text goes along when a new composer is built for the id that the service gives', async () => {
  const onSend = () => true;
  const { rerender } = await renderInApp(<ChatInput key="a" onSend={onSend} conversationKey="temp-9" />);
  write('And another thing');
  replaceConversationId('temp-9', 'c9');
  // The new `key` makes React drop the first composer with its state and mount another, so the
  // text can only come from what was kept outside of it.
  rerender(<ChatInput key="b" onSend={onSend} conversationKey="c9" />);
  expect(field().props.value).toBe('And another thing');
});
