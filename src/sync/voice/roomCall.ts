/*
 * Runs one voice call in a LiveKit room and reports its progress as partial changes of state.
 * Dialling goes step by step: microphone, conversation id, grant, then joining. A refused
 * microphone or a used-up quota stops it with a report, while an unavailable room or a thrown
 * error leads to onFallback. Once the function that begin returns has run, isOpen is false for
 * good and nothing more is published.
 */
import type { VoiceQuota } from '@/domain/socket/protocol';
import type { VoiceCallPhase } from '@/domain/voice/call';
import { voiceCallStartMs } from '@/domain/voice/voiceSessionId';
import { clock } from '@/platform/clock';
import { obtainMicrophone } from '@/platform/obtainMicrophone';
import { websocketService } from '@/services/socket/websocketService';
import { withoutAddress } from '@/services/voice/joinRoom';
import { type LiveKitCallControls, requestLiveKitCall, startLiveKitCall } from '@/services/voice/liveKitCall';
import { recordVoiceCallAnswer, recordVoiceCallEnd } from '@/store/voice/voiceCallRecords';
import { ensureRealConversationId } from '@/sync/chat/ensureRealConversationId';

export interface RoomCallState {
  phase: VoiceCallPhase;
  isMicDenied: boolean;
  isMuted: boolean;
  quota: VoiceQuota | null;
  /** The day's time was over before the call. */
  isUsedUp: boolean;
  answeredAt: number | null;
  partialTranscript: string;
  lastTranscript: string;
}

export const NEW_ROOM_CALL: RoomCallState = {
  phase: 'connecting',
  isMicDenied: false,
  isMuted: false,
  quota: null,
  isUsedUp: false,
  answeredAt: null,
  partialTranscript: '',
  lastTranscript: '',
};

interface Options {
  conversationId?: string;
  locale: string;
  voice: string;
  /** No room can be had: the call has to go another way. */
  onFallback: () => void;
}

/** An assistant who says nothing of itself counts as there after so long. */
const ANSWER_MS = 8000;

/** A call with the assistant in a room, where that hears and speaks by itself. */
export function createRoomCall(
  sessionId: string,
  { conversationId, locale, voice, onFallback }: Options,
  publish: (change: Partial<RoomCallState>) => void,
) {
  let isOpen = true;
  let isMuted = false;
  let isPicking = false;
  let answeredAt: number | null = null;
  let controls: LiveKitCallControls | null = null;
  let timer: ReturnType<typeof clock.setTimeout>;

  // Callbacks of the room can still arrive after the call has ended; they are swallowed here, so
  // the publisher needs no check of its own.
  const change = (news: Partial<RoomCallState>) => {
    if (isOpen) publish(news);
  };

  // The first sign of the assistant wins, be it a phase, onAnswered or the timer. Later ones
  // return early, so the answer is recorded once and its time never moves.
  function markAnswered(): void {
    if (!isOpen || answeredAt !== null) return;
    answeredAt = clock.now();
    recordVoiceCallAnswer(sessionId, answeredAt);
    change({ answeredAt });
  }

  async function dial(): Promise<void> {
    const isAllowed = await obtainMicrophone();
    // The user may hang up during any of the waits in here, so isOpen is looked at again after
    // each of them.
    if (!isOpen) return;
    if (!isAllowed) return change({ isMicDenied: true });
    try {
      // The service has to know the conversation in which the call will stand.
      const id = conversationId && (await ensureRealConversationId(conversationId));
      if (!isOpen) return;
      const result = await requestLiveKitCall({
        conversationId: id,
        voiceSessionId: sessionId,
        locale,
        voice,
      });
      if (!isOpen) return;
      if (result.kind === 'unavailable') return onFallback();
      if (result.kind === 'quota_exhausted') {
        return change({ quota: result.quota, isUsedUp: true, phase: 'idle' });
      }
      change({ quota: result.grant.quota ?? null });
      const joined = await startLiveKitCall(result.grant, {
        onPhase(phase) {
          change({ phase });
          markAnswered();
        },
        onUserTranscript: (text, isFinal) =>
          change(isFinal ? { lastTranscript: text, partialTranscript: '' } : { partialTranscript: text }),
        // Only the phase goes back; answeredAt stays, so a call that reconnects keeps its first
        // answer time.
        onDisconnected: () => change({ phase: 'connecting' }),
        onAnswered: markAnswered,
        isWanted: () => isOpen,
      });
      // The call ended during the joining, when controls was still null and the ending function
      // had nothing to hang up. It has to be done here, or the room would stay joined.
      if (!isOpen) return void joined.hangUp();
      controls = joined;
      change({ phase: 'listening' });
      timer = clock.setTimeout(markAnswered, ANSWER_MS);
    } catch (error) {
      console.log('[LiveKitVoiceCall] connect failed, using the socket pipeline:', withoutAddress(error));
      if (isOpen) onFallback();
    }
  }

  // Two reasons can silence the microphone, and both are weighed each time: closing the picker
  // doesn't unmute somebody who had muted before.
  const mute = () => void controls?.setMuted(isMuted || isPicking).catch(() => undefined);

  return {
    /** Returns what ends the call. */
    begin(): () => void {
      void dial();
      return () => {
        // This comes first so that nothing the hanging up sets off is published or taken for an
        // answer.
        isOpen = false;
        clock.clearTimeout(timer);
        void controls?.hangUp();
        controls = null;
        const endedAt = clock.now();
        recordVoiceCallEnd(sessionId, endedAt);
        // An unanswered call falls back on the start time taken from the session id. Without
        // either time the service is told nothing, though the end is still recorded.
        const startedAt = answeredAt ?? voiceCallStartMs(sessionId);
        if (startedAt) websocketService.endVoiceSession({ voiceSessionId: sessionId, startedAt, endedAt });
      };
    },

    toggleMute(): void {
      isMuted = !isMuted;
      change({ isMuted });
      mute();
    },

    /** Nobody is heard while they choose a voice; false before there is somebody to choose it for. */
    beginPicking(): boolean {
      if (!controls) return false;
      isPicking = true;
      mute();
      return true;
    },

    endPicking(): void {
      isPicking = false;
      mute();
    },

    setVoice(next: string, sample?: string): void {
      controls?.setVoice(next, sample).catch((error: Error) => {
        console.log('[LiveKitVoiceCall] voice change failed:', error.message);
      });
    },
  };
}
