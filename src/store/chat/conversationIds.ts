/** Temporary ids and the service's ids that have replaced them. */
const aliases = new Map<string, string>();
/** Conversations that were left or deleted for good. */
const discarded = new Set<string>();

/** The service's id of a conversation that was named by a temporary one; any other id comes back as it is. */
export const resolveConversationAlias = <Id extends string | null | undefined>(id: Id): Id =>
  ((id && aliases.get(id)) || id) as Id;

export function replaceConversationId(tempId: string, id: string): void {
  aliases.set(tempId, id);
  if (discarded.has(tempId)) discarded.add(id);
}

/** What is still on its way to the conversation, also under a later id, finds it closed. */
export function closeConversation(id: string): void {
  discarded.add(id);
}

export const isClosedConversation = (id: string): boolean => discarded.has(id);
