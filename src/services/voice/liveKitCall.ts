import type { VoiceQuota } from '@/domain/socket/protocol';
import type { RoomText } from '@/platform/voiceRoom';
import { apiClient } from '@/services/http/apiClient';
import { joinRoom } from './joinRoom';
import { pickLiveKitUrl } from './voiceServers';

export { hasVoiceRooms as isLiveKitCallSupported } from '@/platform/voiceSession';

interface LiveKitCallRequest {
  conversationId?: string;
  voiceSessionId: string;
  locale: string;
  voice: string;
}

/** The way into a room. */
export interface LiveKitGrant {
  url: string;
  token: string;
  quota?: VoiceQuota;
}

type LiveKitCallResult =
  | { kind: 'ready'; grant: LiveKitGrant }
  | { kind: 'quota_exhausted'; quota: VoiceQuota }
  | { kind: 'unavailable' };

type AgentPhase = 'listening' | 'thinking' | 'speaking';

interface LiveKitCallEvents {
  onPhase(phase: AgentPhase): void;
  /** What the user is saying, and at its end the whole of it. */
  onUserTranscript(text: string, isFinal: boolean): void;
  onDisconnected(): void;
  /** The assistant is there; may come more than once. */
  onAnswered(): void;
  isWanted(): boolean;
}

export interface LiveKitCallControls {
  setMuted(isMuted: boolean): Promise<void>;
  /** With a sample the assistant says that at once. */
  setVoice(voice: string, sample?: string): Promise<void>;
  hangUp(): Promise<void>;
}

/** Asks the service for a room in which the assistant answers. Never fails. */
export async function requestLiveKitCall(request: LiveKitCallRequest): Promise<LiveKitCallResult> {
  const { conversationId, ...call } = request;
  const { timeZone } = Intl.DateTimeFormat().resolvedOptions();
  try {
    const { data } = await apiClient.post<Partial<LiveKitGrant> & { urls?: unknown }>(
      '/api/voice/livekit/token',
      { ...call, ...(conversationId && { conversationId }), ...(timeZone && { timezone: timeZone }) },
    );
    const { url, urls, token, quota } = data;
    if (!url || !token) return { kind: 'unavailable' };
    return { kind: 'ready', grant: { url: await pickLiveKitUrl(url, urls), token, quota } };
  } catch (error) {
    const { response, message } = error as Refused;
    const { error: reason, quota } = response?.data ?? {};
    if (reason === 'VOICE_QUOTA_EXHAUSTED' && quota) return { kind: 'quota_exhausted', quota };
    console.log('[LiveKitCall] token request failed:', message);
    return { kind: 'unavailable' };
  }
}

interface Refused {
  message?: string;
  response?: { data?: { error?: unknown; quota?: VoiceQuota } };
}

/** Joins the room of a grant; fails when that can't be done. */
export async function startLiveKitCall(
  { url, token }: LiveKitGrant,
  events: LiveKitCallEvents,
): Promise<LiveKitCallControls> {
  const { room, setMuted, hangUp } = await joinRoom(url, token, {
    texts: { topic: 'lk.transcription', read: (text) => void readTranscript(text, events.onUserTranscript) },
    onAgentJoined: events.onAnswered,
    onAttributes({ 'lk.agent.state': state }) {
      if (isAgentPhase(state)) events.onPhase(state);
    },
    onDisconnected: events.onDisconnected,
    isWanted: events.isWanted,
  });
  if (room.hasAgent()) events.onAnswered();
  return {
    setMuted,
    async setVoice(voice, sample) {
      const answer = room.callAgent('corvanta.voice', JSON.stringify({ voice, sample }));
      if (!answer) throw new Error('the voice agent is not in the call');
      await answer;
    },
    hangUp,
  };
}

const isAgentPhase = (state: string | undefined): state is AgentPhase =>
  state === 'listening' || state === 'thinking' || state === 'speaking';

/** Only what is said in the user's name: the assistant's own words come the same way. */
async function readTranscript(
  { isMine, attributes, pieces }: RoomText,
  tell: LiveKitCallEvents['onUserTranscript'],
): Promise<void> {
  if (!isMine) return;
  const isFinal = attributes['lk.transcription_final'] === 'true';
  let text = '';
  try {
    for await (const piece of pieces) {
      text += piece;
      if (!isFinal) tell(text, false);
    }
    if (isFinal) tell(text, true);
  } catch {
    // The line broke in the middle; the next text tells more.
  }
}
