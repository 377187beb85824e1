import type { ChatMessageRecord } from './chatMessage';

type Merge = (held: ChatMessageRecord, copy: ChatMessageRecord) => ChatMessageRecord;

/**
 * Brings copies into a list. Two records are one message when they share an id or a client id. What is held keeps its
 * place; `news` are the others, each once.
 */
export function mergeMessages(
  held: readonly ChatMessageRecord[],
  incoming: readonly ChatMessageRecord[],
  merge: Merge = mergeDuplicateMessage,
): { messages: ChatMessageRecord[]; news: ChatMessageRecord[]; hasMerged: boolean } {
  const all: (ChatMessageRecord | null)[] = [...held];
  const places = new Map<string, number>();
  held.forEach((message, place) => {
    for (const name of namesOf(message)) if (!places.has(name)) places.set(name, place);
  });
  let hasMerged = false;
  for (const copy of incoming) {
    const names = namesOf(copy);
    const [place = all.length, ...others] = placesOf(names, places);
    let merged = all[place] ? merge(all[place], copy) : copy;
    // The copy shows that what came under different ids is one message.
    for (const other of others) {
      merged = mergeDuplicateMessage(merged, all[other] as ChatMessageRecord);
      all[other] = null;
    }
    hasMerged ||= place < held.length && merged !== all[place];
    all[place] = merged;
    for (const name of namesOf(merged)) places.set(name, place);
  }
  return {
    messages: all.slice(0, held.length).filter((message) => message !== null),
    news: all.slice(held.length).filter((message) => message !== null),
    hasMerged,
  };
}

/** The list with each message once, in the place of its first copy. */
export const dedupeMessagesByKey = (messages: readonly ChatMessageRecord[]): ChatMessageRecord[] =>
  mergeMessages([], messages).news;

/**
 * One record for two copies. Copies of the service leave out much, such as pictures, which does not take it away. The
 * held record itself comes back when the copy brings no news, so that nothing is drawn or stored again.
 */
export function mergeDuplicateMessage(held: ChatMessageRecord, copy: ChatMessageRecord): ChatMessageRecord {
  const merged: ChatMessageRecord = {
    ...held,
    ...withoutGaps(copy),
    id: idOfService(held, copy),
    content: copy.content || held.content,
    timestamp: held.timestamp,
    ...(held.images?.length && !copy.images?.length && { images: held.images }),
    ...((held.metadata || copy.metadata) && {
      metadata: { ...held.metadata, ...withoutGaps(copy.metadata) },
    }),
  };
  // What failed although the service already had the message still has no answer: a further copy doesn't change that.
  const isUnanswered = held._status === 'failed' && (held._isUnanswered || held.id !== held._tempId);
  const final = held._status && !copy._status && !isUnanswered ? confirmed(merged) : merged;
  return JSON.stringify(final) === JSON.stringify(held) ? held : final;
}

/** Merges a copy of the service, whose clock decides the order on every device. */
export const mergeServiceCopy: Merge = (held, copy) => {
  const merged = mergeDuplicateMessage(held, copy);
  const isSameTime = new Date(copy.timestamp).getTime() === new Date(held.timestamp).getTime();
  return isSameTime ? merged : { ...merged, timestamp: copy.timestamp };
};

/** What a copy does not carry says nothing of what is held. */
const withoutGaps = <Fields extends object>(fields: Fields | undefined) =>
  Object.fromEntries(
    Object.entries(fields ?? {}).filter(([, value]) => value !== undefined && value !== null),
  ) as Fields;

/** The message once the service has it. `_tempId` stays: a send that is still on its way finds its message by it. */
export function confirmed({
  _error,
  _retryCount,
  _isLost,
  _isUnanswered,
  ...message
}: ChatMessageRecord): ChatMessageRecord {
  return { ...message, _status: 'sent', _isOptimistic: false, _canRetry: false };
}

/** The service names a message by an id of its own, which a deletion needs; until then it has the device's. */
function idOfService(held: ChatMessageRecord, copy: ChatMessageRecord): string {
  const ownIds = [held.clientMessageId, held._tempId, copy.clientMessageId];
  return [copy.id, held.id].find((id) => id && !ownIds.includes(id)) ?? held.id;
}

const namesOf = ({ id, clientMessageId, _tempId }: ChatMessageRecord) =>
  [id, clientMessageId, _tempId].filter((name): name is string => !!name);

const placesOf = (names: string[], places: Map<string, number>) =>
  [...new Set(names.map((name) => places.get(name)).filter((place) => place !== undefined))].sort(
    (a, b) => a - b,
  );
