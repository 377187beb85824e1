import type { ChatMessageProps } from '../types';

export type ExtraMenuEntry = 'rate' | 'report' | 'regenerate' | 'edit';

/** The entries that a message's menu has only where its screen offers them. */
export function extraMenuEntries(message: ChatMessageProps): ExtraMenuEntry[] {
  const { isUser, messageId, onMessageFeedback, onRewriteTurn, canRegenerate, canEdit } = message;
  const entries: ExtraMenuEntry[] = [];
  if (!onMessageFeedback) entries.push('report');
  // The service doesn't know a reply that still streams.
  else if (!isUser && messageId) entries.push('rate');
  if (onRewriteTurn && !isUser && canRegenerate) entries.push('regenerate');
  if (onRewriteTurn && isUser && canEdit) entries.push('edit');
  return entries;
}
