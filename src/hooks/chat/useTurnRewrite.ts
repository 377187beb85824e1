import type { ChatMessageRuntime } from '@/domain/chat/chatMessageRuntime';
import type { RewriteMode } from '@/domain/chat/chatTurn';
import { rewriteTurn } from '@/sync/chat/turnRewrite';

export const useTurnRewrite = (runtime: ChatMessageRuntime) => ({
  /** Answers nothing when there is nothing to rewrite. */
  handleRewriteTurn: (mode: RewriteMode, editedText?: string) => rewriteTurn(runtime, mode, editedText),
});
