import type { Conversation } from '@/domain/chat/conversation';
import { flushPersisted } from '@/platform/persistStorage';
import { apiClient } from '@/services/http/apiClient';
import { useChatDraftStore } from '@/store/chat/chatDrafts';
import { tempConversation, useConversationStore } from '@/store/chat/conversations';
import { requestQueue } from '@/sync/requestQueue';
import {
  applyPendingConversationOps,
  removeConversationEverywhere,
  renameConversation,
  takeTitle,
} from './conversationOperations';
import { conversationRenameWrite } from './conversationWrites';
import { ensureRealConversationId } from './ensureRealConversationId';

const store = () => useConversationStore.getState();
const listed = (...ids: string[]): Conversation[] =>
  ids.map((id) => ({ ...tempConversation({ id }), _isTemp: false, title: `Title of ${id}` }));
const titles = (conversations = store().conversations) => conversations.map(({ title }) => title);
const queued = () =>
  requestQueue.getSnapshot().map(({ type, payload: { clientUpdatedAt: _, ...told } }) => ({ type, ...told }));

beforeEach(async () => {
  await requestQueue.clearAll();
  useConversationStore.setState(useConversationStore.getInitialState(), true);
});
afterAll(async () => {
  await requestQueue.clearAll();
  await flushPersisted();
});

test('the service hears the last title, and of a deleted conversation nothing else', () => {
  store().setConversations(listed('a', 'b'));
  renameConversation('a', 'First');
  renameConversation('b', 'Other');
  renameConversation('a', `  ${'x'.repeat(59)}😀 `);
  renameConversation('a', '  ');
  expect(titles()).toEqual(['x'.repeat(59), 'Other']);
  expect(queued()).toEqual([
    { type: 'conversation_rename', id: 'b', title: 'Other' },
    { type: 'conversation_rename', id: 'a', title: 'x'.repeat(59) },
  ]);

  useChatDraftStore.getState().setDraft('a', 'Half a sentence');
  removeConversationEverywhere('a');
  expect(useChatDraftStore.getState().drafts).toEqual({});
  expect(queued()).toEqual([
    { type: 'conversation_rename', id: 'b', title: 'Other' },
    { type: 'conversation_delete', id: 'a' },
  ]);
  // What the service still says meanwhile.
  const fetched = listed('a', 'b', 'c');
  expect(titles(applyPendingConversationOps(fetched))).toEqual(['Other', 'Title of c']);
});

test('a title given here is later than the one just heard of, whatever this clock says', () => {
  store().setConversations(listed('heard'));
  const theirs = new Date(Date.now() + 60_000).toISOString();
  takeTitle('heard', 'Theirs', theirs);
  renameConversation('heard', 'Mine');
  const [rename] = requestQueue.getSnapshot();
  expect(Date.parse(String(rename?.payload.clientUpdatedAt))).toBeGreaterThan(Date.parse(theirs));
});

test('of two titles given at the same moment on two devices, both end with the one that the service heard last', async () => {
  const [{ id }] = listed('shared') as [Conversation];
  for (const heardLast of ['Mine', 'Theirs']) {
    store().setConversations(listed('shared'));
    const answer = (title: string) => ({
      data: { success: true, conversation: { ...listed('shared')[0], title } },
    });
    jest.spyOn(apiClient, 'get').mockResolvedValue(answer(heardLast) as never);
    jest.spyOn(apiClient, 'patch').mockImplementation(async () => {
      // The push about the other device's title overtakes the answer.
      takeTitle(id, 'Theirs');
      return answer('Mine') as never;
    });
    renameConversation(id, 'Mine');
    const [rename] = requestQueue.getSnapshot();
    await conversationRenameWrite.send(rename?.payload as never, {} as never);
    expect(titles()).toEqual([heardLast]);
    await requestQueue.clearAll();
  }
});

test('what was done to a new conversation reaches the service once that has made it', async () => {
  const post = jest.spyOn(apiClient, 'post');
  for (const id of ['renamed', 'deleted', 'private']) {
    const isTemporary = id === 'private';
    const tempId = store().addTempConversation({ isTemporary });
    const conversation = { ...listed(id)[0], title: null, isTemporary };
    post.mockResolvedValueOnce({ data: { success: true, conversation } } as never);
    const made = ensureRealConversationId(tempId);
    if (id === 'renamed') renameConversation(tempId, 'My plan');
    else removeConversationEverywhere(tempId);
    expect(queued()).toHaveLength(id === 'private' ? 2 : id === 'deleted' ? 1 : 0);
    await made;
  }
  expect(titles()).toEqual(['My plan']);
  expect(queued()).toEqual([
    { type: 'conversation_rename', id: 'renamed', title: 'My plan' },
    { type: 'conversation_delete', id: 'deleted' },
  ]);
});
