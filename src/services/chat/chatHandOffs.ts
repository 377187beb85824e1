import type { ChatMessageMetadata } from '@/domain/chat/chatMetadata';
import type { ChatSendOptions } from '@/domain/chat/chatTurn';
import type { Translate } from '@/i18n';
import { FOCUS_REPORT_PARAMS, focusReport } from './focusReport';
import type { FocusCompletionPayload } from './screenTypes';

/**
 * What other screens may hand to the chat with its address, to let it say something; `useChatRouteActions` obeys once
 * and clears them.
 */
export const CHAT_ROUTE_PARAMS = [
  ...FOCUS_REPORT_PARAMS,
  'prefilledMessage',
  'sessionId',
  'praiseText',
] as const;

export type ChatRouteParams = { [Name in (typeof CHAT_ROUTE_PARAMS)[number]]?: string };

/** What the chat is to do, and the parameters that have said so. */
type ChatHandOff = { text: string; from: readonly (keyof ChatRouteParams)[] } & (
  | { type: 'send'; options?: ChatSendOptions }
  | { type: 'show'; metadata?: ChatMessageMetadata }
);

/** What another screen asks of the chat, or nothing. */
export function chatHandOff(
  params: ChatRouteParams,
  payload: FocusCompletionPayload | undefined,
  t: Translate,
): ChatHandOff | undefined {
  const { action, prefilledMessage, praiseText, sessionId, taskTitle } = params;
  if (action === 'showFocusCompletion') {
    const report = focusReport(params, payload, t);
    return report && { type: 'send', ...report, from: FOCUS_REPORT_PARAMS };
  }
  if (prefilledMessage) {
    const id = Number(params.taskId);
    return {
      type: 'send',
      text: prefilledMessage,
      ...(id && taskTitle && { options: { taskMentions: [{ id, title: taskTitle }] } }),
      from: ['prefilledMessage', 'taskId', 'taskTitle'],
    };
  }
  if (action === 'showPraise' && praiseText) {
    return { type: 'show', text: praiseText, from: ['action', 'praiseText'] };
  }
  if (action === 'summarizeFocus' && sessionId && taskTitle) {
    return {
      type: 'show',
      text: t('chat.focus_completion_prompt', { taskTitle }),
      metadata: { nextMessageAction: 'submitSummary', sessionId: Number.parseInt(sessionId, 10), taskTitle },
      from: ['action', 'sessionId', 'taskTitle'],
    };
  }
  return undefined;
}
