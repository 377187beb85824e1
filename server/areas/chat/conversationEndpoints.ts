import { z } from 'zod';
import type { Service } from '../../core/area';
import { type Endpoint, endpoint, refuse } from '../../core/endpoint';
import { changeTime, recordId } from '../../core/input';
import { removeUnusedPictures } from '../storage/unusedPictures';
import { taskActions } from '../tasks/taskActions';
import { tellChat } from './chatNews';
import { conversationRecord, conversationStore, type StoredConversation } from './conversationStore';
import { titleFrom } from './titleFrom';

const one = { path: '/api/conversations/:id', params: z.object({ id: z.string() }) };
const title = z.string().trim().max(200);

export function conversationEndpoints(service: Service): Endpoint[] {
  const { db } = service;
  const store = conversationStore(db);
  const tasks = taskActions({ db });
  // The chat's messages know nothing of what the desktop was asked.
  const findFirstWords = db.prepare<[object], { text: string }>(`
    SELECT text, at FROM chat_messages WHERE conversation_id = @id AND role = 'user'
    UNION ALL SELECT prompt, asked_at FROM desktop_requests WHERE conversation_id = @id
    ORDER BY at LIMIT 10`);
  const answer = (row: StoredConversation) => ({ conversation: conversationRecord(row) });

  return [
    endpoint({
      method: 'GET',
      path: '/api/conversations',
      query: z.object({ source: z.string().optional() }),
      handle: ({ user, query: { source = null } }) => ({
        mainConversationId: store.main(user.id).id,
        conversations: store.list(user.id, source).map(conversationRecord),
      }),
    }),
    endpoint({
      method: 'POST',
      path: '/api/conversations',
      body: z.object({
        title: title.nullish(),
        source: z.string().trim().min(1).max(50).nullish(),
        isTemporary: z.boolean().optional(),
      }),
      handle({ user, body, push }) {
        const conversation = store.add(user.id, {
          title: body.title || null,
          source: body.source ?? 'chat',
          isPrivate: body.isTemporary ? 1 : 0,
        });
        const conversationTitle = conversation.title ?? undefined;
        tellChat(push, conversation, { event: 'conversation_created', conversationTitle });
        return answer(conversation);
      },
    }),
    endpoint({
      method: 'GET',
      ...one,
      // These two are made when they are first asked for.
      handle: ({ user, params: { id } }) =>
        answer(id === 'main' || id === 'feedback' ? store[id](user.id) : store.get(user.id, id)),
    }),
    endpoint({
      method: 'PATCH',
      ...one,
      body: z.object({ title: title.min(1, 'A conversation needs a title'), clientUpdatedAt: changeTime }),
      handle({ user, params, body, push }) {
        const conversation = store.get(user.id, params.id);
        if (store.rename(conversation.id, body.title, body.clientUpdatedAt))
          tellChat(push, conversation, { event: 'conversation_updated', conversationTitle: body.title });
        return answer(store.get(user.id, params.id));
      },
    }),
    endpoint({
      method: 'DELETE',
      ...one,
      handle({ user, params, push, afterwards }) {
        const conversation = store.get(user.id, params.id);
        if (conversation.isMain) throw refuse(400, 'The main conversation can’t be deleted');
        const words = conversation.isPrivate ? store.wordsOf(conversation.id) : '';
        store.remove(conversation.id);
        afterwards(() => removeUnusedPictures(service, user.id, words));
        tellChat(push, conversation, { event: 'conversation_deleted' });
      },
    }),
    endpoint({
      method: 'POST',
      path: '/api/conversations/:id/generate-title',
      params: one.params,
      handle({ user, params, push }) {
        const conversation = store.get(user.id, params.id);
        const generated = titleFrom(findFirstWords.all({ id: conversation.id }).map(({ text }) => text));
        if (!generated) throw refuse(409, 'There is nothing yet that a title could be made from');
        store.rename(conversation.id, generated);
        tellChat(push, conversation, { event: 'conversation_updated', conversationTitle: generated });
        return { title: generated };
      },
    }),
    endpoint({
      method: 'POST',
      path: '/api/tasks/:id/conversation',
      params: z.object({ id: recordId }),
      handle: ({ user, params: { id } }) => answer(store.ofTask(user.id, id, tasks.find(user.id, id).title)),
    }),
  ];
}
