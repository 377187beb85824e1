import type { ChatMessageRuntime } from '@/domain/chat/chatMessageRuntime';
import type { RewriteMode } from '@/domain/chat/chatTurn';
import { rewriteTurn } from '@/sync/chat/turnRewrite';

export function useTurnRewrite(runtime: ChatMessageRuntime) {
  // Every message holds this function, and is drawn anew for another one. By itself the compiler keeps only what a hook
  // returns that calls others.
  'use memo';
  return {
    /** Answers nothing when there is nothing to rewrite. */
    handleRewriteTurn: (mode: RewriteMode, editedText?: string) => rewriteTurn(runtime, mode, editedText),
  };
}
