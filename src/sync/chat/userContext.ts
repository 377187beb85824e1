import type { ChatMessageRuntime } from '@/domain/chat/chatMessageRuntime';
import type { TurnContext } from '@/domain/chat/chatTurn';

/** Whom the assistant answers. */
export const userContextOf = (runtime: ChatMessageRuntime): TurnContext['userContext'] => ({
  nickname: runtime.currentUsername || runtime.user?.nickname,
  preferredLanguage: runtime.locale || runtime.user?.preferredLanguage || undefined,
  dayStartMinute: runtime.dayStartMinute,
});
