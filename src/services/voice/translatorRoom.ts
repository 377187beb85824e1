import {
  type AutoPlayMode,
  otherSide,
  readTranslatorEvent,
  type TranslatorEvent,
  type TranslatorLanguages,
  type TranslatorTurn,
} from '@/domain/voice/translation';
import { apiClient } from '@/services/http/apiClient';
import { joinRoom } from './joinRoom';
import { pickLiveKitUrl } from './voiceServers';

interface TranslatorRoom {
  kind: 'ready';
  url: string;
  token: string;
}

interface TranslatorCallEvents {
  onEvent(event: TranslatorEvent): void;
  onDisconnected(): void;
  isWanted(): boolean;
}

export type TranslatorCall = Awaited<ReturnType<typeof startTranslatorCall>>;

/** Asks the service for a room with a translator; "forbidden": not for this account. Never fails. */
export async function requestTranslatorRoom(translator: {
  languages: TranslatorLanguages;
  autoPlay: AutoPlayMode;
}): Promise<TranslatorRoom | { kind: 'forbidden' } | { kind: 'unavailable' }> {
  try {
    const { data } = await apiClient.post<{ url?: string; urls?: unknown; token?: string }>(
      '/api/voice/livekit/token',
      { mode: 'translator', translator },
    );
    const { url, urls, token } = data;
    if (!url || !token) return { kind: 'unavailable' };
    return { kind: 'ready', url: await pickLiveKitUrl(url, urls), token };
  } catch (error) {
    const { response, message } = error as { response?: { status?: number }; message?: string };
    if (response?.status === 403) return { kind: 'forbidden' };
    console.warn('[Translator] room request failed:', message);
    return { kind: 'unavailable' };
  }
}

/** Joins the room, where the translator hears both people; fails when that can't be done. */
export async function startTranslatorCall({ url, token }: TranslatorRoom, events: TranslatorCallEvents) {
  const { room, hangUp } = await joinRoom(url, token, {
    ...events,
    texts: { topic: TOPIC, read: ({ pieces }) => void readEvent(pieces, events.onEvent) },
    onAgentJoined: () => {},
    onAttributes: () => {},
  });
  const ask = async (action: object) => {
    const answer = room.callAgent(TOPIC, JSON.stringify(action));
    if (!answer) throw new Error('the translator agent is not in the room');
    await answer;
  };
  return {
    /** Reads a translation aloud. */
    play: ({ id, translation, speaker }: TranslatorTurn) =>
      ask({ action: 'play', id, text: translation, into: otherSide(speaker) }),
    stopPlaying: () => ask({ action: 'stop' }),
    setAutoPlay: (value: AutoPlayMode) => ask({ action: 'autoPlay', value }),
    hangUp,
  };
}

const TOPIC = 'corvanta.translator';

async function readEvent(
  pieces: AsyncIterable<string>,
  tell: TranslatorCallEvents['onEvent'],
): Promise<void> {
  let json = '';
  try {
    for await (const piece of pieces) json += piece;
  } catch {
    // The line broke in the middle, so it is no whole event.
  }
  const event = readTranslatorEvent(json);
  if (event) tell(event);
  else console.warn('[Translator] bad event:', json.length, 'characters');
}
