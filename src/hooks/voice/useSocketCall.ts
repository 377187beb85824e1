/*
 * Creates one call for each mounted screen, begins it on mount and ends it on unmount. Changes
 * that the call reports are merged into the state that the hook returns, and what the user said
 * goes out through `onSay` with the session id.
 */
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { newVoiceSessionId } from '@/domain/voice/voiceSessionId';
import { prepareBackchannel } from '@/services/voice/backchannel';
import { useChatStore } from '@/store/chat/chat';
import { resolveConversationAlias } from '@/store/chat/conversationIds';
import { createSocketCall, NEW_CALL } from '@/sync/voice/socketCall';
import { canTalkOverReplies } from '@/sync/voice/streamingVoiceInput';

interface Options {
  conversationId?: string;
  /** In which the assistant speaks. */
  voice: string;
  isAiResponding: boolean;
  /** Sends what the user said as a message of the call. */
  onSay: (text: string, voiceSessionId: string) => void;
}

/** A call over the live connection, which lasts as long as its screen. */
export function useSocketCall({ conversationId, voice, isAiResponding, onSay }: Options) {
  // The call is created once and would keep the first `onSay` for good; through this ref it
  // reaches the one of the latest render.
  const newest = useRef(onSay);
  useEffect(() => {
    newest.current = onSay;
  });
  const [sessionId] = useState(newVoiceSessionId);
  const [state, setState] = useState(NEW_CALL);
  const [call] = useState(() =>
    createSocketCall(
      sessionId,
      (text) => newest.current(text, sessionId),
      (change) => setState((before) => ({ ...before, ...change })),
    ),
  );
  // As an effect event it sees the current conversation without being a dependency, so a new
  // `conversationId` doesn't end the call.
  const leaveReply = useEffectEvent(() => {
    if (conversationId) useChatStore.getState().cancelStreaming(resolveConversationAlias(conversationId));
  });
  useEffect(() => {
    const end = call.begin();
    return () => {
      end();
      leaveReply();
    };
  }, [call]);
  useEffect(() => call.setAiResponding(isAiResponding), [call, isAiResponding]);
  useEffect(() => {
    if (canTalkOverReplies) void prepareBackchannel(voice);
  }, [voice]);
  return { ...state, sessionId, call };
}
